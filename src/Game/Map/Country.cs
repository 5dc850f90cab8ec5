namespace Game;

/// <summary>What is drawn on the map of an act: the country that its road leads through. It lies below the places, and moves with them.</summary>
public sealed class Country
{
    /// <summary>The length of a drawn stretch, without what reaches over into its neighbours.</summary>
    private const float Stretch = 1600;

    /// <summary>How high above the middle of the map the far stretches lie, the near ones, and the way between them.</summary>
    private const float FarHeight = 308, NearHeight = -317, WayHeight = -2;

    /// <summary>How far the country goes on before the first place and behind the lord: as far as the widest window shows.</summary>
    private const float Beyond = 1600;

    /// <summary>What lies along the upper edge of the map, and along the lower one.</summary>
    public IReadOnlyList<Picture> Far { get; init; } = [];
    public IReadOnlyList<Picture> Near { get; init; } = [];

    /// <summary>Leads through the middle. It ends as high as it begins.</summary>
    public IReadOnlyList<Picture> Way { get; init; } = [];
    public IReadOnlyList<Landmark> Landmarks { get; init; } = [];

    /// <param name="length">From the first place to the lord.</param>
    public SceneObject Draw(float length)
    {
        var country = new SceneObject("Country") { Rect = new() { SizeBeyondAnchors = Vector2.Zero } };
        Lay(Way, WayHeight, shift: 0);
        Stand(isWater: true);
        Lay(Far, FarHeight, shift: 0);
        Lay(Near, NearHeight, shift: Stretch / 2);
        Stand(isWater: false);
        return country;

        // In every second round they are mirrored: nobody sees the same mountains twice at a time.
        void Lay(IReadOnlyList<Picture> row, float height, float shift)
        {
            for (var (i, x) = (0, shift - Beyond); row.Count > 0 && x < length + Beyond + Stretch; i++, x += Stretch)
                country.Add(Show(row[i % row.Count], new(x, height), isMirrored: i / row.Count % 2 == 1));
        }

        void Stand(bool isWater)
        {
            foreach (var landmark in Landmarks)
                if (landmark.IsWater == isWater) country.Add(Show(landmark.Drawing, landmark.At, landmark.IsMirrored));
        }
    }

    private static SceneObject Show(Picture drawing, Vector2 at, bool isMirrored) =>
        new(drawing.Name) { Rect = UIRect.At(at.X, at.Y, drawing.Size.X, drawing.Size.Y), Components = [new Image(drawing) { FlipX = isMirrored }] };
}

/// <summary>Something that stands in one place of the road only.</summary>
/// <remarks>Its middle is measured from the first place, to the right and upwards.</remarks>
public sealed class Landmark
{
    public required Picture Drawing { get; init; }
    public required Vector2 At { get; init; }
    public bool IsMirrored { get; init; }

    /// <summary>It flows behind the hills.</summary>
    public bool IsWater { get; init; }
}
