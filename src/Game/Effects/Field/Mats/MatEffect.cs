namespace Game;

/// <summary>Hangs mats on the walls of the field. An enemy puts ghosts into it.</summary>
public abstract class MatEffect : CountingEffect
{
    protected override void Act(WardUse use, int mats)
    {
        if (use.User.IsPlayer) use.Effects?.SpawnReflectMat(mats);
        else use.User.BattleSystem?.CreateObstacles(use.ShareOf(mats));
    }
}
