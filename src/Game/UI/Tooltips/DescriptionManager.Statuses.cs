/*
 * Turns buffs and debuffs into tooltip rows. A status is looked up in the term tables, with the
 * name of its type as the fallback, ValuesOf collects its numbers, and Describe formats title and
 * text with them. Wards take their own way through DescribeWard. Types without an explanation give
 * a row with empty title and text, which OpenDescriptionPopup skips, while Strength gives null,
 * which the caller has to handle.
 */
namespace Game;

/// <summary>What the tooltip says about statuses.</summary>
public sealed partial class DescriptionManager
{
    /// <summary>The terms of buffs that are not called like their type: of the title, and of the text where that has a third name.</summary>
    private static readonly Dictionary<eBuffType, (string Title, string Text)> buffTerms = new()
    {
        [eBuffType.Avoidance] = ("Evasion", "Evasion"),
        [eBuffType.NextTurnShield] = ("GuardReady", "GuardReady"),
        [eBuffType.DamageUpNext] = ("ChargeUp", "ChargeUp"),
        [eBuffType.CounterGainOnShield] = ("GainCounter", "ImmortalShellActive"),
        [eBuffType.DebuffImmunity] = ("Purify", "DebuffImmunity"),
        [eBuffType.Endurance] = ("Endurance", "DamageOneThisTurn"),
        [eBuffType.ShieldAmplify] = ("DoubleShield", "ShieldAmplify"),
        [eBuffType.StrengthAmplify] = ("DoublePower", "StrengthAmplify"),
        [eBuffType.Storm] = ("Storm", "DelayedDamage_25"),
        [eBuffType.Retribution] = ("Retribution", "RetaliationShield"),
        [eBuffType.PoisonOnNextAttack] = ("ApplyPoison", "PoisonOnNextAttack"),
        [eBuffType.NextShotExplosion] = ("GrantExplosion", "GrantExplosion"),
        [eBuffType.NextShotExplosionUpgraded] = ("GrantExplosionUpgrade", "GrantExplosionUpgrade"),
        [eBuffType.ExtendShield] = ("GuardKeep", "GuardKeep"),
        [eBuffType.NextShotSplit] = ("GrantSplit", "GrantSplit"),
    };

    /// <summary>
    /// Only exceptions belong here; a debuff that is missing is looked up under its own name for
    /// both title and text.
    /// </summary>
    private static readonly Dictionary<eDebuffType, (string Title, string Text)> debuffTerms = new()
    {
        [eDebuffType.ShieldBlock] = ("Unshieldable", "NoShieldThisTurn"),
        [eDebuffType.GrantBreakOnBasic] = ("BreakOnBasicAttack", "GrantBreakOnBasicAttack"),
    };

    /// <summary>Explains a buff. Power has its own place beside the HP, and no row here.</summary>
    public Description? BuffDescription(StatusBase buffInstance) => (buffInstance.BuffType, buffInstance) switch
    {
        (eBuffType.Strength, _) => null,
        (eBuffType.ExecuteDeckEffect, BuffExecuteDeckEffect ward) => DescribeWard(ward),
        (eBuffType.ExecuteDeckEffect or eBuffType.Embers or eBuffType.ShieldOnWispAttack, _) => new("", "", buffInstance.BuffType),
        _ => Describe("Buff", buffTerms.GetValueOrDefault(buffInstance.BuffType, Same(buffInstance.BuffType)), buffInstance.BuffType, ValuesOf(buffInstance)),
    };

    /// <summary>
    /// A debuff in play brings its own numbers, so this goes past the overload for intents, which
    /// has only a type and a number of turns and reads the ratios from newly made instances.
    /// </summary>
    public Description DebuffDescription(StatusBase debuffInstance) => DebuffDescription(debuffInstance.DebuffType, ValuesOf(debuffInstance));

    /// <summary>Explains a debuff that an enemy intends to give.</summary>
    public Description DebuffDescription(eDebuffType type, int turn) => type switch
    {
        > eDebuffType.StrengthDown => new("", "", type),
        eDebuffType.Chills => DebuffDescription(type, [turn, Percent(1 - new DebuffChills().GetRatio())]),
        eDebuffType.Vulnerable => DebuffDescription(type, [turn, Percent(new DebuffVulnerable().defaultRatio - 1)]),
        _ => DebuffDescription(type, [turn]),
    };

    /// <summary>
    /// Both ways to a debuff meet here, so SharedSuffering stays blank whether it is in play or
    /// only intended.
    /// </summary>
    private static Description DebuffDescription(eDebuffType type, object[] values) =>
        type == eDebuffType.SharedSuffering ? new("", "", type) : Describe("Debuff", debuffTerms.GetValueOrDefault(type, Same(type)), type, values);

