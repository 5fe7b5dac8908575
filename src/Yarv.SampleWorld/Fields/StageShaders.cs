using Engine;

namespace Yarv.SampleWorld;

/// <summary>Draws fields in the light of their sky. Until there is a sky, its light is white.</summary>
static class StageShaders
{
    /// <summary>Goes round by the first two values and breathes by the others.</summary>
    const string Drifting = """
        out vec2 texel;
        out vec4 tint;
        uniform vec4 _MoveParams;
        uniform float _Time;
        void main()
        {
            texel = uv;
            tint = colour;
            vec2 place = position.xy * (1.0 + _MoveParams.zw * sin(_Time * 1.7)) + _MoveParams.xy * vec2(sin(_Time * 0.6), cos(_Time * 1.3));
            gl_Position = _ViewProjection * (_Object * vec4(place, position.z, 1));
        }
        """;

    const string Head = """
        in vec2 texel;
        in vec4 tint;
        out vec4 result;
        uniform sampler2D _MainTex;
        uniform vec4 _Color, _AmbientEquator, _AmbientGround, _FogColor;
        uniform float _FogPower;
        vec3 light(vec4 sky) { return mix(vec3(1), sky.rgb, sky.a); }

        """;

    /// <summary>What is near keeps more of its own colour than the sky's light would leave.</summary>
    public const string Near = Head + """
        void main()
        {
            result = texture(_MainTex, texel) * tint * _Color;
            result.rgb *= light(_AmbientEquator);
        }
        """;

    /// <summary>The edge of the picture takes the line's colour.</summary>
    const string Edge = Head + """
        uniform vec4 _OutlineColor;
        uniform float _OutlineSize;
        void main()
        {
            vec2 step = 2.0 * _OutlineSize / vec2(textureSize(_MainTex, 0));
            float inside = 1.0;
            for (int i = 0; i < 8; i++)
                inside = min(inside, texture(_MainTex, texel + step * vec2(cos(float(i) * 0.785), sin(float(i) * 0.785))).a);
            result = texture(_MainTex, texel) * tint * _Color;
            result.rgb = mix(_OutlineColor.rgb, result.rgb * light(_AmbientEquator), inside);
        }
        """;

    /// <summary>Wet paint, twice as wide as high.</summary>
    const string Flowing = Head + """
        uniform vec4 _FieldSize;
        uniform float _Time;
        void main()
        {
            vec2 place = texel + 0.014 * vec2(sin(texel.y * 8.0 + _Time * 1.4), cos(texel.x * 11.0 + _Time * 1.1));
            place.y = 0.5 + (place.y - 0.5) * _FieldSize.z / 2.0;
            result = texture(_MainTex, place) * tint;
            result.rgb *= light(_AmbientEquator);
        }
        """;

    const string Far = Head + """
        void main()
        {
            result = texture(_MainTex, texel) * tint * _Color;
            result.rgb = mix(result.rgb * light(_AmbientGround), _FogColor.rgb, _FogPower);
        }
        """;

    /// <summary>Comes up as it gets dark.</summary>
    const string Shining = Head + """
        void main()
        {
            float brightness = dot(light(_AmbientGround), vec3(1.0 / 3.0));
            result = texture(_MainTex, texel) * tint * _Color;
            result.a *= clamp((0.76 - brightness) * 6.0, 0.0, 1.0);
        }
        """;

    const string Air = Head + """
        void main()
        {
            result = vec4(_FogColor.rgb, texture(_MainTex, texel).a * tint.a * _Color.a);
        }
        """;

    /// <summary>For ground and things without clear pixels.</summary>
    public static Shader Solid { get; } = Make("StageSolid", Near, true);

    public static Shader Clear { get; } = Make("StageClear", Near);

    /// <summary>For what lies behind the field.</summary>
    public static Shader FarSolid { get; } = Make("FarSolid", Far, true);

    public static Shader ClearDrifting { get; } = Make("StageDrifting", Near, vertex: Drifting);

    public static Shader Wet { get; } = Make("StageWet", Flowing);

    public static Shader Outlined { get; } = Make("StageOutlined", Edge);

    public static Shader FarClear { get; } = Make("FarClear", Far);

    public static Shader Lights { get; } = Make("Lights", Shining);

    public static Shader Mist { get; } = Make("Mist", Air);

    /// <summary>For a picture of the interface that shows the field.</summary>
    public static Shader Interface { get; } = new("StageInterface", new ShaderPass(Near) { DepthTest = false, Stencil = StencilUse.Test });

    static Shader Make(string name, string fragment, bool isSolid = false, string vertex = Shaders.PlainVertex) =>
        new(name, new ShaderPass(vertex, fragment) { Blend = isSolid ? Blend.None : Blend.Alpha, DepthWrite = isSolid });
}
