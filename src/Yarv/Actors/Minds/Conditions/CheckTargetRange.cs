/*
 * Holds while the target whose id the graph keeps is at most Distance away in 2D, the border
 * included.
 */
using System.Numerics;
using Engine;
using Yarv;

namespace Vistrel.Conditions.YarvCharacter;

/// <summary>The shared target is near enough.</summary>
public sealed class CheckTargetRange : CharacterCondition
{
    [Stored] public FsmLong TargetID = new();
    [Stored] public FsmFloat Distance = new();

    protected override bool Validate(Character chara)
    {
        if (TargetID.Value == 0)
            return false;
        if (chara.CheckTargetObject(TargetID.Value, out var target))
            return Vector2.Distance(target!.GetPosition2D(), chara.GetPosition2D()) <= Distance.Value;
        // The id leads to no target any more. As 0 it stands for none, so later checks stop early
        // and others who read the variable see it too.
        TargetID.Value = 0;
        return false;
    }
}
