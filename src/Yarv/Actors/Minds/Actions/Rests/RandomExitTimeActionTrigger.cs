using Engine;
using Yarv;

namespace Vistrel.Actions.YarvCharacter;

/// <summary>Half the time while the graph says so.</summary>
public sealed class RandomExitTimeActionTrigger : RandomExitTimeAction
{
    [Stored] public FsmBool CheckFlg = new();

    protected override float Draw() => CheckFlg.Value ? base.Draw() / 2 : base.Draw();
}
