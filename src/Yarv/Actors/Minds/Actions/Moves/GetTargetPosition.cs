/*
 * Takes the target's centre once, on entering, so TargetPos keeps that point even if the target
 * moves on afterwards.
 */
using System.Numerics;
using Engine;
using Yarv;

namespace Vistrel.Actions.YarvCharacter;

/// <summary>Notes where the target is; zero without one.</summary>
public sealed class GetTargetPosition : CharacterAction
{
    [Stored] public FsmVector2 TargetPos = new();

    protected override void OnEnter(Character chara) =>
        TargetPos.Value = chara.TargetController.TryGetTargetObject(out var target) ? target!.GetCenterPosition().AsVector2() : default;
}
