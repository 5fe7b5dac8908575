using System.Collections.Generic;
using System.Linq;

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
        var count = IntParamNum + 1;       // one more number stands before it, which only tools read
        TargetEventIds.AddRange(data.IntParams.Skip(count + 1).Take(data.GetIntParam(count)));
    }

    public override void ChangeState(PlacementObjectState state, bool sendParams)
    {
        if (state == MyState)
            return;
        MyState = state;
        if (sendParams)
            SendParamater();
    }
}
