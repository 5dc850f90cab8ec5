/*
 * Runs the same checks against KeystashStorage and GoogleCloudStorage, chosen by the inCloud flag.
 * Storage operations are Steps that report through a callback, so Answer starts them on a runner
 * in the game's scene, runs the game until an answer arrives and returns it; Load builds on
 * Answer. StandIn plays the platform behind the cloud storage and keeps its texts in a dictionary.
 */
namespace Game.Tests;

/// <summary>Both storages keep the same promises.</summary>
public class SaveStorageTests : IDisposable
{
    private readonly PlayedGame game = new(() => { });
    private readonly CoroutineRunner runner = new();
    private readonly StandIn platform = new();
    private readonly GooglePlayManager player;

    public SaveStorageTests()
    {
        player = new GooglePlayManager(platform);
        game.Session.Scenes.Add(new SceneObject("storage") { Components = [runner, player] });
    }

    public void Dispose() => game.Dispose();

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void WhatIsSavedComesBackUntilItIsDeleted(bool inCloud)
    {
        var storage = Storage(inCloud);
        Assert.Null(Load(storage, "a"));
        Assert.True(Answer(done => storage.Save([("a", new SettingData { languageDropdownValue = 5 }), ("b", new SettingData())], done)));
        Assert.Equal(5, Load(storage, "a")!.languageDropdownValue);
        Assert.True(Answer(done => storage.Delete("a", done)));
        // The second deletion finds nothing and must still answer true.
        Assert.True(Answer(done => storage.Delete("a", done)));
        Assert.Null(Load(storage, "a"));
        Assert.NotNull(Load(storage, "b"));
    }

    [Theory]
    [InlineData(false, "")]
    [InlineData(false, "null")]
    [InlineData(false, "{ \"volumeValue\": \"loud\" }")]
    [InlineData(true, "")]
    [InlineData(true, "null")]
    [InlineData(true, "{ \"volumeValue\": \"loud\" }")]
    public void ATextThatIsNoRecordIsNoneAndStays(bool inCloud, string text)
    {
        game.Session.Store.Set("a", text);
        // Both places get the text, because the test body is the same for either storage.
        platform.Texts["a"] = text;
        Assert.Null(Load(Storage(inCloud), "a"));
        Assert.Equal((text, text), (game.Session.Store.Text("a"), platform.Texts["a"]));
    }

    [Fact]
    public void APlatformThatNeverAnswersCountsAsNo()
    {
        var storage = Storage(inCloud: true);
        // It falls asleep only after Storage has seen the player initialized, since a sleeping
        // platform would leave SignIn pending too.
        platform.IsAsleep = true;
        Assert.False(Answer(done => storage.Save([("a", new SettingData())], done)));
        Assert.False(Answer(done => storage.Delete("a", done)));
        Assert.Null(Load(storage, "a"));
    }

    private ISaveStorage Storage(bool inCloud)
    {
        if (!inCloud) return new KeystashStorage();
        Assert.True(game.RunUntil(() => player.Initialized));
        return new GoogleCloudStorage(player);
    }

    private bool Answer(Func<Action<bool>, Steps> operation)
    {
        List<bool> answers = [];
        runner.Start(operation(answers.Add));
        game.RunUntil(() => answers.Count > 0);
        // The result of RunUntil is not looked at: without an answer the list is empty and this
        // fails, as it does when two have come.
        return Assert.Single(answers);
    }

    private SettingData? Load(ISaveStorage storage, string key)
    {
        SettingData? loaded = null;
        // The flag given to the callback must agree with the data: true with a record, false with
        // null.
        Assert.Equal(Answer(done => storage.Load<SettingData>(key, (isLoaded, data) =>
        {
            loaded = data;
            done(isLoaded);
        })), loaded is not null);
        return loaded;
    }

    /// <summary>A platform that keeps saved games in memory, and may fall asleep.</summary>
    private sealed class StandIn : ISavedGames
    {
        public Dictionary<string, string> Texts { get; } = [];
        public bool IsAsleep { get; set; }

        public Task<bool> SignIn() => Say(true);
        public Task<string?> Read(string name) => Say(Texts.GetValueOrDefault(name));
        public Task<bool> Write(string name, string text) => Say((Texts[name] = text) == text);
        /// <summary>
        /// Remove gives false for an absent name; the added true lets the deletion succeed either
        /// way.
        /// </summary>
        public Task<bool> Delete(string name) => Say(Texts.Remove(name) || true);

        /// <summary>
        /// Asleep, it hands out a task that nothing completes, so the caller has to give up by
        /// itself.
        /// </summary>
        private Task<T> Say<T>(T answer) => IsAsleep ? new TaskCompletionSource<T>().Task : Task.FromResult(answer);
    }
}
