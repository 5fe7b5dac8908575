using System;
using System.Collections.Generic;
using System.Numerics;
using Dravik;
using Engine;

namespace Yarv;

/// <summary>The layer of numbers that rise from what is hit or healed. Those of one target come one after the other.</summary>
public sealed class PanelLabelDamage : PanelBase
{
    /// <summary>Seconds between two numbers of one target.</summary>
    const double Spacing = 0.2;

    /// <summary>A number that would come even later comes at once: the fight has moved on.</summary>
    const double LongestDelay = 1;

    const int ReadyLabels = 10;

    /// <summary>How far a number has risen, by its time.</summary>
    [Stored] public Curve MoveYCurve = new();

    readonly CachedObjectPool<LabelDamage> cachedLabelDamages = new(1, ReadyLabels);
    readonly WaitedTemplate labelDamage = new("LabelDamage");

    /// <summary>When each target's last number has come or will come.</summary>
    readonly Dictionary<int, double> prevCreateTimes = new(30);

    SceneObject? labelTemplate;

    /// <summary>The key is for the field below.</summary>
    public override bool CheckBackKeyReact() => false;

    /// <param name="position">In the world of the interface.</param>
    /// <param name="initAction">Gets the label, to write the number.</param>
    /// <param name="isImmidiate">It doesn't wait for the target's other numbers, and lies below them.</param>
    public void Create(BaseObject target, Vector3 position, Action<LabelDamage>? initAction, bool isImmidiate)
    {
        if (isImmidiate)
        {
            CreateInternal(target, position, 0, initAction);
            return;
        }

        var delay = prevCreateTimes.TryGetValue(target.Id, out var last) ? last + Spacing - Clock.Time : 0;
        if (delay is <= 0 or > LongestDelay)
            delay = 0;
        prevCreateTimes[target.Id] = Clock.Time + delay;
        if (delay == 0)
            CreateInternal(target, position, int.MaxValue, initAction);
        else
            After(delay, () => CreateInternal(target, position, int.MaxValue, initAction));
    }

    protected override void OnFirstFrame()
    {
        cachedLabelDamages.CreateHangingRootObject(Transform);
        labelDamage.Get(template =>
        {
            labelTemplate = template;
            for (var i = 0; i < ReadyLabels; i++)
                CacheableObject.InstantiateSceneObject<LabelDamage>(cachedLabelDamages, template, parent: Transform).Cache();
        });
    }

    protected override void OnDisabled() => prevCreateTimes.Clear();

    protected override void OnDestroyed()
    {
        base.OnDestroyed();
        labelDamage.Release();
    }

    /// <summary>Without its template there is no number.</summary>
    void CreateInternal(BaseObject target, Vector3 position, int siblingIndex, Action<LabelDamage>? initAction)
    {
        if (labelTemplate == null || target == null)
            return;
        var label = CacheableObject.InstantiateOrDequeue<LabelDamage>(cachedLabelDamages, labelTemplate, Transform)!;
        label.Transform.LocalScale = Vector3.One;
        label.Transform.SiblingIndex = siblingIndex;
        label.SetupMoveYCurve(MoveYCurve);
        label.SetupTarget(target, position);
        initAction?.Invoke(label);
    }
}
