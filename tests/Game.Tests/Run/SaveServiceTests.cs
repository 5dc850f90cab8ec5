/*
 * Checks SaveService against the store of a running game: a saved record loads again, a null
 * record deletes its key, and text that cannot be read as a record loads as null while staying in
 * the store.
 */
using Playtest;

namespace Game.Tests;

public class SaveServiceTests : IDisposable
{
    private readonly PlayedGame game = new(() => { });

    public void Dispose() => game.Dispose();

    [Fact]
    public void WhatIsSavedComesBackUntilItIsDeleted()
    {
        Assert.Null(SaveService.Load<SettingData>("a"));
        SaveService.Save(("a", new SettingData { languageDropdownValue = 5 }), ("b", new SettingData()));
        Assert.Equal(5, SaveService.Load<SettingData>("a")!.languageDropdownValue);
        SaveService.Save(("a", null));
        // Deleting a key that is already gone must pass as quietly as the first deletion.
        SaveService.Save(("a", null));
        Assert.Null(SaveService.Load<SettingData>("a"));
        Assert.NotNull(SaveService.Load<SettingData>("b"));
    }

    [Theory]
    [InlineData("")]
    [InlineData("null")]
    [InlineData("{ \"volumeValue\": \"loud\" }")]
    public void ATextThatIsNoRecordIsNoneAndStays(string text)
    {
        game.Session.Store.Set("a", text);
        Assert.Null(SaveService.Load<SettingData>("a"));
        Assert.Equal(text, game.Session.Store.Text("a"));
    }
}
