/*
 * Counts entries in a graph variable and passes once they reach LoopCheckCnt.
 */
using Engine;
using Yarv;

namespace Vistrel.Conditions.YarvCharacter;

/// <summary>The state has been entered often enough.</summary>
public sealed class LoopCntCheck : CharacterCondition
{
    [Stored] public FsmInt LoopCnt = new();
    [Stored] public FsmInt LoopCheckCnt = new();

    /// <summary>Begins to count anew then.</summary>
    [Stored] public bool ReachingInit;

    protected override void OnEnter(Character chara) => LoopCnt.Value++;

    protected override bool Validate(Character chara)
    {
        if (LoopCheckCnt.Value > LoopCnt.Value)
            return false;
        // With a limit of 3, the third entry passes; reset to 0, it takes three more. Otherwise
        // later entries pass too.
        if (ReachingInit)
            LoopCnt.Value = 0;
        return true;
    }
}
