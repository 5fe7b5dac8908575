/*
 * Lines up figures in a grid of four columns, each with its title beneath. People builds one
 * figure whose state graph holds all the clips and starts each copy in a different state, while
 * Stand builds a new figure for each look and gives it one resting state. Both end in Place, which
 * also sets the camera, because the grid is measured from the camera's upper edge.
 */
using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using Yarv.SampleWorld;

namespace Viewer;

/// <summary>Figures side by side, each with a motion of its own, again and again.</summary>
static class MotionExhibits
{
    const int Columns = 4;
    const float Width = 3.4f;
    const float Height = 4.6f;

    /// <summary>Everybody of the school, at rest.</summary>
    public static void Everybody(Stage stage) => Stand(stage, Cast.All.Select(static look => (look.Name, look)));

    /// <summary>What can be put on: hats, then clothes on a girl and on a boy.</summary>
    public static void Wardrobe(Stage stage)
    {
        string[] hats = ["beret", "yellow_hat", "paper_helmet", "flower_crown"];
        (string Name, Outfit Outfit)[] clothes = [("hoodie", Outfit.Hoodie), ("apron", Outfit.Apron), ("box armour", Outfit.BoxArmour)];
        Stand(stage,
        [
            .. from hat in hats select (hat, Cast.Hinata with { Hat = hat }),
            .. from wearer in (Look[])[Cast.Tsumugi, Cast.Riku]
               from piece in clothes.Prepend(("uniform", wearer.Outfit))
               select (piece.Item1, wearer with { Outfit = piece.Item2 }),
        ]);
    }

    /// <summary>One person, who does it all.</summary>
    public static void People(Stage stage, IReadOnlyList<Clip> clips, SceneObject? tool = null)
    {
        var graph = new StateGraph("motions");
        // Each state's transition leads back to itself, so a figure repeats its own clip and
        // doesn't go on to the next one.
        foreach (var clip in clips)
            graph.State(clip.Name, clip: clip).To(clip.Name).After(1.3f);
        var figure = HumanBody.Build(Cast.Hinata, new ClipTable(graph));
        var weapon = tool is { } taken ? taken : WeaponBody.Build("sword");
        foreach (var (index, clip) in clips.Index())
        {
            var body = Place(stage, figure, index, clip.Name);
            EngineObject.Instantiate(weapon, body.Find("Weapon_R")!.Transform).Get<MeshRenderer>()!.Order = 1;
            // The copies share one graph, so each has to be sent to its own state. The hash must
            // be of the same name that the state was given above.
            body.Get<Animator>()!.Play(Crc32.Of(clip.Name));
        }
    }

    static void Stand(Stage stage, IEnumerable<(string Name, Look Look)> people)
    {
        var graph = new StateGraph("rest");
        graph.State("Idle", clip: HumanMotions.All[0]);
        foreach (var (index, (name, look)) in people.Index())
            Place(stage, HumanBody.Build(look, new ClipTable(graph)), index, name);
    }

    static SceneObject Place(Stage stage, Figure figure, int index, string title)
    {
        // Half the height of a 9:16 view that is just four columns wide: 3.4 * 4 = 13.6 across,
        // 24.18 high, so about 12.09.
        stage.Camera.Size = Width * Columns * 16 / 9 / 2;
        stage.Camera.Background = Palette.Sky.Light.ToColor();
        var body = EngineObject.Instantiate(figure.Template);
        // Index 5 is column 1 of row 1: x = (1 - 1.5) * 3.4 = -1.7 and y = 12.09 - 4.6 * 1.85 =
        // 3.58. The division by Columns must stay one of integers, or each row would slope.
        body.Transform.Position = new Vector3(
            (index % Columns - (Columns - 1) / 2f) * Width, stage.Camera.Size - Height * (index / Columns + 0.85f), 0);
        figure.ShowFace(body.Get<SkinnedRenderer>()!);
        var name = new SceneObject("name").Add<WorldLabel>();
        (name.Colour, name.Text, name.Size) = (Palette.Ink.Base.ToColor(), title, 0.4f);
        name.Transform.Position = body.Transform.Position + new Vector3(0, -0.5f, 0);
        return body;
    }
}
