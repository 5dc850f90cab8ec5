namespace Engine;

/// <summary>Unpacks pages in the background. What somebody waits for comes first.</summary>
internal sealed class PageReader
{
    /// <summary>Each page keeps several cores busy, but begins and ends with one.</summary>
    private const int MostAtOnce = 4;

    private readonly List<AtlasPage> waiting = [];
    private int atWork;

    public void Add(AtlasPage page)
    {
        lock (waiting)
        {
            waiting.Add(page);
            if (atWork == MostAtOnce) return;
            atWork++;
        }
        Task.Run(ReadAll);
    }

    private void ReadAll()
    {
        while (Next() is { } page) page.Read();
    }

    private AtlasPage? Next()
    {
        lock (waiting)
        {
            if (waiting.Count == 0)
            {
                atWork--;
                return null;
            }
            var next = waiting.Find(static page => page.IsAwaited) ?? waiting[0];
            waiting.Remove(next);
            return next;
        }
    }
}
