using Engine;
using Yarv;

namespace Vistrel.Actions.YarvCharacter;

/// <summary>Notes whether the character faces the middle of its territory.</summary>
public sealed class CheckSpawnPoint : CharacterAction
{
    [Stored] public FsmBool CheckLeft = new();

    protected override void OnEnter(Character chara)
    {
        if (chara.HasTerritory)
            CheckLeft.Value = chara.IsLeft == chara.Territory.Centre.X <= chara.GetPosition2D().X;
    }
}
