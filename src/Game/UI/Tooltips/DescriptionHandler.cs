namespace Game;

/// <summary>Opens the tooltip of its object when it is clicked.</summary>
public sealed class DescriptionHandler : Component
{
    public Action? DescAction { get; private set; }

    /// <summary>A click means something else here; only keys and pad ask for the tooltip.</summary>
    public bool IsOnlyForKeys { get; init; }

    public bool CanBeClicked => !IsOnlyForKeys && DescAction is not null;

    /// <summary>What wears the mark while somebody asks.</summary>
    public SceneObject Marked => Object.Get<FocusableDescription>()?.marked ?? Object;

    public void SetDescAction(Action action) => DescAction = action;

    /// <summary>Explains the object in rows that are written when somebody asks.</summary>
    /// <param name="beside">Where the tooltip begins, unless that is the object.</param>
    public void Explain(Func<List<Description>> rows, SceneObject? beside = null) =>
        DescAction = () => GameDataManager.instance.DescManager.OpenDescriptionPopup(this, beside ?? Object, rows());

    /// <summary>The same in one row, of two terms.</summary>
    public void Explain(string title, string text) => Explain(() => [new(Texts[title], Texts[text])]);

    /// <summary>The size of what can be clicked, in canvas units.</summary>
    public void SetSize(Vector2 size) => Object.Rect!.Size = size;

    public void ClearAction() => DescAction = null;

    public void Open()
    {
        if (!GameDataManager.instance.DescManager.HideDesc) DescAction?.Invoke();
    }

    /// <summary>What it explains has gone: nobody asks about it any more.</summary>
    public void Retire()
    {
        GameDataManager.instance.DescManager.DestroyCheck(this);
        Object.Active = false;
    }

    protected override void OnPointerClick(PointerEvent e)
    {
        if (!IsOnlyForKeys) Open();
    }
}
