using Dravik;
using Engine;

namespace Yarv;

/// <summary>Decides what the character on its object wants to do. Every character that acts has exactly one.</summary>
[UpdateOrder(UpdateOrders.Controller)]
public abstract class ControllerBase : BehaviourBase
{
    /// <summary>With a perspective camera all people stand on one plane.</summary>
    const float PerspectiveDepth = 2;

    /// <summary>Set up and in charge of its character.</summary>
    public bool IsEnable { get; set; }

    /// <summary>The character walks back to its territory and cares for nothing else.</summary>
    public bool IsReturnTerritoryFlg { get; set; }

    /// <summary>The player whose character this is; 0 for none.</summary>
    public int UserID { get; set; }

    /// <summary>None on an object without a character.</summary>
    public Character Owner { get; private set; } = null!;

    /// <summary>0 without a character.</summary>
    public long OwnerSyncId => Owner == null ? 0 : Owner.SyncId;

    public abstract CharacterControlType CharacterType { get; }

    /// <summary>Another client tells what the character does.</summary>
    public virtual bool IsRemote => false;

    /// <summary>The character was just bound to this controller.</summary>
    public virtual void Initialize()
    {
    }

    /// <summary>Takes the character out of play. One that is remote comes anew when it is heard of again.</summary>
    public virtual void Dismiss() => CharacterManager.I.InvalidateCharacter(Owner);

    /// <summary>The character or its player leaves.</summary>
    public virtual void Cleanup()
    {
    }

    /// <summary>A blow is about to count. Nobody is told of the blows on other players.</summary>
    public virtual void OnDamageEntry(DamageData damage)
    {
    }

    /// <summary>The blows of this frame have cost so many hit points.</summary>
    public virtual void OnDamaged(float value)
    {
    }

    public virtual void OnDeath()
    {
    }

    /// <summary>An attack or skill begins.</summary>
    public virtual void OnAction()
    {
    }

    /// <summary>Empty for the character's own name.</summary>
    public virtual string GetName() => "";

    public abstract float GetPositionZ();

    /// <summary>Within the character's sorting layer.</summary>
    public virtual int GetSortingOrder() => 0;

    /// <summary>The player's character aims at this one.</summary>
    public virtual void OnTargetedByUser()
    {
    }

    public virtual void OnRemoveTargetByUser()
    {
    }

    protected override void OnCreated() => SetOwner(Get<Character>());

    protected virtual void SetOwner(Character? value) => Owner = value!;

    /// <summary>The depth that this kind of character has in a battle; null outside one.</summary>
    protected static float? BattleDepth(BattleDepthType type) =>
        !BattleSceneManager.IsValid ? null : IsPerspective() ? PerspectiveDepth : BattleDepthValue.Get(type);

    /// <summary>Later characters stand before earlier ones when they are nearer.</summary>
    protected int OrderByDepth() => -(int)System.MathF.Round(100 * Transform.Position.Z);

    protected static bool IsPerspective() =>
        CameraManager.IsValid && CameraManager.I.MainCamera != null && !CameraManager.I.MainCamera.MyCamera.Orthographic;
}
