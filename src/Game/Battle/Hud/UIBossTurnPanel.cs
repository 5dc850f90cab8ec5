namespace Game;

/// <summary>Introduces a lord, and begins the battle after it.</summary>
public sealed class UIBossTurnPanel : Component
{
    private Sequence? banner;
    private FigureSprite? figure;
    private Animator? movement;

    public required Label btpNameTxt { get; init; }
    public required Label btpDescTxt { get; init; }
    public required Image btpBgImg { get; init; }
    public required CanvasGroup btpBox { get; init; }

    /// <summary>What is written on the stroke of the box, and falls onto it like a stamp.</summary>
    public required SceneObject Writing { get; init; }
    public AudioClip? btpSnd { get; init; }

    /// <summary>The lord once more, before the dark: only the lord stays bright.</summary>
    public required FigureSprite Lord { get; init; }
    public required Animator LordMovement { get; init; }

    public void SetBossTurnInfo(int bossId)
    {
        btpNameTxt.Term = $"EnemyName/Name_{bossId}";
        btpDescTxt.Term = $"EnemyDesc/BossDesc_{bossId}";
    }

    /// <summary>At the same pace at any game speed.</summary>
    protected override void OnEnable()
    {
        const float Fall = 1, Leave = 5;
        GameDataManager.instance.DescManager.SetHideDescription(true);
        Writing.LocalScale = new(4);
        btpBox.Alpha = 0;
        btpBgImg.Color = btpBgImg.Color.WithAlpha(0);
        ShowLord();

        banner = new Sequence(this).Insert(Fall, Writing.ScaleTo(1, 0.4f).Ease(Ease.OutBack).OnComplete(Strike));
        banner.InsertCall(Fall, () => AudioController.PlaySound(btpSnd, 1.5f));
        banner.Insert(Fall, btpBox.FadeTo(1, 0.5f)).Join(btpBgImg.FadeTo(0.6f, 0.5f));
        banner.Insert(Leave, btpBox.FadeTo(0, 1)).Join(btpBgImg.FadeTo(0, 0.5f));
        banner.OnRealTime().OnComplete(() =>
        {
            Object.Active = false;
            BattleSystem.instance.Alive()?.StartBattle();
        });
    }

    protected override void OnDisable() => GameDataManager.instance.DescManager.SetHideDescription(false);

    /// <summary>A pause stops the banner all the same.</summary>
    protected override void OnUpdate()
    {
        if (Time.IsPaused) banner?.Pause();
        else banner?.Play();
        FollowLord();
    }

    /// <summary>Both have moved by now. Out of step, the lord would jerk when the banner goes.</summary>
    protected override void OnLateUpdate()
    {
        if (movement.Exists) LordMovement.KeepStepWith(movement);
    }

    private void ShowLord()
    {
        var lord = BattleSystem.instance.Alive()?.MainEnemies.FirstOrDefault();
        (figure, movement) = (lord?.Object.GetInChildren<FigureSprite>(), lord?.EntityAnimator);
        Lord.Enabled = figure.Exists;
        if (!figure.Exists) return;
        (Lord.Drawing, Lord.Clip, Lord.FlipX) = (figure.Drawing, figure.Clip, figure.FlipX);
        FollowLord();
    }

    /// <summary>The banner is up before the camera has found its place in the window.</summary>
    private void FollowLord()
    {
        if (figure.Exists) (Lord.Object.Position, Lord.Object.LocalScale) = (figure.Object.Position, figure.Object.Scale);
    }

    private static void Strike()
    {
        CameraMoxa.Shake();
        GameDataManager.instance.KeyManager.VibrationController(0.5f, 0.5f, 1);
    }
}
