namespace Engine.Tests;

public sealed class KeyValueStoreTests : IDisposable
{
    private readonly string folder = TestFolder.New();

    public void Dispose() => Directory.Delete(folder, recursive: true);

    private void Save(params (string Key, string Text)[] values)
    {
        using var store = new KeyValueStore(folder);
        foreach (var (key, text) in values) store.Set(key, text);
        Assert.True(store.Flush());
    }

    private string Load(string key)
    {
        using var store = new KeyValueStore(folder);
        return store.Text(key, "none");
    }

    private string Youngest => Directory.GetFiles(folder, "*.save").MaxBy(f => int.Parse(Path.GetFileNameWithoutExtension(f)))!;

    [Theory]
    [InlineData("")]
    [InlineData("\n\n")]
    [InlineData("{\n  \"이름\": \"a\\tb\"\r\n}")]
    [InlineData("\tSlot_0\n\t\tsealed \n")]
    public void EveryTextComesBackAsItWas(string text)
    {
        Save(("before", "1"), ("it", text), ("after", "2"));
        Assert.Equal(("1", text, "2"), (Load("before"), Load("it"), Load("after")));
    }

    [Fact]
    public void OnlyWhatWasFlushedOutlivesTheProgram()
    {
        using (var store = new KeyValueStore(folder))
        {
            store.Set("kept", 7);
            store.Set("gone", "x");
            store.Delete("gone");
            store.Flush();
            store.Set("kept", 8);
        }
        using (var store = new KeyValueStore(folder))
        {
            Assert.Equal(7, store.Number("kept"));
            Assert.False(store.Has("gone"));
            Assert.Equal(-1, store.Number("gone", -1));
        }
    }

    /// <summary>Damage to the youngest file brings back the state before it, whole: run and map never come from two moments.</summary>
    [Theory]
    [InlineData("cut to nothing")]
    [InlineData("cut in the middle")]
    [InlineData("last byte missing")]
    [InlineData("one letter changed")]
    [InlineData("zeros in the middle")]
    [InlineData("garbage")]
    public void ADamagedFileGivesWayToTheOneBeforeIt(string damage)
    {
        Save(("Progress_0", "run 1"), ("Map_0", "map 1"));
        Save(("Progress_0", "run 2"), ("Map_0", "map 2"));
        Damage(damage);
        Assert.Equal(("run 1", "map 1"), (Load("Progress_0"), Load("Map_0")));
        Save(("Progress_0", "run 3"));
        Assert.Equal(("run 3", "map 1"), (Load("Progress_0"), Load("Map_0")));
        Assert.NotEmpty(Directory.GetFiles(folder, "*.damaged"));
    }

    [Fact]
    public void WithNoOtherFileTheUndamagedKeysAreStillRead()
    {
        Save(("Slot_0", "{\n  \"a\": 1\n}"), ("Slot_1", new string('b', 200)), ("Slot_2", "{\n  \"c\": 3\n}"));
        Damage("zeros in the middle");
        Assert.Equal("{\n  \"a\": 1\n}", Load("Slot_0"));
        Assert.Equal("{\n  \"c\": 3\n}", Load("Slot_2"));
    }

    [Fact]
    public void AFailedFlushSaysSoAndKeepsTheEarlierValues()
    {
        using var store = new KeyValueStore(folder);
        store.Set("a", "old");
        Assert.True(store.Flush());
        Directory.CreateDirectory(Path.Combine(folder, "2.save")); // nothing can be written where a folder stands
        store.Set("a", "new");
        store.Set("b", "new");
        Assert.False(store.Flush());
        Assert.NotNull(store.Fault);
        Assert.Equal("old", store.Text("a"));
        Assert.False(store.Has("b"));
        Directory.Delete(Path.Combine(folder, "2.save"));
        store.Set("a", "newer");
        Assert.True(store.Flush());
        store.Dispose();
        Assert.Equal("newer", Load("a"));
    }

    [Fact]
    public void ASecondProgramCannotUseTheFolder()
    {
        using (new KeyValueStore(folder)) Assert.Throws<IOException>(() => new KeyValueStore(folder));
        new KeyValueStore(folder).Dispose();
    }

    private void Damage(string how)
    {
        var bytes = File.ReadAllBytes(Youngest);
        var middle = bytes.Length / 3;
        switch (how)
        {
            case "cut to nothing": bytes = []; break;
            case "cut in the middle": bytes = bytes[..middle]; break;
            case "last byte missing": bytes = bytes[..^1]; break;
            case "one letter changed": bytes[middle] ^= 1; break;
            case "zeros in the middle": bytes.AsSpan(middle, 8).Clear(); break;
            case "garbage": new Random(1).NextBytes(bytes); break;
        }
        File.WriteAllBytes(Youngest, bytes);
    }
}
