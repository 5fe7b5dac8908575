/*
 * Builds the kinds of danger, each from an id, a component type and a delegate that gives the
 * object its colliders, pictures and effects; where there is a further argument, it supplies the
 * placement data. Methods such as PinRow, StaplerTo and ThreadOf turn such a kind into a
 * PlacedThing with parameters of its own for one letter. The private helpers feed both ways, so a
 * kind and its placed variants share damage, timing and muzzle values. Cell and Sparks make the
 * child objects that several kinds have in common.
 */
using System;
using System.Numerics;
using Engine;

namespace Yarv.SampleWorld;

/// <summary>What hurts, and what one hurts for training.</summary>
static class Dangers
{
    /// <summary>Seconds for which pins are out, and then in.</summary>
    const float Phase = 2;

    /// <summary>Shots go where a thing is turned to: one that is only mirrored shoots out of its back.</summary>
    static readonly Quaternion TurnedLeft = Rotations.FromAngles(new Vector3(0, 180, 0));

    /// <summary>
    /// Uses the same cell as Pins but gives it no clips, so its pins stay at height 0.
    /// </summary>
    public static readonly Thing Spikes = Thing.Of<DamagePanel>(10211, spikes =>
    {
        // Raised by half its height, so that the lower edge lies at the thing's own height: 0.35 −
        // 0.7 / 2 = 0.
        spikes.TouchArea(new Vector2(1, 0.7f), new Vector2(0, 0.35f));
        spikes.BasePanel = Cell(spikes);
    }, Alone(new DamagePanelParams { State = PlacementObjectState.Active, Damage = 3, HitEffect = Effects.Hit, Count = 3, CheckTime = 1 }));

    /// <summary>The pins peep out and tremble before they come.</summary>
    public static readonly Thing Pins = Thing.Of<ActiveDamagePanel>(10212, pins =>
    {
        pins.TouchArea(new Vector2(1, 0.7f), new Vector2(0, 0.35f));
        pins.BasePanel = Cell(pins);
        // The clips reach the child that Cell names "pins", so the two names must agree. In drops
        // from 0 to −0.85, peeps up to −0.5 at 1.42 and shakes sideways until the end; Out starts
        // at −0.5, shoots over to 0.1 and settles at 0 after 0.14 seconds. Each begins at the
        // height where the other ends, so there is no jump when they alternate.
        pins.BasePanel.Transform.Switching(
            new Clip("In", Phase)
                .Move("pins",
                    Clip.Smooth((0, 0), (1.42f, 0), (1.5f, 0.04f), (1.58f, -0.04f), (1.66f, 0.04f), (1.74f, -0.04f), (1.82f, 0.04f), (Phase, 0)),
                    Clip.Smooth((0, 0), (0.1f, -0.85f), (1.3f, -0.85f), (1.42f, -0.5f), (Phase, -0.5f))),
            new Clip("Out", Phase)
                .Move("pins", Clip.Smooth((0, 0), (Phase, 0)), Clip.Smooth((0, -0.5f), (0.06f, 0.1f), (0.14f, 0), (Phase, 0))));
    }, Alone(Row(3)));

    /// <summary>A red thread between two pins. It numbs whoever touches it.</summary>
    public static readonly Thing Thread = Thing.Of<DamageLine>(10213, thread =>
    {
        thread.StartPoint = thread.Picture("danger/pole", name: "start").Object;
        thread.EndPoint = thread.Picture("danger/pole", name: "end").Object;
        thread.LineRenderer = new SceneObject("line", thread.Transform).Add<LineRenderer>();
        (thread.LineRenderer.StartWidth, thread.LineRenderer.EndWidth) = (0.09f, 0.09f);
        // Set through a chain, so both ends get the same colour and the thread has no gradient.
        thread.LineRenderer.StartColour = thread.LineRenderer.EndColour = Palette.Coral.ToColor();
        thread.LineCollider = new SceneObject("area", thread.Transform).Add<BoxCollider2D>();
        thread.LineCollider.Trigger = true;
        // Added through the collider, so the list sits on the same object as the trigger and not
        // on the thread itself.
        thread.TaskCharas = thread.LineCollider.Add<GimmickTaskCharacterListManager>();
        thread.LineEffect = Sparks(thread, "effect/spark", 0.5f, 0.6f, 0.6f);
        thread.EnchantIds = [Enchants.Paralysis];
    }, Spanning(3));

    public static readonly Thing Embers = Thing.Of<DamagePanelroadRoad>(10214, road =>
    {
        road.TouchArea(new Vector2(1, 0.8f), Vector2.Zero);
        // The picture is switched off while its sprite is handed over in Sprites, where the end
        // piece has index 0 and the ember index 1.
        road.Picture("danger/ember").Object.Active = false;
        road.Sprites = [ThingParts.SpriteOf("danger/ember_end"), ThingParts.SpriteOf("danger/ember")];
        road.FireEffect = Sparks(road, "effect/flame", 0.7f, 1.2f, 1);
        road.SmokeEffect = Sparks(road, "effect/smoke", 1.1f, 1, 0.8f);
        (road.EnchantIds, road.TickTime) = ([Enchants.Poison], 3000);
    }, data =>
    {
        data.Write(new DamagePanelroadRoadParams { State = PlacementObjectState.Active, Width = 3 });
        // Added to the position, so the letter's place is kept. The touch area reaches 0.4 up and
        // down from the thing, which after the lift is from −0.25 to 0.55 about the letter.
        data.Position += new Vector3(0, 0.15f, 0);
    });

    /// <summary>A stapler that shoots to the right.</summary>
    public static readonly Thing Stapler = Thing.Of<Battely>(10215, stapler => stapler.Picture("danger/stapler"), Shooting(2.4f));

