using System;
using System.Numerics;
using Engine;

namespace Yarv;

// What the rope looks like: as many copies of one picture as its length says, the last one cut, which sway together.
public sealed partial class Rope
{
    const float LongestRope = 200;

    /// <summary>Segments a second.</summary>
    const float GrowingSpeed = 2;

    /// <summary>By how much the pictures overlap, so that no gap shows.</summary>
    const float Overlap = 0.009f;

    // A rope swings from side to side by so much, once in so many seconds.
    const float SwingWidth = 0.125f;
    const double SwingTime = 3;

    /// <summary>How much smaller waves run down the rope.</summary>
    const float Ripple = 0.075f;

    static readonly PropertyBlock Block = new();

    Mesh? strip;

    /// <summary>In segments, now and once it has grown.</summary>
    float length;
    float fullLength;

    void SetLength(float now, float extension)
    {
        length = Cap(now);
        fullLength = Cap(length + MathF.Max(extension, 0));

        static float Cap(float value) => float.IsNaN(value) ? 0 : System.Math.Clamp(value, 0, LongestRope);
    }

    void Grow()
    {
        length = MathF.Min(length + GrowingSpeed * (float)Clock.Delta, fullLength);
        Rebuild();
    }

    /// <summary>Fits all to the length.</summary>
    void Rebuild()
    {
        var top = TopSprite.Bounds.Size.Y;
        var segment = Sprites[1]!;
        if (strip == null)
            strip = new Mesh("rope");
        CenterObject.Mesh = strip;
        Fill(strip, segment, length);
        CenterObject.GetBlock(Block);
        Block.Set(GraphicsManager.I.PropertyID.MainTex, segment.Texture);
        CenterObject.SetBlock(Block);
        CenterObject.Transform.LocalPosition = new Vector3(0, Overlap - top, 0);

        var hanging = top + length * (segment.Area.Height - Overlap);
        BottomSprite.Transform.LocalPosition = new Vector3(0, 2 * Overlap - hanging, 0);
        hanging += BottomSprite.Bounds.Size.Y;

        // Above a floor it also notices who may climb down.
        var above = HasFloor ? FloorAbove : 0;
        Area.Size = Area.Size with { Y = hanging + above };
        Area.Offset = Area.Offset with { Y = (above - hanging) / 2 };
        lowerEnd = anchor.Y + FloorAbove - Area.Size.Y;
    }

    /// <summary>The first segment hangs from the mesh's origin.</summary>
    static void Fill(Mesh mesh, Sprite segment, float length)
    {
        var count = (int)MathF.Ceiling(length);
        if (mesh.Vertices.Length != 4 * count)
        {
            (mesh.Vertices, mesh.Uv, mesh.Indices) = (new Vector3[4 * count], new Vector2[4 * count], [new int[6 * count]]);
            for (var i = 0; i < count; i++)
                ((ReadOnlySpan<int>)[4 * i, 4 * i + 1, 4 * i + 2, 4 * i, 4 * i + 3, 4 * i + 1]).CopyTo(mesh.Indices[0].AsSpan(6 * i));
        }

        var (area, uv) = (segment.Area, segment.Uv);
        for (var i = 0; i < count; i++)
        {
            var share = MathF.Min(length - i, 1);
            var top = -i * (area.Height - Overlap);
            var (bottom, cut) = (top - area.Height * share, uv.Top - uv.Height * share);
            Put(4 * i, area.X, top, uv.X, uv.Top);
            Put(4 * i + 1, area.Right, bottom, uv.Right, cut);
            Put(4 * i + 2, area.Right, top, uv.Right, uv.Top);
            Put(4 * i + 3, area.X, bottom, uv.X, cut);
        }

        mesh.Apply();

        void Put(int at, float x, float y, float u, float v) =>
            (mesh.Vertices[at], mesh.Uv[at]) = (new Vector3(x, y, 0), new Vector2(u, v));
    }

    /// <summary>Only what hangs below a climber sways, and the less the lower he is.</summary>
    void Sway()
    {
        var (from, width) = (anchor.Y, GetSwing());
        if (FindHolder() is { } holder)
        {
            from = holder.GetPosition2D().Y;
            width *= 1 - System.Math.Clamp((anchor.Y - from) / Area.Size.Y, 0, 1);
        }

        var sway = new Vector4(from, lowerEnd, width, Ripple);
        Set(CenterObject);
        Set(TopSprite);
        Set(BottomSprite);

        void Set(Renderer renderer)
        {
            renderer.GetBlock(Block);
            Block.Set(GraphicsManager.I.PropertyID.RopeParams, sway);
            renderer.SetBlock(Block);
        }
    }

    /// <summary>Ropes beside each other don't swing in step.</summary>
    float GetSwing()
    {
        var time = (Clock.Time + anchor.X) / SwingTime;
        var share = 2 * (time - System.Math.Floor(time));
        return SwingWidth * (float)(2 * Ease.InOutQuad.At(share < 1 ? share : 2 - share) - 1);
    }
}
