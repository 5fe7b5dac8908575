using System.Collections.Generic;
using Engine;
using Yarv;

namespace Vistrel.Actions.YarvEvent;

/// <summary>Asks what people have to say now; without any named, only whoever was talked to.</summary>
public sealed class UpdateQuestBalloon : EventStep
{
    [Stored] public List<int> Ids = [];

    protected override void Do() =>
        PlacementObjectManager.I.RequestPlacementObjectUpdate(Ids.Count > 0 ? [.. Ids] : [EventManager.I.NowTalkNpcId], null);
}
