using System.Runtime.CompilerServices;

namespace Engine;

public enum AssetStatus { None, Succeeded, Failed }

/// <summary>Something that is being loaded. Whoever asked for it gives it back once, with <see cref="Release"/>.</summary>
public sealed class AssetHandle<T> where T : class
{
    // The library finishes handles on the main thread, and those who wait go on right there.
    private readonly TaskCompletionSource<T?> end = new();

    private readonly Action? released;

    internal AssetHandle(string address, Action? released = null) => (Address, this.released) = (address, released);

    internal AssetHandle(string address, Exception error) : this(address)
    {
        (Error, Status) = (error, AssetStatus.Failed);
        end.SetResult(null);
    }

    /// <summary>What it was asked for by.</summary>
    public string Address { get; }

    public AssetStatus Status { get; private set; }

    public T? Result { get; private set; }

    public Exception? Error { get; }

    /// <summary>Not given back yet.</summary>
    public bool IsValid { get; private set; } = true;

    /// <summary>Ends on the main thread, also when the load failed. For routines: <c>yield return handle.Task</c>.</summary>
    public Task<T?> Task => end.Task;

    public TaskAwaiter<T?> GetAwaiter() => Task.GetAwaiter();

    public void Release()
    {
        if (!IsValid) throw new InvalidOperationException($"\"{Address}\" was released before.");
        IsValid = false;
        Result = null;
        released?.Invoke();
    }

    internal void Finish(T result)
    {
        if (!IsValid) released?.Invoke(); // what nobody waits for any more has arrived all the same
        (Result, Status) = (IsValid ? result : null, AssetStatus.Succeeded);
        end.SetResult(Result);
    }
}
