/*
 * Collects unlocked achievements in the order of the calls and keeps repeated ones too.
 */
namespace Game.Tests;

/// <summary>Keeps what was achieved.</summary>
internal sealed class Feats : IAchievement
{
    public List<eAchievement> Unlocked { get; } = [];

    public void Initialize() { }
    public bool IsReady() => true;
    public void Unlock(eAchievement id) => Unlocked.Add(id);
}
