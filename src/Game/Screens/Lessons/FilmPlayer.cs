namespace Game;

/// <summary>Shows the pictures of an atlas one after the other, again and again.</summary>
public sealed class FilmPlayer : Component
{
    /// <summary>Pictures a second.</summary>
    public const int Rate = 15;

    private Atlas? film;
    private float begin;

    public required Image image { get; init; }

    /// <summary>The film begins, for the first time or once more.</summary>
    public Action? LoopPoint { get; set; }

    public void Play(Atlas film)
    {
        this.film = film;
        Begin();
    }

    protected override void OnUpdate()
    {
        if (film is null) return;
        var place = (int)((Time.RealNow - begin) * Rate);
        if (place >= film.Pictures.Count) Begin();
        else image.Picture = film.Pictures[place];
    }

    private void Begin()
    {
        begin = Time.RealNow;
        image.Picture = film!.Pictures[0];
        LoopPoint?.Invoke();
    }
}
