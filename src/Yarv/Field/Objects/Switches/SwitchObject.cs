using System.Collections.Generic;

namespace Yarv;

/// <summary>Switches other things on and off, for everybody. Its graph decides when, by what the switch tells it.</summary>
public abstract class SwitchObject : PlacementObjectVistrel, IGimmickEventListeners
{
    readonly SwitchTargets targets = new();

    public List<int> TargetEventIds => targets.EventIds;

    public override bool IsToldAgain => HasChanged;

    public override void SetupSaveData(PlacementSaveData data)
    {
        base.SetupSaveData(data);
        targets.Set(ReadTargets(data));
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

    /// <summary>The things to switch.</summary>
    protected virtual List<int> ReadTargets(PlacementSaveData data) => data.Read<SwitchObjectParams>().Targets;

    /// <summary>Sets a variable of the graph, if it has one of that name.</summary>
    protected void Tell(string name, object value)
    {
        if (Variables.TryGetValue(name, out var variable))
            variable.SetValue(value);
    }
}
