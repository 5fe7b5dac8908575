/*
 * Takes a character through repeated lives on one object. OnCreated makes what lasts as long as
 * the object and ends in InitForDecache, which fills in what a life needs; FinalForCache runs
 * Cleanup, which undoes it. In between, a controller is attached through AddController or
 * SetController, which starts the state machine in Idle, and Setup or PartsCompleteSetup then
 * marks the character complete. State changes here go through SetState, which holds back the dead,
 * and a revival is only queued here for the manager to carry out. Whatever one life sets must be
 * reset in Cleanup or InitForDecache, or the next life inherits it.
 */
using System;
using System.Numerics;
using Engine;
using Yarv.WebAPI.Model;

namespace Yarv;

// From the template through builder and controller into the field, back into the pool, and out of it again.
public abstract partial class Character
{
    /// <summary>The sound group of characters.</summary>
    const int SoundGroupId = 1001;

    /// <summary>
    /// Orders inside a sorting layer: 5 goes with the layer UserCharacter, 3 with the layer
    /// Character. Cleanup puts the character back to Character with order 0.
    /// </summary>
    const int OwnSortingOrder = 5;
    const int OtherUserSortingOrder = 3;
    const int OutlineTextureSize = 512;

    static readonly Vector3 OwnDepthOffset = new(0, -0.05f, 0);

    /// <summary>
    /// Carries the wish of Revive over to HealOnRevive, which uses it up. Cleanup clears it too, so
    /// that a revival still waiting does not heal the next life.
    /// </summary>
    bool reviveFullRecover;

    /// <summary>The character's steps, blows and effects.</summary>
    public ISoundSource? SESoundSource { get; private set; }

    public void SetupCharacterDataSet(CharacterDataSet src)
    {
        // The copy comes first, because the move controller is given the base character out of
        // DataSet, not out of src.
        DataSet.Copy(src);
        MoveController.StepSeName = GetStepSeName();
        MoveController.OnUpdateBaseCharacterModel(DataSet.MasterBaseCharacter);
    }

    public void SetBuilder(CharacterBuilder argBuilder) => Builder = argBuilder;

    /// <summary>Hair and clothes swing from now on.</summary>
    public void SetupPhysicsAnimation() => PhysicsAnimationController = new CharacterPhysicsAnimationController(this);

    public void SetupPartsFlash() => PartsFlashController = new CharacterPartsFlashController(this);

    /// <summary>Puts such a controller in charge: the one that is there, or a new one in its place.</summary>
    public T AddController<T>() where T : ControllerBase, new()
    {
        if (Get<ControllerBase>() is { } present)
        {
            // The types must match exactly; a controller of a class derived from T is replaced as
            // well.
            if (present.GetType() == typeof(T))
            {
                SetController(present);
                return (T)present;
            }

            // Removed before the new one is added, so that the two never stand side by side on the
            // object.
            DestroyNow(present);
        }

        var controller = Add<T>();
        SetController(controller);
        return controller;
    }

    /// <summary>
    /// Runs in two parts. The controller, the layer and the culling are always brought up to date;
    /// the rest needs both an animator and a controller, so with null, or before there is an
    /// animator, no state is started.
    /// </summary>
    public void SetController(ControllerBase? controllerBase)
    {
        Controller = controllerBase;
        SetLayerCharacter();
        ToEnemyColliderController.OnSetController();
        if (isCulled && !IsCullable)
            Cull(false, 0);
        if (AnimationController?.MyCharacterAnimator is not { } animator || controllerBase == null)
            return;

        StateParam.Animator = animator;
        if (controllerBase is UserController)
            SetSorting(SortingLayerID.UserCharacter, OwnSortingOrder);
        else if (controllerBase is NetworkController)
            SetSorting(SortingLayerID.Character, OtherUserSortingOrder);

        // An enemy's controller comes back from the pool disabled by CleanupController, so it has
        // to be switched on again here.
        controllerBase!.Enabled = true;
        controllerBase.Initialize();
        UpdatePositionZ();
        SetEnabledColliders(true);
        // The context has to know its character before the first state is set.
        StateContext.Initialize(this);
        SetState(CharacterStateType.Idle);
        controllerBase.IsEnable = true;
        MoveController.ResetIsPlayableStepSe();
    }

    /// <summary>The dead do nothing but die: false for any other state.</summary>
    public bool SetState(CharacterStateType stateType, Action<ICharacterState>? initializer = null)
    {
        // ReservationDeath is let through as well, since a character without hit points may still
        // wait for the room to confirm its death. The initializer does not run when the state is
        // refused.
        if (IsDead() && stateType is not (CharacterStateType.Dying or CharacterStateType.ReservationDeath))
            return false;
        StateContext.SetState(stateType, initializer);
        return true;
    }

