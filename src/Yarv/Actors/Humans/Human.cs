/*
 * Puts a fighting human together on top of HumanBase: status, weapon, targeting, foot placement,
 * face picture and clean-up. InitForDecache prepares the controllers, SetupUserCharacterModel
 * fills in a player's record, and OnBattleSceneSetup adds foot IK and the target sight. From then
 * on OnUpdate drives targeting, colliders and death by CharacterType, and OnLateUpdate moves the
 * feet. FinalForCache strips what belonged to the character before the body is stored, whereas
 * Cleanup also destroys the sight. What the human wears and wields is read through EquipController
 * and DataSet, both of which may still be empty, so most getters have a fallback.
 */
using System;
using Engine;
using Yarv.Network;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>A human that fights: the player's own characters, those of other players, and enemies of flesh and blood.</summary>
public sealed partial class Human : HumanBase, ICanCrouch
{
    /// <summary>Scales of head and body by build, for girls and boys.</summary>
    static readonly (float Head, float Body)[][] Scales =
    [
        [(1.1f, 0.9f), (1.05f, 0.95f), (1, 1), (0.975f, 1.05f), (0.925f, 1.15f), (1.25f, 0.75f)],
        [(1.1f, 0.9f), (1.025f, 0.975f), (0.95f, 1.05f), (0.95f, 1.1f), (0.9f, 1.2f), (1.25f, 0.75f)],
    ];

    /// <summary>
    /// Added to the base's list in GetKeepTransformNames. HumanBase looks up j_head and j_breast by
    /// these names, so they must stay in step with it.
    /// </summary>
    static readonly string[] KeptBones =
    [
        "j_head", "Weapon_R", "j_r_foot", "j_l_foot", "Weapon_L", "Weapon_L_Glove", "Weapon_R_Glove", "j_breast", "Wing_L", "Wing_R",
    ];

    /// <summary>
    /// Each limb is a chain from thigh over leg to foot, given as full paths in that order.
    /// </summary>
    static readonly CharacterIKController.LimbInitializer[] Feet =
    [
        new("L_Foot", ["Root/j_l_thigh", "Root/j_l_thigh/j_l_leg", "Root/j_l_thigh/j_l_leg/j_l_foot"]),
        new("R_Foot", ["Root/j_r_thigh", "Root/j_r_thigh/j_r_leg", "Root/j_r_thigh/j_r_leg/j_r_foot"]),
    ];

    readonly HumanStateContext context = new();

    /// <summary>Marks the target; only the player's own characters have one.</summary>
    public UserTargetSight? Sight { get; private set; }

    /// <summary>
    /// Null until a picture is first asked for, and again after CleanupCaptureFaceIcon.
    /// </summary>
    public CaptureFaceIconController? CaptureFaceIconController { get; private set; }

    /// <summary>Where the human could cast its line.</summary>
    public FishingArea? FishingArea { get; set; }

    public override ElementType AttackElementType => EquipController?.CurrentWeapon?.ElementType ?? ElementType.None;

    protected override ICharacterStateContext StateContext => context;

    WeaponType CurrentWeaponType => EquipController?.CurrentWeaponType ?? WeaponType.None;

    bool IsUser => CharacterType == CharacterControlType.User;

    /// <summary>Makes the body a player's character.</summary>
    public void SetupUserCharacterModel(UserCharacter userCharacter)
    {
        // The data set comes first, because GetStepSeName reads the worn shoes from it.
        DataSet.Setup(userCharacter);
        MoveController.StepSeName = GetStepSeName();
        SetupBaseStatus(userCharacter);
        SetupSkill(userCharacter.SkillIds);
    }

    /// <summary>Takes only grade and strength from the record, and only if its grade is higher.</summary>
    public bool TryRiseToGrade(UserCharacter record)
    {
        // An equal grade counts as nothing new. Otherwise the values are written into the human's
        // own record, so its equipment and skills stay as they were.
        if (DataSet.UserCharacter is not { } own || record.Grade <= own.Grade)
            return false;
        (own.Grade, own.BaseParams) = (record.Grade, record.BaseParams);
        // Base status is built anew from the changed record, equipment included, before the
        // current status is worked out from it.
        SetupBaseStatus(own);
        CalcCurrentStatus();
        return true;
    }

