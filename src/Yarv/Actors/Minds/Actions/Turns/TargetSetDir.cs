/*
 * On entry, stores the straight 2D distance to the target in CheckDir, which holds a length and
 * not a direction.
 */
using System.Numerics;
using Engine;
using Yarv;

namespace Vistrel.Actions.YarvCharacter;

/// <summary>Notes how far away the target is.</summary>
public sealed class TargetSetDir : CharacterAction
{
    [Stored] public FsmFloat CheckDir = new();

    protected override void OnEnter(Character chara)
    {
        // Without a target the last distance stays.
        if (chara.TargetController.TryGetTargetObject(out var target))
            CheckDir.Value = Vector2.Distance(chara.GetPosition2D(), target!.GetPosition2D());
    }
}
