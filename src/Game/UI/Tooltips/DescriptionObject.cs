namespace Game;

/// <summary>A thing with a tooltip of one row.</summary>
public sealed class DescriptionObject : Component
{
    private readonly List<Description> descList = [];

    public required DescriptionHandler descHandler { get; init; }

    public void Setup(Description desc)
    {
        descList.Clear();
        descList.Add(desc);
        descHandler.SetDescAction(SetDescItemList);
    }

    private void SetDescItemList() => GameDataManager.instance.DescManager.OpenDescriptionPopup(descHandler, Object, descList);
}
