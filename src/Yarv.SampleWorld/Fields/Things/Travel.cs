/*
 * Defines the things that carry characters elsewhere, and helpers that place them with a target of
 * their own. Each static field hands Thing.Of a number, a function that dresses the template, and
 * the settings for one placed without its own. StopOf, BoxTo, SwirlTo and PipeEnd go through
 * Placed, which uses the settings given there instead of the usual ones and does not merge the
 * two. Arrow, Lettering and Shown are shared by the dressing functions.
 */
using System.Numerics;
using Engine;

namespace Yarv.SampleWorld;

/// <summary>What takes one somewhere else.</summary>
static class Travel
{
    /// <summary>All who walk through fields.</summary>
    const int Everybody = 1 << LayerID.PlayerCharacter | 1 << LayerID.EnemyCharacter | 1 << LayerID.OtherCharacter;

    public static readonly Thing Stop = Thing.Of<FastTravelObject>(10201, stop =>
    {
        stop.IsSync = true;
        stop.TouchArea(new Vector2(2.2f, 3), new Vector2(0, 1.5f));
        stop.Picture("travel/stop");
        // Hangs on the stop itself, whereas the two texts below hang on their arrows and go with
        // them.
        stop.InformationText = stop.Lettering(new Vector2(0, 2.24f), 0.42f);
        (stop.RightArrow, stop.NextInformationText) = stop.Arrow("travel/arrow_right", new Vector2(0.25f, 1.5f));
        (stop.LeftArrow, stop.PrevInformationText) = stop.Arrow("travel/arrow_left", new Vector2(-0.25f, 0.85f));
        stop.Picture("travel/stop_light", new Vector2(0, 3.42f), "light");
        // Rest hides the light and Shine shows it, so the part must keep the name light. Shine
        // turns it by 360 degrees in 6 seconds; the slope of 60 at both keys equals 360 / 6, so
        // the turning stays even and the loop closes without a jolt.
        stop.Switching(new Clip("Rest", 1, true).Show("light", Clip.Steps((0, 0))), new Clip("Shine", 6, true)
            .Show("light", Clip.Steps((0, 1))).Turn("light", new Curve(new CurveKey(0, 0, 60, 60), new CurveKey(6, 360, 60, 60))));
    }, new FastTravelObjectParams { Stop = Stops.QuestBoard });

    /// <summary>Whoever touches it is in another field.</summary>
    public static readonly Thing Box = Thing.Of<TouchWarpBox>(10202, box =>
    {
        box.IsSync = true;
        box.TouchArea(new Vector2(1, 1.4f), new Vector2(0, 0.7f));
        box.Picture("travel/box", name: "shut");
        box.Picture("travel/box_open", name: "open");
        box.Arrow("travel/arrow_right", new Vector2(0, 1.9f)).Text.Text = "校庭ゆき";
        // Both pictures lie in the same place, and each clip shows one and hides the other.
        box.Switching(Shown("Rest", "shut", "open"), Shown("Shine", "open", "shut"));
    }, new TouchWarpBoxParams { Field = Fields.SchoolYard, Place = new(14, Stops.Ground) });

    /// <summary>A cardboard roll that lies on its side, open to the left. Whoever goes in comes out of the other one.</summary>
    public static readonly Thing Pipe = Thing.Of<WarpPipe>(10203, pipe =>
    {
        pipe.TouchArea(new Vector2(2, 2.4f), new Vector2(-1.6f, 1.2f));
        // Has to come after TouchArea, which sets the mask to players alone and would overwrite
        // this one.
        pipe.TouchEventMask = Everybody;
        pipe.Picture("travel/pipe_mouth", name: "mouth");
        pipe.Picture("travel/pipe", name: "roll").Add<SetSortingLayer>().LayerName = "FrontPlacementObject";
    }, new WarpPipeParams { Direction = (int)WarpPipe.DirectionType.Left });

    /// <summary>Carries everybody to one point of the same field.</summary>
    public static readonly Thing Swirl = Thing.Of<WarpObject>(10204, swirl =>
    {
        swirl.TouchArea(new Vector2(1, 0.6f), new Vector2(0, 0.3f));
        // After TouchArea for the same reason as at the pipe.
        swirl.TouchEventMask = Everybody;
        swirl.Picture("travel/swirl");
    }, new WarpObjectParams { Target = new(20, 12) });

    /// <summary>
    /// Nothing to see or touch. The event type is written only by the usual settings, so a
    /// placement with a fill of its own has to write it too.
    /// </summary>
    public static readonly Thing Spot = Thing.Of<SpotPoint>(10205, static _ => { }, data => data.EventType = PlacementType.SpotPoint);

    /// <summary>To a place of the same field.</summary>
    public static PlacedThing SwirlTo(float x, float y) => Swirl.Placed(new WarpObjectParams { Target = new(x, y) }) with { IsShared = false };

    public static PlacedThing StopOf(int stop) => Stop.Placed(new FastTravelObjectParams { Stop = stop });

    /// <param name="x">In the field that it leads to.</param>
    public static PlacedThing BoxTo(int field, float x, float y) => Box.Placed(new TouchWarpBoxParams { Field = field, Place = new(x, y) });

    /// <param name="isLeft">Open to the left; otherwise to the right.</param>
    /// <param name="number">This end's; the other one has to know it.</param>
    public static PlacedThing PipeEnd(bool isLeft, int number, int other) => Pipe.Placed(data =>
    {
        // Direction and the scale below both follow from isLeft and have to agree, or the pipe
        // would look open at one end and work at the other.
        data.Write(new WarpPipeParams
        {
            OtherEnd = other, Direction = (int)(isLeft ? WarpPipe.DirectionType.Left : WarpPipe.DirectionType.Right),
        });
        // The pictures are drawn open to the left, so a pipe open to the right is mirrored. The
        // middle of its touch area then goes from -1.6 to 1.6 and stays before the mouth.
        data.Scale = new Vector3(isLeft ? 1 : -1, 1, 1);
    }) with { EventId = number };

    /// <summary>
    /// Sets both parts in each clip, so that whichever played before leaves nothing behind.
    /// </summary>
    static Clip Shown(string name, string shown, string hidden) =>
        new Clip(name, 1, true).Show(shown, Clip.Steps((0, 1))).Show(hidden, Clip.Steps((0, 0)));

    static (SceneObject Board, WorldLabel Text) Arrow(this PlacementObject thing, string picture, Vector2 place)
    {
        // The part is named by what follows the slash: travel/arrow_right becomes arrow_right. A
        // name without a slash is kept whole, as IndexOf then gives -1 and the cut starts at 0.
        var arrow = thing.Picture(picture, place, picture[(picture.IndexOf('/') + 1)..]);
        // Moved a little towards the arrow's blunt end, by the ending of the picture's name: 0.12
        // to the left for right, otherwise to the right.
        var name = thing.Lettering(place + new Vector2(picture.EndsWith("right") ? -0.12f : 0.12f, 0), 0.32f);
        name.Transform.SetParent(arrow.Transform);
        return (arrow.Object, name);
    }

    static WorldLabel Lettering(this PlacementObject thing, Vector2 place, float size)
    {
        var text = new SceneObject("text", thing.Transform).Add<WorldLabel>();
        // A smaller depth is nearer to the viewer, so the letters lie just before the picture at
        // depth 0.
        text.Transform.LocalPosition = new Vector3(place, -0.02f);
        (text.Size, text.Weight, text.Colour) = (size, 0.045f, Palette.Ink.ToColor());
        return text;
    }
}
