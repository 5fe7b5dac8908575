using System.Numerics;
using Engine;

namespace Yarv.SampleWorld;

/// <summary>The stage behind the title: an evening of card in which everything moves a little, as if somebody held it by its threads.</summary>
public sealed class TitleStage
{
    /// <summary>The title's camera sees 10 units in height; pictures have 100 pixels of the stage in a unit.</summary>
    const float Scale = 10 / 10.24f;

    /// <summary>Seconds until everything begins anew.</summary>
    const float Round = 12;

    readonly Kit kit;
    readonly SceneObject root = SceneObject.Template("op_bg");
    readonly Clip clip = new("evening", Round, loops: true);
    int order;

    TitleStage(Kit kit)
    {
        this.kit = kit;
        root.Transform.LocalScale = new Vector3(Scale);
        Put("sky");
        Put("stars");
        var sun = Put("sun");
        clip.Scale(sun, Sway.Curve(Round, 1.03f, 0.03f, 2), Sway.Curve(Round, 1.03f, 0.03f, 2));
        Hang("cloud_small", 2.4f, 2, 0.1f);
        Hang("cloud_left", 1.6f, 2, 0.4f);
        Hang("cloud_right", 1.4f, 1, 0.7f);
        Put("hills_far");
        Put("school");
        Put("hills_middle");
        Put("hills_near");
        Put("ground");

        var snail = Put("snail");
        clip.Scale(snail, Sway.Curve(Round, 1, 0.03f, 6), Sway.Curve(Round, 1, -0.03f, 6));
        var sota = Put("sota");
        clip.Turn(sota, Sway.Curve(Round, 0, 2, 12)).Move(sota, y: Sway.Leaps(Round, PlaceOf("sota").Y, 0.07f, 24));
        var hinata = Put("hinata");
        clip.Turn(hinata, Sway.Curve(Round, 0, 3, 6)).Move(hinata, y: Sway.Curve(Round, PlaceOf("hinata").Y, 0.1f, 6, 0.3f));
        Hang("crow", 2.2f, 3, 0);
        root.Add<ClipPlayer>().Clips = [clip];
    }

    public static SceneObject Build(Kit kit) => new TitleStage(kit).root;

    /// <summary>From the middle of the stage, in units.</summary>
    static Vector3 PlaceOf(string piece)
    {
        var place = TitlePictures.PlaceOf(PictureBook.Get($"title/{piece}"));
        return new Vector3(place.X - 288, 512 - place.Y, 0) / 100;
    }

    string Put(string piece) => Put(piece, root.Transform, PlaceOf(piece));

    string Put(string piece, Transform parent, Vector3 place)
    {
        var made = new SceneObject(piece, parent);
        made.Transform.LocalPosition = place;
        var shown = made.Add<SpriteRenderer>();
        (shown.Sprite, shown.Order) = (kit.Sprites[$"title/{piece}"], order++);
        return piece;
    }

    /// <summary>Lets a piece swing from the stage's upper edge.</summary>
    void Hang(string piece, float degrees, int rounds, float phase)
    {
        var place = PlaceOf(piece);
        var thread = new SceneObject($"{piece}_thread", root.Transform).Transform;
        thread.LocalPosition = place with { Y = 5.12f };
        Put(piece, thread, new Vector3(0, place.Y - 5.12f, 0));
        clip.Turn(thread.Name, Sway.Curve(Round, 0, degrees, rounds, phase));
    }
}
