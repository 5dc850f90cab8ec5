namespace Game;

/// <summary>The template of a ward that is only there to be seen: a sign on its paper.</summary>
public static class DrawnWard
{
    public static SceneObject Make(string paper, string sign, UIRect place, float angle)
    {
        var ground = Assets.Picture(paper);
        return new("Ward")
        {
            Rect = place,
            LocalRotation = angle,
            Components = [new Image(ground)],
            Children = [new("Sign") { Rect = UIRect.Fill(), Components = [new Image(Assets.Picture(sign).On(ground))] }],
        };
    }
}
