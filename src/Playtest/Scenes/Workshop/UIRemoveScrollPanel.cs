using Engine;
using Game;
using static Engine.Running;

namespace Playtest;

/// <summary>The earlier way to part with a ward: one card of the list is chosen, and burns where everybody sees it.</summary>
internal sealed class UIRemoveScrollPanel : CardListPanel
{
    private readonly List<UIDeckItemSlot> scrollSlotPool = [];
    private Action? onScrollRemoved;

    public required Button confirmRemoveBtn { get; init; }

    /// <summary>Lets one card be chosen.</summary>
    public required ToggleGroup toggleGroup { get; init; }

    /// <summary>Where the chosen card burns, and what is left of it.</summary>
    public required SceneObject selectedItemParent { get; init; }
    public required Particles removeEffectParticle { get; init; }

    public static UIRemoveScrollPanel Make()
    {
        var (group, cards, choice) = (new CanvasGroup(), WardList.Cards(), new ToggleGroup { MayBeAllOff = true });
        var remove = WordButton.Red("CommonUI/RemovePanel_Select_Btn_Remove", UIRect.At(190, 0, 340, 100));
        var cancel = WordButton.Quiet("CommonUI/RemovePanel_Select_Btn_Cancel", UIRect.At(-190, 0, 340, 100));
        var embers = new Particles
        {
            Pictures = [Assets.Picture("fx-spark"), Assets.Picture("fx-crumb")], Color = Color.Hex("#ff8a3c"), Glows = true, PlaysAtOnce = false, Duration = 0.1f, Burst = 24,
            Area = new(260, 20), Direction = (60, 120), Speed = (80, 320), Life = (0.4f, 1), Size = (10, 34), Growth = 0.3f,
        };
        var sheet = new SceneObject("Sheet")
        {
            Rect = UIRect.Fill(),
            Components = [choice],
            Children = [cards.Object, ScrollRod.Make(cards, right: 102, top: 48, bottom: 170), WardList.Bar(cancel.Object, remove.Object)],
        };
        var panel = new UIRemoveScrollPanel
        {
            panel = new("Panel")
            {
                Active = false,
                Rect = UIRect.Fill(0, InfoStrip.Height, 0, 0),
                Components = [group],
                Children = [new("Dark") { Rect = UIRect.Fill(), Components = [new Image { Color = Color.Hex("#141030").WithAlpha(0.74f) }, new Catcher()] }, sheet],
            },
            canvasGroup = group, panelRect = sheet.Rect!, scrollRect = cards, cancelBtn = cancel, confirmRemoveBtn = remove, toggleGroup = choice,
            selectedItemParent = new("Chosen") { Rect = new() }, removeEffectParticle = embers,
        };
        _ = new SceneObject("Removal")
        {
            Rect = UIRect.Fill(),
            Components = [panel],
            Children = [panel.panel, panel.selectedItemParent, new("Embers") { Rect = new(), Components = [embers] }],
        };
        return panel;
    }

    /// <summary>Lists all wards that may be removed.</summary>
    /// <param name="onRemoved">Hears when one of them has left the satchel; nothing when the player leaves without a choice.</param>
    public void OpenRemoveScrollPanel(Action? onRemoved)
    {
        onScrollRemoved = onRemoved;
        toggleGroup.SwitchAllOff();
        var wards = GameDataManager.instance.Satchel.Wards.GetRemovableScrollDecks();
        while (scrollSlotPool.Count < wards.Count) scrollSlotPool.Add(CreateSlot());
        for (var i = 0; i < scrollSlotPool.Count; i++)
        {
            scrollSlotPool[i].Object.Parent!.Active = i < wards.Count;
            if (i < wards.Count) scrollSlotPool[i].Setup(wards[i], ((ScrollSO)wards[i].SO).VisualSO, DeckListMode.Remove);
        }
        Show(eListUIType.Deck, scrollSlotPool.Take(wards.Count));
        ListUIFocusManager.Instance?.SetSelectDeckListButton(confirmRemoveBtn);
    }

    protected override void OnCreate()
    {
        base.OnCreate();
        confirmRemoveBtn.Clicked = RemoveSelectedScroll;
    }

    private UIDeckItemSlot CreateSlot()
    {
        var card = scrollRect.Content.Object.Add(WardList.Entry()).GetInChildren<UIDeckItemSlot>()!;
        card.Toggle.Group = toggleGroup;
        return card;
    }

    private void RemoveSelectedScroll()
    {
        if (scrollSlotPool.Find(static card => card.Toggle.IsOn) is not { } chosen) return;
        GameDataManager.instance.Satchel.Remove(chosen.GetDeckData());
        ClosePanel();
        Burn(chosen);
        onScrollRemoved?.Invoke();
    }

    /// <summary>What has burnt does not come back into the list.</summary>
    private void Burn(UIDeckItemSlot card)
    {
        const float BurnTime = 1, FadeTime = 2;
        scrollSlotPool.Remove(card);
        card.Toggle.IsOn = card.Toggle.IsInteractable = false;
        var (place, group) = (card.Object.Parent!, new CanvasGroup { CatchesPointer = false });
        card.Object.SetParent(selectedItemParent, keepPlace: false);
        card.Object.Add(group);
        place.Destroy();
        foreach (var part in card.Object.GetAllInChildren<Renderer>()) part.DissolveTo(1, BurnTime).Ease(Ease.Linear);
        new Sequence(card).Append(card.Object.ScaleYTo(0, FadeTime).Ease(Ease.InBack)).Join(group.FadeTo(0, FadeTime)).OnComplete(() =>
        {
            removeEffectParticle.Play();
            card.Object.Destroy();
        });
    }
}
