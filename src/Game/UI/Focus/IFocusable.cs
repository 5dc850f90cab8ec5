namespace Game;

/// <summary>Something that keys and pad can reach.</summary>
public interface IFocusable
{
    /// <summary>The first choice when nothing has the focus.</summary>
    bool IsDefaultFocus { get; }

    /// <summary>Whether the player sees it already.</summary>
    bool HasAppeared { get; }

    /// <summary>The focus has come, or is confirmed.</summary>
    void OnFocusEnter();
    void OnFocusExit();
    void OnClick();

    /// <summary>The neighbour in a direction when it is a matter of the thing itself, not of the place.</summary>
    IFocusable? OnSelectableFind(Vector2 dir);

    /// <summary>The rectangle by whose place the neighbours are found.</summary>
    UIRect? GetRectTransform();
}
