using Engine;
using Yarv;

namespace Vistrel.Actions.YarvCharacter;

/// <summary>Whether the character looks for the ground below it.</summary>
public sealed class SetRayCastFlg : CharacterAction
{
    [Stored] public bool Flg;

    protected override void OnEnter(Character chara) => chara.StageHitCheck.IsCheckRayCast = Flg;
}
