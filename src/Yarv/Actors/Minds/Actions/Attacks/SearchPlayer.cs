using Engine;
using Yarv;

namespace Vistrel.Actions.YarvCharacter;

/// <summary>Looks for a player to attack, once or as long as the state lasts.</summary>
public sealed class SearchPlayer : CharacterAction
{
    [Stored] public bool EveryFrame;

    protected override void OnEnter(Character chara)
    {
        if (!EveryFrame)
            Finish();
        OnUpdate(chara);
    }

    protected override void OnUpdate(Character chara)
    {
        if (chara.Controller is BattleAIController mind)
            mind.SearchPlayer();
    }
}
