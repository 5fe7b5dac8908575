using System.Numerics;
using Dravik;
using Engine;
using Yarv.Proto.Game2room;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>
/// Anybody who acts, in the field or on a screen. A builder gives the character its looks, a controller decides what it wants, its state
/// context what it does, and the manager steps it.
/// </summary>
public abstract partial class Character : BaseObject, ICombinedSkinnedMeshHolder, IHasTaskGroup
{
    /// <summary>Where the rays at the sides of a person begin: so far beside the feet, and so high above them.</summary>
    public const float rayHitRangeX = 0.48f;

    /// <inheritdoc cref="rayHitRangeX"/>
    public const float rayHitRangeY = 1;

    [Stored] public CharacterSettingData? SettingData;

    readonly TaskGroup taskGroup = new();
    bool isCompleteSetup;
    bool isLeft;
    bool isGround = true;

    /// <summary>Null while nobody steers the character.</summary>
    public ControllerBase? Controller { get; private set; }

    public override CharacterControlType CharacterType => Controller == null ? CharacterControlType.None : Controller!.CharacterType;

    /// <summary>What controllers and states tell each other.</summary>
    public CharacterStateParams StateParam { get; } = new();

    /// <summary>The records that make the character who it is.</summary>
    public CharacterDataSet DataSet { get; } = new();

    public MoveController MoveController { get; private set; } = null!;

    public CharacterStageHitCheck StageHitCheck { get; } = new();

    /// <summary>What belts, winds and slippery floors do to the character.</summary>
    public CharacterGimmickValueController CharacterGimmickValue { get; } = new();

    /// <summary>Keeps enemies from walking through.</summary>
    public ToEnemyColliderController ToEnemyColliderController { get; } = new();

    public ActionObjectPlayer ActionObjectPlayer { get; } = new();

    // There while the character is out of its pool.
    public CharacterAnimationController AnimationController { get; internal set; } = null!;

    public EnchantController EnchantController { get; internal set; } = null!;

    public DamageReactionController DamageReactionController { get; private set; } = null!;

    // What only some characters have. Builders add it, and the clean-up takes it away.
    public CharacterBuilder? Builder { get; private set; }

    public CharacterEquipController? EquipController { get; internal set; }

    public CharacterFacialControllerBase? FacialController { get; internal set; }

    public CharacterIKController? IKController { get; internal set; }

    public CharacterVoiceController? VoiceController { get; internal set; }

    public CharacterPhysicsAnimationController? PhysicsAnimationController { get; private set; }

    public CharacterPartsFlashController? PartsFlashController { get; private set; }

    /// <summary>Of a person who belongs to the field.</summary>
    public NpcData? NpcCharaData { get; set; }

    /// <summary>The character can be seen and is stepped in full.</summary>
    public bool IsCompleteSetup =>
        isCompleteSetup && (DataSet.MotionType == 0 || AnimationController?.MyCharacterAnimator is not { IsInitialized: false });

    public override bool EnableUpdate => Initialized && base.EnableUpdate;

    public int Level { get; set; }

    public override bool IsLeft
    {
        get => isLeft;
        set
        {
            if (value != isLeft)
                StateParam.RunHighSpeed = false;
            isLeft = value;
        }
    }

    /// <summary>−1 to the left, 1 to the right.</summary>
    public float MoveDirection => isLeft ? -1 : 1;

    /// <summary>The body doesn't turn with <see cref="IsLeft"/>.</summary>
    public bool HoldDirection { get; set; }

    public bool IsGround
    {
        get => isGround;
        set
        {
            isGround = value;
            if (CharacterType != CharacterControlType.None)
                StateParam.IsGround = value;
        }
    }

    public bool IsGravity { get; set; } = true;

    /// <summary>The character has reached the top of its jump or a ceiling.</summary>
    public bool IsTopReached { get; set; }

    /// <summary>Highest point of the jump or climb.</summary>
    public float MaximumAltitude { get; set; }

    /// <summary>Ground that is not higher above the feet than this is none.</summary>
    public float GroundIgnoreRange { get; set; } = 0.5f;

    /// <summary>The range that the character was made with.</summary>
    public float TempGroundIgnoreRange { get; private set; }

    /// <summary>The states choose it, in units a second. Nobody moves under a lock of all movement.</summary>
    public float MoveSpeed
    {
        get => StateParam.Locks.ForbiddenMove.IsZeroVelocity() ? 0 : field;
        set;
    }

    /// <summary>Somebody wants the character to climb the wall before it.</summary>
    public bool CheckClimbFlg { get; set; }

    /// <summary>How far the current step carries.</summary>
    public float CurrentMovement { get; set; }

    /// <summary>The character stops at the edges of its ground.</summary>
    public bool IsSafetyMove { get; set; }

    /// <summary>The timeline is asked to end its action.</summary>
    public bool FinishFlg { get; set; }

    /// <summary>Step of the chain of plain attacks.</summary>
    public int NormalAttackComboCount { get; set; }

    /// <summary>The one attack of this jump is spent.</summary>
    public bool IsNormalJumpAttack { get; set; }

    /// <summary>A monster attacks although its graph doesn't say so.</summary>
    public bool IsFoceAttack { get; set; }

    /// <summary>The room's record of an enemy.</summary>
    public Enemy? SpawnModel { get; internal set; }

    public MasterEnemy? MasterEnemy { get; private set; }

    public EnemyType EnemyCharaType => (EnemyType)(MasterEnemy?.EnemyType ?? 0);

    /// <summary>The room's measure for the hit points of an enemy that casts.</summary>
    public float DpsHpScale { get; set; }

    /// <summary>Where an enemy returns to.</summary>
    public Vector2? RespawnPosition { get; set; }

    /// <summary>Where a boss or an inhabitant of the field stays, while <see cref="HasTerritory"/>.</summary>
    public Rect Territory { get; private set; }

    public bool HasTerritory { get; set; }

    /// <summary>The character appears without light and sound.</summary>
    public virtual bool InvisibleSpawnEffect => false;

    /// <summary>Where an attacker stands matters.</summary>
    public virtual bool IsEnableDistance => true;

    protected abstract ICharacterStateContext StateContext { get; }

    public ICharacterState? CurrentState => StateContext.CurrentState;

    public CharacterStateType CurrentStateType => StateContext.CurrentStateType;

    public CharacterStateType PrevStateType => StateContext.PrevStateType;

    public TaskGroup GetTaskGroup() => taskGroup;

    /// <summary>What the character is called; it keeps the first name that it finds.</summary>
    public override string GetName()
    {
        if (DispName.Length == 0 && Controller != null)
            DispName = Controller.GetName();
        if (DispName.Length == 0)
            DispName = DataSet.MasterBaseCharacter?.Name ?? "";
        return DispName;
    }

    public string DispName { get; set; } = "";

    protected abstract MoveController CreateMoveController();
}
