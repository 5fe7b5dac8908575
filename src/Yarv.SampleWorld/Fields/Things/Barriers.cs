using System.Numerics;
using Engine;

namespace Yarv.SampleWorld;

/// <summary>What stands or turns in the way.</summary>
static class Barriers
{
    const float NeedleLength = 4.3f;

    /// <summary>So far outside a cave one already sees into it.</summary>
    const float Lean = 0.8f;

    public static readonly Thing Needle = Thing.Of<RotationBar>(10005, bar =>
    {
        var turning = bar.Picture("gimmick/pencil", name: "needle").Object;
        bar.Picture("gimmick/pin");
        bar.RotateObject = turning.Transform;
        var area = turning.Add<BoxCollider2D>();
        (area.Size, area.Trigger) = (new Vector2(NeedleLength, 0.3f), true);
        bar.TaskCharas = turning.Add<GimmickTaskCharacterListManager>();
        bar.DrawRect = Rect.Around(Vector2.Zero, new Vector2(NeedleLength));
    });

    public static readonly Thing Flap = Thing.Of<OneWayArea>(10011, flap =>
    {
        flap.ImageObject = flap.Picture("gimmick/flap").Object;
        flap.ColliderObject = flap.Wall(new Vector2(0.1f, 4), new Vector2(0, 2));
        flap.TouchArea(new Vector2(4, 12), new Vector2(0, 5));
    });

    public static readonly Thing Wall = Thing.Of<InvisibleWall>(10012, wall => wall.Wall = wall.Wall(Vector2.One, Vector2.Zero));

    public static readonly Thing Fence = Thing.Of<Fence>(10013, fence =>
    {
        fence.Picture("deco/queue");
        fence.Wall(new Vector2(2, 1), new Vector2(0, 0.5f));
    });

    public static readonly Thing Hideout = Thing.Of<FieldLayerAlphaChange>(10015, hideout =>
    {
        hideout.MapChipMaterial = StageContent.ClearMaterial;
        hideout.TouchArea(Vector2.One, Vector2.Zero);
    });

    /// <summary>Shows a cave to whoever leans against its hidden entrance.</summary>
    /// <param name="size">Of the cave, whose middle is the letter's place.</param>
    public static PlacedThing Cave(Vector2 size) => Hideout.Placed(new FieldLayerAlphaChangeParams
    {
        Layer = FieldContent.Cover,
        Size = size + new Vector2(2 * Lean, -0.2f),
        Offset = new(0, size.Y / 2),
        FadedSize = size + new Vector2(1, size.Y + 1),
    }) with { IsShared = false };

    /// <summary>Lets people pass to one side only.</summary>
    public static PlacedThing Opening(bool toLeft) =>
        Flap.Placed(new OneWayAreaParams { State = PlacementObjectState.Active, IsToLeft = toLeft });

    /// <summary>Stands on the letter.</summary>
    public static PlacedThing Unseen(Vector2 size) => Wall.Placed(new InvisibleWallParams { Size = size, Offset = new(0, size.Y / 2) });

    /// <summary>Hurts whoever touches it, once a second.</summary>
    /// <param name="seconds">Of a whole turn.</param>
    public static PlacedThing Turning(float seconds, int damage) =>
        Needle.Placed(new RotationBarParams { Damage = damage, HitEffect = Effects.Hit, CheckTime = 1, TurnTime = seconds }) with { IsShared = false };
}
