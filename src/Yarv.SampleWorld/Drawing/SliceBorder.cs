namespace Yarv.SampleWorld;

/// <summary>What stays unstretched at each side when a picture is drawn in nine slices.</summary>
public readonly record struct SliceBorder(float Left, float Top, float Right, float Bottom)
{
    public SliceBorder(float all) : this(all, all, all, all)
    {
    }

    public bool IsNone => this == default;
}
