namespace Game;

/// <summary>What a debuff does. The member names are also parts of text terms and icon names.</summary>
[DrawnAs("status-")]
public enum eDebuffType
{
    Suppression,
    Chills,
    Break,
    Vulnerable,
    Constraints,
    Poison,
    Bleeding,
    Fainting,
    Disarray,
    ShieldBlock,
    StrengthDown,
    BasicDamageUp,
    GrantBreakOnBasic,
    ExposeWeakness,
    SharedSuffering,
    PainRebound,
    DelayedBlast,
    PoisonContagion,
    PoisonExplosion,
}
