/*
 * Checks toggles, sliders, scrollbars and dropdowns by taps, by assignments and by copying a
 * template. Listeners write what they hear to Told, and Expect compares what has gathered there
 * since the Expect before it, so an empty string means that nothing was told in between.
 */
using System.Collections.Generic;

public class ControlTests : PointerTest
{
    [Fact]
    public void A_toggle_tells_of_every_change_and_shows_its_state()
    {
        var toggle = Add<HitArea>("toggle", new Rect(0, 0, 100, 50)).Add<Toggle>();
        toggle.OnLook = Add<Image>("on", default, toggle.Transform).Object;
        toggle.OnChanged.Add(on => Told.Add(on.ToString()));
        Tap(50, 25);
        // The tap has already switched it on, so this tells nothing.
        toggle.On = true;
        toggle.On = false;
        Expect("True, False");
        Assert.False(toggle.OnLook.Active);

        toggle.Add<AlphaGroup>().Interactable = false;
        Frame();
        Tap(50, 25);
        Expect("");
    }

    [Fact]
    public void A_slider_tells_of_changes_by_hand_by_code_and_by_range()
    {
        var slider = Add<HitArea>("slider", new Rect(100, 0, 200, 50)).Add<Slider>();
        slider.OnChanged.Add(value => Told.Add(value.ToString("0.##")));
        Press(150, 25);
        Move(900, 500);
        Release(900, 500);
        slider.Value = 0.5f;
        slider.Maximum = 0.4f;
        // The press lies 50 into a width of 200, which is 0.25, and the move past the end gives 1.
        // The release adds nothing, and the lower maximum pulls 0.5 down to 0.4.
        Expect("0.25, 1, 0.5, 0.4");

        slider.Maximum = 3;
        slider.WholeNumbers = true;
        slider.Value = 7;
        slider.Minimum = 5;
        // Raising the maximum changes no value. Then 0.4 is rounded to 0, 7 is cut to 3, and a
        // minimum above the maximum wins with 5.
        Expect("0, 3, 5");
    }

    /// <summary>
    /// The steps include both ends: 5 of them stand a quarter apart, so 0.3 goes to 0.25, while 2
    /// leave only 0 and 1. With 0 or 1 the bar moves freely, and NaN becomes 0.
    /// </summary>
    [Theory]
    [InlineData(0, 0.3f, 0.3f)]
    [InlineData(1, 0.3f, 0.3f)]
    [InlineData(2, 0.3f, 0)]
    [InlineData(5, 0.3f, 0.25f)]
    [InlineData(0, float.NaN, 0)]
    public void A_scrollbar_stands_on_its_steps(int steps, float value, float expected)
    {
        var bar = Add<HitArea>("bar", new Rect(0, 0, 10, 200)).Add<Scrollbar>();
        (bar.Steps, bar.Value) = (steps, value);
        Assert.Equal(expected, bar.Value);
    }

    [Fact]
    public void A_dropdown_opens_above_its_canvas_and_a_press_beside_it_closes_it()
    {
        var dropdown = Add<HitArea>("dropdown", new Rect(100, 100, 100, 30)).Add<Dropdown>();
        dropdown.Options = ["a", "b", "c"];
        var list = Add<HitArea>("list", new Rect(0, 30, 100, 90), dropdown.Transform);
        list.Add<ColumnLayout>();
        dropdown.Row = Add<HitArea>("row", new Rect(0, 0, 100, 30), list.Transform).Add<DropdownRow>();
        dropdown.List = list.Object;
        list.Object.Active = false;
        // Comes later in the tree and covers the list from 140 down, so the tap at 175 reaches a
        // row only if the open list lies above it. That tap is 45 into the list, in the second row
        // of 30, index 1.
        Add<HitArea>("over it", new Rect(0, 140, 576, 500));
        dropdown.OnChanged.Add(value => Told.Add(value.ToString()));

        Tap(150, 115);
        Assert.True(dropdown.IsOpen);
        Tap(150, 175);
        Expect("1");
        Assert.False(dropdown.IsOpen);

        Tap(150, 115);
        Tap(400, 900);
        Expect("");
        Assert.False(dropdown.IsOpen);
        dropdown.Options = [];
        Expect("0");
        Assert.Empty(Logged);
    }

    [Fact]
    public void Controls_come_back_from_a_template_as_they_were()
    {
        var template = SceneObject.Template("panel");
        var slider = new SceneObject("slider", template.Transform).Add<Slider>();
        (slider.Minimum, slider.Maximum, slider.WholeNumbers, slider.Value) = (30, 60, true, 45);
        var field = new SceneObject("field", template.Transform).Add<InputField>();
        field.Label = new SceneObject("text", field.Transform).Add<Label>();
        (field.Text, field.CharacterLimit) = ("ひなた", 10);
        var drop = new SceneObject("dropdown", template.Transform).Add<Dropdown>();
        (drop.Options, drop.Value) = (new List<string> { "a", "b" }, 1);

        var toggle = new SceneObject("toggle", template.Transform).Add<Toggle>();
        toggle.OnChanged.Bind(template.Add<SetUp>().Tell);
        toggle.On = true;
        Expect("");

        var copy = EngineObject.Instantiate(template, Canvas.Transform);
        Expect("toggle is False");
        // The value must not be cut to a new slider's range of 0 to 1 before the copy has its own.
        Assert.Equal(45, copy.Get<Slider>(Scope.Children)!.Value);
        Assert.Equal("ひなた", copy.Get<InputField>(Scope.Children)!.Text);
        Assert.Equal("ひなた", copy.Get<Label>(Scope.Children)!.Text);
        Assert.Equal(1, copy.Get<Dropdown>(Scope.Children)!.Value);
        Assert.Empty(Logged);
    }

    /// <summary>Sets a control inside its own creation, before the control's.</summary>
    sealed class SetUp : PointerProbe
    {
        public void Tell(bool on) => Told.Add($"toggle is {on}");

        protected override void OnCreated() => Get<Toggle>(Scope.Children)!.On = false;
    }
}
