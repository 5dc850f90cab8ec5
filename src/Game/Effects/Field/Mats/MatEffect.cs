namespace Game;

/// <summary>Hangs mats on the walls of the field. An enemy puts ghosts into it.</summary>
public abstract class MatEffect : ActingEffect
{
    protected override void Act(WardUse use)
    {
        var mats = MatsFor(use);
        if (mats == 0) return;
        if (use.User.IsPlayer) use.Effects?.SpawnReflectMat(mats);
        else use.User.BattleSystem?.CreateObstacles(use.ShareOf(mats));
        ShowGain(use);
    }

    protected abstract int MatsFor(WardUse use);
}
