using System.Runtime.CompilerServices;

namespace Engine;

public enum AssetStatus { None, Succeeded, Failed }

/// <summary>Something that is being loaded. Whoever asked for it gives it back once, with <see cref="Release"/>.</summary>
public sealed class AssetHandle<T> where T : class
{
    /// <summary>What it was asked for by.</summary>
    public string Address => throw new NotImplementedException();

    public AssetStatus Status => throw new NotImplementedException();

    public T? Result => throw new NotImplementedException();

    public Exception? Error => throw new NotImplementedException();

    /// <summary>Not given back yet.</summary>
    public bool IsValid => throw new NotImplementedException();

    /// <summary>Ends on the main thread, also when the load failed. For routines: <c>yield return handle.Task</c>.</summary>
    public Task<T?> Task => throw new NotImplementedException();

    public TaskAwaiter<T?> GetAwaiter() => Task.GetAwaiter();

    public void Release() => throw new NotImplementedException();
}
