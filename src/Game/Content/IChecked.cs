namespace Game;

/// <summary>Content that relies on more than its members name: on drawings, looks, an order.</summary>
internal interface IChecked
{
    /// <summary>What is wrong with it, in whole sentences.</summary>
    IEnumerable<string> Faults { get; }

    /// <summary>Drawings that are found by the name or the number of an entry have to be there as well.</summary>
    static IEnumerable<string> MissingPicture(Picture? picture)
    {
        if (picture is not null && !Assets.HasPicture(picture.Name)) yield return $"There is no Picture named \"{picture.Name}\".";
    }

    static IEnumerable<string> MissingFilms(IEnumerable<string> films) =>
        films.Where(static film => !Assets.HasAtlas(film)).Select(static film => $"There is no film named \"{film}\".");

    static IEnumerable<string> MissingLooks(string figure, params IEnumerable<string> looks)
    {
        if (!Assets.HasPicture(figure)) return [$"There is no figure named \"{figure}\"."];
        var drawn = new FigureSprite(figure);
        return looks.Where(look => !drawn.HasClip(look)).Select(look => $"\"{figure}\" has no look \"{look}\".");
    }
}
