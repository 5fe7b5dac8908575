/*
 * Gives PopCharacterAction the body and size from the row of NpcId.
 */
using Engine;
using Yarv.Network;
using Yarv.WebAPI.Model;

namespace Vistrel.Actions.YarvCharacter;

/// <summary>Brings somebody from the table of people.</summary>
public sealed class PopNpc : PopCharacterAction
{
    [Stored] public int NpcId;

    protected override int BaseCharaId => Person?.BaseCharacterId ?? 0;

    /// <summary>
    /// A percentage: 80 gives 0.8, and no row gives 1.
    /// </summary>
    protected override float Scale => (Person?.Scale ?? 100) / 100f;

    MasterNpc? Person => MasterDataManager.I.MasterNpcs.Get(NpcId);
}
