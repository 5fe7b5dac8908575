using System.Collections.Concurrent;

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
