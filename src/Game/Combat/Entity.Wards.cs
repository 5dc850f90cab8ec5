namespace Game;

// The use of a ward, by the player and by those who copy it.
public abstract partial class Entity
{
    /// <summary>Uses a ward, effect after effect. After each the stage decides whether the battle goes on.</summary>
    /// <param name="card">What the uses count for.</param>
    /// <param name="share">What share of the ward's numbers counts.</param>
    public Steps UseWard(ScrollSO ward, int level, DeckData card, float share = 1) => WhileAble(UseEffects(ward, level, card, share));

    private Steps UseEffects(ScrollSO ward, int level, DeckData card, float share)
    {
        var game = GameDataManager.instance;
        var outer = game.Satchel.WardInUse; // a ward may use others
        var openActions = enemyActionTime; // a lord holds one for as long as it uses wards
        game.Satchel.WardInUse = card;
        if (IsPlayer && ward.Rarity == eObjectRarity.Rare) WardSigns.ShowOwn(ward, Middle);
        try
        {
            foreach (var effect in ward.GetEffectsByLevel(level))
            {
                ResetStopAction();
                yield return Start(effect.Execute(new(this, ward, share)));
                EffectExecuted();
                if (BattleSystem.Exists) yield return Decision;
                yield return Wait.Seconds(0.2f);
                yield return Wait.While(() => enemyActionTime > openActions);
                if (!IsPlayer) yield return BaseStageManager!.Player.ActionsOver;
            }
        }
        finally
        {
            game.Satchel.WardInUse = outer;
        }
    }
}
