/*
 * Looks up the ids of shader properties when an instance is made and keeps them, so that code
 * which sets values on a material or property block passes a number instead of a name.
 * GraphicsManager holds one instance as PropertyID, and the view effects read from there.
 */
using Engine;

namespace Yarv;

/// <summary>The values by which materials are changed while they are seen.</summary>
public sealed class PropertyIDList
{
    public int Color { get; } = Shaders.Colour;
    public int AddColor { get; } = Shader.Id("_AddColor");
    public int BodyTex { get; } = Shader.Id("_BodyTex");
    public int MaskTex { get; } = Shader.Id("_MaskTex");
    public int EquipTex { get; } = Shader.Id("_EquipTex");
    public int MainTex { get; } = Shaders.MainTexture;
    /// <summary>
    /// Scale in x and y, offset in z and w. CaptureMotionBlur with Angle 0 and Distance 0.1 sets
    /// (0.9, 1, 0, 0).
    /// </summary>
    public int MainTex_ST { get; } = Shaders.MainTexturePlace;
    public int OutlineSize { get; } = Shader.Id("_OutlineSize");
    public int OutlineColor { get; } = Shader.Id("_OutlineColor");
    public int OutlineTex { get; } = Shader.Id("_OutlineTex");
    public int TopColor { get; } = Shader.Id("_TopColor");
    public int HorizontalColor { get; } = Shader.Id("_HorizontalColor");
    public int TintColor { get; } = Shader.Id("_TintColor");
    public int RopeParams { get; } = Shader.Id("_RopeParams");
    public int GlobalEnvironmentParams { get; } = Shader.Id("_GlobalEnvironmentParams");
    public int PositionOffset { get; } = Shader.Id("_PositionOffset");
    public int DeflectionPower { get; } = Shader.Id("_DeflectionPower");
    public int FogPower { get; } = Shader.Id("_FogPower");
    public int SkyTopPower { get; } = Shader.Id("_SkyTopPower");
}
