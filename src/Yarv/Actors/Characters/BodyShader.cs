using System;
using Engine;

namespace Yarv;

/// <summary>What the shaders of bodies and of all that is worn on them can be told for each character.</summary>
public static class BodyShader
{
    public static readonly int Color = Shaders.Colour;
    public static readonly int AddColor = Shader.Id("_AddColor");
    public static readonly int PositionOffset = Shader.Id("_PositionOffset");
    public static readonly int BodyTex = Shader.Id("_BodyTex");
    public static readonly int MaskTex = Shader.Id("_MaskTex");

    /// <summary>Of the picture in <see cref="BodyTex"/>, in units of the drawing.</summary>
    public static readonly int SheetSize = Shader.Id("_SheetSize");

    public static readonly int OutlineColor = Shader.Id("_OutlineColor");

    /// <summary>Shows the body only within a window of that number.</summary>
    public static readonly int StencilId = Shader.Id("_StencilID");

    // What the painted faces of talks are put together from.
    public static readonly int EyebrowTex = Shader.Id("_EyebrowTex");
    public static readonly int EyeTex = Shader.Id("_EyeTex");
    public static readonly int MouthTex = Shader.Id("_MouthTex");
    public static readonly int ExpressionTex = Shader.Id("_ExpressionTex");

    /// <summary>Takes along what tells one body from others that wear the same material.</summary>
    public static void CopySheet(PropertyBlock from, PropertyBlock to)
    {
        foreach (var texture in (ReadOnlySpan<int>)[BodyTex, MaskTex])
            if (from.Texture(texture).Alive() is { } picture)
                to.Set(texture, picture);
        if (from.Has(SheetSize))
            to.Set(SheetSize, from.Vector(SheetSize));
    }
}
