using System.Collections.Generic;
using Engine;

namespace Yarv;

/// <summary>
/// Switches other things on and off, for everybody. Its graph decides when: the switch only tells it whether it is hit at the moment.
/// </summary>
public abstract class SwitchObject : PlacementObjectVistrel, IGimmickEventListeners
{
    const string HitVariable = "IsHit";

    readonly SwitchTargets targets = new();
    bool isSendParam;

    public List<int> TargetEventIds => targets.EventIds;

    protected override IReadOnlyList<string> KeyList { get; } = [HitVariable];

    /// <summary>What the graph is told.</summary>
    protected abstract bool IsHit { get; }

    /// <summary>Null for a switch that doesn't move.</summary>
    protected Animator? MyAnimator { get; private set; }

    public override void SetupSaveData(PlacementSaveData data)
    {
        base.SetupSaveData(data);
        targets.Read(data, IntParamNum);
        isSendParam = true;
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

    public override void OnUpdate()
    {
        base.OnUpdate();
        if (!isSendParam || !IsSetupVistrel)
            return;
        isSendParam = false;
        if (Variables.TryGetValue(HitVariable, out var variable))
            variable.SetValue(IsHit);
    }

    /// <summary>The graph is to hear of a change.</summary>
    protected void TellGraph() => isSendParam = true;

    protected override void OnCreated()
    {
        base.OnCreated();
        MyAnimator = Get<Animator>();
    }

    /// <summary>A switch with an animator moves; others have a picture for each state.</summary>
    protected override void UpdateImage(PlacementObjectState state)
    {
        if (MyAnimator == null)
            base.UpdateImage(state);
        else if (state is PlacementObjectState.Wait or PlacementObjectState.Active)
            MyAnimator!.Set(AnimationID.IsActive, state == PlacementObjectState.Active);
    }
}
