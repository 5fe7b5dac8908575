using System;
using System.Linq;
using System.Numerics;
using Engine;

namespace Yarv;

/// <summary>
/// A floating golem. Each of its arms is an enemy of its own, which hangs on its body or fights beside it; only while its core is open can
/// anybody aim at the golem itself. Once it is angry, it stays so and has two arms more.
/// </summary>
public sealed partial class Golem : BossMonsterBase
{
    const string RightUpHand = "j_r_upp_hand";
    const string LeftUpHand = "j_l_upp_hand";
    const string HeadFlash = "head";

    /// <summary>By the numbers of the parts.</summary>
    static readonly string[] PartFlashes = Enum.GetNames<PartsName>();

    readonly MonsterStateContext context = new(MonsterKind.Golem);
    bool setUpHpData;

    [Stored] public int[] NormalHead = [];
    [Stored] public int[] AngryHead = [];
    [Stored] public int[] CoreSkin = [];

    /// <summary>All four, in the order of their slots.</summary>
    [Stored] public GolemArmSkin[] ArmSkins = [];

    /// <summary>The right one, then the left one.</summary>
    [Stored] public GolemEyeSkin[] EyeSkins = [];

    /// <summary>The parts and their slots.</summary>
    public enum PartsName
    {
        RightHand = 0,
        LeftHand = 1,
        RightUpHand = 2,
        LeftUpHand = 3,
        RightEye = 4,
        LeftEye = 5,
        Core = 6,
    }

    public bool AngryMode { get; private set; }

    public bool CoreOpenMode { get; private set; }

    /// <summary>The hit points that its mind has seen last.</summary>
    public int MemoryHp { get; set; }

    public override bool IsTargetable => CoreOpenMode;

    public override bool InvisibleSpawnEffect => true;

    public override bool IsEnableDistance => false;

    protected override ICharacterStateContext StateContext => context;

    protected override bool IsFloatType => true;

    public override void Setup()
    {
        CheckDamage = setUpHpData = AngryMode = isFirstCheck = false;
        isBreakArmCheck = true;
        base.Setup();
        if (PartsFlashController is null)
            SetUpFlashes();
        HoldDirection = true;
        VisibleCoreObject(false);
        if (MyShotPoint == null)
            MyShotPoint = SearchTransform("Shot_Point");
        if (TeamId == TeamID.Enemy)
            for (var slot = 0; slot < HandMaxAngry; slot++)
                SetVisibleArm(slot, false);
        SetSortingLayerId(SortingLayerID.BackCharacter);
        SetSortingOrder(0);
        MemoryHp = 0;
    }

    public override void OnUpdate()
    {
        base.OnUpdate();
        GetStopperEvent();
        CheckArms();
        if (BaseMulColor.A >= 1 && LocalPlayer.User() is { IsFadeOutForEvent: true })
            ShowArms(0);            // one that comes only now is hidden like everybody else
    }

    public override void OnLateUpdate()
    {
        if (!isFirstCheck && TeamId == TeamID.Enemy)
            ShowMissingArms();
        base.OnLateUpdate();
    }

    /// <summary>The upper hands glow only when they are in use.</summary>
    public override void UpdateEffectFromAction(
        int id, bool onoff, string parentName, Vector3 offset, Vector3 rotation, Vector3 scale,
        bool isDependScale, bool isDependRotation, bool isDependPosition, bool isPlayFinish, Action<EffectController?>? onComplete)
    {
        if (AngryMode || parentName is not (RightUpHand or LeftUpHand))
            base.UpdateEffectFromAction(
                id, onoff, parentName, offset, rotation, scale, isDependScale, isDependRotation, isDependPosition, isPlayFinish, onComplete);
    }

    /// <summary>Arms that are out glow with the body, as those do that hang on it.</summary>
    public override void PlayActionFlash(Color col)
    {
        base.PlayActionFlash(col);
        foreach (var arm in ArmsOut())
            arm.PlayActionFlash(col);
    }

    /// <summary>Whole: those who are its arms don't come along.</summary>
    public override void SetupCloneObject() => InitAllPartsVisible();

    /// <summary>Its arms come back into the picture with it. Those on the body are part of it.</summary>
    public override void FadeIn(float duration, Action? onComplete = null)
    {
        base.FadeIn(duration, onComplete);
        ShowArms(duration);
    }

    /// <summary>Begins the angry mode, if it has any life left.</summary>
    public void AngryChangeAction()
    {
        if (IsDead())
            return;
        ChangeAngryMode();
        FaceChangeAngry();
    }

    public void ChangeAngryMode()
    {
        AngryMode = true;
        for (var slot = HandMaxNormal; slot < HandMaxAngry; slot++)
            SetActiveHandFlg(slot, true);
    }

    /// <summary>Opens or closes the core. An open one lets lost arms come back.</summary>
    public void VisibleCoreObject(bool isOpen)
    {
        if (PartsBreakList.Length <= (int)PartsName.Core)
            return;
        VisibleCollitionObject(PartsBreakList[(int)PartsName.Core].CollisionObject, isOpen);
        CoreOpenMode = isOpen;
        if (isOpen)
            PopAllChildArm();
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        TakeParts([.. NormalHead, .. AngryHead, .. CoreSkin, .. EyeSkins.SelectMany(static eye => eye.Whole.Concat(eye.Break))], true);
        for (var slot = 0; slot < HandMaxAngry; slot++)
            TakeParts([.. AllOf(ArmSkins[slot])], !IsUpper(slot));
    }

