using Engine;
using Yarv;

namespace Vistrel.Actions.YarvCharacter;

/// <summary>A dragon gets up, forgets how often it has breathed fire, and looks the way that the graph has it.</summary>
public sealed class DoragonIdleInit : CharacterAction
{
    [Stored] public FsmInt BressCnt = new();
    [Stored] public FsmBool LeftFlg = new();

    protected override void OnEnter(Character chara)
    {
        chara.StateParam.IsCrouching = false;
        if (BressCnt.Value > 0)
            BressCnt.Value = 0;
        if (chara.IsLeft == LeftFlg.Value)
            return;
        chara.IsLeft = LeftFlg.Value;
        chara.TurnBody();
        chara.UpdatePosture();
    }
}
