namespace Game;

/// <summary>Makes wards for this battle. They are of use to the player alone: an enemy makes ghosts.</summary>
public abstract class MadeWardsEffect : ActingEffect
{
    protected override Wait Pause => Wait.Frame;

    protected sealed override void Act(WardUse use)
    {
        if (use.User.BattleSystem is not { } battle) return;
        if (use.User.IsPlayer) Make(battle.ScrollSpawner);
        else battle.CreateObstacles(use.ShareOf(value));
        ShowGain(use);
    }

    protected abstract void Make(ScrollSpawner spawner);
}
