using Engine;
using Yarv;

namespace Vistrel.Actions.YarvCharacter;

/// <summary>Takes another player by chance, every so many visits.</summary>
public sealed class SetRandomTarget : CharacterAction
{
    [Stored] public FsmInt SearchNumMax = new();

    /// <summary>By how many visits it may come earlier or later.</summary>
    [Stored] public int SearchNumRandom;

    int count;

    protected override void OnEnter(Character chara)
    {
        if (++count < SearchNumMax.Value)
            return;
        count = Random.Int(-SearchNumRandom, SearchNumRandom);
        if (IsOwner(chara) && chara.Controller is AIController mind)
            mind.SearchEnemyRandom(TeamID.Character);
    }
}
