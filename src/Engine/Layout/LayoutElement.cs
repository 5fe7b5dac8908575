namespace Engine;

/// <summary>Sizes that an object asks of the layout group around it, before what its graphics ask. −1 leaves it to them.</summary>
[Needs(typeof(RectTransform))]
public sealed class LayoutElement : Component
{
    [Stored] public float SmallestWidth = -1;
    [Stored] public float SmallestHeight = -1;
    [Stored] public float PreferredWidth = -1;
    [Stored] public float PreferredHeight = -1;

    /// <summary>The group passes the object over.</summary>
    [Stored] public bool Ignored;

    internal float Smallest(int axis) => axis == 0 ? SmallestWidth : SmallestHeight;

    internal float Preferred(int axis) => axis == 0 ? PreferredWidth : PreferredHeight;
}
