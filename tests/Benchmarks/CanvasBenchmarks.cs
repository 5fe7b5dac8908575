/*
 * Measures canvas frames over a list of 250 rows, with either no element or 50 of them changed
 * beforehand. Setup builds the rows and keeps their pictures and labels in two arrays, two entries
 * to a row. Frame picks entries by a running counter, alters them, and then advances the clock and
 * the World.
 */
using System.Numerics;
using BenchmarkDotNet.Attributes;
using Engine;

/// <summary>A screen of 1,000 elements, of which 50 change in each frame: under 1 ms a frame, without allocation.</summary>
[MemoryDiagnoser]
public class CanvasBenchmarks
{
    /// <summary>
    /// Two pictures and two labels to a row make the 1,000 elements.
    /// </summary>
    const int Rows = 250;

    static readonly string[] Numbers = ["1,250", "980", "12,480", "77"];

    readonly Label[] labels = new Label[Rows * 2];
    readonly Image[] images = new Image[Rows * 2];
    int frame;

    /// <summary>Elements that change each frame.</summary>
    [Params(0, 50)]
    public int Changing { get; set; }

    [GlobalSetup]
    public void Setup()
    {
        ((RecordingDevice)GraphicsDevice.Current).Records = false;
        var camera = new SceneObject("Camera").Add<Camera>();
        camera.Orthographic = true;
        camera.Size = 1;
        var canvas = new SceneObject("Canvas").Add<Canvas>();
        canvas.Camera = camera;
        var list = new SceneObject("List", canvas.Transform);
        list.Add<ColumnLayout>();
        list.Rect!.Size = Canvas.FullSize;
        var texture = new Texture("Icons", 4, 4);
        for (var i = 0; i < Rows; i++)
        {
            var row = Add<Image>(list.Transform, 0, 500);
            var icon = Add<Image>(row.Transform, -200, 40);
            icon.Sprite = new Sprite(texture);
            (images[2 * i], images[2 * i + 1]) = (row, icon);
            (labels[2 * i], labels[2 * i + 1]) = (Add<Label>(row.Transform, -50, 200), Add<Label>(row.Transform, 180, 100));
            labels[2 * i].Text = "すみれインク";
        }

        // Gets first-time work done before measuring; the counter then stands at 20.
        for (var i = 0; i < 20; i++)
            Frame();
    }

    [Benchmark]
    public void Frame()
    {
        frame++;
        for (var i = 0; i < Changing; i++)
        {
            // Steps of 7 within 500 entries never meet in one frame, so 50 changes reach 50
            // different elements. In frame 21, i = 0 gives label 151, the second of row 75, and i
            // = 1 gives 158, which | 1 makes 159, the icon of row 79 and not its background.
            var at = (frame * 31 + i * 7) % labels.Length;
            if (i % 2 == 0)
                labels[at].Text = Numbers[(frame + i) % Numbers.Length];
            else
                images[at | 1].RectTransform.AnchoredPosition = new Vector2(-200 + frame % 8, 0);
        }

        Clock.Advance(0.016);
        World.Frame();
    }

    static T Add<T>(Transform parent, float x, float width) where T : Graphic, new()
    {
        var graphic = new SceneObject(typeof(T).Name, parent).Add<T>();
        graphic.RectTransform.SizeDelta = new Vector2(width, 40);
        graphic.RectTransform.AnchoredPosition = new Vector2(x, 0);
        return graphic;
    }
}
