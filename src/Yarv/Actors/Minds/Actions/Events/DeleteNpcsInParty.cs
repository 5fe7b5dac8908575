using System.Collections.Generic;
using Engine;
using Yarv;
using Yarv.Network;

namespace Vistrel.Actions;

/// <summary>Takes people off the stage who are not in the player's party.</summary>
public sealed class DeleteNpcsInParty : EventStateAction
{
    [Stored] public List<int> NpcIdList = [];

    /// <summary>Only the one that the player plays counts as the party.</summary>
    [Stored] public bool IsMainChara;

    protected override void OnEnter()
    {
        foreach (var id in NpcIdList)
            if (MasterDataManager.I.MasterNpcs.Get(id) is { } person && !CommonEventAction.CheckPartyCharacter(person.BaseCharacterId, IsMainChara))
                EventManager.I.DeletePopEventChara(CommonEventAction.GetCharacter(id));
        Finish();
    }
}
