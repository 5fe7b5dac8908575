using Yarv.Network;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>One of the world's people comes into the field, at his own size.</summary>
public sealed class TalkEventPOPNPCINGAME : TalkEventPOPCHARAINGAMEBASE
{
    MasterNpc? person;

    protected override int SkippedCells => 1;

    protected override void Setup(TalkLine line)
    {
        base.Setup(line);
        person = MasterDataManager.I.MasterNpcs.Get(line.Int(7));
        CharacterId = person?.BaseCharacterId ?? 0;
    }

    protected override void OnPopped(Character character) => character.BaseScale = person!.Scale / 100f;
}
