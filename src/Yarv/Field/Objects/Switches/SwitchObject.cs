using System.Collections.Generic;

namespace Yarv;

/// <summary>Switches other things on and off, for everybody. Its graph decides when, by what the switch tells it.</summary>
public abstract class SwitchObject : PlacementObjectVistrel, IGimmickEventListeners
{
    readonly SwitchTargets targets = new();

    public List<int> TargetEventIds => targets.EventIds;

    /// <summary>Where the record says how many things there are to switch, and which.</summary>
    protected virtual int TargetsIndex => IntParamNum;

    public override void SetupSaveData(PlacementSaveData data)
    {
        base.SetupSaveData(data);
        targets.Read(data, TargetsIndex);
    }

    public override void LatedSetupData()
    {
        targets.Find(MyState);
        base.LatedSetupData();
    }

    public override void ChangeState(PlacementObjectState state, bool sendParams)
    {
        if (state == MyState)
            return;
        base.ChangeState(state, sendParams);
        targets.Follow(state);
        if (sendParams)
            SendParamater();
    }

    /// <summary>Sets a variable of the graph, if it has one of that name.</summary>
    protected void Tell(string name, object value)
    {
        if (Variables.TryGetValue(name, out var variable))
            variable.SetValue(value);
    }
}
