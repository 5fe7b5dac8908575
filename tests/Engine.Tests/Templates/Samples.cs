/*
 * Makes a filled panel template and checks that a copy of it is complete and points into itself.
 * Panel and Check hold the same values, so a change in one needs the same change in the other.
 * CopyTests also relies on the order of the bindings.
 */
using System.Linq;
using System.Numerics;

static class Samples
{
    public static Panel Panel(DataAsset? data)
    {
        var root = SceneObject.Template("panel");
        root.Tag = "Tagged";
        root.Layer = 7;
        var icon = new SceneObject("icon", root.Transform) { Active = false };
        icon.MakeRect().SizeDelta = new Vector2(20, 30);
        var panel = root.Add<Panel>();
        panel.Depth = 60;
        panel.Title = "はじめる";
        panel.Mood = Mood.Angry;
        panel.Place = new Vector3(1, 2, 3);
        panel.Tint = Color.Hex("#ff8000");
        // Unsorted, so that a lost order shows.
        panel.Numbers = [3, 1, 2];
        panel.Lines = ["one", "", "three"];
        panel.Cells = [new Cell { Chip = 1 }, new Cell { Chip = 2, Note = "edge" }];
        var wait = new WaitStep { Label = "wait" }.For(2.5f);
        var show = new ShowStep { Label = "show", Target = icon, Next = wait };
        // Closes the ring of wait and show, which is only possible once both exist.
        wait.Next = show;
        panel.Steps = [wait, show];
        panel.Icon = icon;
        // A link to the panel itself must lead to the copy afterwards, while Data lies outside the
        // template and must stay the same object.
        panel.Other = panel;
        panel.Data = data;
        panel.Enabled = false;
        panel.Closed.Bind(panel.OnClose);
        panel.Closed.Bind(panel.OnChoose, 4);
        panel.Closed.Bind(panel.OnMood, Mood.Angry);
        panel.Closed.Bind(panel.OnText, "hint");
        panel.Closed.Bind(panel.OnObject, icon);
        panel.Chosen.Bind(panel.OnChoose);
        panel.Chosen.Bind(panel.OnClose);
        return panel;
    }

    /// <summary>Whether a copied or loaded panel is as it was made.</summary>
    public static void Check(Panel panel, DataAsset? data)
    {
        // Taken from the copy's own children, so the comparisons of Icon and Target below fail if
        // those still lead to the source's icon.
        var icon = panel.Transform.Child(0).Object;
        Assert.Equal(("Tagged", 7, 60, false), (panel.Object.Tag, panel.Object.Layer, panel.Depth, panel.Enabled));
        Assert.Equal(("はじめる", Mood.Angry, new Vector3(1, 2, 3), Color.Hex("#ff8000")), (panel.Title, panel.Mood, panel.Place, panel.Tint));
        Assert.Equal([3, 1, 2], panel.Numbers);
        Assert.Equal(["one", "", "three"], panel.Lines);
        Assert.Equal([(1, null), (2, "edge")], panel.Cells.Select(c => (c.Chip, c.Note)));
        // The list holds the abstract Step, so the exact types are checked before their own fields
        // are read.
        var wait = Assert.IsType<WaitStep>(panel.Steps[0]);
        var show = Assert.IsType<ShowStep>(panel.Steps[1]);
        Assert.Equal(("wait", 2.5f), (wait.Label, wait.Seconds));
        Assert.True(wait.Next == show && show.Next == wait && show.Target == icon);
        Assert.True(panel.Icon == icon && panel.Other == panel && panel.Data == data);
        Assert.Equal(("icon", false, new Vector2(20, 30)), (icon.Name, icon.Active, icon.Rect!.Size));
    }
}
