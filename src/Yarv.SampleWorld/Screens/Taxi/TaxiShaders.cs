using System.Numerics;
using Engine;

namespace Yarv.SampleWorld;

/// <summary>Draws the taxi's map: what lies flat in a mesh rises, the sea moves, and clouds grow together.</summary>
static class TaxiShaders
{
    const string Rising = """
        out vec2 texel;
        out vec4 tint;
        uniform float _HightPower;
        void main()
        {
            texel = uv;
            tint = colour;
            gl_Position = _ViewProjection * (_Object * vec4(position + normal * _HightPower, 1));
        }
        """;

    const string Paper = """
        in vec2 texel;
        in vec4 tint;
        out vec4 result;
        uniform float _Alpha;
        #ifdef CARDS
        uniform sampler2D _CardTex;
        #define _MainTex _CardTex
        #else
        uniform sampler2D _MainTex;
        #endif
        void main()
        {
            result = texture(_MainTex, texel) * tint;
            result.a *= _Alpha;
        }
        """;

    /// <summary>The waves swell. The depth is that of the middle third.</summary>
    const string Swelling = """
        out vec2 wave;
        out vec2 place;
        uniform float _Time;
        void main()
        {
            wave = uv * vec2(37.0, 46.0) + vec2(sin(_Time * 0.7) * 0.04, sin(_Time * 0.9) * 0.03);
            place = (uv - 0.5) * 3.0 + 0.5;
            gl_Position = _ViewProjection * (_Object * vec4(position, 1));
        }
        """;

    /// <summary>Shallow water is pale and calm.</summary>
    const string Water = """
        in vec2 wave;
        in vec2 place;
        out vec4 result;
        uniform sampler2D _MainTex, _DepthTex;
        void main()
        {
            vec4 waves = texture(_MainTex, wave);
            float shallow = texture(_DepthTex, place).r;
            vec3 water = mix(vec3(0.486, 0.796, 0.902), vec3(0.663, 0.894, 0.941), shallow);
            result = vec4(mix(water, waves.rgb, waves.a * (1.0 - shallow)), 1);
        }
        """;

    /// <summary>
    /// Puffs whose picture is high in their middles: the less volume is asked for, the more of them shows. Their outlines fade before the last
    /// gaps close, or scraps of them would stay there.
    /// </summary>
    const string Clouds = """
        in vec2 texel;
        in vec4 tint;
        out vec4 result;
        uniform sampler2D _MainTex;
        uniform vec4 _Color;
        uniform float _CloudDensity, _CloudVolume, _CloudSpeedX, _CloudSpeedY, _Time;
        void main()
        {
            vec2 place = texel * _CloudDensity * 0.25 + _Time * 0.02 * vec2(_CloudSpeedX, _CloudSpeedY);
            float volume = _CloudVolume + 1.0 - tint.a;
            float puff = texture(_MainTex, place).r + 1.0 - volume;
            float line = smoothstep(1.05, 1.3, volume) * (1.0 - smoothstep(0.06, 0.08, puff));
            vec3 paper = mix(vec3(0.62, 0.82, 0.93), vec3(1), _Color.r * 2.0 - 1.0);
            result = vec4(paper * mix(vec3(1), vec3(0.83, 0.92, 0.97), line), smoothstep(0.0, 0.02, puff));
        }
        """;

    public static Shader Relief { get; } = Make("TaxiRelief", Rising, Paper);

    public static Shader Sea { get; } = Make("TaxiSea", Swelling, Water);

    public static Material Cloud(Texture puffs, float volume)
    {
        var material = new Material(Make("TaxiCloud", Shaders.PlainVertex, Clouds)) { Name = "taxi cloud" };
        material.Set(Shaders.MainTexture, puffs);
        material.Set(Shader.Id("_CloudDensity"), 4);
        material.Set(Shader.Id("_CloudVolume"), volume);
        material.Set(Shaders.MainTexturePlace, new Vector4(1, 1, 0, 0));
        return material;
    }

    static Shader Make(string name, string vertex, string fragment)
    {
        var shader = new Shader(name, new ShaderPass(vertex, fragment) { DepthTest = false });
        shader.Defaults.Set(Shader.Id("_Alpha"), 1f);
        return shader;
    }
}
