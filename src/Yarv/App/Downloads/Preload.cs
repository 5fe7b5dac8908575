namespace Yarv;

/// <summary>What every fight uses, loaded before the first one.</summary>
public static class Preload
{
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

    public const int StepDustEffectId = 2;
    public const int JumpDustEffectId = 11;
    public const int RollDustEffectId = 12;

    static readonly int[] EffectIds =
    [
        StepDustEffectId, JumpDustEffectId, RollDustEffectId,
        10,             // somebody vanishes
        42,             // an enemy comes, or a treasure is empty
        52, 53,         // the party's characters come and go
        261, 652,       // an ability rises, an enemy's rank falls
        1001, 1004,     // hit points and skill points come back
        1007,           // a reward arrives
        1010, 1011,     // somebody falls, and gets up again
        1038, 1039,     // an enchant helps or harms
    ];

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
        EffectManager.I.BulkLoadRequest([.. EffectIds, .. DamageEffectUtil.GetEffectIds()]);
    }
}