    /// <summary>It tells how much one's blows do.</summary>
    public static readonly Thing Dummy = Thing.Of<DpsStick>(10216, dummy =>
    {
        dummy.TouchArea(new Vector2(1.2f, 2.4f), new Vector2(0, 1.2f));
        dummy.Picture("danger/dummy");
    });

    /// <summary>From its letter up beyond the view.</summary>
    public static readonly Thing Chain = Thing.Of<TestLongObject>(10217, chain =>
    {
        (chain.BaseSprite, chain.Length, chain.Pivot) = (ThingParts.SpriteOf("danger/chain"), 18, TestLongObject.PivotType.MiddleBottom);
        chain.Add<MeshRenderer>().SharedMaterial = StageContent.ClearMaterial;
    });

    public static readonly Thing Hole = Thing.Of<WallBirdHole>(10218, hole =>
    {
        hole.Add<SpriteRenderer>().Sprite = ThingParts.SpriteOf("danger/hole");
        // The constructor already hangs the point under the hole, so no reference is kept here.
        _ = new SceneObject("ShotPoint", hole.Transform);
    });

    /// <summary>Where a warping enemy can appear.</summary>
    public static readonly Thing WarpPoint = Thing.Of<EnemyWarpPoint>(10219, static _ => { });

    /// <summary>Pins that come out and go in again.</summary>
    /// <param name="offset">Seconds by which they are ahead of others.</param>
    public static PlacedThing PinRow(int count, float offset = 0) =>
        Pins.Placed(Row(count, offset)) with { IsShared = false };

    public static PlacedThing StaplerTo(bool isLeft, float interval) => Stapler.Placed(data =>
    {
        data.Write(Shooting(interval));
        // Unturned it shoots to the right, so only the left needs a rotation; half a turn round
        // the y axis swaps the two.
        if (isLeft)
            data.Rotation = TurnedLeft;
    }) with { IsShared = false };

    /// <summary>From its letter to the right.</summary>
    public static PlacedThing ThreadOf(float length) => Thread.Placed(Spanning(length));

    /// <summary>A hole that wall birds find by its number.</summary>
    public static PlacedThing HoleOf(int number, WallBirdHole.HoleDirection opens) => Hole.Placed(data =>
    {
        // The direction is told twice: as a number in the parameters and, for Left only, as a
        // rotation. Every other direction leaves the rotation as it was.
        data.Write(new WallBirdHoleParams { Direction = (int)opens, Hole = number });
        if (opens == WallBirdHole.HoleDirection.Left)
            data.Rotation = TurnedLeft;
    }) with { IsShared = false };

    /// <summary>Warping enemies go from one to the next, in the order of their numbers.</summary>
    public static PlacedThing WarpPointOf(int number) => WarpPoint.Placed() with { EventId = number };

    /// <summary>Nobody has to hear of its state.</summary>
    static Action<PlacementSaveData> Alone(PlacementObjectParams told) => data =>
    {
        // The delegate holds on to the one object it was given and writes it each time it runs, so
        // that object must not be changed afterwards.
        data.BooleanParams = [false];
        data.Write(told);
    };

    /// <summary>
    /// Both ends hang 0.9 up and the first is at x = 0, so the length is simply the x of the
    /// second: 3 gives a thread from (0, 0.9) to (3, 0.9).
    /// </summary>
    static Action<PlacementSaveData> Spanning(float length) => Alone(new DamageLineParams
    {
        State = PlacementObjectState.Active,
        Start = new() { Place = new(0, 0.9f), IsShown = true },
        Stop = new() { Place = new(length, 0.9f), IsShown = true },
    });

    /// <summary>
    /// Phase comes from the same constant as the length of the clips in Pins, so changing it there
    /// keeps the parameters and the movement in step.
    /// </summary>
    static ActiveDamagePanelParams Row(int count, float lead = 0) => new()
    {
        State = PlacementObjectState.Active, Damage = 45, HitEffect = Effects.Hit, Count = count,
        CheckTime = 0.9f, Phase = Phase, Lead = lead,
    };

    /// <summary>
    /// Serves both the plain stapler and StaplerTo, which therefore differ only in interval and
    /// rotation.
    /// </summary>
    static BattelyParams Shooting(float interval) => new()
    {
        State = PlacementObjectState.Active, Bullet = Bullets.Staple, Interval = interval, Muzzle = new(1.2f, 0.5f),
    };

    static SceneObject Cell(PlacementObject thing)
    {
        var cell = new SceneObject("cell", thing.Transform);
        // The names are the children's names, and "pins" is what the clips look for. The plate is
        // set 0.01 apart in depth so that the two pictures do not share a plane.
        foreach (var (name, picture, z) in new[] { ("pins", "danger/pins", 0), ("plate", "danger/pin_plate", -0.01f) })
        {
            var part = thing.Picture(picture, name: name).Transform;
            // The parent comes first, because LocalPosition is counted from it; afterwards both
            // parts move with the cell.
            part.SetParent(cell.Transform);
            part.LocalPosition = new Vector3(0, 0, z);
        }

        return cell;
    }

    static ParticleSystem Sparks(PlacementObject thing, string picture, float seconds, float speed, float size)
    {
        // Lifetime and size each spread from half the given value up to the whole: 0.5 seconds and
        // size 0.6 give sparks that last 0.25 to 0.5 seconds and measure 0.3 to 0.6.
        var sparks = new SceneObject("sparks", thing.Transform).Add<ParticleSystem>();
        (sparks.Sprite, sparks.Shape, sparks.Angle) = (ThingParts.SpriteOf(picture), ParticleShape.Cone, 20);
        (sparks.Lifetime, sparks.LaunchSpeed, sparks.Size) = (new Spread(seconds / 2, seconds), speed, new Spread(size / 2, size));
        return sparks;
    }
}
