namespace Engine;

/// <summary>A graphic in its place of the tree, with what is around it. A step of a mask draws only into the stencil.</summary>
struct CanvasElement
{
    public Graphic Graphic;
    public AlphaGroup? Group;
    public ClipRect? Clip;
    /// <summary>On the graphic's own object.</summary>
    public Mask? Mask;

    /// <summary>The nearest one above.</summary>
    public Mask? Within;
    public byte Stencil;
    public StencilUse Step;

    public readonly Material Material => Step switch
    {
        StencilUse.Raise => Engine.Mask.Raise,
        StencilUse.Lower => Engine.Mask.Lower,
        _ => Graphic.DrawnWith,
    };

    /// <summary>Whether there is something to draw now.</summary>
    public readonly bool IsShown
    {
        get
        {
            if (!Graphic.Live || Graphic.Destroyed)
                return false;
            if (Step == StencilUse.Test)
                return !Graphic.Invisible && Mask is not { ShowsGraphic: false } && InsideClip;
            return true;
        }
    }

    /// <summary>Whether a pointer whose ray goes through the scene meets the graphic.</summary>
    public readonly bool IsHit(in Ray ray)
    {
        if (Step != StencilUse.Test || !Graphic.HitTest || !Graphic.Live || Graphic.Destroyed || Group is { TotalBlocksPointer: false })
            return false;
        return Canvas.TryMeet(Graphic.Transform, ray, out var local, out var world)
            && Graphic.Contains(local) && (Clip?.Contains(world) ?? true) && (Within?.Contains(ray) ?? true);
    }

    readonly bool InsideClip
    {
        get
        {
            if (Clip is null)
                return true;
            var ((min, max), (clipMin, clipMax)) = (Graphic.Extent, Clip.Extent);
            return min.X < clipMax.X && max.X > clipMin.X && min.Y < clipMax.Y && max.Y > clipMin.Y;
        }
    }
}
