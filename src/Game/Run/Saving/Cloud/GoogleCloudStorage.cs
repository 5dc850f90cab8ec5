/*
 * Keeps records as texts in the saved games of the signed-in player. Save and Load start a
 * platform task, wait for it through Answer, and report once through their callback. A task that
 * fails or takes too long comes out as false, or as no record.
 */
using System.Text.Json;

namespace Game;

/// <summary>Keeps each record as a saved game of the platform. The game's own store is what the game uses.</summary>
public sealed class GoogleCloudStorage(GooglePlayManager player) : ISaveStorage
{
    /// <summary>Seconds of real time after which an answer counts as no.</summary>
    private const float Patience = 10;

    public bool IsReady() => player.Initialized;

    public Steps Save(IReadOnlyList<(string Key, object? Data)> records, Action<bool>? done)
    {
        // Unlike Load, this does not wait for a sign-in still under way: the answer is then false
        // at once.
        var areSaved = IsReady();
        foreach (var (key, data) in records)
        {
            // Records written before the first failure stay written, so false can mean a partly
            // kept batch.
            if (!areSaved) break;
            var writing = data is null ? player.Games.Delete(key) : player.Games.Write(key, RecordText.Write(data));
            yield return Answer(writing);
            areSaved = HasSucceeded(writing);
        }
        done?.Invoke(areSaved);
    }

    public Steps Load<T>(string key, Action<bool, T?> done) where T : class
    {
        yield return Within(() => player.InitializedFinished);
        T? record = null;
        if (IsReady())
        {
            var reading = player.Games.Read(key);
            yield return Answer(reading);
            // Result is touched only after success: it would block on a running task and throw on
            // a failed one.
            record = Read<T>(key, reading.IsCompletedSuccessfully ? reading.Result : null);
        }
        done(record is not null, record);
    }

    private static T? Read<T>(string key, string? text) where T : class
    {
        Log.Info($"[GoogleCloudStorage] {key}: {text?.Length ?? 0} characters");
        if (string.IsNullOrEmpty(text)) return null;
        try
        {
            return RecordText.Read<T>(text);
        }
        catch (JsonException fault)
        {
            Log.Warning($"{typeof(T).Name} :: Json parse error: {fault.Message}");
            return null;
        }
    }

    private static bool HasSucceeded(Task<bool> task) => task is { IsCompletedSuccessfully: true, Result: true };

    private static Wait Answer(Task task) => Within(() => task.IsCompleted);

    private static Wait Within(Func<bool> condition)
    {
        // Counted from the making of each wait, so a load may take 10 seconds for the sign-in and
        // 10 more for the reading.
        var end = Time.RealNow + Patience;
        return Wait.Until(() => condition() || Time.RealNow >= end);
    }
}
