namespace Engine;

/// <summary>
/// One way to draw a surface: the main functions of its vertex and fragment program, in GLSL 3.30 after the common head of
/// <see cref="Shader"/>, and the fixed state around them.
/// </summary>
public sealed class ShaderPass(string vertex, string fragment)
{
    public string Vertex => vertex;

    public string Fragment => fragment;

    public Blend Blend { get; init; } = Blend.Alpha;

    public bool DepthTest { get; init; } = true;

    public bool DepthWrite { get; init; }

    public Culling Culling { get; init; } = Culling.None;

    public StencilUse Stencil { get; init; }

    public bool WritesColour { get; init; } = true;
}
