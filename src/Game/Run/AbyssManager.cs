namespace Game;

/// <summary>The watch of the night that the run is played in, 0 to 20, and what each watch makes harder. Later ones keep all earlier troubles.</summary>
public sealed class AbyssManager
{
    public int AbyssLevel { get; private set; }

    public void SetAbyssLevel(int level) => AbyssLevel = level;

    public int NormalEnemyHp(int hp) => Scale(1, hp, 1.1f);
    public int EliteEnemyHp(int hp) => Scale(2, hp, 1.1f);
    public int BossEnemyHp(int hp) => Scale(3, hp, 1.1f);

    /// <summary>Two ghosts wait on the field.</summary>
    public void AbyssGhost(BattleSystem battle)
    {
        if (AbyssLevel >= 4) battle.CreateObstacles(2);
    }

    public int NormalEnemyAttack(int attack) => Scale(5, attack, 1.1f);
    public int EliteEnemyAttack(int attack) => Scale(6, attack, 1.1f);
    public int BossEnemyAttack(int attack) => Scale(7, attack, 1.1f);
    public int SchoolShopPrice(int price) => Scale(8, price, 1.2f);
    public int RestSiteHeal(int heal) => AbyssLevel >= 9 ? heal - 3 : heal;

    /// <summary>Curses may be among the rewards.</summary>
    public bool CurseDeckRewardCheck() => AbyssLevel >= 10;

    /// <summary>Wards on the field at the start of a battle.</summary>
    public int StartSpawnDeck(int count) => AbyssLevel >= 11 ? count - 3 : count;

    /// <summary>The share of rewarded wards that are upgraded already.</summary>
    public float UpgradedRewards(float share) => AbyssLevel >= 12 ? share / 2 : share;

    public int DropGold(int gold) => Scale(12, gold, 0.8f);

    /// <summary>The size of wards on the field.</summary>
    public float DeckScale() => AbyssLevel >= 13 ? 0.8f : 1;

    public bool RestSiteChanceDown() => AbyssLevel >= 14;

    /// <summary>The run sets out with a curse.</summary>
    public void CurseDeck()
    {
        var game = GameDataManager.instance;
        if (AbyssLevel >= 15) game.Satchel.Add(Rng.Pick(game.Catalogue.WardsOf(ScrollPool.Curse)));
    }

    public int PlayerHp(int maxHp) => Scale(16, maxHp, 0.9f);

    /// <summary>The HP that a beaten lord gives back to the player.</summary>
    public int FloorHeal() => Scale(17, GameDataManager.instance.Saves.Run.saveStats!.MaxHp, 0.7f);

    /// <summary>Strangers ask for more and give less.</summary>
    public bool MysteryEventAbyssCheck() => AbyssLevel >= 18;
    public T OfStrangers<T>(T usual, T late) => MysteryEventAbyssCheck() ? late : usual;

    /// <summary>The walls that a shot can touch.</summary>
    public int ProjectileCollision(int collision) => AbyssLevel >= 19 ? Math.Max(collision - 1, 1) : collision;

    /// <summary>The last lord moves first.</summary>
    public bool LastBossTurn() => AbyssLevel >= 20 && GameDataManager.instance.Run is { IsInLastAct: true, IsAtLord: true };

    public string AbyssDebuffDescription(int level) => Texts[$"Title/AbyssLevel_{level}"];

    private int Scale(int fromLevel, int number, float by) => AbyssLevel >= fromLevel ? Rounding.RoundEven(number * by) : number;
}
