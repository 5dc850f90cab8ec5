namespace Game;

/// <summary>Content that relies on more than its members name: on drawings, looks, an order.</summary>
internal interface IChecked
{
    /// <summary>What is wrong with it, in whole sentences.</summary>
    IEnumerable<string> Faults => [];

    /// <summary>What is wrong with it beside the other entries. Asked when all of them could be read.</summary>
    IEnumerable<string> FaultsAmong(Catalogue catalogue) => [];

    /// <summary>Drawings that are found by the name or the number of an entry have to be there as well.</summary>
    static IEnumerable<string> MissingPicture(Picture? picture)
    {
        if (picture is not null && !Assets.HasPicture(picture.Name)) yield return $"There is no Picture named \"{picture.Name}\".";
    }

    /// <summary>Whoever gives a status has to give what that status begins with.</summary>
    static IEnumerable<string> WrongStatus(Catalogue catalogue, eEntityControlType bearer, Enum type, object? extraData = null)
    {
        var status = catalogue.StatusesOf(bearer).Find(status => status.StatusSO.Type.Equals(type));
        if (status is null) yield return $"There is no status {type} for this side.";
        else if (!status.Accepts(extraData)) yield return status.Refusal(extraData);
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