    /// <summary>The last step, when the character is built and has its controller.</summary>
    public virtual void Setup()
    {
        SetupFacialController();
        SetState(CharacterStateType.Idle);
        AnimationController?.StartClipSync();
        // Measured first, so that the test below goes by the present place. Cull with a duration
        // of 0 takes a visible character away at once, without a fade: alpha 0, then culled.
        MeasureCulling();
        if (!IsInsideCullingNow && IsCullable)
            Cull(true, 0);
        CreateShadow();
        // Comes last, because it marks the character as complete.
        CompleteSetup();
    }

    /// <summary>All that a part of a boss needs of <see cref="Setup"/>.</summary>
    public void PartsCompleteSetup()
    {
        SetState(CharacterStateType.Idle);
        CompleteSetup();
    }

    /// <summary>A player's character enters the field.</summary>
    public virtual void OnBattleSceneSetup()
    {
        SetupHPGauge(true);
        SetupOutline(2, OutlineTextureSize);
        PositionZ = DepthOfController;
        SetSorting(SortingLayerID.UserCharacter, OwnSortingOrder);
        WorldDepthOffset = OwnDepthOffset;
        // With 0 seconds the fade ends inside this call: alpha is 1 and the outline black when it
        // returns.
        FadeIn(0);
    }

    public virtual void SetupFacialController() => FacialController?.Setup();

    /// <summary>Takes the looks of the builder's assets, as far as they have any.</summary>
    public void SetBodyTexture(CharacterAsset? asset)
    {
        if (asset is null || MaterialPropertyBlock is null)
            return;
        // A texture that the asset lacks leaves the property block as it is.
        if (asset.BodyTexture != null)
            MaterialPropertyBlock.Set(BodyShader.BodyTex, asset.BodyTexture);
        if (asset.BodyMaskTexture != null)
            MaterialPropertyBlock.Set(BodyShader.MaskTex, asset.BodyMaskTexture);
    }

    /// <summary>Lets a copy that is only shown move and speak like the character.</summary>
    public void CopyForClone(Character clone)
    {
        if (AnimationController?.MyCharacterAnimator is { } mine && clone.AnimationController?.MyCharacterAnimator is { } copied)
            copied.CopyClips(mine);
        clone.SetMasterEnemy(MasterEnemy);
        (clone.DispName, clone.Level) = (GetName(), Level);
        if (VoiceController is null)
            return;
        // The clone gets a voice controller of its own with the same voice id, and the loading
        // runs on the clone, not on this character.
        clone.VoiceController = new CharacterVoiceController(VoiceController.VoiceId, clone.Object);
        clone.Run(clone.VoiceController.Load());
    }

    /// <summary>Takes part in the field again.</summary>
    public void Revive(bool fullRecover)
    {
        // Only noted here; the hit points change when the manager calls HealOnRevive. A character
        // neither dying nor dead is not queued.
        reviveFullRecover = fullRecover;
        if (CurrentStateType == CharacterStateType.Dying || IsDead())
            CharacterManager.I.AddReviveCharas(this);
    }

    /// <summary>The manager's first step of a revival.</summary>
    public void HealOnRevive()
    {
        if (reviveFullRecover)
            FullRecover();
        reviveFullRecover = false;
    }

    /// <summary>
    /// Needed before the character can die again: while IsDying is set, PreDeath returns at once
    /// and does not hand the character to the manager's dying list.
    /// </summary>
    public void ResetDeadFlags() => IsDying = false;

    public virtual void FullRecover() => Hp = MaxHp;

    public virtual void SetIKActive(bool isIKValid) => IKController?.SetActive(isIKValid);

    public bool IsIKActive() => IKController is { IsActive: true };

    public void CleanupFootIK()
    {
        IKController?.Cleanup();
        IKController = null;
    }

    public void ClearHitParameter()
    {
        StageHitCheck.ClearHitParameter();
        // Goes back to the range that OnCreated recorded, whatever a stage set since.
        GroundIgnoreRange = TempGroundIgnoreRange;
        CharacterGimmickValue.ClearParameter();
    }

    public override void OnTargetedByUser()
    {
        base.OnTargetedByUser();
        if (Controller != null)
            Controller!.OnTargetedByUser();
    }

    public override void OnRemoveTargetByUser()
    {
        base.OnRemoveTargetByUser();
        if (Controller != null)
            Controller!.OnRemoveTargetByUser();
    }

    public override void InitForDecache()
    {
        base.InitForDecache();
        ResetLooks();
        MaterialPropertyBlock ??= new PropertyBlock();
        // CleanupParts drops this controller, so each life after a Cleanup starts with a new one,
        // while anything still present is kept by the same operator.
        EnchantController ??= new EnchantController(this);
        DamageReactionController ??= new DamageReactionController(this);
        AnimationController ??= new CharacterAnimationController(this);
        AnimationController.Setup();

        SetForceVelocityX(0);
        CurrentMovement = 0;
        StageHitCheck.ClearCastHit();
        MoveController.Setup(this);
        // Undoes the switch-off in Cleanup.
        MoveController.IsEnablePhysics = true;
        isThrough = false;
    }

