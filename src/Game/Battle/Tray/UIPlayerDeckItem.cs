namespace Game;

/// <summary>A collected ward in the tray. Its orb comes flying from where the ward lay.</summary>
public sealed class UIPlayerDeckItem : Component
{
    /// <summary>The share of the flight in which the orb grows out of the ward, and its size then.</summary>
    private const float Birth = 0.3f, SizeAtBirth = 1.4f;

    private IComboEffect? comboEffect;

    public required OrbObject Orb { get; init; }

    /// <summary>The strength of a combo.</summary>
    public required Label comboVyn { get; init; }
    public required DescriptionHandler descHandler { get; init; }

    /// <summary>The ward was made by a combo.</summary>
    public bool IsComboOrb => comboEffect is not null;

    public void SetPlayerDeck(ScrollSO scroll, bool isUpgraded, List<Description> descListData, IComboEffect? comboEffect)
    {
        Orb.SetOrb(scroll, isUpgraded);
        Orb.Object.Active = true;
        descHandler.Explain(() => descListData);
        this.comboEffect = comboEffect;
        comboVyn.Enabled = false;
        if (comboEffect is null) return;
        comboEffect.OnChangedDisplayValue += SetComboValueText;
        SetComboValueText(comboEffect.DisplayValue);
    }

    public void SetComboValueText(int comboValue)
    {
        comboVyn.Text = comboValue.ToString();
        comboVyn.Enabled = true;
    }

    /// <summary>Lets the orb fly to its place, wherever that moves meanwhile.</summary>
    public void FlyIn(Vector2 from, float duration, Func<float, float> curve, Action onArrived)
    {
        var orb = Orb.Object;
        TweenKinds.Number(orb, duration, () => 0, Place, 1).Ease(Ease.Linear).OnComplete(() =>
        {
            Orb.trail.IsDrawing = false;
            orb.PunchScale(new(0.25f), 0.25f, vibrato: 6);
            onArrived();
        });
        Orb.trail.Clear();
        Orb.trail.IsDrawing = true;
        Place(0);

        void Place(float time)
        {
            orb.Position = Vector2.Lerp(from, Object.Position, curve(time));
            orb.LocalScale = new(time < Birth ? SizeAtBirth * Ease.OutBack.At(time / Birth) : float.Lerp(SizeAtBirth, 1, (time - Birth) / (1 - Birth)));
        }
    }

    public void UsePlayerDeck()
    {
        AudioController.PlaySound(AudioController.Sounds.useDeckItem, 0.8f);
        if (Orb.VisualData?.HitFx is { } light) ShowLight(light);
        Orb.Object.Active = false;
        GameDataManager.instance.DescManager.DestroyCheck(descHandler);
        DeSpawn(0.5f);
    }

    public void DeSpawn(float time)
    {
        comboEffect?.OnChangedDisplayValue -= SetComboValueText;
        Pools.Return(Object, time);
    }

    /// <summary>The light of the field, in the measure of the canvas.</summary>
    private void ShowLight(Template light)
    {
        var shown = Pools.Take(light, Object);
        shown.LocalScale = new(100);
        Pools.Return(shown, 0.4f);
    }
}
