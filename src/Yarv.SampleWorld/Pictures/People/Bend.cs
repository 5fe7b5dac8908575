using SkiaSharp;

namespace Yarv.SampleWorld;

/// <summary>An arm or leg: shoulder, elbow, hand, or hip, knee, ankle.</summary>
public readonly record struct Bend(SKPoint Root, SKPoint Middle, SKPoint End)
{
    public Bend(float rootX, float rootY, float middleX, float middleY, float endX, float endY)
        : this(new(rootX, rootY), new(middleX, middleY), new(endX, endY))
    {
    }
}
