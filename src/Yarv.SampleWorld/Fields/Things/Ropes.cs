using System.Numerics;
using Engine;

namespace Yarv.SampleWorld;

/// <summary>What one climbs.</summary>
static class Ropes
{
    /// <summary>How far the knot lies below the surface of the floor that it is tied to.</summary>
    const float Knot = 0.1f;

    const float Rolled = 0.5f;

    public static readonly Thing Rope = Thing.Of<Rope>(10001, rope =>
    {
        rope.Area = rope.TouchArea(new Vector2(1.2f, 1), Vector2.Zero);
        rope.Sprites = [null, ThingParts.SpriteOf("gimmick/rope")];
        rope.CenterObject = new SceneObject("strands", rope.Transform).Add<MeshRenderer>();
        rope.CenterObject.SharedMaterial = GimmickShaders.Rope;
        rope.TopSprite = rope.Picture("gimmick/rope_top", name: "top");
        rope.BottomSprite = rope.Picture("gimmick/rope_end", name: "end");
        rope.TopSprite.SharedMaterial = rope.BottomSprite.SharedMaterial = GimmickShaders.Rope;
        rope.DrawRect = rope.TopSprite.Sprite!.Area;
    });

    /// <summary>From the floor right above the letter, so many units down.</summary>
    public static PlacedThing Hanging(float length) => Rope.Placed(new RopeParams { Length = length }) with
    {
        IsShared = false,
        Offset = new Vector2(0, 2 - Knot),
    };

    /// <summary>Rolled up out of reach until its button is pressed; then it grows to that length.</summary>
    public static PlacedThing RolledUp(float length) => Rope.Placed(new RopeParams { Growth = length - Rolled, Length = Rolled }) with
    {
        EventId = SwitchGraphs.RopeDown,
        Offset = new Vector2(0, 2 - Knot),
    };
}
