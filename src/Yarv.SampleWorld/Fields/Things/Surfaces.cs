/*
 * Makes three kinds of ground, a belt, a smooth floor and a pool, and offers a method for each
 * that places it with its own settings. Belt and floor are pictures laid over the ground with a
 * low touch area of the same width; the pool hands its sprites and material to its component
 * instead. The belt's look comes from one looping clip, while its speed is written into the
 * placement.
 */
using System.Linq;
using System.Numerics;
using Engine;

namespace Yarv.SampleWorld;

/// <summary>What makes walking harder or easier, and pools to wade through.</summary>
static class Surfaces
{
    const float BeltWidth = 4;

    /// <summary>
    /// Static fields are filled from top to bottom, so this stands before Belt, whose callback
    /// reads it.
    /// </summary>
    static readonly StateGraph Rolling = BuildRolling();

    public static readonly Thing Belt = Thing.Of<BeltConveyor>(10006, belt =>
    {
        // The clip exchanges the sprite of the part called "belt", so this name has to stay the
        // same as in BuildRolling.
        Lay(belt.Picture("gimmick/belt_0", name: "belt"));
        belt.Floor(BeltWidth);
        belt.TouchArea(new Vector2(BeltWidth, 0.5f), new Vector2(0, 0.25f));
        belt.Add<Animator>().Table = new ClipTable(Rolling);
    });

    public static readonly Thing Gloss = Thing.Of<SlipFloor>(10007, gloss =>
    {
        Lay(gloss.Picture("gimmick/gloss"));
        gloss.TouchArea(new Vector2(BeltWidth, 0.5f), new Vector2(0, 0.25f));
    });

    /// <summary>Whoever wades is slower.</summary>
    public static readonly Thing Pool = Thing.Of<Swamp>(10014, pool =>
    {
        var (back, body, front) = (WaterOf("back"), WaterOf("body"), WaterOf("front"));
        // Each of the three rows fills two neighbouring places, in the order back, body, front.
        pool.Sprites = [back, back, body, body, front, front];
        pool.Material = GimmickShaders.Water;
        pool.StayEnchantIds = [Enchants.Wading];
        pool.OnTouchEffectId = Effects.RollDust;
        pool.TouchArea(Vector2.One, Vector2.Zero);
        pool.DrawRect = new Rect(-1, -2, 2, 3);
    });

    /// <param name="speed">Units a second, negative to the left.</param>
    public static PlacedThing Pushing(float speed) => Belt.Placed(data =>
    {
        // The direction is kept apart from the speed: -2 becomes Speed 2 with IsToLeft set, and
        // the mirrored picture rolls left too. Zero counts as rightward.
        if (speed < 0)
            data.Scale = new Vector3(-1, 1, 1);
        data.Write(new BeltConveyorParams { Speed = System.Math.Abs(speed), IsToLeft = speed < 0 });
    }) with { IsShared = false };

    /// <param name="friction">From 0.1, a little smooth, to 1, like ice.</param>
    public static PlacedThing Slipping(float friction) => Gloss.Placed(new SlipFloorParams { Friction = friction }) with { IsShared = false };

    /// <param name="width">Without a unit at each shore.</param>
    /// <param name="place">Of the surface's middle, from the letter.</param>
    public static PlacedThing Water(int width, Vector2 place) =>
        Pool.Placed(data =>
        {
            data.Write(new SwampParams { Width = width });
            // Added to the depth the placement already has, not set in its place.
            data.Position += new Vector3(0, 0, BattleDepthValue.Get(BattleDepthType.PlacementObject));
        }) with { IsShared = false, Offset = place };

    /// <summary>Upon the ground, which would hide it.</summary>
    static void Lay(SpriteRenderer picture)
    {
        var place = picture.Add<SetSortingLayer>();
        (place.IsAutoZPositionUpdate, place.LayerName) = (true, "MiddlePlacementObject");
    }

    static Sprite WaterOf(string row) => ThingParts.SpriteOf("gimmick/water_" + row);

    static StateGraph BuildRolling()
    {
        const float seconds = 0.4f;
        // Frames are spread evenly and the last ends with the loop: four steps would start at 0,
        // 0.1, 0.2 and 0.3. Multiplying by seconds first keeps the division from being one of
        // whole numbers, which would give 0 for each step.
        var clip = new Clip("roll", seconds, loops: true).Exchange<SpriteRenderer>(
            "belt", nameof(SpriteRenderer.Sprite),
            [.. from step in Enumerable.Range(0, GimmickPictures.BeltSteps)
                select (seconds * step / GimmickPictures.BeltSteps, ThingParts.SpriteOf($"gimmick/belt_{step}"))]);
        var graph = new StateGraph("belt");
        graph.State("Roll", clip: clip);
        return graph;
    }
}
