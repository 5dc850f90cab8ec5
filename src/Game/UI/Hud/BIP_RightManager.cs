namespace Game;

/// <summary>The buttons for map, codex and settings, and the tooltips beside them.</summary>
public sealed class BIP_RightManager : Component
{
    public required Button bip_MapBtn { get; init; }
    public required Button bip_SettingBtn { get; init; }
    public required Button bip_CollectionBtn { get; init; }
}
