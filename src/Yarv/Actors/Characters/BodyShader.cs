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
    public static readonly int OutlineColor = Shader.Id("_OutlineColor");

    /// <summary>Shows the body only within a window of that number.</summary>
    public static readonly int StencilId = Shader.Id("_StencilID");

    // What the painted faces of talks are put together from.
    public static readonly int EyebrowTex = Shader.Id("_EyebrowTex");
    public static readonly int EyeTex = Shader.Id("_EyeTex");
    public static readonly int MouthTex = Shader.Id("_MouthTex");
    public static readonly int ExpressionTex = Shader.Id("_ExpressionTex");
}
