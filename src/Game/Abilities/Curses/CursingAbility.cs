namespace Game;

/// <summary>The ability of a foe that curses wards. One sees each curse on its way from the foe to its ward.</summary>
public abstract class CursingAbility : EnemyAbilityBase
{
    private const float Interval = 0.12f;

    protected const float WorkTime = 0.5f;

    protected sealed override void SetAbility()
    {
        _selfEnemy.OnAbilityHandler += () =>
        {
            if (_battleSystem.ScrollSpawner.SpawnedList.Count > 0) Curse();
        };
        Prepare();
    }

    protected virtual void Prepare() { }

    /// <summary>It is time for the ability, and something lies on the field.</summary>
    protected abstract void Curse();

    /// <summary>Lays something on the wards, one after another.</summary>
    protected void Lay(ScrollDebuff curse, int turns, Template stroke, params SpawnableItem[] wards)
    {
        _selfEnemy.Act(LayAll());

        Steps LayAll()
        {
            using var action = _selfEnemy.BeginAction();
            foreach (var ward in wards)
            {
                if (!ward.Exists) continue;
                LightStroke.Show(stroke, _selfEnemy.Middle, ward.Object.Position);
                ward.SetDebuff(curse, turns);
                yield return Wait.Seconds(Interval);
            }
        }
    }
}
