/*
 * Turns a shader pass and a draw state into GL settings for blending, depth, culling, clipping and
 * stencil, and remembers the last ones to spare calls. Set sends what depends on the pass to
 * SetPass and what depends on the draw to SetState; the stencil depends on both. Switch changes
 * the card without updating that memory, so Forget is needed after outside changes to these
 * settings.
 */
using Silk.NET.OpenGL;

namespace Engine;

/// <summary>Fixed state of the card, set only where it differs from what was set last.</summary>
sealed class GlState(GL gl)
{
    ShaderPass? pass;
    DrawState state;
    bool mirrored;
    bool deep;
    bool known;

    /// <summary>After somebody else has touched the card, everything is set anew.</summary>
    public void Forget() => known = false;

    /// <param name="nextDeep">Whether there are depths to test against.</param>
    public void Set(ShaderPass next, in DrawState nextState, bool nextMirrored, bool nextDeep)
    {
        // Being a canvas and having depths both alter what SetPass works out, so a change in
        // either repeats it for the same pass.
        if (!known || !ReferenceEquals(pass, next) || state.IsCanvas != nextState.IsCanvas || deep != nextDeep)
            SetPass(next, nextState.IsCanvas, nextDeep);
        // SetState sets the stencil too, so the second branch is only for a new pass with an
        // unchanged state.
        if (!known || state != nextState)
            SetState(nextState, next);
        else if (!ReferenceEquals(pass, next))
            SetStencil(next, nextState.Stencil);
        // Mirroring reverses the winding of triangles; without the swap, culling would remove the
        // wrong side.
        if (!known || mirrored != nextMirrored)
            gl.FrontFace(nextMirrored ? FrontFaceDirection.Ccw : FrontFaceDirection.CW);
        (pass, state, mirrored, deep, known) = (next, nextState, nextMirrored, nextDeep, true);
    }

    public void Switch(EnableCap cap, bool on)
    {
        if (on)
            gl.Enable(cap);
        else
            gl.Disable(cap);
    }

    void SetPass(ShaderPass next, bool isCanvas, bool isDeep)
    {
        // A canvas overrides the pass's own depth and culling settings.
        var (tests, writes, culling) = isCanvas ? (false, false, Culling.None) : (next.DepthTest, next.DepthWrite, next.Culling);
        // Without depths the test is dropped, unless the pass also writes depth.
        tests &= isDeep || writes;
        Switch(EnableCap.Blend, next.Blend != Blend.None);
        var (from, to) = next.Blend switch
        {
            Blend.Add => (BlendingFactor.SrcAlpha, BlendingFactor.One),
            Blend.Multiply => (BlendingFactor.DstColor, BlendingFactor.OneMinusSrcAlpha),
            Blend.Premultiplied => (BlendingFactor.One, BlendingFactor.OneMinusSrcAlpha),
            _ => (BlendingFactor.SrcAlpha, BlendingFactor.OneMinusSrcAlpha),
        };
        // Alpha adds up as coverage in every blend mode: 0.5 over 0.5 gives 0.5 + 0.5 × 0.5 =
        // 0.75.
        gl.BlendFuncSeparate(from, to, BlendingFactor.One, BlendingFactor.OneMinusSrcAlpha);
        // GL writes depth only while the depth test is on, so a pass that writes without testing
        // keeps it on and lets everything through.
        Switch(EnableCap.DepthTest, tests || writes);
        gl.DepthFunc(tests ? DepthFunction.Lequal : DepthFunction.Always);
        gl.DepthMask(writes);
        gl.ColorMask(next.WritesColour, next.WritesColour, next.WritesColour, next.WritesColour);
        Switch(EnableCap.CullFace, culling != Culling.None);
        if (culling != Culling.None)
            gl.CullFace(culling == Culling.Back ? TriangleFace.Back : TriangleFace.Front);
    }

    void SetState(in DrawState next, ShaderPass nextPass)
    {
        // A default rectangle means no clipping.
        var clips = next.Clip != default;
        Switch(EnableCap.ScissorTest, clips);
        if (clips)
            gl.Scissor((int)next.Clip.X, (int)next.Clip.Y, (uint)next.Clip.Width, (uint)next.Clip.Height);
        // Clamping keeps geometry beyond the near and far planes from being cut off.
        Switch(EnableCap.DepthClamp, next.Uncut);
        SetStencil(nextPass, next.Stencil);
    }

    /// <summary>Outside all masks the stencil is 0, and there is nothing to test.</summary>
    void SetStencil(ShaderPass next, byte reference)
    {
        // Raise and Lower need the stencil even at reference 0. Raise at reference 1 turns 1 into
        // 2 only where the stencil already is 1, so nested masks stay within their parents.
        Switch(EnableCap.StencilTest, next.Stencil != StencilUse.None && (next.Stencil != StencilUse.Test || reference > 0));
        gl.StencilFunc(StencilFunction.Equal, reference, 0xFF);
        gl.StencilOp(StencilOp.Keep, StencilOp.Keep, next.Stencil switch
        {
            StencilUse.Raise => StencilOp.Incr,
            StencilUse.Lower => StencilOp.Decr,
            _ => StencilOp.Keep,
        });
    }
}
