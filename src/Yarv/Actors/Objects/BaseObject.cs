using System.Numerics;
using Engine;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>Anything in a field that can be hit or healed.</summary>
public abstract partial class BaseObject : BaseEvent, IAnimationPlayable
{
    /// <summary>No gauge shows the object's hit points.</summary>
    [Stored] public bool IsInvisibleHpBar;

    /// <summary>Hits show neither effects nor numbers.</summary>
    [Stored] public bool IsInvisibleDamageEffect;

    /// <summary>See <see cref="Yarv.TeamID"/>.</summary>
    public int TeamId { get; set; }

    /// <summary>The room knows the object and its hit points.</summary>
    [Stored]
    public bool IsSync { get; set; } = true;

    public virtual CharacterControlType CharacterType => CharacterControlType.None;

    public virtual ElementType AttackElementType => ElementType.None;

    public virtual bool IsVisible => true;

    /// <summary>Effects that happen to the object can be seen.</summary>
    public virtual bool IsPlayableEffect => IsVisible;

    [Stored]
    public virtual bool IsTargetable
    {
        get => true;
        set
        {
        }
    }

    /// <summary>Without what enchants and equipment change.</summary>
    public Status BaseStatus { get; protected set; } = new(true);

    public Status CurrentStatus { get; } = new(false);

    public DefenseStateController DefenseStateController { get; } = new();

    /// <summary>Whom the object aims at.</summary>
    public TargetController TargetController { get; private set; } = null!;

    /// <summary>The skill whose hits and bullets the object makes.</summary>
    public MasterSkill? CurrentSkill { get; set; }

    /// <summary>In seconds.</summary>
    public float SkillCastTime { get; set; }

    /// <summary>Cast time of the current skill, which must be there, in milliseconds.</summary>
    public virtual int GetSkillCastTimer => CurrentSkill!.CastTime;

    public IOutlineController? OutlineController { get; protected set; }

    /// <summary>Shots start here; none for objects that don't shoot.</summary>
    public Transform? MyShotPoint { get; protected set; }

    /// <summary>Multiplied into the picture.</summary>
    public Color MulColor { get; set; } = Color.White;

    /// <summary>Added to the picture.</summary>
    public Color AddColor { get; set; }

    public MessageBalloon? MessageBalloon { get; set; }

    public QuestTargetCursor? QuestTargetCursor { get; set; }

    /// <summary>The character that the player of this program steers.</summary>
    public bool IsMainCharacter => LocalPlayer.IsMain(this);

    /// <summary>That one, or another of the player's party.</summary>
    public bool IsOwnCharacter => CharacterType == CharacterControlType.User;

    /// <summary>Teams other than 0 fight all others.</summary>
    public static bool IsEnemy(int myTeamId, int targetTeamId) => myTeamId != TeamID.None && myTeamId != targetTeamId;

    public bool IsEnemy(int targetTeamId) => IsEnemy(TeamId, targetTeamId);

    public bool IsValidOutline() => OutlineController is { IsValidOutline: true };

    public virtual void PlayAnime(string animeName, bool isCrossfade) => PlayAnime(Crc32.Of(animeName), isCrossfade);

    /// <param name="hash">See <see cref="AnimationID"/>.</param>
    public virtual void PlayAnime(int hash, bool isCrossfade)
    {
    }

    /// <summary>The object that the room names as target. When it isn't to be found, the object has no target any more.</summary>
    public bool CheckTargetObject(long targetId, out BaseObject? targetObject)
    {
        if (TargetController.TryGetTargetObjectWithId(targetId, out targetObject))
            return true;
        if (VistrelDataManager.IsValid)
            VistrelDataManager.I.SetTargetSyncID(SyncId, 0);
        TargetController.SetTarget(null);
        return false;
    }

    /// <summary>The object's target is the first to be considered again.</summary>
    public virtual bool IsKeepTarget() => false;

    /// <summary>The player's character now aims at the object.</summary>
    public virtual void OnTargetedByUser()
    {
    }

    public virtual void OnRemoveTargetByUser()
    {
    }

    /// <summary>The mark of a target has settled on the object.</summary>
    public virtual void VisibleLevelAndName()
    {
    }

    public virtual void InvisibleLevelAndName()
    {
    }

    /// <summary>The ground shakes under the object.</summary>
    public virtual void OnShakeGround()
    {
    }

    /// <summary>A script asks the object to look after itself.</summary>
    public virtual void CheckSystemData()
    {
    }

    /// <summary>Some objects shoot other bullets than their timelines say.</summary>
    public virtual int GetBulletTemplateId(int bulletTemplateId) => bulletTemplateId;

    /// <summary>Puts the object's own strength into a hit of its skill.</summary>
    public virtual void SetSkillEffectValues(ParameterEffectData data, int skillId)
    {
    }

    /// <summary>False, and no change, when the skill has just the strength that its table says.</summary>
    public virtual bool GetSkillEffectValues(int skillId, ref float effectValue, ref float enchantValue) => false;

    public override void OnUpdate()
    {
        base.OnUpdate();
        UpdateParameterEffect();
        if (Hp < 1)
        {
            PreDeath();
            return;
        }

        if (!OnUpdateDamageShake())
            DamageShakeOffset = Vector3.Zero;
        UpdatePositionOffset();
    }

    public override void InitForDecache()
    {
        base.InitForDecache();
        TargetController.SetTarget(null);
        BaseScale = 1;
        DispScale = Vector2.One;
        ForgetHits();
        ResetDamageShake();
    }

    public override void FinalForCache()
    {
        RemoveGauge();
        RemoveCameraLateUpdate();
        if (QuestTargetCursor != null && UIManager.IsValid && UIManager.I.PanelQuestTarget is PanelQuestTarget panel)
            panel.RemoveQuestTargetCursor(this);
        DefenseStateController.SetStateForce(DefenseState.None);
        base.FinalForCache();
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        TargetController = new TargetController(this);
        Hp = MaxHp;
        CacheColliderInfo();
    }

    protected override void OnTriggerBegin(Collider2D other)
    {
        base.OnTriggerBegin(other);
        OnTriggerEnterDamage(other);
    }
}