    protected override string[] GetKeepTransformNames() =>
    [
        .. base.GetKeepTransformNames(), "Root/j_core1", "Root/j_breast/j_head/j_face/j_l_eyebrow", "Root/j_breast/j_head/j_face/j_r_eyebrow",
        HandPath('l', "und"), HandPath('l', "upp"), HandPath('r', "und"), HandPath('r', "upp"),
    ];

    protected override void SetupOrderingActionDelegates()
    {
        var actions = OrderingActionDelegates;
        actions["VisibleArm"] = args => VisibleArm((bool)args[0]);
        actions["VisibleUpArm"] = args => VisibleUpArm((bool)args[0]);
        actions["VisibleRightArm"] = args => SetVisibleArmTexture(0, (bool)args[0]);
        actions["PopChildArm"] = _ => PopChildArm();
        actions["FaceChangeNormal"] = _ => ShowFace(false);
        actions["FaceChangeAngry"] = _ => FaceChangeAngry();
        actions["VisibleCoreObject"] = args => VisibleCoreObject((bool)args[0]);
        actions["HandCloseChange"] = args => HandCloseChange((bool)args[0]);
        actions["VisibleCollision"] = args => VisibleCollision((bool)args[0]);
        actions["HealBadStatus"] = _ => HealBadStatus();
        base.SetupOrderingActionDelegates();
    }

    /// <summary>The first time it hears how it stands: it may have been angry before this client came.</summary>
    protected override void OnUpdateHp()
    {
        CheckDamage = true;
        base.OnUpdateHp();
        if (setUpHpData)
            return;
        GetStopperEvent();
        setUpHpData = true;
        if (!AngryMode)
            return;
        FaceChangeAngry();
        VisibleArm(true);
        VisibleUpArm(true);
    }

    protected override void InitPartsVisible()
    {
        VisibleBreakPartsListener(NormalHead, AngryHead, true);
        foreach (var eye in EyeSkins)
            VisibleBreakPartsListener(eye.Whole, eye.Break, true);
        for (var slot = 0; slot < HandMaxAngry; slot++)
        {
            PartsVisibleChange(ArmSkins[slot].Arm, false);
            VisibleHandTexture(HandMode.None, slot);
        }
    }

    protected override void InitAllPartsVisible()
    {
        InitPartsVisible();
        for (var slot = 0; slot < HandMaxNormal; slot++)
        {
            PartsVisibleChange(ArmSkins[slot].Arm, true);
            VisibleHandTexture(HandMode.Open, slot);
        }
    }

    protected override void AttachPartsVisible(MonsterPartsData place, bool visible)
    {
        if (IsEye(place.PartsId))
            PartsBreak(place.PartsId, visible || place.ParentObject == null);
        else
            SetActiveHandFlg(place.PartsId, true);
    }

    protected override void PartsBreak(int slot, bool visible)
    {
        if (!IsEye(slot))
            return;
        var eye = EyeSkins[slot - (int)PartsName.RightEye];
        VisibleBreakPartsListener(eye.Whole, eye.Break, visible);
    }

    static string HandPath(char side, string height)
    {
        var limb = $"j_{side}_{height}";
        return $"Root/j_breast/j_{side}_shoulder/{limb}_shoulder_1/{limb}_shoulder_2/{limb}_arm_1/{limb}_arm_2/{limb}_hand";
    }

    static bool IsEye(int slot) => (PartsName)slot is PartsName.RightEye or PartsName.LeftEye;

    void SetUpFlashes()
    {
        SetupPartsFlash();
        var flashes = PartsFlashController!;
        flashes.AddParts(HeadFlash, PartsOf([.. NormalHead, .. AngryHead]));
        flashes.AddParts(nameof(PartsName.Core), PartsOf(CoreSkin));
        for (var slot = 0; slot < ArmSkins.Length; slot++)
            flashes.AddParts(PartFlashes[slot], PartsOf([.. ArmSkins[slot].Arm, .. ArmSkins[slot].Break]));
        for (var eye = 0; eye < EyeSkins.Length; eye++)
            flashes.AddParts(PartFlashes[(int)PartsName.RightEye + eye], PartsOf(EyeSkins[eye].Whole));
    }

    void FaceChangeAngry()
    {
        ShowFace(true);
        AngryMode = true;
        PopAllChildArm();
    }

    void ShowFace(bool isAngry)
    {
        VisibleBreakPartsListener(AngryHead, NormalHead, isAngry);
        for (var slot = (int)PartsName.RightEye; slot <= (int)PartsName.LeftEye && slot < PartsBreakList.Length; slot++)
            PartsBreak(slot, PartsBreakList[slot].PartsObject != null || PartsBreakList[slot].ParentObject == null);
    }

    /// <summary>Lets itself be struck, and those arms that are in use, each where it is seen. The core closes.</summary>
    void VisibleCollision(bool visible)
    {
        foreach (var collider in MyColliders ?? [])
            collider.Enabled = visible;
        for (var slot = 0; slot < HandMaxAngry; slot++)
        {
            var (arm, isStruck) = (PartsBreakList[slot].PartsObject, IsUpper(slot) ? AngryMode : visible);
            VisibleCollitionObject(PartsBreakList[slot].CollisionObject, isStruck && arm != null && arm.IsInvisible);
            if (arm != null)
                arm.VisibleCollision(isStruck && !arm.IsInvisible);
        }

        VisibleCoreObject(false);
    }

    void HealBadStatus()
    {
        if (IsOwn)
            EnchantController.Clear(true);
    }
}
