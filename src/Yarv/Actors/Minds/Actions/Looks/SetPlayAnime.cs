using Engine;
using Yarv;

namespace Vistrel.Actions.YarvCharacter;

/// <summary>Plays a state of the character's animator at once.</summary>
public sealed class SetPlayAnime : CharacterAction
{
    [Stored] public string AnimeName = "";

    protected override void OnEnter(Character chara) => chara.PlayAnime(AnimeName, false);
}
