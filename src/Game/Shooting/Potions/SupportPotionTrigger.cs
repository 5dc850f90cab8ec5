namespace Game;

/// <summary>Sets off the spare flasks of one kind that its object touches.</summary>
public sealed class SupportPotionTrigger : Component
{
    public ePotionType PotionType { get; private set; }

    /// <summary>The shot in whose name they burst.</summary>
    public DragProjSnapshot OwnerProjSnapshot { get; private set; } = null!;

    /// <summary>Lets something that an explosion has made set off further flasks of the same kind.</summary>
    public static void AddTo(SceneObject made, ePotionType type, DragProjSnapshot projSnapshot)
    {
        var reach = made.GetInChildren<CollectTrigger>(includeInactive: true)?.Object ?? made;
        reach.Add(new SupportPotionTrigger()).Setup(type, projSnapshot);
    }

    public void Setup(ePotionType type, DragProjSnapshot projSnapshot)
    {
        PotionType = type;
        OwnerProjSnapshot = projSnapshot.DragProjectile.Exists ? projSnapshot.DragProjectile.CloneSnapshot() : projSnapshot;
    }

    public void UpdateFogEntryState(eFogEntryState state) => OwnerProjSnapshot.FogEntryState = state;
}