    public void AttachWeapon(Weapon weapon)
    {
        // Needs the EquipController that InitForDecache creates; without it this throws. The
        // status is calculated afterwards because the weapon has changed.
        EquipController!.AttachWeapon(weapon);
        CalcStatus();
    }

    public void RemoveWeapon()
    {
        EquipController!.RemoveWeapon();
        // The sight was set for the reach of the old weapon, so it is set again for bare hands.
        if (Sight != null)
            TargetController.SetupSight(this, WeaponType.None);
        CalcStatus();
    }

    /// <summary>Lets the feet stand on slopes.</summary>
    public void SetupFootIK()
    {
        // May be called repeatedly, as on each battle scene; a controller that exists is kept.
        if (IKController is not null)
            return;
        IKController = new CharacterIKController();
        IKController.Setup(this, Feet);
    }

    /// <summary>Lets the human see as far as its weapon reaches.</summary>
    public void SetupTargetSight()
    {
        // The sight is created once and only for the player's own character, but the set-up below
        // runs for everyone and each time, since the weapon may have changed.
        if (Sight == null && IsUser)
        {
            Sight = new SceneObject(nameof(UserTargetSight), Transform).Add<UserTargetSight>();
            TargetController.SetSight(Sight);
        }

        TargetController.SetupSight(this, CurrentWeaponType);
    }

    public override void SetActiveSight(bool active)
    {
        if (Sight == null)
            return;
        Sight.Object.Active = active;
        // Targets may have moved while the sight was off, so one is chosen at once instead of at
        // the next update.
        if (active)
            TargetController.UpdateAutoTarget();
    }

    /// <summary>Takes a new picture of the face.</summary>
    public void SetupCapturefaceIcon(Action? onComplete = null)
    {
        // The controller is reused for later pictures, and onComplete is handed on to the capture.
        CaptureFaceIconController ??= new CaptureFaceIconController(this);
        CaptureFaceIconController.Capture(onComplete);
    }

    public void CleanupCaptureFaceIcon()
    {
        CaptureFaceIconController?.Cleanup();
        CaptureFaceIconController = null;
    }

    /// <summary>
    /// The captured picture is used only when asked for and present; otherwise the base's icon
    /// serves, so callers needn't wait for a capture.
    /// </summary>
    public override Texture? GetFaceIcon(bool isCaptured) =>
        isCaptured && CaptureFaceIconController is { RenderTexture: var icon } && icon != null ? icon : base.GetFaceIcon(isCaptured);

    /// <summary>Keeps the picture of the face like the face.</summary>
    /// <param name="equipTextureBits">The clothes that were drawn anew.</param>
    public void OnEquipArmorAfter(int equipTextureBits, Action? onComplete)
    {
        // Bit n stands for the texture type with value n. Only changes to head or top call for a
        // new picture; for other clothes onComplete runs at once, so the caller hears back either
        // way.
        const int face = 1 << (int)EquipArmorTextureType.Head | 1 << (int)EquipArmorTextureType.Top;
        if ((equipTextureBits & face) == 0 || CaptureFaceIconController is not { IsAutoUpdateEquipArmorTiming: true })
        {
            onComplete?.Invoke();
            return;
        }

        SetupCapturefaceIcon(() =>
        {
            if (LocalPlayer.Hud() is { } hud && LocalPlayer.MainChara() == this)     // it shows who is played, whoever else has dressed
                hud.MyCharaFaceIcon.Attach(this, true);
            onComplete?.Invoke();
        });
    }

    public override void OnBattleSceneSetup()
    {
        base.OnBattleSceneSetup();
        StopMoveToPoint();
        SetupFootIK();
        SetupTargetSight();
    }

    public override void InitForDecache()
    {
        base.InitForDecache();
        // Kept when the body is used again; only the first time creates one.
        FacialController ??= new HumanFacialController(this);
    }

    public override void FinalForCache()
    {
        // Movement, locks, fishing, tools and face picture are ended before the base puts the body
        // away, while its parts are still in place.
        StopMoveToPoint();
        StateParam.Locks.Reset();
        CleanupFishing();
        AttachToolController.Cleanup();
        CraftingToolController.Cleanup();
        CleanupCaptureFaceIcon();
        base.FinalForCache();
        CleanupCollision();
        // Hit points, skills and skill effects are emptied, so that whoever gets this body next
        // doesn't inherit them.
        Hp = InvulnerableHp;
        MaxHp = 0;
        SetSkills([]);
        OnReceiveSkillEffectValues(0, null);
    }

