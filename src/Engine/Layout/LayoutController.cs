namespace Engine;

/// <summary>Sets sizes or places of rectangles once a frame. Axis 0 is the width, done for all before the height.</summary>
[Needs(typeof(RectTransform))]
public abstract class LayoutController : Component
{
    public RectTransform RectTransform => (RectTransform)Transform;

    /// <summary>Parents come first, since their children's sizes may follow from theirs.</summary>
    internal int Depth { get; set; }

    /// <summary>Without force, rectangles moved by somebody else stay there until the layout itself comes out differently.</summary>
    internal abstract void Apply(int axis, bool force);

    protected override void OnEnabled() => Layout.Add(this);

    protected override void OnDisabled() => Layout.Remove(this);
}
