using System.Linq;
using System.Numerics;
using Engine;

namespace Yarv.SampleWorld;

/// <summary>What players press, open and break, and the springs that heal them.</summary>
static class Switches
{
    public static readonly Thing Door = Thing.Of<Door>(10121, door =>
    {
        door.TouchArea(new Vector2(2.6f, 2.4f), new Vector2(0, 1.2f));
        door.Picture("treasure/door");
        door.Wall(new Vector2(0.8f, 8), new Vector2(0, 4));
    }, new PlacementObjectParams { State = PlacementObjectState.Active });

    /// <summary>Who finds it opens the doors of its number.</summary>
    public static readonly Thing Key = Thing.Of<KeyObject>(10122, key =>
    {
        key.TouchArea(new Vector2(1.2f, 1.6f), new Vector2(0, 0.8f));
        key.ChiledObject = key.Picture("treasure/key", new Vector2(0, 0.9f)).Object;
    }, new KeyObjectParams());

    /// <summary>Whoever steps on it, it stays down.</summary>
    public static readonly Thing Button = Thing.Of<TouchSwitch>(10123, button =>
    {
        button.TouchArea(new Vector2(1.2f, 0.8f), new Vector2(0, 0.4f));
        button.ShowStates("treasure/button", "treasure/button_down");
    }, new SwitchObjectParams { Graph = SwitchGraphs.Latch });

    /// <summary>Each blow turns it on or off.</summary>
    public static readonly Thing Bell = Thing.Of<AttackHitSwitch>(10124, bell =>
    {
        bell.TouchArea(new Vector2(1.2f, 2.4f), new Vector2(0, 1.2f));
        bell.IsTargetable = true;
        bell.ShowStates("treasure/bell", "treasure/bell_on");
    }, new SwitchObjectParams { Graph = SwitchGraphs.Toggle });

    public static readonly Thing Scale = Thing.Of<WeightSwitch>(10125, scale =>
    {
        scale.TouchArea(new Vector2(3.4f, 1), new Vector2(0, 0.5f));
        scale.ShowStates("treasure/scale", "treasure/scale_down");
    }, new WeightSwitchParams { Graph = SwitchGraphs.Scales, People = 2 });

    public static readonly Thing Carton = Thing.Of<BreakObject>(10126, carton =>
    {
        carton.HitCollider = carton.TouchArea(new Vector2(1.4f, 1.3f), new Vector2(0, 0.65f));
        carton.IsTargetable = true;
        carton.ObjectRoot = new SceneObject("root", carton.Transform);
        carton.Picture("treasure/carton").Transform.SetParent(carton.ObjectRoot.Transform);
        carton.Wall(new Vector2(1.4f, 1.3f), new Vector2(0, 0.65f));
        (carton.HitSeName, carton.BreakSeName, carton.BreakEffectId, carton.OffsetBalloonPositionY) = (Cues.Blow, Cues.Breaking, Effects.Smoke, 1.6f);
    }, new BreakObjectParams { State = PlacementObjectState.Active, Endurance = 3, Size = new(1.4f, 1.3f), Offset = new(0, 0.65f) });

    public static readonly Thing CartonWall = Thing.Of<BreakWall>(10127, wall =>
    {
        wall.TouchArea(new Vector2(1.6f, 4), new Vector2(0, 2));
        wall.Picture("treasure/carton_wall");
        wall.Wall(new Vector2(1.6f, 8), new Vector2(0, 4));
        (wall.HitPoints, wall.IsTargetable) = (300, true);
    }, new PlacementObjectParams { State = PlacementObjectState.Active });

    /// <summary>Drinking here heals everybody of the party.</summary>
    public static readonly Thing Tap = Thing.Of<RecoveryObject>(10128, tap =>
    {
        tap.TouchArea(new Vector2(2, 2), new Vector2(0, 1));
        tap.MainRenderer = tap.Picture("treasure/tap");
        tap.ActivateObjects = [tap.Picture("treasure/tap_water", name: "water").Object];
        tap.TimerLocation = new SceneObject("time", tap.Transform).Transform;
        tap.TimerLocation.LocalPosition = new Vector3(0, 3, 0);
    }, new RecoveryObjectParams { Heals = RecoveryObjectParams.HealType.AllRecovery });

    /// <summary>The number of a dungeon's way out, for its guide.</summary>
    public const int ExitId = 90;

    public static readonly Thing Exit = Thing.Of<EscapeHatch>(10129, exit =>
    {
        exit.TouchArea(new Vector2(1.6f, 2.4f), new Vector2(0, 1.2f));
        exit.Picture("treasure/exit");
    });

    public static PlacedThing WayOut => Exit.Placed() with { EventId = ExitId };

    /// <summary>Shut until its button is pressed or its key is found.</summary>
    /// <param name="number">Which the button or key knows.</param>
    public static PlacedThing Locked(int number) => Door.Placed(new PlacementObjectParams()) with { EventId = number };

    /// <summary>A party waits before it until all are ready. The room opens it.</summary>
    public static PlacedThing PartyDoor => Door.Placed(new PlacementObjectParams());

    public static PlacedThing GateButton => ButtonOf(SwitchGraphs.Gate);

    public static PlacedThing RopeButton => ButtonOf(SwitchGraphs.RopeDown);

    /// <summary>Whoever stands on it unlocks the doors of <see cref="SwitchGraphs.Weighed"/>.</summary>
    public static PlacedThing DoorScale => Scale.Placed(new WeightSwitchParams { Graph = SwitchGraphs.Weighed, People = 1 });

    /// <summary>Lays out the planks of <see cref="SwitchGraphs.Counter"/>.</summary>
    public static PlacedThing CounterBell => Bell.Placed(new SwitchObjectParams { Graph = SwitchGraphs.Counter });

    /// <param name="door">The number of a <see cref="Locked"/> one.</param>
    public static PlacedThing KeyTo(int door) => Key.Placed(new KeyObjectParams { Doors = door });

    static PlacedThing ButtonOf(int graph) => Button.Placed(new SwitchObjectParams { Graph = graph });

    static void ShowStates(this PlacementObject thing, params string[] pictures)
    {
        thing.Picture(pictures[0]);
        thing.Sprites = [.. pictures.Select(ThingParts.SpriteOf)];
    }
}
