using SkiaSharp;

namespace Baker;

/// <summary>Lays pieces on as few pages as possible. What belongs together comes to lie on the same page.</summary>
/// <param name="isShared">Several groups may lie on a page. Otherwise nobody has to read more than the groups that are needed.</param>
internal sealed class PageLayout(bool isShared = true)
{
    /// <summary>Clear pixels between neighbours, so that small copies of a page do not mix them.</summary>
    private const int Gap = 4;

    /// <summary>
    /// What does not fit on a page of the first size gets one of its own. That size is small: a page is read as a whole, also for a single sign.
    /// </summary>
    private static readonly SKSizeI[] Sizes = [new(1024, 1024), new(2048, 2048), new(4096, 2048), new(4096, 4096)];

    private readonly List<Page> pages = [];

    /// <summary>Only as large as what lies on them.</summary>
    public IEnumerable<SKSizeI> Pages => pages.Select(p => p.Used);

    /// <summary>Finds the place of every piece of a group.</summary>
    public (int Page, SKPointI[] Places) Add(SKSizeI[] pieces)
    {
        for (var i = 0; isShared && i < pages.Count; i++)
            if (pages[i].Size == Sizes[0] && pages[i].TryAdd(pieces) is { } places) return (i, places);
        foreach (var size in Sizes)
        {
            var page = new Page(size);
            if (page.TryAdd(pieces) is not { } places) continue;
            pages.Add(page);
            return (pages.Count - 1, places);
        }
        throw new InvalidOperationException($"Pieces of {string.Join(", ", pieces)} pixels have no room on a page.");
    }

    /// <summary>A page that is filled from the top; its skyline is the lower edge of what lies there.</summary>
    private sealed class Page(SKSizeI size)
    {
        private List<(int X, int Y)> skyline = [(0, 0)];

        public SKSizeI Size => size;

        public SKSizeI Used { get; private set; }

        public SKPointI[]? TryAdd(SKSizeI[] pieces)
        {
            var (before, used) = (skyline.ToList(), Used);
            var places = new SKPointI[pieces.Length];
            foreach (var i in Enumerable.Range(0, pieces.Length).OrderByDescending(i => pieces[i].Height))
            {
                if (Place(pieces[i]) is not { } place)
                {
                    (skyline, Used) = (before, used);
                    return null;
                }
                places[i] = place;
                Used = new SKSizeI(Math.Max(Used.Width, place.X + pieces[i].Width), Math.Max(Used.Height, place.Y + pieces[i].Height));
            }
            return places;
        }

        private SKPointI? Place(SKSizeI piece)
        {
            (int Step, int X, int Y)? best = null;
            for (var i = 0; i < skyline.Count; i++)
            {
                var x = skyline[i].X;
                if (x + piece.Width > size.Width) break;
                var y = 0;
                for (var j = i; j < skyline.Count && skyline[j].X < x + piece.Width + Gap; j++) y = Math.Max(y, skyline[j].Y);
                if (y + piece.Height <= size.Height && (best is null || y < best.Value.Y)) best = (i, x, y);
            }
            if (best is not { } place) return null;
            var (right, floor) = (place.X + piece.Width + Gap, place.Y + piece.Height + Gap);
            var last = skyline.FindLastIndex(s => s.X <= right);
            var beyond = skyline[last].Y;
            skyline.RemoveRange(place.Step, last - place.Step + 1);
            skyline.Insert(place.Step, (place.X, floor));
            if (right < size.Width) skyline.Insert(place.Step + 1, (right, beyond));
            return new SKPointI(place.X, place.Y);
        }
    }
}
