using Yarv;

namespace Vistrel.Conditions;

/// <summary>The player can play in the field.</summary>
public sealed class WaitForPlayBattleScene : Condition
{
    public override bool Validate() => BattleSceneManager.IsInPlay;
}
