namespace Game;

/// <summary>The place of a ward or a relic in the book. Its card is made when somebody first sees the place.</summary>
public sealed class CodexEntry(IItemData item) : FocusableBase
{
    public IItemData Item { get; } = item;

    /// <summary>None before it was first seen.</summary>
    public SceneObject? Card { get; private set; }

    /// <summary>The player has held it, and may read about it.</summary>
    public bool IsUnlocked
    {
        get;
        set
        {
            if (field == value) return;
            field = value;
            Card?.Destroy();
            Card = null;
        }
    }

    protected override DescriptionHandler? Tooltip => Card?.Get<DescriptionHandler>();

    public override void OnFocusEnter()
    {
        Appear();
        Pointer.Raise(PointerAction.Enter, Card!);
        Tooltip?.Open();
    }

    public override void OnFocusExit()
    {
        if (Card.Exists) LetGo(Card);
        GameDataManager.instance.DescManager.DestroyCheck(Tooltip);
    }

    /// <summary>Shows the card, and its ward as it is without an upgrade.</summary>
    public void Appear()
    {
        if (Card is { Active: true }) return;
        Card ??= Object.Add(!IsUnlocked ? LockedCard.Make() : BookPage.Readable(Item is ScrollSO ? WardCard.Make() : RelicCard.Make()));
        Card.Active = true;
        if (!IsUnlocked) return;
        if (Item is ScrollSO ward) Card.Get<UIDeckItemSlot>()!.Setup(new DeckData(ward, 0), DeckListMode.Book);
        else Card.Get<UIRelicItemSlot>()!.Setup((RelicSO)Item);
    }

    public void Vanish() => Card?.Active = false;
}