    public override void Cleanup()
    {
        // The sight is an object of its own, so it is destroyed here, and TargetController is made
        // to forget it before the base cleans up.
        if (Sight != null)
            Destroy(Sight.Object);
        Sight = null;
        TargetController.SetSight(null);
        base.Cleanup();
    }

    public override void OnUpdate()
    {
        // Asked on each update for as long as a dead enemy is still here, so ReservationDeath has
        // to bear repeated calls.
        if (IsDead() && TeamId == TeamID.Enemy)
            ReservationDeath();
        base.OnUpdate();
        // Read after the base's update, so that a landing in this frame already allows new jumps.
        if (IsGround)
            JumpCounter = 0;
        if (MoveController.IsEnablePhysics)
            UpdateStageCheckCollider();
        StateParam.IsCrouching = IsCrouching;

        if (IsUser)
        {
            ToEnemyColliderController.TrySetEnabled(true);
            TargetController.OnUpdate();
        }
        else if (CharacterType == CharacterControlType.Enemy)
        {
            // An enemy in the air has this collider switched off, while the player's stays on.
            // Other players' characters take neither branch.
            ToEnemyColliderController.TrySetEnabled(IsGround);
            EnchantController.OnUpdate();
        }
    }

    public override void OnLateUpdate()
    {
        base.OnLateUpdate();
        // The feet are placed last, on top of the pose that the base has left for this frame.
        IKController?.Update();
    }

    public override void UpdateVisible(bool isVisibleTmp)
    {
        base.UpdateVisible(isVisibleTmp);
        AttachToolController.SetVisible(isVisibleTmp);
    }

    /// <summary>Whoever shoots in the air keeps aiming.</summary>
    public override bool IsKeepTarget() => !IsGround && EquipController is { } equip && equip.IsLongRangeWeapon();

    public override string GetAttackDamageSEName() => CurrentWeaponType switch
    {
        WeaponType.Sword or WeaponType.LargeSword or WeaponType.Spear => Cues.Cut,
        WeaponType.Glove => Cues.Blow,
        WeaponType.Bow => Cues.ArrowSticks,
        WeaponType.Rod => Cues.MagicHits,
        _ => base.GetAttackDamageSEName(),
    };

    /// <summary>Shoes sound as they are made.</summary>
    public override string GetStepSeName()
    {
        // An EquipmentId of 0 or no record means nothing worn, and the character's default body
        // decides. If that is unknown too, 0 is looked up, and a null result leads to the base's
        // sound.
        var worn = DataSet.UserCharacter?.Body?.EquipmentId ?? 0;
        var shoes = MasterDataManager.I.GetMasterDataEquipment(worn != 0 ? worn : DataSet.MasterBaseCharacter?.DefaultBodyId ?? 0);
        return shoes is null ? base.GetStepSeName() : SoundManager.GetStepSeName(shoes.SoundType);
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        if (ActiveListenerPresetIdsData != null)
            ActiveListenerPresets.Setup(ActiveListeners, ActiveListenerPresetIdsData!.PresetIDs, false);
    }

    protected override string[] GetKeepTransformNames() => [.. base.GetKeepTransformNames(), .. KeptBones];

    protected override void SetupPhysiqueScale()
    {
        // Gender 1 takes the first row and 2 the second; Physique is the column. Gender 2 with
        // Physique 4 gives head 0.9 and body 1.2. With Gender 0 the scales stay as they are.
        if (DataSet.MasterBaseCharacter is { Gender: > 0 } character)
            (PhysiqueHeadScale, PhysiqueBodyScale) = Scales[character.Gender - 1][(int)character.Physique];
    }

    protected override void OnChangeBaseScale()
    {
        // The player's character leaves this to the base. Others skip the base and only refresh
        // posture and collider data here.
        if (IsUser)
        {
            base.OnChangeBaseScale();
            return;
        }

        UpdatePosture();
        CacheColliderInfo();
    }

    void SetupBaseStatus(UserCharacter record)
    {
        // Equipment is added on top of a fresh base status, so calling this again doesn't count it
        // twice.
        BaseStatus = Status.CreateBaseStatus(record);
        BaseStatus.Add(Status.CreateEquipStatus(record));
    }
}
