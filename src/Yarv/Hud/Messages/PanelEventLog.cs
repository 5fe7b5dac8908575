using System.Collections.Generic;
using System.Numerics;
using Dravik;
using Engine;

namespace Yarv;

/// <summary>Lines that run past one after the other, in a frame that is as high as the line and goes with the last one.</summary>
public sealed class PanelEventLog : PanelBase
{
    const double SizeTime = 0.25;

    /// <summary>The frame, stretched from left to right.</summary>
    [Stored] public RectTransform Root;

    [Stored] public SceneObject LabelLogObj;

    readonly Queue<string> texts = new(32);
    readonly CachedObjectPool<LabelLog> pool = new(1, 32);
    LabelLog? dispLog;
    Tween? resize;

    /// <summary>The key is for the field below.</summary>
    public override bool CheckBackKeyReact() => false;

    public void Entry(string text) => texts.Enqueue(text);

    /// <summary>Called by a line that has gone.</summary>
    internal void Remove(LabelLog log)
    {
        if (ReferenceEquals(dispLog, log))
            dispLog = null;
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        pool.CreateHangingRootObject(Transform);
        Root.SizeDelta = Vector2.Zero;
    }

    protected override void OnFrame()
    {
        if (resize is { Playing: true } || dispLog != null)
            return;
        if (texts.TryDequeue(out var text))
            Show(text);
        else if (Root.SizeDelta.Y > 0)
            resize = Root.SizeTo(Vector2.Zero, SizeTime);
    }

    void Show(string text)
    {
        var line = CacheableObject.InstantiateOrDequeue<LabelLog>(pool, LabelLogObj, Root)!;
        var place = (RectTransform)line.Transform;
        (place.LocalPosition, place.LocalScale) = (Vector3.Zero, Vector3.One);
        place.AnchoredPosition = Vector2.Zero;      // the frame may be open already
        line.Setup(this, text);
        dispLog = line;
        if (Root.SizeDelta.Y == line.TextHeight)
            line.PlayMove();
        else
            resize = Root.SizeTo(new Vector2(0, line.TextHeight), SizeTime).OnComplete(line.PlayMove);
    }
}
