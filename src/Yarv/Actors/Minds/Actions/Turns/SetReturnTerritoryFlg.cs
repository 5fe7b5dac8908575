using Engine;
using Yarv;

namespace Vistrel.Actions.YarvCharacter;

/// <summary>The character is on its way home, and nothing else counts.</summary>
public sealed class SetReturnTerritoryFlg : CharacterAction
{
    [Stored] public bool Flg;

    protected override void OnEnter(Character chara) => chara.Controller!.IsReturnTerritoryFlg = Flg;
}
