using Engine;

namespace Yarv.SampleWorld;

/// <summary>Things whose shape moves without their parts moving.</summary>
static class GimmickShaders
{
    /// <summary>Swings below the height x, most at the height y, by z, with waves of w that run down.</summary>
    const string Swinging = """
        out vec2 texel;
        out vec4 tint;
        uniform vec4 _RopeParams;
        void main()
        {
            texel = uv;
            tint = colour;
            vec4 place = _Object * vec4(position, 1);
            float down = clamp((_RopeParams.x - place.y) / max(_RopeParams.x - _RopeParams.y, 0.01), 0.0, 1.0);
            place.x += _RopeParams.z * down * (down + _RopeParams.w * sin(place.y * 2.0));
            gl_Position = _ViewProjection * place;
        }
        """;

    /// <summary>Waves at the height z, higher by y round the place x.</summary>
    const string Waving = """
        out vec2 texel;
        out vec4 tint;
        uniform vec4 _SinTime2, _SwampParam;
        void main()
        {
            texel = uv;
            tint = colour;
            vec4 place = _Object * vec4(position, 1);
            float wave = 0.04 * sin(place.x * 2.1) * _SinTime2.x + 0.02 * sin(place.x * 4.7) * _SinTime2.y;
            float near = max(0.0, 1.0 - abs(place.x - _SwampParam.x) / 2.0);
            place.y += (wave + 0.09 * _SwampParam.y * near * _SinTime2.z) * step(_SwampParam.z - 0.5, place.y);
            gl_Position = _ViewProjection * place;
        }
        """;

    public static Material Rope { get; } = Make("Rope", Swinging);

    public static Material Water { get; } = Make("Water", Waving);

    static Material Make(string name, string vertex) => new(new Shader(name, new ShaderPass(vertex, StageShaders.Near)));
}
