namespace Engine;

/// <summary>
/// Shows what lies below it only inside the shape of the graphic on its object, which may be turned, scaled and see-through.
/// </summary>
[Needs(typeof(RectTransform))]
public sealed class Mask : Component
{
    const string Shape = """
        in vec2 texel;
        in vec4 tint;
        out vec4 result;
        uniform sampler2D _MainTex;
        void main()
        {
            if (texture(_MainTex, texel).a < 0.5)
                discard;
            result = tint;
        }
        """;

    internal static readonly Material Raise = Writing(StencilUse.Raise);
    internal static readonly Material Lower = Writing(StencilUse.Lower);

    /// <summary>Off, the shape only clips.</summary>
    [Stored] public bool ShowsGraphic = true;

    /// <summary>The mask around this one; canvases find it.</summary>
    internal Mask? Above { get; set; }

    /// <summary>Pointers go by the rectangle, not by the shape.</summary>
    internal bool Contains(in Ray ray) =>
        (!Live || Canvas.TryMeet(Transform, ray, out var local, out _) && ((RectTransform)Transform).Rect.Contains(local))
        && (Above?.Contains(ray) ?? true);

    protected override void OnEnabled() => World.TreeChanged(Transform);

    protected override void OnDisabled() => World.TreeChanged(Transform);

    static Material Writing(StencilUse use) => new(new Shader("Mask " + use, new ShaderPass(Shape)
    {
        DepthTest = false,
        Stencil = use,
        WritesColour = false,
    }));
}