    public override void FinalForCache() => Cleanup();

    /// <summary>Gives back all that the character was built and fought with.</summary>
    public virtual void Cleanup()
    {
        taskGroup.Clear();
        SetEnabledColliders(false);     // whatever the character stands in takes back what it gave, while all is still there
        Destroy(NpcCharaData);
        NpcCharaData = null;
        isLeft = HoldDirection = false;
        // Applies the facing that was just reset.
        UpdatePosture();
        MoveSpeed = 0;
        VoiceController?.Release();

        CleanupParts();
        CleanupAnchors();
        DispName = "";
        Transform.LocalPosition = Vector3.Zero;
        MoveController.FixPos = Vector2.Zero;
        CleanupController();
        StateParam.Clear();
        MoveController.IsEnablePhysics = false;
        MoveController.Reset();
        ClearHitParameter();
        StageHitCheck.ClearCastHit();
        DamageReactionController.Initialize();
        // Forgets hits that were noted but not yet acted on, or the next life could begin with a
        // stagger.
        ResetReactions();

        PositionZ = null;
        SetLayerCharacter();
        SetSorting(SortingLayerID.Character, 0);
        CleanupLooks();
        base.FinalForCache();

        ReleaseLaterActions();
        Builder?.Cleanup();
        Builder = null;
        SpawnModel = null;
        MasterEnemy = null;
        isCompleteSetup = false;
        reviveFullRecover = false;
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        // Must exist before InitForDecache below, which sets it up.
        MoveController = CreateMoveController();
        taskGroup.Register();
        MySkinnedMeshRenderer = Get<SkinnedRenderer>();
        if (MySkinnedMeshRenderer != null)
            SetupSkinMeshSystem();
        MyShotPoint = SearchTransform("ShotPoint");
        StageHitCheck.Setup(this);
        CharacterGimmickValue.Setup(this);
        // Records the initial range, for ClearHitParameter to restore.
        TempGroundIgnoreRange = GroundIgnoreRange;
        SetupActiveListeners();
        // Without a sound manager SESoundSource stays null, which is why its users call it with a
        // null check.
        if (SoundManager.IsValid)
            SESoundSource = SoundManager.I.LoadQueSheet(SoundType.SE, "SE", Transform, SoundGroupId);
        InitForDecache();
        SetLayerCharacter();
    }

    protected override void OnDestroyed()
    {
        RemoveShadow();         // or it would keep him, with all his pictures
        SESoundSource?.Release();
        taskGroup.Unregister();
        // The manager may be gone before the character, for instance when all is shut down.
        if (CharacterManager.IsValid)
            CharacterManager.I.Forget(this);
        // Covers a character destroyed without a Cleanup; after one, Builder is null and nothing
        // happens.
        Builder?.Cleanup();
        Builder = null;
        base.OnDestroyed();
    }

    void CompleteSetup()
    {
        ResetDeadFlags();
        IsFoceAttack = false;
        isCompleteSetup = true;
    }

    /// <summary>Which layer the character is on decides whom it meets.</summary>
    void SetLayerCharacter()
    {
        // The last arm takes other players' characters and those of type None.
        var layer = CharacterType switch
        {
            CharacterControlType.Enemy => LayerID.EnemyCharacter,
            CharacterControlType.User => LayerID.PlayerCharacter,
            _ => LayerID.OtherCharacter,
        };
        Object.SetLayer(layer, children: true);
        ToEnemyColliderController.OnSetLayerCharacter();
    }

    void CleanupParts()
    {
        FacialController?.Cleanup();
        FacialController = null;
        OutlineController?.Cleanup();
        OutlineController = null;
        PhysicsAnimationController?.Cleanup();
        PhysicsAnimationController = null;
        PartsFlashController = null;
        CleanupFootIK();
        EquipController?.Cleanup();
        EquipController = null;
        EnchantController?.Clear(false);
        // Null from here until InitForDecache, in spite of the declared type; code that can run in
        // between, such as CalcCurrentStatus, has to check.
        EnchantController = null!;
    }

    /// <summary>An enemy keeps its controller for its next life; it costs too much to make.</summary>
    void CleanupController()
    {
        if (Controller == null)
            return;
        Controller.Cleanup();
        if (CharacterType == CharacterControlType.Enemy)
        {
            // Disabled but left attached, so that AddController can find it and reuse it if the
            // next life asks for the same type. SetController enables it again.
            Controller.Enabled = false;
            return;
        }

        DestroyNow(Controller);
        Controller = null;
    }
}
