/*
 * Compiles and links one shader pass for a set of keywords, with or without skinning, then uploads
 * its uniforms while skipping most values that haven't changed. Use must come before Place and
 * Set, because uniform calls go to the program in use. The remembered values live here since GL
 * keeps uniforms per program. They start at zero, as do uniforms without an initialiser after
 * linking, so the first comparison already holds.
 */
using System;
using System.Collections.Generic;
using System.Numerics;
using Silk.NET.OpenGL;

namespace Engine;

/// <summary>A compiled pass. It remembers what its uniforms were last set to.</summary>
sealed class GlProgram : NativeData
{
    readonly GL gl;
    readonly uint handle;
    readonly int objectPlace;
    readonly int viewPlace;
    readonly int bonesPlace;
    readonly Uniform[] uniforms;
    Matrix4x4 lastObject;
    Matrix4x4 lastView;

    public GlProgram(GL gl, string name, ShaderPass pass, string keywords, bool skinned) : base(pass.Vertex.Length + pass.Fragment.Length)
    {
        this.gl = gl;
        var head = "#version 330 core\n";
        // `#version` must stand before the defines, and the defines before the code that tests
        // them. Keywords "A B" give two lines, `#define A` and `#define B`; an empty string gives
        // none.
        foreach (var keyword in keywords.Split(' ', StringSplitOptions.RemoveEmptyEntries))
            head += $"#define {keyword}\n";
        var vertex = Compile(name, ShaderType.VertexShader, head + (skinned ? Shader.SkinnedVertexHead : Shader.VertexHead) + pass.Vertex);
        var fragment = Compile(name, ShaderType.FragmentShader, head + pass.Fragment);
        handle = gl.CreateProgram();
        gl.AttachShader(handle, vertex);
        gl.AttachShader(handle, fragment);
        gl.LinkProgram(handle);
        if (gl.GetProgram(handle, ProgramPropertyARB.LinkStatus) == 0)
            throw new InvalidOperationException($"Shader '{name}' doesn't link: {gl.GetProgramInfoLog(handle)}");
        // Shaders that are still attached are only marked here; GL frees them together with the
        // program.
        gl.DeleteShader(vertex);
        gl.DeleteShader(fragment);
        // A uniform that the program doesn't use gets place −1, and GL ignores uploads to that
        // place.
        objectPlace = gl.GetUniformLocation(handle, "_Object");
        viewPlace = gl.GetUniformLocation(handle, "_ViewProjection");
        bonesPlace = gl.GetUniformLocation(handle, "_Bones");
        // Comes after the three lookups above, because it leaves those places out of the list.
        uniforms = FindUniforms();
    }

    /// <summary>The properties that the program reads, textures in the order of their units.</summary>
    public ReadOnlySpan<Uniform> Uniforms => uniforms;

    public void Use(in Matrix4x4 viewProjection)
    {
        gl.UseProgram(handle);
        if (lastView == viewProjection)
            return;
        lastView = viewProjection;
        Set(viewPlace, viewProjection);
    }

    public void Place(in Matrix4x4 matrix)
    {
        if (lastObject == matrix)
            return;
        lastObject = matrix;
        Set(objectPlace, matrix);
    }

    /// <summary>Bones bring the mesh into the world by themselves.</summary>
    public unsafe void Place(Skin skin)
    {
        // The bones already hold the way into the world, so an object matrix left from an earlier
        // draw would move the mesh twice.
        Place(Matrix4x4.Identity);
        // The count is in vectors of four floats, not in bones. Bones are uploaded at each call,
        // without a comparison.
        fixed (Vector4* first = skin.Bones)
            gl.Uniform4(bonesPlace, (uint)skin.Bones.Length, (float*)first);
    }

    /// <summary>
    /// The index is a position in Uniforms, not a GL location. Components of the value beyond the
    /// uniform's size are not uploaded, though they still count in the comparison.
    /// </summary>
    public void Set(int index, Vector4 value)
    {
        // Taken by reference, since Uniform is a struct and a copy would lose the new Last.
        ref var uniform = ref uniforms[index];
        if (uniform.Last == value)
            return;
        uniform.Last = value;
        switch (uniform.Size)
        {
            case 1:
                gl.Uniform1(uniform.Place, value.X);
                break;
            case 2:
                gl.Uniform2(uniform.Place, value.X, value.Y);
                break;
            case 3:
                gl.Uniform3(uniform.Place, value.X, value.Y, value.Z);
                break;
            default:
                gl.Uniform4(uniform.Place, value);
                break;
        }
    }

    protected override void Free() => gl.DeleteProgram(handle);

    /// <summary>
    /// No transposing: GL reads the rows of System.Numerics as columns, which turns its row-vector
    /// matrices into ones that multiply a column vector from the left.
    /// </summary>
    unsafe void Set(int place, Matrix4x4 matrix) => gl.UniformMatrix4(place, 1, false, (float*)&matrix);

    uint Compile(string name, ShaderType type, string source)
    {
        var shader = gl.CreateShader(type);
        gl.ShaderSource(shader, source);
        gl.CompileShader(shader);
        return gl.GetShader(shader, ShaderParameterName.CompileStatus) != 0
            ? shader
            : throw new InvalidOperationException($"The {type} of '{name}' doesn't compile: {gl.GetShaderInfoLog(shader)}");
    }

    Uniform[] FindUniforms()
    {
        // The sampler units below are set through uniform calls, which need this program in use.
        gl.UseProgram(handle);
        var found = new List<Uniform>();
        var unit = 0;
        var count = gl.GetProgram(handle, ProgramPropertyARB.ActiveUniforms);
        for (var i = 0u; i < count; i++)
        {
            var name = gl.GetActiveUniform(handle, i, out _, out var type);
            var place = gl.GetUniformLocation(handle, name);
            // Places are compared instead of names, because GL reports an array as `_Bones[0]`,
            // whose place equals that of `_Bones`.
            if (place == objectPlace || place == viewPlace || place == bonesPlace)
                continue;
            // Each sampler is tied to its unit once, here. Only samplers use up units: a sampler,
            // a float and a second sampler get 0, −1 and 1.
            var isTexture = type == UniformType.Sampler2D;
            if (isTexture)
                gl.Uniform1(place, unit);
            found.Add(new Uniform
            {
                Id = Shader.Id(name),
                Place = place,
                Unit = isTexture ? unit++ : -1,
                Size = type switch { UniformType.FloatVec2 => 2, UniformType.FloatVec3 => 3, UniformType.FloatVec4 => 4, _ => 1 },
            });
        }

        return [.. found];
    }

    public struct Uniform
    {
        public int Id;
        public int Place;

        /// <summary>Texture unit, or −1 for numbers.</summary>
        public int Unit;
        public int Size;
        public Vector4 Last;
    }
}
