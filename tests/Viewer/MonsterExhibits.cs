using System;
using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using Yarv.SampleWorld;

namespace Viewer;

/// <summary>Monsters side by side, each clip again and again.</summary>
static class MonsterExhibits
{
    const int Columns = 5;

    /// <param name="first">The first and last number of those that are shown.</param>
    /// <param name="width">Room for one, in units of the field.</param>
    /// <param name="height">As high as wide without it.</param>
    public static void Parade(Stage stage, int first, int last, float width = 2.4f, float height = 0)
    {
        var top = Open(stage, width);
        foreach (var kind in MonsterCast.All.Where(kind => kind.Id >= first && kind.Id <= last))
            Add([.. kind.States, .. kind.Attacks], clips => kind.Build(clips), width, MathF.Max(width * 1.1f, height), ref top);
    }

    /// <returns>The height at which the first row begins.</returns>
    static float Open(Stage stage, float width)
    {
        stage.Camera.Background = Palette.Paper.Light.ToColor();
        return stage.Camera.Size = width * (Columns + 0.5f) * 16 / 9 / 2;
    }

    static void Add(IReadOnlyList<Clip> clips, Func<ClipTable, Figure> build, float width, float height, ref float top)
    {
        var graph = new StateGraph("motions");
        foreach (var clip in clips)
            graph.State(clip.Name, clip: clip).To(clip.Name).After(1.2f);
        var figure = build(new ClipTable(graph));
        foreach (var (index, clip) in clips.Index())
        {
            if (index % Columns == 0)
                top -= height;
            var body = EngineObject.Instantiate(figure.Template);
            body.Transform.Position = new Vector3((index % Columns - Columns / 2) * width, top + 0.5f, 0);
            body.Get<SkinnedRenderer>()!.Order = -index;        // what hangs on cords is behind those above
            body.Get<Animator>()!.Play(Crc32.Of(clip.Name));
            var name = new SceneObject("name").Add<WorldLabel>();
            (name.Colour, name.Text, name.Size, name.Transform.Position) =
                (Palette.Ink.Base.ToColor(), clip.Name, width / 8, body.Transform.Position + new Vector3(0, -width / 8, 0));
        }
    }
}
