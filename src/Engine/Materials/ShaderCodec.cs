/*
 * Stores a shader as its name, its passes with their programs and fixed state, and the defaults of
 * its properties. Reading builds the passes at once, but leaves the defaults, which may refer to
 * textures, to the returned function. No field is labelled, so both methods must name them in the
 * same order.
 */
using System;

namespace Engine;

sealed class ShaderCodec : AssetCodec<Shader>
{
    protected override void Write(Shader asset, StoreWriter to)
    {
        to.WriteText(asset.Name);
        to.WriteCount(asset.Passes.Length);
        foreach (var pass in asset.Passes)
        {
            to.WriteText(pass.Vertex);
            to.WriteText(pass.Fragment);
            // Enums are stored by number, so reordering the members of Blend, Culling or
            // StencilUse changes what stored shaders mean.
            to.Write((byte)pass.Blend);
            to.Write(pass.DepthTest);
            to.Write(pass.DepthWrite);
            to.Write((byte)pass.Culling);
            to.Write((byte)pass.Stencil);
            to.Write(pass.WritesColour);
        }

        asset.Defaults.Write(to);
    }

    protected override Func<Shader> Read(StoreReader from)
    {
        var name = from.ReadText();
        var passes = new ShaderPass[from.ReadLength()];
        // The constructor's arguments are read first, vertex before fragment, then the
        // initialisers from top to bottom; moving one of these lines breaks the match with Write.
        for (var i = 0; i < passes.Length; i++)
            passes[i] = new ShaderPass(from.ReadText(), from.ReadText())
            {
                Blend = (Blend)from.Read<byte>(),
                DepthTest = from.Read<bool>(),
                DepthWrite = from.Read<bool>(),
                Culling = (Culling)from.Read<byte>(),
                Stencil = (StencilUse)from.Read<byte>(),
                WritesColour = from.Read<bool>(),
            };
        return () =>
        {
            var shader = new Shader(name, passes);
            shader.Defaults.Read(from);
            return shader;
        };
    }
}
