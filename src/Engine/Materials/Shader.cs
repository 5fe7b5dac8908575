using System.Collections.Concurrent;
using System.Numerics;

namespace Engine;

/// <summary>Numbered passes with the defaults of their properties.</summary>
public sealed class Shader : EngineObject
{
    /// <summary>Stands before every program. Keywords of the material are defined above it.</summary>
    public const string VertexHead = """
        layout(location = 0) in vec3 position;
        layout(location = 1) in vec2 uv;
        layout(location = 2) in vec4 colour;
        layout(location = 3) in vec3 normal;
        uniform mat4 _Object;
        uniform mat4 _ViewProjection;

        """;

    /// <summary>
    /// Stands there instead when bones move the mesh. Programs read position and normal as ever; they are in the world already, and _Object
    /// changes nothing.
    /// </summary>
    internal const string SkinnedVertexHead = """
        layout(location = 0) in vec3 _position;
        layout(location = 1) in vec2 uv;
        layout(location = 2) in vec4 colour;
        layout(location = 3) in vec3 _normal;
        layout(location = 4) in uvec4 _bones;
        layout(location = 5) in vec4 _shares;
        uniform mat4 _Object;
        uniform mat4 _ViewProjection;
        uniform vec4 _Bones[600];
        mat3x4 _bone(uint at) { return mat3x4(_Bones[at * 3u], _Bones[at * 3u + 1u], _Bones[at * 3u + 2u]); }
        mat3x4 _skin()
        {
            return _bone(_bones.x) * _shares.x + _bone(_bones.y) * _shares.y + _bone(_bones.z) * _shares.z + _bone(_bones.w) * _shares.w;
        }
        #define position (vec4(_position, 1) * _skin())
        #define normal (vec4(_normal, 0) * _skin())

        """;

    static readonly ConcurrentDictionary<string, int> Ids = new();
    static readonly ConcurrentDictionary<int, string> Names = new();

    public Shader(string name, params ShaderPass[] passes)
    {
        Name = name;
        Passes = passes;
    }

    public ShaderPass[] Passes { get; }

    public PropertyBlock Defaults { get; } = new();

    /// <summary>Values for every material that lacks its own.</summary>
    public static PropertyBlock Globals { get; } = new();

    // "Shaders" may be in the middle of its own set-up here.
    static Shader()
    {
        Globals.Set(Id("_MainTex_ST"), new Vector4(1, 1, 0, 0));
        Globals.Set(Id("_Color"), Color.White);
    }

    /// <summary>Opaque surfaces are drawn near to far, before all others of their layer and order.</summary>
    public bool Opaque => Passes.Length > 0 && Passes[0].Blend == Blend.None;

    /// <summary>The property's number for the whole run.</summary>
    public static new int Id(string property) => Ids.GetOrAdd(property, static name =>
    {
        lock (Names)
        {
            var id = Names.Count + 1;
            Names[id] = name;
            return id;
        }
    });

    public static string PropertyName(int id) => Names[id];
}
