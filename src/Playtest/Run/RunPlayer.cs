namespace Playtest;

/// <summary>
/// Plays like somebody who tries everything: shoots where a shot is due, presses whatever a press would meet, now and then looks aside,
/// goes back, or closes the game and comes back. It knows no room by name, so it plays new ones too.
/// </summary>
public sealed class RunPlayer : IDisposable
{
    /// <summary>In seconds of play. Nothing in the game takes as long as the second one without asking for anything.</summary>
    private const float Limit = 40_000, Patience = 90;

    private readonly TemporaryFolder saves = new();
    private readonly Random chance;
    private readonly string pupil;
    private readonly bool isStrong;
    private readonly List<string> faults = [];
    private readonly InputDevice device;
    private PlayedGame game;
    private Hands hands;
    private float secondsBefore, startedAt, idleSince;

    /// <param name="device">The only one that is touched.</param>
    /// <param name="watched">The game to play, open at its title, when somebody looks on.</param>
    public RunPlayer(string pupil, int seed, bool isStrong, InputDevice device = InputDevice.Mouse, PlayedGame? watched = null)
    {
        var latestWatch = seed % (DifficultyPanelManager.LastWatch + 1);
        (this.pupil, this.isStrong, this.device, chance) = (pupil, isStrong, device, new Random(seed));
        game = watched ?? new PlayedGame(new TitleSetup { Experience = 1, Watch = latestWatch - 1 }.Open, seed, saves.Path);
        hands = Hands.On(device, game, chance);
    }

    /// <summary>Never closes the game, whatever happens in it.</summary>
    public bool StaysInGame { get; init; }

    /// <summary>So many random relics come into the satchel as soon as a run has begun.</summary>
    public int Relics { get; init; }

    private float Now => secondsBefore + game.Session.Time.RealNow;

    /// <summary>Plays until a run has ended. Asked again, goes on with the next one.</summary>
    public RandomRun Play()
    {
        var (result, act, watch, heading) = (eResultState.Null, 0, 0, "");
        startedAt = idleSince = Now;
        while (true)
        {
            if (Scenes.FindFirst<UIBattleResultPanel>() is { Exists: true } page)
                (result, heading) = (BattleSystem.instance.Alive()?.CurrentResultState ?? eResultState.Lost, page.brpResultTxt.Term);
            else if (result != eResultState.Null && !Scenes.IsLoading) break;
            else if (GameDataManager.instance.Saves is { } saves && saves.Runs.GetValueOrDefault(saves.Selected) is { } run) (act, watch) = (run.currentFloor, run.selectLevel);
            if (Relics > 0 && Scenes.Active.Name == GameDataManager.MapScene && GameDataManager.instance.Satchel.Relics.Count == 1) FillSatchel();
            if (Now - startedAt > Limit || !Act())
            {
                faults.Add($"Stuck in {Scenes.Active.Name}, act {act}, after {Now - startedAt:0} s.");
                result = eResultState.Null;
                break;
            }
        }
        if (result != eResultState.Null && heading != (result == eResultState.Clear ? "CommonUI/Result_Successful" : "CommonUI/Result_Failed"))
            faults.Add($"The run is {result}, but its screen says {heading}.");
        return new(pupil, device, result, watch, act, Now - startedAt, [.. faults, .. game.Faults, .. hands.Faults]);
    }

    /// <summary>Goes from the title into this battle until it can be aimed, looks, and comes back.</summary>
    public void LookInto(BattleSetup battle, Action look)
    {
        game.RunUntil(static () => !Scenes.IsLoading);
        battle.Open();
        game.RunUntil(static () => BattleSystem.instance.Alive() is { Player.CanAim: true });
        look();
        GameDataManager.instance.Run.End();
        Scenes.Load(GameDataManager.TitleScene);
        game.RunUntil(static () => !Scenes.IsLoading);
    }

    public void Dispose()
    {
        game.Dispose();
        saves.Dispose();
    }

    private void FillSatchel()
    {
        var content = GameDataManager.instance;
        var all = content.Catalogue.RelicsOf(RelicPool.Ordinary, RelicPool.Level2, RelicPool.Level4).ToArray();
        chance.Shuffle(all);
        foreach (var relic in all.Take(Relics)) content.Satchel.Add(relic);
        content.Run.Save();
    }

    /// <summary>Does one thing, or waits a moment; false when there has been nothing to do for too long.</summary>
    private bool Act()
    {
        if (game.Session.HasQuit || !StaysInGame && chance.Next(1500) == 0) ComeBack();
        if (chance.Next(200) == 0) hands.TurnBack();
        if (chance.Next(40) == 0) hands.Meddle();
        if (chance.Next(30) > 0 && Scenes.FindFirst<Player>() is { CanAim: true } shooter && Reach.IsStageFree) Shoot(shooter);
        else if (Choose() is { } target && hands.Press(target)) idleSince = Now;
        else if (Now - idleSince > Patience) return false;
        else if (chance.Next(8) == 0) hands.Meddle();
        else game.Run(0.25f);
        return true;
    }

    private void Shoot(Player shooter)
    {
        if (isStrong && shooter.BattleSystem is { } battle)
        {
            shooter.Heal(shooter, shooter.MaxHp);
            foreach (var enemy in battle.AliveEnemies) enemy.TakeDamage(enemy.MaxHp / 2 + enemy.ShieldPoint, shooter);
            game.Run(1);
        }
        if (shooter.CanAim) hands.Shoot(shooter);
        if (!shooter.CanAim) idleSince = Now;
    }

    /// <summary>Something that a press would meet: mostly what leads on, seldom what lies aside.</summary>
    private Component? Choose()
    {
        var met = Reach.All();
        if (StaysInGame) met.RemoveAll(EndsGame);
        if (Scenes.FindFirst<DifficultyPanelManager>() is { currentDepth: 0 } watches && chance.Next(4) > 0) watches.TriggerPrevDepth(); // round to the latest
        if (met.Find(control => control.Object.Name == pupil) is { } mine && chance.Next(3) > 0) return mine;
        var onward = met.FindAll(static control => !Reach.IsAside(control));
        var choices = onward.Count > 0 && chance.Next(25) > 0 ? onward : chance.Next(12) == 0 ? met : onward;
        return choices.Count > 0 ? choices[chance.Next(choices.Count)] : null;
    }

    /// <summary>Closes the game at whatever moment this is, as a power cut would, and opens it again.</summary>
    private void ComeBack()
    {
        faults.AddRange([.. game.Faults, .. hands.Faults]);
        secondsBefore = Now;
        game.Dispose();
        game = new PlayedGame(seed: chance.Next(), storeFolder: saves.Path);
        hands = Hands.On(device, game, chance);
        game.RunFrames(1); // the game is there before anybody asks for it
    }

    private static bool EndsGame(Component control) => control.Object.Name is "Title/Menu_Quit" or "Setting/Menu_SaveAndExit";
}
