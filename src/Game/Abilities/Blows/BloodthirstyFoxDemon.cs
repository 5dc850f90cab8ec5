/*
 * Heals the foe by the very number its HP-attack handler reports, so a hit for 3 asks for 3 back.
 */
namespace Game;

/// <summary>Drinks the HP that its attacks take.</summary>
public sealed class BloodthirstyFoxDemon : EnemyAbilityBase
{
    private UIEntityBuffItem sign = null!;

    protected override void SetAbility()
    {
        // Set before Drink is subscribed, since Drink uses it unchecked.
        sign = _selfEnemy.ShowAbility(0, static () => Describe(eAbilityType.SuckingBlood, "SuckingBlood"));
        _selfEnemy.OnHpAttackHandler += Drink;
    }

    private void Drink(int hp)
    {
        if (_selfEnemy.IsDead) return;
        sign.UseBuffItem(0);
        AudioController.PlaySound(new("drain"));
        LightStroke.Show(LightStroke.Blood, Player.Middle, _selfEnemy.Middle);
        _selfEnemy.Heal(_selfEnemy, hp);
    }
}
