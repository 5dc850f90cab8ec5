namespace Game;

/// <summary>What enemies lay on the things on the field. The number is also that of the overlay's object.</summary>
public enum ScrollDebuff { Seal, Line, WaterArea, ElderlyFoxTrick, Disguise, Seduction, Question, Prank, Sulkiness, FeatherSeal }

// The overlays that enemies lay on items.
public partial class SpawnableItem
{
    /// <summary>The parent of the overlay objects, one for each <see cref="ScrollDebuff"/>.</summary>
    public DeckDebuffManager? debuffParentObj { get; init; }

    /// <summary>The active overlays and their turns.</summary>
    public Dictionary<ScrollDebuff, int> debuffTurn { get; } = [];

    /// <summary>Shows an overlay; it counts from <see cref="SetDebuffTurn"/> on.</summary>
    public void SetDebuff(ScrollDebuff debuff) => throw new NotImplementedException();
    public void SetDebuffTurn(ScrollDebuff debuff, int turns) => throw new NotImplementedException();

    /// <summary>A turn has passed.</summary>
    public void UpdateDebuffTurn() => throw new NotImplementedException();
    public void OffDebuff(ScrollDebuff debuff) => throw new NotImplementedException();
}
