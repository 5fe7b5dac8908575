/*
 * Checks what EngineObject.Instantiate carries from a source to its copy, when the copy's hooks
 * run, and how bindings and messages reach components. Stored members are copied deeply and
 * references within the source lead into the copy, while a data asset outside it is shared. Hooks
 * are read from the static Probe.Calls, which the constructor clears before each test. Templates
 * and what hangs below them run no hooks, so the recorded calls come from copies.
 */
using System;
using System.Numerics;

public class CopyTests : EngineTest
{
    public CopyTests() => Probe.Calls.Clear();

    [Fact]
    public void A_copy_has_all_fields_and_points_into_itself()
    {
        var data = new Table();
        var source = Samples.Panel(data);
        // Running is not marked Stored, so the copy has to begin at 0 instead of 3.
        source.Running = 3;

        var copy = EngineObject.Instantiate(source);

        Assert.Equal("panel(Clone)", copy.Name);
        Samples.Check(copy, data);
        // Check compares values and links and would also pass if the copy shared its lists with
        // the source, so the instances are compared here.
        Assert.NotSame(source.Steps[0], copy.Steps[0]);
        Assert.NotSame(source.Numbers, copy.Numbers);
        Assert.Equal(0, copy.Running);
    }

    [Fact]
    public void A_property_is_copied_also_where_it_overrides_one_that_isnt_stored()
    {
        var lamp = SceneObject.Template("lamp").Add<DeskLamp>();
        // IsOn starts as true, so false in the copy can only come from the stored value.
        lamp.IsOn = false;
        Assert.False(EngineObject.Instantiate(lamp).IsOn);
    }

    [Fact]
    public void Bindings_reach_the_copy_and_listeners_stay_behind()
    {
        var source = Samples.Panel(null);
        source.Closed.Add(() => source.Heard += "listener ");
        var copy = EngineObject.Instantiate(source);
        copy.Closed.Invoke();
        copy.Chosen.Invoke(7);
        // The five bindings of Closed come first, in the order they were bound, then the two of
        // Chosen, where OnClose ignores the 7. Nothing in source.Heard means the bindings now call
        // the copy.
        Assert.Equal("closed 4 Angry hint icon 7 closed ", copy.Heard);
        Assert.Equal("", source.Heard);
        source.Closed.Invoke();
        Assert.EndsWith("listener ", source.Heard);
    }

    [Fact]
    public void Only_methods_of_components_can_be_bound() =>
        Assert.Throws<ArgumentException>(() => new UiEvent().Bind(() => Probe.Calls.Clear()));

    [Fact]
    public void Hooks_run_parents_first_when_the_copy_has_its_place()
    {
        var template = SceneObject.Template("a");
        template.Add<Probe>();
        new SceneObject("b", template.Transform).Add<Probe>();
        new SceneObject("c", template.Transform) { Active = false }.Add<Probe>();
        var placed = template.Add<PlaceProbe>();
        var parent = new SceneObject("parent");
        parent.Transform.Position = Vector3.UnitX;

        var copy = EngineObject.Instantiate(placed, new Vector3(3, 0, 0), Rotations.AboutZ(90), parent.Transform);

        // All objects are created before the first is enabled, parents before children. The
        // inactive "c" is created but not enabled.
        Assert.Equal(["a(Clone) created", "b created", "c created", "a(Clone) enabled", "b enabled"], Probe.Calls);
        Assert.Equal("parent (3, 0, 0)", copy.Seen);
        // The given position is in the world: 3 less the parent's 1 leaves 2. Seen, taken during
        // OnCreated, shows that parent and place were set before the hook ran.
        Assert.Equal(new Vector3(2, 0, 0), copy.Transform.LocalPosition);
        Assert.Same(copy.Object, parent.Transform.Child(0).Object);
    }

    [Fact]
    public void An_inactive_template_gives_an_inactive_copy()
    {
        var template = SceneObject.Template("a");
        template.Add<Probe>();
        template.Active = false;
        var copy = EngineObject.Instantiate(template);
        Frame();
        // Being inactive holds back only the enabling, which follows as soon as Active is set.
        Assert.Equal(["a(Clone) created"], Probe.Calls);
        copy.Active = true;
        Assert.Equal("a(Clone) enabled", Probe.Calls[^1]);
        Assert.Same(copy, World.Find("a(Clone)"));
    }

    [Fact]
    public void A_rectangle_keeps_its_anchors_below_another_parent()
    {
        var template = SceneObject.Template("header");
        var rect = template.MakeRect();
        rect.AnchorMin = new Vector2(0, 1);
        rect.AnchorMax = Vector2.One;
        rect.SizeDelta = new Vector2(-40, 80);
        // The uneven numbers are compared exactly below, so the anchored position has to be copied
        // as it is; working it back from LocalPosition could round it.
        rect.AnchoredPosition = new Vector2(0.1f, -40.3f);
        // Depth has no part in the anchors and has to be carried over separately.
        rect.LocalPosition += new Vector3(0, 0, 5);
        var screen = new SceneObject("screen").MakeRect();
        screen.SizeDelta = new Vector2(576, 1024);

        var copy = EngineObject.Instantiate(rect, screen);

        Assert.Equal(new Vector2(536, 80), copy.Size);
        Assert.Equal(rect.AnchoredPosition, copy.AnchoredPosition);
        Assert.Equal(5, copy.LocalPosition.Z);
    }

    [Fact]
    public void A_copy_placed_in_a_template_stays_silent()
    {
        var part = SceneObject.Template("part");
        part.Add<Probe>();
        var whole = SceneObject.Template("whole");
        var copy = EngineObject.Instantiate(part, whole.Transform);
        Assert.True(copy.IsTemplate);
        Assert.Empty(Probe.Calls);
        EngineObject.Instantiate(whole);
        // Only the top object of a copy gets "(Clone)" added, so the part keeps the name from its
        // first copy and doesn't gain a second suffix.
        Assert.Equal(["part(Clone) created", "part(Clone) enabled"], Probe.Calls);
    }

    [Fact]
    public void A_message_reaches_every_component_that_has_the_method()
    {
        var panel = new SceneObject("a").Add<Panel>();
        var second = panel.Add<Panel>();
        panel.Object.Send("OnChoose", 3);
        panel.Object.Send("OnText", "x");
        // OnClose takes no argument, so the 1 is dropped. A name that no component knows, as
        // below, leaves one log entry and doesn't throw.
        panel.Object.Send("OnClose", 1);
        Assert.Equal("3 x closed ", panel.Heard);
        Assert.Equal(panel.Heard, second.Heard);
        panel.Object.Send("OnNothing");
        Assert.Single(Logged);
    }

    sealed class PlaceProbe : Component
    {
        public string Seen { get; private set; } = "";

        /// <summary>
        /// Needs a parent at the time of creation, or reading its name would throw.
        /// </summary>
        protected override void OnCreated()
        {
            var p = Transform.Position;
            Seen = $"{Transform.Parent!.Name} ({p.X:0}, {p.Y:0}, {p.Z:0})";
        }
    }

    abstract class Lamp : Component
    {
        public abstract bool IsOn { get; set; }
    }

    sealed class DeskLamp : Lamp
    {
        /// <summary>
        /// Only the override is marked Stored, not the abstract property, so the mark has to be
        /// found on the derived class.
        /// </summary>
        [Stored] public override bool IsOn { get; set; } = true;
    }
}
