namespace Game;

/// <summary>Opens a bubble with help under the pointer.</summary>
public sealed class QuestionMarkBtn : Component
{
    public required SceneObject helpPopup { get; init; }
}
