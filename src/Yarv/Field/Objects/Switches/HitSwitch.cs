using System.Collections.Generic;
using Engine;

namespace Yarv;

/// <summary>A switch that is hit or not. With an animator it moves; others have a picture for each state.</summary>
public abstract class HitSwitch : SwitchObject
{
    const string HitVariable = "IsHit";

    bool isNew;

    protected override IReadOnlyList<string> KeyList { get; } = [HitVariable];

    /// <summary>What the graph is told.</summary>
    protected abstract bool IsHit { get; }

    /// <summary>Null for a switch that doesn't move.</summary>
    protected Animator? MyAnimator { get; private set; }

    public override void SetupSaveData(PlacementSaveData data)
    {
        base.SetupSaveData(data);
        isNew = true;
    }

    public override void OnUpdate()
    {
        base.OnUpdate();
        if (!isNew || !IsSetupVistrel)
            return;
        isNew = false;
        Tell(HitVariable, IsHit);
    }

    /// <summary>The graph is to hear of a change.</summary>
    protected void TellGraph() => isNew = true;

    protected override void OnCreated()
    {
        base.OnCreated();
        MyAnimator = Get<Animator>();
    }

    protected override void UpdateImage(PlacementObjectState state)
    {
        if (MyAnimator == null)
            base.UpdateImage(state);
        else if (state is PlacementObjectState.Wait or PlacementObjectState.Active)
            MyAnimator!.Set(AnimationID.IsActive, state == PlacementObjectState.Active);
    }
}
