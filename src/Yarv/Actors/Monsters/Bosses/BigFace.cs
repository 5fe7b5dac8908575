using Engine;

namespace Yarv;

/// <summary>A large face that hangs in the air, with a flame above and one below. Each flame burns as long as an enemy sits there.</summary>
public sealed class BigFace : BossMonsterBase
{
    const string UpperFlash = "upperFlame";
    const string LowerFlash = "lowerFlame";

    readonly MonsterStateContext context = new(MonsterKind.BigFace);

    /// <summary>The parts of the mesh that are the flame above, by their places in <see cref="Character.ActiveListenersData"/>.</summary>
    [Stored] public int[] UpperFlames = [];

    /// <summary>The same for the flame below.</summary>
    [Stored] public int[] LowerFlames = [];

    /// <summary>The places on which others can sit.</summary>
    public enum PartsName
    {
        UpperFlame = 0,
        LowerFlame = 1,
    }

    protected override ICharacterStateContext StateContext => context;

    protected override bool IsFloatType => true;

    public override void Setup()
    {
        base.Setup();
        if (PartsFlashController is null)
        {
            SetupPartsFlash();
            PartsFlashController!.AddParts(UpperFlash, PartsOf(UpperFlames));
            PartsFlashController.AddParts(LowerFlash, PartsOf(LowerFlames));
        }

        if (MyShotPoint == null)
            MyShotPoint = SearchTransform("Shot_Point_mouth");
    }

    /// <summary>It doesn't go grey as others: its end is a feast.</summary>
    public override void Death()
    {
        base.Death();
        BaseMulColor = Color.White;
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        TakeParts(UpperFlames, true);
        TakeParts(LowerFlames, true);
    }

    protected override string[] GetKeepTransformNames() => [.. base.GetKeepTransformNames(), "Root/j_b_lether", "Root/j_head/j_f_cheek1/j_f_cheek2"];

    protected override void SetupOrderingActionDelegates()
    {
        OrderingActionDelegates["SetUpRandomTarget"] = _ => SetUpRandomTarget();
        base.SetupOrderingActionDelegates();
    }

    protected override void InitPartsVisible() => ShowFlames(false);

    protected override void InitAllPartsVisible() => ShowFlames(true);

    protected override void AttachPartsVisible(MonsterPartsData place, bool visible) => ShowFlame((PartsName)place.PartsId, visible);

    protected override void PartsBreak(int slot, bool visible) => ShowFlame((PartsName)slot, visible);

    /// <summary>A flame on which nobody sits any more is the body's.</summary>
    protected override int CheckDamageParts(AttackCollision attack, DamageData damage)
    {
        var slot = SetUpDamageParts(PartsBreakList);
        if (slot < 0)
            return slot;
        PartsFlashController?.Flash((PartsName)PartsBreakList[slot].PartsId == PartsName.UpperFlame ? UpperFlash : LowerFlash, Color.White);
        if (PartsBreakList[slot].PartsObject == null)
            return -1;
        PartsBreakList[slot].PartsObject!.SetParentDamageData(attack);
        return slot;
    }

    void ShowFlames(bool visible)
    {
        ShowFlame(PartsName.UpperFlame, visible);
        ShowFlame(PartsName.LowerFlame, visible);
    }

    void ShowFlame(PartsName flame, bool visible)
    {
        if (flame == PartsName.UpperFlame)
            PartsVisibleChange(UpperFlames, visible);
        else if (flame == PartsName.LowerFlame)
            PartsVisibleChange(LowerFlames, visible);
    }
}
