using Engine;
using Yarv;

namespace Vistrel.Conditions.YarvCharacter;

/// <summary>The character has a target, or none. The graph's variable learns which.</summary>
public sealed class IsCheckTargetObject : CharacterCondition
{
    [Stored] public FsmLong TargetSyncId = new();

    /// <summary>Set: there has to be one.</summary>
    [Stored] public FsmBool CheckNull = new();

    protected override bool Validate(Character chara)
    {
        var hasTarget = chara.TargetController.TryGetTargetObject(out var target);
        TargetSyncId.Value = hasTarget ? target!.SyncId : 0;
        return hasTarget == CheckNull.Value;
    }
}
