using System.Text.Json;

namespace Game;

/// <summary>Keeps records as texts in the game's own store.</summary>
public static class SaveService
{
    public static void Save(string key, object data) => Save((key, data));

    /// <summary>Saves several records in one stroke, so that they never tell of different moments. A key without a record is deleted.</summary>
    public static void Save(params (string Key, object? Data)[] records)
    {
        var names = string.Join(", ", records.Select(static record => record.Data?.GetType().Name ?? record.Key));
        try
        {
            var texts = Array.ConvertAll(records, static record => record.Data is { } data ? RecordText.Write(data) : null);
            for (var i = 0; i < texts.Length; i++)
            {
                if (texts[i] is { } text) Store.Set(records[i].Key, text);
                else Store.Delete(records[i].Key);
            }
            if (!Store.Flush()) Log.Warning($"{names} :: {Store.Fault}");
        }
        catch (Exception fault)
        {
            Log.Warning($"{names} :: {fault.Message}");
        }
    }

    /// <summary>A record, or none where none was saved or its text cannot be read.</summary>
    public static T? Load<T>(string key) where T : class
    {
        var text = Store.Text(key);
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
        Store.Flush();
    }
}
