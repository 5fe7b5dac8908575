using System;
using Dravik;

namespace Yarv;

/// <summary>A place to walk in: its own rectangle, and a wider one with what shows beyond its edges. Units of the world.</summary>
public abstract class SpaceBase : BehaviourBase
{
    public abstract float BaseLeft { get; }

    public abstract float BaseRight { get; }

    public abstract float BaseBottom { get; }

    public abstract float BaseTop { get; }

    public virtual float Left => BaseLeft;

    public virtual float Right => BaseRight;

    public virtual float Bottom => BaseBottom;

    public virtual float Top => BaseTop;

    /// <summary>Half the height of the view.</summary>
    public virtual float CameraSize => 10;

    public virtual float MinBossCameraSize => 10;

    public virtual float MaxBossCameraSize => 10;

    public int BaseLeftInt => Floor(BaseLeft);

    public float BaseWidth => BaseRight - BaseLeft;

    public float BaseHeight => BaseTop - BaseBottom;

    public int BaseWidthInt => Floor(BaseWidth);

    /// <summary>Lets go of what the place holds outside its own object.</summary>
    public abstract void Cleanup();

    public virtual string GetName() => "";

    public RectInt GetBaseRectIntWorld() => new(BaseLeftInt, Floor(BaseBottom), BaseWidthInt, Floor(BaseHeight));

    static int Floor(float value) => (int)MathF.Floor(value);
}
