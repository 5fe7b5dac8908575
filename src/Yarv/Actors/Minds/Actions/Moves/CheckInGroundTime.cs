/*
 * Runs ReturnTime down by the frame's time as long as every idle condition holds.
 */
using Engine;
using Yarv;
using Yarv.WebAPI.Model;

namespace Vistrel.Actions.YarvCharacter;

/// <summary>Counts down while the character has nothing to do.</summary>
public sealed class CheckInGroundTime : CharacterAction
{
    [Stored] public FsmFloat ReturnTime = new();
    [Stored] public FsmFloat ReturnTimeMax = new();
    [Stored] public FsmLong TargetId = new();
    [Stored] public FsmBool CheckFlg = new();

    protected override void OnUpdate(Character chara)
    {
        var isIdle = TargetId.Value == 0 && CheckFlg.Value && chara.CurrentStateType is CharacterStateType.Idle or CharacterStateType.Walk;
        // One update that isn't idle puts back the full ReturnTimeMax; nothing holds the value at
        // zero, so it can go negative.
        ReturnTime.Value = isIdle ? ReturnTime.Value - (float)Clock.Delta : ReturnTimeMax.Value;
    }
}