    /// <summary>
    /// The fallback for types without an entry: Chills gives the title term "Chills" and the text
    /// term "Chills".
    /// </summary>
    private static (string, string) Same<T>(T type) where T : struct, Enum => (type.ToString(), type.ToString());

    /// <summary>
    /// The title key has no kind in it, the text key has: Endurance becomes
    /// "PatternNameDesc/Keyword_Endurance" and "PatternInfoDesc/Buff_DamageOneThisTurn". Both are
    /// formatted with the same values, and the type goes along to choose the picture.
    /// </summary>
    private static Description Describe(string kind, (string Title, string Text) terms, Enum type, object[] values) =>
        new(Texts.Format("PatternNameDesc/Keyword_" + terms.Title, values), Texts.Format($"PatternInfoDesc/{kind}_{terms.Text}", values), type);

    /// <summary>The numbers in the text of a status: mostly the one on its icon, and what belongs to its kind.</summary>
    private static object[] ValuesOf(StatusBase status)
    {
        var shown = status.GetDisplayValue();
        // The order in each array is the order in which Texts.Format receives the numbers, so it
        // has to agree with the texts. A kind without an arm passes only the number on its icon;
        // one whose text needs more must get an arm here. Some arms leave the shown number out and
        // begin with a value of their own.
        return status switch
        {
            BuffShieldAmplify s => [s.MultiplierValue],
            BuffStrengthAmplify s => [s.MultiplierValue],
            BuffCounterOnTurnStart s => [shown, s.CounterAmount],
            BuffApplyPoisonOnHit s => [shown, s.PoisonAmount],
            BuffReflectOnShot s => [shown, s.BounceValue],
            BuffDamageRandomEnemyOnHPLoss s => [shown, s.DamageAmount],
            BuffDecreaseCooldownOnNoAttack s => [shown, s.TargetCount],
            BuffShieldOnTurnStart s => [shown, s.ShieldAmount],
            BuffProtectionAmplification s => [shown, s.IncreaseAmount],
            BuffOverloadCycle s => [shown, s.TargetCount, s.DecreaseAmount],
            BuffBreathControl s => [shown, s.ShieldAmount],
            BuffOverdose s => [shown, s.ConsumeHpAmount, s.PowerGainAmount],
            BuffDash s => [shown, s.SpawnCount],
            BuffBasicShieldUp s => [shown, s.BonusShield],
            BuffConsumeHealthAndSpawnScrolls s => [shown, s.SpawnCount],
            DebuffChills s => [shown, Percent(1 - s.GetRatio())],
            DebuffVulnerable s => [shown, Percent(s.GetRatio() - 1)],
            DebuffBasicDamageUp s => [shown, s.BonusDamage],
            BuffGrantBreakOnBasicAttack s => [shown, s.BreakStack],
            DebuffExposeWeakness s => [s.BaseValue, s.WeaknessAmount],
            DebuffPainRebound s => [s.BaseValue, s.PoisonAmount],
            DebuffDelayedBlast s => [s.BaseValue, s.BlastDamage],
            DebuffPoisonSpread s => [s.StackValue],
            _ => [shown],
        };
    }

    /// <summary>A ward that works on for some turns: how long, when, and what it does.</summary>
    private static Description DescribeWard(BuffExecuteDeckEffect ward)
    {
        // A timing whose text is blank after trimming stays empty and gets no separator, so none
        // is left standing alone in the sentence.
        var timing = Texts["DeckDesc/TickTiming_" + ward.TickTiming].Trim();
        if (timing != "") timing += Texts["CommonUI/Separator_Prefix"];
        // A stackable effect is described with the value the ward has accumulated for it and with
        // the ward's owner; other effects use their fixed description.
        var effects = string.Join(Texts["CommonUI/Separator_Effects"], ward.Effects.Select(effect =>
            effect is IStackableEffect sum ? sum.GetStackedDescription(ward.GetAccumulatedValue(effect), ward.Owner) : effect.Description));
        var text = WardText.Join([Texts.Format("PatternInfoDesc/Buff_ExecuteDeckEffect_Format", ward.GetDisplayValue(), effects, timing)]);
        // The display name serves twice, as the title term and as the sprite key. Without the key
        // each ward would ask for a picture called after the shared type, ExecuteDeckEffect.
        return new(Texts["PatternNameDesc/" + ward.DisplayName], text, eBuffType.ExecuteDeckEffect, ward.DisplayName);
    }

    /// <summary>
    /// Rounds instead of cutting, because shares are inexact floats: 1.3f - 1 is slightly below
    /// 0.3, and a plain cast would show 29 instead of 30.
    /// </summary>
    private static int Percent(float share) => Rounding.RoundEven(share * 100);
}
