/*
 * Writes records as texts to the local store and reads them back. The work is done without
 * waiting, so the callback has its answer by the end of the first step. Write turns failures into
 * false; Read turns missing, empty or malformed texts into no record.
 */
using System.Text.Json;

namespace Game;

/// <summary>Keeps records as texts in the game's own store.</summary>
public sealed class KeystashStorage : ISaveStorage
{
    public bool IsReady() => true;

    public Steps Save(IReadOnlyList<(string Key, object? Data)> records, Action<bool>? done)
    {
        var isSaved = Write(records);
        done?.Invoke(isSaved);
        yield break;
    }

    public Steps Load<T>(string key, Action<bool, T?> done) where T : class
    {
        var record = Read<T>(key);
        done(record is not null, record);
        yield break;
    }

    private static bool Write(IReadOnlyList<(string Key, object? Data)> records)
    {
        var names = string.Join(", ", records.Select(record => record.Data?.GetType().Name ?? record.Key));
        try
        {
            // All records become texts before the store is touched: if the third of three cannot
            // be converted, none is set or deleted. A record without data stays null here, which
            // the loop below takes as a deletion.
            var texts = records.Select(record => record.Data is { } data ? RecordText.Write(data) : null).ToList();
            for (var i = 0; i < texts.Count; i++)
            {
                if (texts[i] is { } text) Store.Set(records[i].Key, text);
                else Store.Delete(records[i].Key);
            }
            // One flush serves the whole batch, and the answer is true only if it succeeds.
            if (Store.Flush()) return true;
            Log.Warning($"{names} :: {Store.Fault}");
        }
        catch (Exception fault)
        {
            Log.Warning($"{names} :: {fault.Message}");
        }
        return false;
    }

    private static T? Read<T>(string key) where T : class
    {
        var text = Store.Text(key);
        // A missing key and an empty text both end here; Has only chooses the word for the log.
        if (text == "")
        {
            Log.Warning($"{typeof(T).Name} :: {(Store.Has(key) ? "Empty" : "NotFound")}");
            return null;
        }
        try
        {
            return RecordText.Read<T>(text);
        }
        catch (JsonException fault)
        {
            Log.Error($"JsonError Path: {fault.Path}\nMessage: {fault.Message}");
            Log.Warning($"{typeof(T).Name} :: Json parse error: {fault.Message}");
            KeepAside(key, text);
            return null;
        }
    }

    /// <summary>The next save will write over a text that could not be read. Somebody may still be able to mend the copy.</summary>
    private static void KeepAside(string key, string text)
    {
        Store.Set(key + ".unreadable", text);
        // Flushed at once, so that the copy does not depend on a later save.
        Store.Flush();
    }
}
