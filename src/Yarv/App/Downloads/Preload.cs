namespace Yarv;

/// <summary>What every fight uses, loaded before the first one.</summary>
public static class Preload
{
    public const string AppearCharaSeName = "SE_skill_samidaregiri";
    public const string FadeOutCharaSeName = "SE116";
    public const string SwingSwordSeName = "se_10000015";
    public const string DamageSlashSeName = "se_10000029";
    public const string DamageBlowSeName = "se_10000031";
    public const string DamageArrowSeName = "se_10000098";
    public const string DamageMagicSeName = "se_10000032";
    public const string DefenceSeName = "se_10000035";
    public const string DamageUserSeName = "se_10000044";
    public const string VanishSeName = "se_10000042";
    public const string CatchCoinSeName = "se_10000006";
    public const string RunSeNormalName = "SE101";
    public const string RunSeMetalName = "se_00000048";
    public const string JumpSeName = "SE105";
    public const string ChargeSkillSeName = "se_10000132";
    public const string HealSeName = "se_10000126";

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
