using Engine;
using Yarv;

namespace Vistrel.Actions.YarvCharacter;

/// <summary>Lets the character fall, or not.</summary>
public sealed class SetGravityFlg : CharacterAction
{
    [Stored] public bool Flg;

    protected override void OnEnter(Character chara) => chara.IsGravity = Flg;
}
