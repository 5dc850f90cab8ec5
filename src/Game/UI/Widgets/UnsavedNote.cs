namespace Game;

/// <summary>Tells that nothing can be saved, as long as it is so. Whenever it comes up the game tries once more.</summary>
public sealed class UnsavedNote : Component
{
    public required Label Words { get; init; }

    public static SceneObject Make(UIRect place, TextStyle style, TextAlign align = TextAlign.Center)
    {
        var words = new Label { Term = "Title/Not_Saved", Style = style, Align = align, Enabled = false };
        return new("Not saved") { Rect = place, Components = [words, new UnsavedNote { Words = words }] };
    }

    protected override void OnEnable()
    {
        if (Store.Fault is not null) Store.Flush();
    }

    protected override void OnUpdate() => Words.Enabled = Store.Fault is not null;
}
