using System.Diagnostics.CodeAnalysis;
using Yarv.Network;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>Whom somebody fights. The player's own character chooses by itself, in every frame.</summary>
public sealed class TargetController(BaseObject owner)
{
    readonly SearchRange searchRange = new();
    BaseObject? targetObject;
    bool enableTarget = true;
    UserTargetSight? targetSight;

    /// <summary>None while it is being replaced: a change always takes a frame.</summary>
    public BaseObject? Target => targetObject == null ? null : targetObject;

    public bool HasTargetObject => targetObject != null;

    /// <summary>0 for a target that the room doesn't know.</summary>
    public long TargetObjectSyncID => targetObject != null && targetObject.IsSync ? targetObject.SyncId : 0;

    /// <summary>Whom the owner has hurt last. It is chosen again rather than others.</summary>
    public BaseObject? PrevAttackTarget { get; set; }

    public bool IsTargetableByEnemy =>
        enableTarget && !owner.IsDead() && owner.Object.ActiveInTree && !DefenseStateController.IsNoHitInEvent(owner);

    public void SetTarget(BaseObject? target)
    {
        if (targetSight != null)
        {
            if (target == null)
                targetSight!.RemoveTarget(targetObject);
            else
                targetSight!.SetTarget(target!);
        }

        targetObject = target;
    }

    /// <summary>Who fishes has no targets.</summary>
    public void SetEnebleTarget(bool value)
    {
        enableTarget = value;
        if (value)
            return;
        SetTarget(null);
        if (CameraManager.IsValid && CameraManager.I.MainCamera != null)
            CameraManager.I.MainCamera.SetGazed(null);
    }

    /// <summary>Sets what shows the player its target.</summary>
    public void SetSight(UserTargetSight? sight)
    {
        targetSight = sight;
        if (sight != null)
            SetupSight(owner, WeaponType.None);
    }

    /// <summary>Looks as far as a weapon reaches; bare hands as far as gloves.</summary>
    public void SetupSight(BaseObject sightOwner, WeaponType weaponType)
    {
        var range = MasterDataManager.I.MasterDataSkillRanges.Get((int)(weaponType == WeaponType.None ? WeaponType.Glove : weaponType));
        searchRange.Setup(range, sightOwner.BaseScale);
    }

    public void OnUpdate()
    {
        if (!enableTarget || owner.IsDead())
        {
            if (HasTargetObject)
                SetTarget(null);
            return;
        }

        if (targetObject != null && targetObject!.IsDead())
            SetTarget(null);
        if (!DefenseStateController.IsNoHitInEvent(owner))
            UpdateAutoTarget();
    }

    /// <summary>Takes the best target. Another one than before comes in the next frame.</summary>
    public void UpdateAutoTarget()
    {
        var best = LocalPlayer.User() is { IsChangingChara: true } ? null : UpdateRelativePosition();
        if (best == targetObject)
            return;
        SetTarget(HasTargetObject ? null : best);
    }

    public bool IsMatchTarget(BaseObject target) => targetObject == target;

    public bool TryGetTargetObject([NotNullWhen(true)] out BaseObject? target)
    {
        target = Target;
        return HasTargetObject;
    }

    public bool TryGetTargetCharacter([NotNullWhen(true)] out Character? target)
    {
        target = Target as Character;
        return target != null;
    }

    /// <summary>Takes the player's character that the room names as the owner's target.</summary>
    public bool TryGetTargetObjectWithId(long targetId, [NotNullWhen(true)] out BaseObject? target)
    {
        target = null;
        if (targetId == 0 || !CharacterManager.I.FindUserCharacter((int)(targetId & uint.MaxValue), out var found)
            || !TargetUtils.IsTargetable(found))
            return false;
        SetTarget(target = found);
        return true;
    }

    BaseObject? UpdateRelativePosition() => StageManager.IsValid && searchRange.IsSetuped
        ? TargetUtils.SearchTarget(TeamID.GetEnemyTeamId(owner.TeamId), owner, searchRange)
        : null;
}
