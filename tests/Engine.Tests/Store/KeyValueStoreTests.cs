/*
 * Checks that a key-value store brings back what was flushed, even from damaged files, full disks
 * and folders in use. Save and Load each open a store of their own and close it again, so values
 * travel through the disk and not through memory. Each Save leaves a numbered .save file, and the
 * tests damage the youngest and look at what the next store makes of it. Dispose removes the
 * folder after each test and throws if it was never created.
 */
namespace Engine.Tests;

public sealed class KeyValueStoreTests : IDisposable
{
    private readonly string folder = TestFolder.New();

    public void Dispose() => Directory.Delete(folder, recursive: true);

    private void Save(params (string Key, string Text)[] values)
    {
        // The store has to be closed before the next one opens, or that one would find the folder
        // taken.
        using var store = new KeyValueStore(folder);
        foreach (var (key, text) in values) store.Set(key, text);
        Assert.True(store.Flush());
    }

    private string Load(string key)
    {
        using var store = new KeyValueStore(folder);
        return store.Text(key, "none");
    }

    /// <summary>
    /// The names are compared as numbers, because as text "9" would come after "10". A folder with
    /// such a name is not counted, as GetFiles lists files only.
    /// </summary>
    private string Youngest => Directory.GetFiles(folder, "*.save").MaxBy(f => int.Parse(Path.GetFileNameWithoutExtension(f)))!;

    [Theory]
    [InlineData("")]
    [InlineData("\n\n")]
    [InlineData("{\n  \"이름\": \"a\\tb\"\r\n}")]
    [InlineData("\tSlot_0\n\t\tsealed \n")]
    public void EveryTextComesBackAsItWas(string text)
    {
        // The neighbours show that line breaks and tabs in a text do not spill into the records
        // around it.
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
            // Set after the last flush and therefore lost: closing the store does not write it,
            // and the next one reads 7.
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
        // Saving goes on from the recovered state, so Map_0 is still "map 1" beside the new run.
        Save(("Progress_0", "run 3"));
        Assert.Equal(("run 3", "map 1"), (Load("Progress_0"), Load("Map_0")));
        Assert.NotEmpty(Directory.GetFiles(folder, "*.damaged"));
    }

    [Fact]
    public void WithNoOtherFileTheUndamagedKeysAreStillRead()
    {
        // The 200 letters make the middle record by far the longest, so that the zeros, written a
        // third of the way in, fall into it and spare its neighbours.
        Save(("Slot_0", "{\n  \"a\": 1\n}"), ("Slot_1", new string('b', 200)), ("Slot_2", "{\n  \"c\": 3\n}"));
        Damage("zeros in the middle");
        Assert.Equal("{\n  \"a\": 1\n}", Load("Slot_0"));
        Assert.Equal("{\n  \"c\": 3\n}", Load("Slot_2"));
    }

    /// <summary>A game that is killed while it writes leaves any part of a file.</summary>
    [Fact]
    public void AFileCutAtAnyByteGivesWayToTheOneBeforeIt()
    {
        Save(("Progress_0", "run 1"), ("Map_0", "map 1"));
        Save(("Progress_0", "run 2"), ("Map_0", "map 2"));
        // The path is kept because Youngest searches the folder at each call, and reading a
        // damaged file changes what lies there.
        var (path, whole) = (Youngest, File.ReadAllBytes(Youngest));
        // Runs from the empty file to the one that lacks a single byte; the whole file is checked
        // after the loop.
        for (var length = 0; length < whole.Length; length++)
        {
            File.WriteAllBytes(path, whole[..length]);
            Assert.Equal(("run 1", "map 1"), (Load("Progress_0"), Load("Map_0")));
        }
        File.WriteAllBytes(path, whole);
        Assert.Equal(("run 2", "map 2"), (Load("Progress_0"), Load("Map_0")));
    }

    [Fact]
    public void TwoDamagedFilesAreReadAsOne()
    {
        Save(("Slot_0", new string('a', 99)), ("Slot_1", "old"), ("Slot_2", "c"));
        Save(("Slot_0", new string('A', 99)), ("Slot_1", "new"));
        var files = Directory.GetFiles(folder, "*.save").Order().ToArray();
        File.WriteAllText(files[0], File.ReadAllText(files[0]).Replace("\tc\n", "\tx\n")); // of Slot_2 the younger file knows
        File.WriteAllText(files[1], File.ReadAllText(files[1]).Replace("AAA", "AXA"));
        // Each key comes from the youngest file whose record of it is intact: Slot_0 from the
        // older file, as the younger one's is spoilt, and the other two from the younger file.
        Assert.Equal((new string('a', 99), "new", "c"), (Load("Slot_0"), Load("Slot_1"), Load("Slot_2")));
        Assert.Equal(2, Directory.GetFiles(folder, "*.damaged").Length);
        Save(("Slot_0", "A"));
        Damage("last byte missing");
        Assert.Equal("new", Load("Slot_1"));
        Assert.Single(Directory.GetFiles(folder, "*.damaged")); // they do not pile up
    }

