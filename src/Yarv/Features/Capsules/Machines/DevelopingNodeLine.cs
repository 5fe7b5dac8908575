using System;
using System.Collections;
using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using Dravik;
using Engine;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>A row of five places. The road runs through it to the right or, in odd rows, back to the left.</summary>
public sealed class DevelopingNodeLine : BehaviourBase
{
    public const int Places = 5;

    const float Spacing = 100;
    const float Height = 63;

    /// <summary>The other places are copies of it.</summary>
    [Stored] public DevelopingNode Node;

    /// <summary>Straight, curve, end.</summary>
    [Stored] public Sprite[] RoadSprites = [];

    /// <summary>Straight, curve.</summary>
    [Stored] public Sprite[] RoadLightSprites = [];

    /// <summary>Between the flashes that run along the road.</summary>
    [Stored] public Color RoadLightColour = DisplayCoreMachine.RunningColor;

    /// <summary>From left to right.</summary>
    readonly DevelopingNode[] nodes = new DevelopingNode[Places];

    DisplayCoreMachine[] displayCoreMachines = [];
    IReadOnlyList<MasterCore> masterCores = [];
    ISoundSource? machineRentalSound;
    int id;

    public Action<DisplayCoreMachine>? OnClickBuy { get; set; }

    public Action<DevelopingNode>? OnCompleteDeveloping { get; set; }

    public Action<DevelopingNode>? OnClickCoreInfo { get; set; }

    public bool IsLeftStart => id % 2 == 0;

    bool IsReady => displayCoreMachines.Length > 0;

    /// <summary>In the order of the road.</summary>
    IEnumerable<DevelopingNode> AlongRoad => IsLeftStart ? nodes : nodes.Reverse();

    /// <param name="isDuringEvent">An event gives medals.</param>
    public void Setup(DisplayCoreMachine[] machines, IReadOnlyList<MasterCore> cores, bool isDuringEvent)
    {
        if (!IsReady)
        {
            nodes[0] = Node;
            for (var i = 1; i < Places; i++)
                nodes[i] = Instantiate(Node, Node.Transform.Parent);
        }

        (displayCoreMachines, masterCores) = (machines, cores);
        foreach (var node in nodes)
        {
            node.OnClickBuy = machine => OnClickBuy?.Invoke(machine);
            node.OnCompleteDeveloping = opened => OnCompleteDeveloping?.Invoke(opened);
            node.OnClickCoreInfo = asked => OnClickCoreInfo?.Invoke(asked);
            if (isDuringEvent)
                node.SetupEventMachine();
        }

        UpdateDisp();
    }

    /// <summary>The list shows another row with this object.</summary>
    public void OnUpdateItem(int index)
    {
        id = index;
        UpdateDisp();
    }

    public void UpdateDisp()
    {
        UpdateItem();
        UpdateRoad();
    }

    /// <summary>Puts each place where it belongs. Who comes first on the road stands before the next.</summary>
    public void UpdateItem()
    {
        if (!IsReady)
            return;
        for (var i = 0; i < Places; i++)
        {
            var (node, place) = (nodes[IsLeftStart ? i : Places - 1 - i], Places * id + i);
            node.Transform.SiblingIndex = 0;
            node.Setup(place, displayCoreMachines[place], masterCores);
        }

        for (var i = 0; i < Places; i++)
        {
            nodes[i].MyRectTransform.AnchoredPosition = new Vector2((i - 2) * Spacing, Height);
            nodes[i].MachineAnchor.AnchoredPosition = new Vector2(0, Height);
            nodes[i].Transform.LocalScale = nodes[i].MachineAnchor.LocalScale = Vector3.One;
        }
    }

    public void UpdateRoad()
    {
        if (IsReady)
            for (var i = 0; i < Places; i++)
                nodes[i].SetupRoad(IsLeftStart, TypeAt(i), RoadSprites, RoadLightSprites);
    }

    public void SetEnableParticles(bool enable)
    {
        if (IsReady)
            foreach (var node in nodes)
                node.SetEnableParticle(enable);
    }

    /// <summary>New machines come one by one.</summary>
    public IEnumerator PlayMachineAnimation()
    {
        foreach (var node in AlongRoad.ToArray())
        {
            if (!node.PlayMachineAnimation())
                continue;
            yield return Wait.Seconds(0.1);
            machineRentalSound.SafePlay();
        }

        UpdateDisp();
    }

    /// <summary>Everybody from a place on moves up by one.</summary>
    /// <returns>Waits for it; null if nobody does.</returns>
    public IWaitable? PlayMoveAnimation(int startId, double duration)
    {
        IWaitable? last = null;
        foreach (var node in AlongRoad)
            if (node.SlotId >= startId)
                last = node.PlayMoveAnimation(duration);
        return last;
    }

    /// <summary>Capsules that can be opened, if the row is in use.</summary>
    public IEnumerable<DevelopingNode> GetReleaseableNodes() =>
        IsReady && Object.ActiveInTree ? nodes.Where(static node => node.Machine.IsCompleted) : [];

    protected override void OnCreated()
    {
        base.OnCreated();
        machineRentalSound = SoundManager.I.Load(SoundType.SE, Cues.CoinInserted);
    }

    protected override void OnFrame()
    {
        if (IsReady)
            foreach (var node in nodes)
                node.RunLights(id, RoadLightColour);
    }

    protected override void OnDestroyed()
    {
        machineRentalSound.SafeRelease();
        base.OnDestroyed();
    }

    /// <param name="place">From the left.</param>
    DevelopingNode.RoadType TypeAt(int place) => (place, IsLeftStart) switch
    {
        (0, true) => id == 0 ? DevelopingNode.RoadType.Start : DevelopingNode.RoadType.CurveUR,
        (0, false) => Places * (id + 1) == displayCoreMachines.Length ? DevelopingNode.RoadType.End : DevelopingNode.RoadType.CurveRD,
        (Places - 1, true) => DevelopingNode.RoadType.CurveLD,
        (Places - 1, false) => DevelopingNode.RoadType.CurveUL,
        _ => DevelopingNode.RoadType.Center,
    };
}
