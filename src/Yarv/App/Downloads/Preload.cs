/*
 * Requests the sounds and effects of a fight ahead of their use. RequestLoad creates a holder and
 * has it load each name in SeNames, then hands the effect manager a single list of ids. It has no
 * callback or yield, so the caller isn't told when the loads have ended.
 */
namespace Yarv;

/// <summary>What every fight uses, loaded before the first one.</summary>
public static class Preload
{
    /// <summary>
    /// Spelled out here, unlike the names below, which follow Cues when a cue changes there.
    /// </summary>
    public const string AppearCharaSeName = "SE_skill_samidaregiri";
    public const string FadeOutCharaSeName = Cues.Leaves;
    public const string SwingSwordSeName = Cues.Swing;
    public const string DamageSlashSeName = Cues.Cut;
    public const string DamageBlowSeName = Cues.Blow;
    public const string DamageArrowSeName = Cues.ArrowSticks;
    public const string DamageMagicSeName = Cues.MagicHits;
    public const string DefenceSeName = Cues.Guarded;
    public const string DamageUserSeName = Cues.PlayerHit;
    public const string VanishSeName = Cues.Vanishes;
    public const string CatchCoinSeName = Cues.CoinCaught;
    public const string RunSeNormalName = Cues.Steps;
    public const string RunSeMetalName = Cues.SoftSteps;
    public const string JumpSeName = Cues.Jump;
    public const string ChargeSkillSeName = Cues.Gathering;
    public const string HealSeName = Cues.Healed;

    static readonly int[] EffectIds =
    [
        Effects.StepDust, Effects.JumpDust, Effects.RollDust, Effects.Appears, Effects.Vanishes, Effects.CharacterComes, Effects.CharacterLeaves,
        Effects.NewAbility, Effects.RankFalls, Effects.Healed, Effects.SpHealed, Effects.Arrives, Effects.Fallen, Effects.Revived,
        Effects.Strengthened, Effects.Weakened,
    ];

    /// <summary>
    /// A constant above is loaded only if it is listed here too, so a new sound needs both entries.
    /// </summary>
    static readonly string[] SeNames =
    [
        AppearCharaSeName, FadeOutCharaSeName, SwingSwordSeName, DamageSlashSeName, DamageBlowSeName, DamageArrowSeName, DamageMagicSeName,
        DefenceSeName, DamageUserSeName, VanishSeName, CatchCoinSeName, RunSeNormalName, RunSeMetalName, JumpSeName, ChargeSkillSeName,
        HealSeName,
    ];

    public static void RequestLoad()
    {
        var sounds = PreloadSoundHolder.CreateObject();
        foreach (var name in SeNames)
            sounds.Load(name);
        // Damage effects come from DamageEffectUtil, so they needn't be repeated in EffectIds.
        EffectManager.I.BulkLoadRequest([.. EffectIds, .. DamageEffectUtil.GetEffectIds()]);
    }
}
