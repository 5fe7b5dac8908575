using System.Numerics;

namespace Yarv;

public sealed class FieldLayerAlphaChangeParams : PlacementObjectParams
{
    /// <summary>The name of the layer whose chips fade.</summary>
    public string Layer = "";

    /// <summary>Whoever is in there looks through them.</summary>
    public Vector2 Size;

    /// <summary>Of the area's middle, from the object.</summary>
    public Vector2 Offset;

    /// <summary>Of the rectangle around the object in which chips fade.</summary>
    public Vector2 FadedSize;

    /// <summary>Only tools read it.</summary>
    public Vector2 FadedOffset;

    protected internal override void Pass(ParamLists lists)
    {
        base.Pass(lists);
        lists.Next(ref Layer).Next(ref Size).Next(ref Offset).Next(ref FadedSize).Next(ref FadedOffset);
    }
}