    [Fact]
    public void WhatADiskRefusesStaysInMemoryUntilItTakesIt()
    {
        using var store = new KeyValueStore(folder);
        // Two flushes make 1.save and 2.save, so the next one wants to write 3.save.
        foreach (var text in new[] { "older", "old" })
        {
            store.Set("a", text);
            Assert.True(store.Flush());
        }
        Directory.CreateDirectory(Path.Combine(folder, "3.save")); // nothing can be written where a folder stands
        store.Set("a", "new");
        Assert.False(store.Flush());
        Assert.NotNull(store.Fault);
        Assert.Equal("new", store.Text("a"));
        Assert.Equal([Path.Combine(folder, "2.save")], Directory.GetFiles(folder, "*.save")); // the older one has made room
        Directory.Delete(Path.Combine(folder, "3.save"));
        // Nothing is set in between: the refused change is still waiting, and success clears the
        // fault.
        Assert.True(store.Flush());
        Assert.Null(store.Fault);
        // Frees the folder for the store that Load opens; the using disposes this one a second
        // time at the end.
        store.Dispose();
        Assert.Equal("new", Load("a"));
    }

    /// <summary>The next start after that has even less room for copies.</summary>
    [Fact]
    public void AFullDiskStopsNoStart()
    {
        Save(("a", "1"), ("b", "2"));
        Damage("last byte missing");
        // These two folders block the name of the next save and the name under which the damaged
        // file would be set aside. Both values must be read all the same.
        Directory.CreateDirectory(Path.Combine(folder, "2.save"));
        Directory.CreateDirectory(Path.Combine(folder, "1.save.damaged"));
        Assert.Equal(("1", "2"), (Load("a"), Load("b")));
    }

    [Theory]
    [InlineData("")]
    [InlineData("a file")]
    public void WithoutAFolderEverythingLastsAsLongAsTheProgram(string place)
    {
        // Without this the case that names no place would leave no folder, and Dispose would fail
        // to delete it.
        Directory.CreateDirectory(folder);
        // An ordinary file now stands where the store expects its folder.
        if (place != "") File.WriteAllText(place = Path.Combine(folder, place), "");
        using var store = new KeyValueStore(place);
        store.Set("a", 1);
        Assert.False(store.Flush());
        // The store is without a folder, which must not be mistaken for a folder that another
        // program holds.
        Assert.Equal((1, false), (store.Number("a"), store.IsTaken));
        Assert.NotNull(store.Fault);
    }

    /// <summary>Such as on a disk that can only be read.</summary>
    [Fact]
    public void WhatWasSavedIsThereEvenWhereNothingCanBeWritten()
    {
        Save(("a", "1"));
        // A folder in place of the "in-use" file keeps the store from opening it. Reading must
        // still work, while Flush reports failure and IsTaken stays false.
        File.Delete(Path.Combine(folder, "in-use"));
        Directory.CreateDirectory(Path.Combine(folder, "in-use"));
        using var store = new KeyValueStore(folder);
        Assert.Equal(("1", false), (store.Text("a"), store.IsTaken));
        store.Set("a", "2");
        Assert.False(store.Flush());
        Assert.NotNull(store.Fault);
    }

    [Fact]
    public void ASecondProgramKnowsThatTheFolderIsTaken()
    {
        // The first store needs no name; it holds the folder until this block ends, and the second
        // one is disposed before it.
        using (new KeyValueStore(folder))
        {
            using var second = new KeyValueStore(folder);
            Assert.True(second.IsTaken);
        }
        using var next = new KeyValueStore(folder);
        Assert.False(next.IsTaken);
    }

    private void Damage(string how)
    {
        var bytes = File.ReadAllBytes(Youngest);
        // A third of the way in, despite the name. Clearing 8 bytes from there needs a file of at
        // least 11 bytes, or AsSpan throws.
        var middle = bytes.Length / 3;
        switch (how)
        {
            case "cut to nothing": bytes = []; break;
            case "cut in the middle": bytes = bytes[..middle]; break;
            case "last byte missing": bytes = bytes[..^1]; break;
            // Flips the lowest bit, which turns an "a" (97) into the character 96 and keeps the
            // length.
            case "one letter changed": bytes[middle] ^= 1; break;
            case "zeros in the middle": bytes.AsSpan(middle, 8).Clear(); break;
            // The fixed seed gives the same bytes in every run.
            case "garbage": new Random(1).NextBytes(bytes); break;
        }
        File.WriteAllBytes(Youngest, bytes);
    }
}
