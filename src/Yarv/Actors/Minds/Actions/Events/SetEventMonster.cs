using Engine;
using Yarv;

namespace Vistrel.Actions.YarvCharacter;

/// <summary>Calls in a monster of the field, if one of that body is there.</summary>
public sealed class SetEventMonster : EventCharacterAction
{
    [Stored] public int CharacterId;

    protected override void OnEnter()
    {
        Actor = CharacterManager.I.GetAliveCharaList(TeamID.Enemy).Find(one => one.DataSet.MasterBaseCharacter?.Id == CharacterId);
        Finish();
    }
}
