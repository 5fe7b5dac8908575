using System.Collections.Generic;

namespace Engine;

/// <summary>
/// One way to draw a surface: the main functions of its vertex and fragment program, in GLSL 3.30 after the common head of
/// <see cref="Shader"/>, and the fixed state around them.
/// </summary>
public sealed class ShaderPass(string vertex, string fragment)
{
    /// <summary>After the common <see cref="Shaders.PlainVertex"/>.</summary>
    public ShaderPass(string fragment) : this(Shaders.PlainVertex, fragment)
    {
    }

    public string Vertex => vertex;

    public string Fragment => fragment;

    public Blend Blend { get; init; } = Blend.Alpha;

    public bool DepthTest { get; init; } = true;

    public bool DepthWrite { get; init; }

    public Culling Culling { get; init; } = Culling.None;

    public StencilUse Stencil { get; init; }

    public bool WritesColour { get; init; } = true;

    /// <summary>The device's own copies, by the material's keywords and whether bones move the mesh; null for what it can't compile.</summary>
    internal Dictionary<(string Keywords, bool Skinned), NativeData?> Programs { get; } = [];
}
