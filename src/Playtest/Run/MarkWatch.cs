namespace Playtest;

/// <summary>
/// Looks over the shoulder of somebody who plays with keys or a pad. Where the game waits for a choice there has to be a mark, and nothing may lie on it.
/// </summary>
internal sealed class MarkWatch
{
    private const float Patience = 0.5f;
    private const int FramesBetween = 6;

    private readonly List<string> faults = [];
    private string? flaw;
    private float since;
    private int frames;

    public IReadOnlyList<string> Faults => faults;

    /// <summary>What wears the mark.</summary>
    public static SceneObject? Marked => Scenes.FindFirst<FocusFrame>() is { Mark.IsWanted: true } ? Pointer.Selected.Alive() : null;

    public void Look()
    {
        if (++frames % FramesBetween != 0) return;
        var now = FindFlaw();
        if (now != flaw) (flaw, since) = (now, Time.RealNow);
        else if (flaw is not null && Time.RealNow - since > Patience && !float.IsPositiveInfinity(since))
        {
            Tell(flaw);
            since = float.PositiveInfinity;
        }
    }

    public void Tell(string fault) => faults.Add($"{fault} ({Scenes.Active.Name}, {Time.RealNow:0} s)");

    /// <summary>A number for all that is to be seen; another one as soon as something has come, gone, been marked, written or turned.</summary>
    public static int Everything()
    {
        var all = new HashCode();
        all.Add(Pointer.Selected);
        all.Add(Time.Scale);
        foreach (var scene in Scenes.All())
            foreach (var root in scene.Roots) Add(root);
        return all.ToHashCode();

        void Add(SceneObject at)
        {
            if (!at.ActiveInTree) return;
            all.Add(at);
            all.Add(at.LocalRotation);
            if (at.Get<Label>() is { } label) all.Add(label.Text);
            foreach (var child in at.Children) Add(child);
        }
    }

    private static string? FindFlaw()
    {
        if (Scenes.IsLoading || FadeSceneManager.Instance.IsShut || GameDataManager.instance.Controls is { IsPointerLeading: true } or { Device: eInputDevice.Mouse }) return null;
        if (Marked is { } marked) return CoverOf(marked) is { } cover ? $"{cover.Path} lies on the mark around {marked.Path}" : null;
        if (UIFocusManager.Instance is { IsBusy: true } || Scenes.FindFirst<Player>() is { CanAim: true } && Reach.IsStageFree) return null;
        var choices = Reach.All();
        choices.RemoveAll(static choice => Reach.IsAside(choice) || HasSign(choice) || choice.Object.GetInParents<FocusableBase>() is { Exists: true, HasAppeared: false });
        return choices.Count > 0 ? $"No mark leads to {choices[0].Object.Path}" : null;
    }

    /// <summary>Its key stands beside it, so no mark has to lead there.</summary>
    private static bool HasSign(Component choice) => choice.Object.GetInChildren<ShortcutIcon>() is { Exists: true, iconImage.Object.ActiveInTree: true };

    /// <summary>What lies in front of the middle of something, or nothing.</summary>
    public static SceneObject? CoverOf(SceneObject marked)
    {
        var middle = marked.Rect is { } rect ? rect.PixelBounds.Center : Screen.ToPixels(marked.Position);
        return Pointer.At(middle) is { Rect: not null } met && !met.IsWithin(marked) && !marked.IsWithin(met) && met.IsInFrontOf(marked) ? met : null;
    }
}
