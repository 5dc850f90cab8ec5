namespace Game;

/// <summary>An icon beside a combatant: a status, an intent or an ability, with its number and tooltip.</summary>
public sealed class UIEntityBuffItem : Component
{
    private Func<DescInfo>? describe;

    /// <summary>The body of the icon, which the animations move.</summary>
    public required SceneObject entityBuffObj { get; init; }
    public required Image entityBuffIconImg { get; init; }

    /// <summary>The same picture again, for flashes.</summary>
    public required Image entityBuffEffImg { get; init; }
    public required Label entityBuffTxt { get; init; }
    public required DescriptionHandler descHandler { get; init; }
    public Color entityBuffColor { get; init; } = Color.White;
    public Color entityBuffTxtUpColor { get; init; } = Color.White;
    public Color entityBuffTxtDownColor { get; init; } = Color.White;
    public Color entityBuffTxtDownRedColor { get; init; } = Color.White;
    public SceneObject? usePatternFX { get; init; }

    /// <summary>What the icon shows now.</summary>
    public BuffIcon BuffIcon { get; private set; }

    /// <summary>What the tooltip says now.</summary>
    public DescInfo DescInfo => describe?.Invoke() ?? default;

    public void ShowBuffItem(int value, BuffIcon buffIcon, bool showZero) => throw new NotImplementedException();
    public void ShowBuffItem(string text, BuffIcon buffIcon) => throw new NotImplementedException();

    /// <summary>The status acts: a flash, and its new number.</summary>
    public void UseBuffItem(int value) => throw new NotImplementedException();

    /// <summary>The number that is shown.</summary>
    public int GetValue() => throw new NotImplementedException();

    /// <summary>Shows a number in the colour of its change.</summary>
    public void SetValueText(int resultValue, int preValue) => throw new NotImplementedException();
    public void SetBuffValueText(int value) => throw new NotImplementedException();
    public void SetTextVisibility(bool showText) => throw new NotImplementedException();

    /// <summary>The status is over.</summary>
    public void HideBuffItem() => throw new NotImplementedException();

    /// <summary>The intent has been carried out.</summary>
    public void HidePatternItem() => throw new NotImplementedException();
    public void FadeBuffItem(bool fadeOn) => throw new NotImplementedException();

    /// <summary>Gives the icon its tooltip, whose text is made when somebody asks.</summary>
    public void SetDescInfo(Func<DescInfo> describe)
    {
        this.describe = describe;
        descHandler.SetDescAction(() => GameDataManager.instance.DescManager!.OpenDescriptionPopup(descHandler, Object, [Description.Of(DescInfo)]));
    }

    public void SetDescInfo(DescInfo buffInfo) => SetDescInfo(() => buffInfo);
    public void SetDescInfo(string title, string description, Enum? type, string? sKey) => SetDescInfo(new DescInfo(title, description, type, sKey));
}
