using System;
using System.Linq;
using System.Numerics;
using Engine;

namespace Yarv.SampleWorld;

/// <summary>Floors that move, come and go, or give way.</summary>
static class Platforms
{
    const float BookWidth = 3.2f;
    const float BoatWidth = 2.8f;
    const float RulerWidth = 3;
    const float NoteWidth = 2.4f;
    const float TrapWidth = 2;

    /// <summary>How high above a floor somebody still counts as being on it.</summary>
    const float Reach = 0.4f;

    public static readonly Thing Ruler = Thing.Of<MovePanel>(10002, panel => Dress(panel, "gimmick/ruler", RulerWidth));

    /// <summary>A ruler that keeps to a timetable, so that a party can ride it together.</summary>
    public static readonly Thing Lift = Thing.Of<MovingPanel>(10018, panel => Dress(panel, "gimmick/ruler", RulerWidth));

    public static readonly Thing Book = Thing.Of<MovingPanel>(10003, DressBook);

    public static readonly Thing RoundBook = Thing.Of<MovingPanel>(10004, panel =>
    {
        DressBook(panel);
        panel.Type = MovingPanel.MoveType.Round;
    });

    /// <summary>One of those that go round with a great wheel.</summary>
    public static readonly Thing Seat = Thing.Of<MovingPanel>(10016, seat =>
    {
        Dress(seat, "gimmick/book", BookWidth);
        seat.Type = MovingPanel.MoveType.Round;
    });

    public static readonly Thing Boat = Thing.Of<MovingPanel>(10017, boat => Dress(boat, "gimmick/boat", BoatWidth));

    public static readonly Thing Trap = Thing.Of<Pitfall>(10008, trap =>
    {
        trap.IsSync = true;
        trap.Picture("gimmick/trap");
        trap.Floor(TrapWidth);
        trap.TouchArea(new Vector2(TrapWidth, Reach), new Vector2(0, Reach / 2));
    });

    public static readonly Thing Note = Thing.Of<VanishScaffold>(10009, note =>
    {
        note.Picture = note.Picture("gimmick/note");
        note.Floor = note.Floor(NoteWidth);
    });

    /// <summary>Rides along points that are counted from the letter, and rests at each.</summary>
    /// <param name="speed">Units a second.</param>
    public static PlacedThing Riding(Thing kind, float speed, float rest, params Vector2[] points) => kind.Placed(data =>
    {
        var place = data.Position.AsVector2();
        data.Write(new MovingPanelParams
        {
            Speed = speed, Way = [.. points.Select(point => new MovingPanelParams.Stop { Place = place + point, Rest = rest })],
        });
    }) with { IsShared = false };

    /// <summary>Goes round its letter, against the clock.</summary>
    /// <param name="start">Where on its way it begins, as a share of it.</param>
    public static PlacedThing Circling(float radius, float seconds, float start)
    {
        const int steps = 16;
        var points = Enumerable.Range(0, steps).Select(step => radius * Direction(start + step / (float)steps)).ToArray();
        return Riding(Seat, steps * Vector2.Distance(points[0], points[1]) / seconds, 0, points);

        static Vector2 Direction(float turn)
        {
            var (sin, cos) = MathF.SinCos(turn * MathF.Tau);
            return new Vector2(cos, sin);
        }
    }

    /// <summary>As the other, but each player has it for himself, and a switch can stop it.</summary>
    public static PlacedThing Travelling(FloorMoveType type, float speed, float rest, params Vector2[] points) => Ruler.Placed(new MovePanelParams
    {
        State = PlacementObjectState.Active, Type = type, Way = [.. points], Rest = rest, Speed = speed / 40,
    });

    /// <summary>Gives way after so many seconds.</summary>
    public static PlacedThing Giving(float seconds) =>
        Trap.Placed(new PitfallParams { State = PlacementObjectState.Active, FallTime = seconds });

    /// <param name="offset">Seconds by which it is ahead of others.</param>
    public static PlacedThing Vanishing(float shown, float hidden, float offset = 0) =>
        Note.Placed(new VanishScaffoldParams { Shown = shown, Hidden = hidden, Lead = offset }) with { IsShared = false };

    /// <summary>Its threads come from somewhere above the view.</summary>
    static void DressBook(MovingPanel panel)
    {
        const float threadLength = 14, clipHeight = 0.3f;
        foreach (var side in (float[])[-1, 1])
        {
            var place = new Vector2(side * GimmickPictures.BookClip / GroundDrawing.Tile, clipHeight);
            panel.Picture("gimmick/thread", place, "thread").Transform.LocalScale = new Vector3(1, threadLength, 1);
        }

        Dress(panel, "gimmick/book", BookWidth);
    }

    static void Dress(MovingFloor panel, string picture, float width)
    {
        panel.DrawRect = panel.Picture(picture).Sprite!.Area;
        panel.Body = panel.Add<Body2D>();
        panel.Body.Solid = false;
        panel.Floor = panel.Floor(width);
        panel.TouchArea(new Vector2(width, Reach), new Vector2(0, Reach / 2));
    }
}
