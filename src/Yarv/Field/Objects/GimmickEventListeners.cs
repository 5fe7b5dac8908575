/*
 * Holds one state and the event ids read from its record; ChangeState is how others set the state
 * and, if asked, send it on.
 */
using System.Collections.Generic;

namespace Yarv;

/// <summary>An unseen state that the room shares, for switches and scripts.</summary>
[PlacementVersion(0)]
public class GimmickEventListeners : PlacementObject, IGimmickEventListeners
{
    public List<int> TargetEventIds { get; } = [];

    public override void SetupSaveData(PlacementSaveData data)
    {
        base.SetupSaveData(data);
        TargetEventIds.Clear();
        TargetEventIds.AddRange(data.Read<GimmickEventListenersParams>().Targets);
    }

    public override void ChangeState(PlacementObjectState state, bool sendParams)
    {
        // An unchanged state ends here, so repeated calls send nothing.
        if (state == MyState)
            return;
        MyState = state;
        if (sendParams)
            SendParamater();
    }
}
