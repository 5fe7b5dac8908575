using System.Linq;
using System.Numerics;
using Yarv.SampleWorld;

namespace Viewer;

/// <summary>Monsters side by side, each clip again and again.</summary>
static class MonsterExhibits
{
    const int Columns = 5;
    const float Width = 2.4f;
    const float Height = 2.6f;

    /// <param name="first">Of those whose clips fill a row each.</param>
    public static void Parade(Stage stage, int first, int count)
    {
        stage.Camera.Size = Width * (Columns + 0.5f) * 16 / 9 / 2;
        stage.Camera.Background = Palette.Paper.Light.ToColor();
        var kinds = MonsterCast.All.Skip(first).Take(count).ToArray();
        var top = stage.Camera.Size;
        foreach (var kind in kinds)
        {
            var clips = kind.States.Concat(kind.Attacks).ToArray();
            var graph = new StateGraph("motions");
            foreach (var clip in clips)
                graph.State(clip.Name, clip: clip).To(clip.Name).After(1.2f);
            var figure = kind.Body.Build(new ClipTable(graph));
            foreach (var (index, clip) in clips.Index())
            {
                if (index % Columns == 0)
                    top -= Height;
                var body = EngineObject.Instantiate(figure.Template);
                body.Transform.Position = new Vector3((index % Columns - Columns / 2) * Width, top + 0.5f, 0);
                body.Get<Animator>()!.Play(Crc32.Of(clip.Name));
                var name = new SceneObject("name").Add<WorldLabel>();
                (name.Colour, name.Text, name.Size, name.Transform.Position) =
                    (Palette.Ink.Base.ToColor(), clip.Name, 0.3f, body.Transform.Position + new Vector3(0, -0.3f, 0));
            }
        }
    }
}
