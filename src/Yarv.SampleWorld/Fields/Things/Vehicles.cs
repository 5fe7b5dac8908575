/*
 * Builds the templates of the two dolphin taxis and the whale bus and adds them to the stage
 * content. Each is put together from pictures at fixed depths, with a component that holds on to
 * the parts it has to handle. Swim makes the clips for both kinds of vehicle; they reach the parts
 * by name and call the sound helper, so names and components here must match what the clips use.
 */
using System.Numerics;
using Engine;

namespace Yarv.SampleWorld;

/// <summary>The taxis, and the bus for whole classes.</summary>
public static class Vehicles
{
    internal static void AddTo(WorldBuilder world)
    {
        StageContent.Add(world, "stage/dolphintaxi", Dolphin("dolphintaxi", ""));
        // The same dolphin; the ending changes only the cabin and the doors, to cabin_hire and
        // door_hire.
        StageContent.Add(world, "stage/dolphinhier", Dolphin("dolphinhier", "_hire"));
        StageContent.Add(world, "stage/whalebus", Whale());
    }

    /// <param name="paint">Ending of the cabin's pictures.</param>
    public static DolphinTaxi Dolphin(string name, string paint)
    {
        var taxi = SceneObject.Template(name).Add<DolphinTaxi>();
        // Depth falls from 0.04 at the back to 0.01 for the inside, all behind depth 0. The doors
        // at -0.15 and the cabin at -0.2 lie before it, so the doors are covered by the cabin's
        // front.
        taxi.Backs =
        [
            Part(taxi, "threads", "threads", 0, 3.9f, 0.04f), Part(taxi, "body", "dolphin", 0, 0, 0.03f),
            Part(taxi, "tail", "dolphin_tail", 2.55f, 0.3f, 0.02f), Part(taxi, "fin", "dolphin_fin", -0.9f, -0.1f, 0.02f),
            Part(taxi, "inside", "cabin_inside", 0, 0, 0.01f),
        ];
        taxi.Front = Part(taxi, "cabin", "cabin" + paint, 0, 0, -0.2f);
        taxi.DoorRenderers =
            [Part(taxi, "right", "door" + paint, 0.46f, 2.33f, -0.15f), Part(taxi, "left", "door" + paint, -0.46f, 2.33f, -0.15f)];
        // In the order of DoorRenderers, right before left.
        taxi.DoorTransform = [taxi.DoorRenderers[0].Transform, taxi.DoorRenderers[1].Transform];
        // The clips call PlaySE by name, so this has to be on the vehicle.
        taxi.Add<PlaySoundHelper>();
        // Swim plays while IsActive is off, Wait while it is on.
        taxi.Switching(Swim("Swim", 0.7f, 14, Cues.Fin), Swim("Wait", 1.6f, 6, Cues.Dolphin));
        return taxi;
    }

    public static WhaleBus Whale()
    {
        var bus = SceneObject.Template("whalebus").Add<WhaleBus>();
        bus.Body = Part(bus, "body", "whale", 0, 0, 0.05f);
        // Kept in a variable because both the renderers and the door transforms need it.
        var door = Part(bus, "door", "whale_door", 0, 0, -0.15f);
        bus.Renderers = [Part(bus, "sill", "whale_sill", 0, 0, -0.2f), door, Part(bus, "tail", "whale_tail", 4.2f, 0.66f, 0.04f)];
        bus.DoorTransform = [door.Transform];
        bus.ColliderObject = new SceneObject("back", bus.Transform) { Layer = LayerID.StagePassGround };
        // A flat strip 7 wide on a ground layer of its own; with its middle at 4 and a height of
        // 0.4, its top is at 4.2.
        var back = bus.ColliderObject.Add<BoxCollider2D>();
        (back.Size, back.Offset) = (new Vector2(7, 0.4f), new Vector2(0, 4));
        bus.Add<PlaySoundHelper>();
        // In a stroke of 1.4 seconds the tail goes from -9 degrees to 9 at 0.7 and back at 1.4, so
        // the loop closes; the sound comes at 0.35, halfway through the first swing.
        bus.Switching(Swim("Swim", 1.4f, 9, Cues.Fluke), Swim("Wait", 2.4f, 5, Cues.Whale));
        return bus;
    }

    /// <param name="seconds">For one stroke of the tail.</param>
    /// <param name="sound">Heard with each of them.</param>
    static Clip Swim(string name, float seconds, float angle, string sound) => new Clip(name, seconds, true)
        .Call(seconds / 4, nameof(PlaySoundHelper.PlaySE), sound)
        .Turn("tail", Clip.Smooth((0, -angle), (seconds / 2, angle), (seconds, -angle)))
        .Turn("fin", Clip.Smooth((0, angle / 2), (seconds / 2, -angle), (seconds, angle / 2)));

    static Renderer Part(Component vehicle, string name, string picture, float x, float y, float z) =>
        vehicle.Part(name, "vehicle/" + picture, new Vector3(x, y, z));
}
