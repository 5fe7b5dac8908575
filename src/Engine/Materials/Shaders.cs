namespace Engine;

/// <summary>Shaders and materials of the engine itself.</summary>
public static class Shaders
{
    /// <summary>Property that all is multiplied by; white without another value.</summary>
    public static readonly int Colour = Shader.Id("_Color");

    /// <summary>Property that sprites, graphics and labels put their texture into.</summary>
    public static readonly int MainTexture = Shader.Id("_MainTex");

    /// <summary>Scale of the texture's coordinates, then what is added to them.</summary>
    public static readonly int MainTexturePlace = Shader.Id("_MainTex_ST");

    /// <summary>For whatever is drawn just where it stands. Gives the place in the texture as texel, and the vertex's colour as tint.</summary>
    public const string PlainVertex = """
        out vec2 texel;
        out vec4 tint;
        uniform vec4 _MainTex_ST;
        void main()
        {
            texel = uv * _MainTex_ST.xy + _MainTex_ST.zw;
            tint = colour;
            gl_Position = _ViewProjection * (_Object * vec4(position, 1));
        }
        """;

    /// <summary>The same with the material's colour in the tint, once for each corner in place of each pixel.</summary>
    static readonly string ColouredVertex = PlainVertex
        .Replace("uniform vec4 _MainTex_ST;", "uniform vec4 _MainTex_ST, _Color;")
        .Replace("tint = colour;", "tint = colour * _Color;");

    const string PlainFragment = """
        in vec2 texel;
        in vec4 tint;
        out vec4 result;
        uniform sampler2D _MainTex;
        void main()
        {
            result = texture(_MainTex, texel) * tint;
        #ifdef CUT_OUT
            if (result.a < 0.5)
                discard;
        #endif
        }
        """;

    const string TintFragment = """
        in vec2 texel;
        in vec4 tint;
        out vec4 result;
        uniform sampler2D _MainTex;
        void main()
        {
            vec4 c = texture(_MainTex, texel);
            result = c * tint * (255.0 / 128); // 0.5 comes as 128 of 255
        }
        """;

    /// <summary>Sprites, labels and everything else that is flat and see-through.</summary>
    public static Shader Flat { get; } = new("Flat", new ShaderPass(ColouredVertex, PlainFragment));

    /// <summary>As <see cref="Flat"/> for canvases: neither tests nor writes depth.</summary>
    public static Shader Interface { get; } = new("Interface", new ShaderPass(ColouredVertex, PlainFragment)
    {
        DepthTest = false,
        Stencil = StencilUse.Test,
    });

    /// <summary>Solid surfaces, textured and unlit.</summary>
    public static Shader Solid { get; } = new("Solid", new ShaderPass(ColouredVertex, PlainFragment)
    {
        Blend = Blend.None,
        DepthWrite = true,
        Culling = Culling.Back,
    });

    /// <summary>Copies one picture onto another.</summary>
    public static Shader Copy { get; } = new("Copy", new ShaderPass(ColouredVertex, PlainFragment)
    {
        Blend = Blend.None,
        DepthTest = false,
    });

    /// <summary>Tints around the middle: 0.5 leaves a colour unchanged.</summary>
    public static Shader Tint { get; } = new("Tint", new ShaderPass(TintFragment) { DepthTest = false });

    internal static Shader[] All => [Flat, Interface, Solid, Copy, Tint];

    public static Material FlatMaterial { get; } = new(Flat);

    public static Material InterfaceMaterial { get; } = new(Interface);

    public static Material SolidMaterial { get; } = new(Solid);
}
