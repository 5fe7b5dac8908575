using System.Numerics;
using Engine;
using SkiaSharp;

namespace Yarv.SampleWorld;

/// <summary>
/// Puts a small stage together out of paper: a camera that sees all of it, and pieces at places of the stage's drawing, in the order in which
/// they lie on each other.
/// </summary>
sealed class StageBuilder
{
    const float Unit = 100;
    const float Distance = 100;

    readonly Kit kit;

    public StageBuilder(Kit kit, string name)
    {
        this.kit = kit;
        Root = SceneObject.Template(name);
        Stage = Root.Add<DevelopingCapsuleStage>();
        Stage.BaseAnimator = Root.Add<Animator>();
        Stage.BaseCamera = AddCamera();
    }

    public SceneObject Root { get; }

    public DevelopingCapsuleStage Stage { get; }

    /// <summary>A point of the drawing, from its upper left corner.</summary>
    public static Vector3 At(float x, float y) => new((x - 288) / Unit, (512 - y) / Unit, 0);

    /// <summary>Values that come to rest at each key.</summary>
    public static Curve Keys(params (float Time, float Value)[] keys) => new(System.Array.ConvertAll(keys, static key => new CurveKey(key.Time, key.Value)));

    public SceneObject Group(string name, Transform? parent = null, Vector3 place = default)
    {
        var group = new SceneObject(name, parent != null ? parent : Root.Transform);
        group.Transform.LocalPosition = place;
        return group;
    }

    /// <summary>A picture of the book; without a place, it lies on the middle.</summary>
    public SpriteRenderer Put(string picture, int order, Transform? parent = null, Vector3 place = default, string? name = null)
    {
        var piece = Group(name ?? picture[(picture.IndexOf('/') + 1)..], parent, place).Add<SpriteRenderer>();
        (piece.Sprite, piece.Order) = (kit.Sprites[picture], order);
        return piece;
    }

    /// <summary>Covers the whole stage with a colour.</summary>
    public SpriteRenderer Cover(string name, SKColor colour, float alpha, int order)
    {
        var cover = Put("theatre/white", order, name: name);
        (cover.Colour, cover.Transform.LocalScale) = (colour.ToColor().Faded(alpha), new Vector3(80, 136, 1));
        return cover;
    }

    /// <summary>A card whose picture is exchanged.</summary>
    public MeshRenderer Card(string name, Rect area, int order, Transform parent, Vector3 place = default, Texture? texture = null)
    {
        var card = Group(name, parent, place).Add<MeshRenderer>();
        (card.Mesh, card.Order, card.SharedMaterial) = (Mesh.Quad(name, area), order, new Material(Shaders.Flat) { Name = name });
        if (texture != null)
            card.SharedMaterial.Set(Shaders.MainTexture, texture);
        return card;
    }

    /// <summary>What a thing sounds like, in letters.</summary>
    public void Shout(string name, string text, Vector3 place, float size, float turn, SKColor colour, int order)
    {
        var label = Group(name, place: place).Add<WorldLabel>();
        (label.Text, label.Font, label.Size, label.Weight, label.Colour, label.Order) = (text, kit.Font, size, 0.12f, colour.ToColor(), order);
        label.Transform.LocalAngles = new Vector3(0, 0, turn);
        var line = label.Add<Outline>();
        (line.Width, line.Colour) = (0.09f, Palette.White.ToColor());
    }

    /// <summary>Bits of paper that fly about once, whenever the group is shown.</summary>
    public SceneObject Confetti(Vector3 place, int order)
    {
        var group = Group("confetti", place: place);
        foreach (var tone in new[] { Palette.Coral, Palette.Yuzu, Palette.Teal, Palette.Sky, Palette.Violet })
        {
            var bits = Group("bits", group.Transform).Add<ParticleSystem>();
            (bits.Sprite, bits.Colour, bits.Order) = (kit.Sprites["effect/bit"], tone.ToColor(), order);
            (bits.Loops, bits.RateOverTime, bits.Bursts) = (false, 0, [new ParticleBurst { Count = 14 }]);
            (bits.Shape, bits.Radius, bits.LaunchSpeed, bits.Drag, bits.Gravity) = (ParticleShape.Disc, 0.4f, new(3, 13), 1.6f, 2.4f);
            (bits.Lifetime, bits.Size, bits.Rotation, bits.Spin) = (new(1.6f, 3.2f), new(0.7f, 1.5f), new(0, 360), new(-240, 240));
        }

        return group;
    }

    /// <summary>Many of one thing, which hang about until somebody gathers them.</summary>
    public ParticleSystem Crowd(string name, Transform parent, int order, Texture? texture = null)
    {
        var things = Group(name, parent).Add<ParticleSystem>();
        things.SharedMaterial = new Material(Shaders.Flat) { Name = name };
        if (texture != null)
            things.SharedMaterial.Set(Shaders.MainTexture, texture);
        (things.WorldSpace, things.Loops, things.RateOverTime, things.Order) = (true, false, 0, order);
        (things.Bursts, things.Maximum) = ([new ParticleBurst { Count = 50 }], 0);
        (things.Shape, things.Radius, things.LaunchSpeed, things.Drag) = (ParticleShape.Disc, 0.3f, new(3, 12), 4.5f);
        (things.Lifetime, things.Size, things.Rotation) = (120, new(0.4f, 0.6f), new(-25, 25));
        return things;
    }

    DevelopingCapsuleStageCamera AddCamera()
    {
        var eye = Group("camera", place: new Vector3(0, 0, -Distance)).Add<Camera>();
        (eye.Orthographic, eye.Size, eye.Near, eye.Far) = (true, 5.12f, 1, 2 * Distance);
        (eye.Depth, eye.Clear, eye.Background, eye.Mask) = (5, ClearMode.Colour, Palette.Ink.ToColor(), ~(1 << LayerID.UI));
        var view = eye.Add<DevelopingCapsuleStageCamera>();
        view.RenderMaterial = SoftShader.Material;
        return view;
    }
}
