/*
 * Checks how the UI makes, opens, closes and releases the panels of a field while their loading
 * takes several frames. Each test asks for a panel, often more than once or with a contrary order
 * before it has arrived, and then lets frames pass. Whatever the order, there may be only one
 * panel of a kind, and a later close or release must win over an earlier request.
 */
namespace Yarv.Tests;

public sealed class FieldPanelTests : DialogTest
{
    public FieldPanelTests()
    {
        Store("PanelFood", Template<PanelFood>("PanelFood", AddParts));
        Store("PanelEvent", Template<PanelEventData>("PanelEvent", panel => panel.BossHpGaugeObject = Part<Image>(panel).Object));
    }

    [Fact]
    public void A_panel_of_the_field_is_made_once_and_goes_with_its_scene()
    {
        UI.OpenFoodPanel();
        // The second call comes while the first is still loading, and the third below when the
        // panel is open; neither may make another.
        UI.OpenFoodPanel();
        Until(() => UI.PanelFood is { IsOpened: true });
        var food = UI.PanelFood!;
        UI.OpenFoodPanel();
        Assert.Equal([food], UI.Panels);

        UI.CloseBottomPanels();
        Until(() => food.IsClosed);
        UI.ReleaseFoodPanel();
        // Releasing again when the panel is already gone must do no harm.
        UI.ReleaseFoodPanel();
        Assert.True(UI.PanelFood == null && UI.Panels.Count == 0);
    }

    [Fact]
    public void A_panel_that_was_closed_while_it_loads_does_not_open()
    {
        UI.OpenFoodPanel();
        // Comes before the panel has loaded. The panel still arrives, but the earlier wish to open
        // it no longer holds.
        UI.OnDead();
        Until(() => UI.PanelFood != null);
        // Gives the panel a few frames in which it could wrongly open.
        Frames(3);
        Assert.True(UI.PanelFood!.IsClosed);
    }

    [Fact]
    public void Whoever_asks_for_a_panel_hears_when_it_is_there_also_if_it_was_before()
    {
        Store("PanelTargetNavi", Template<PanelTargetNavi>("PanelTargetNavi", panel => panel.NaviRoot = (RectTransform)panel.Transform));
        var told = 0;
        UI.CreateTargetNavi(() => told++);
        UI.CreateTargetNavi(() => told++);
        Until(() => told == 2);

        // The panel exists by now, so no loading is left to trigger the callback, yet it must be
        // called all the same.
        UI.CreateTargetNavi(() => told++);
        Frames(20);
        Assert.Equal((3, 1), (told, UI.Panels.Count));
    }

    [Fact]
    public void A_panel_that_is_released_while_it_loads_never_comes()
    {
        UI.CreateEventPanel();
        UI.ReleaseEventPanel();
        // Time enough for a load that was not called off to deliver its panel.
        Frames(20);
        Assert.Empty(UI.Panels);

        // A release must not block later requests, so the same panel can be asked for again.
        UI.CreateEventPanel();
        Until(() => UI.PanelEvent != null);
    }

    /// <summary>
    /// Fills the parts of the food panel with as few objects as possible: one image, one label and
    /// one drawer serve many fields. A test that tells these parts apart would need separate ones.
    /// </summary>
    static void AddParts(PanelFood food)
    {
        var (image, text) = (Part<Image>(food), Part<Label>(food));
        food.PanelRoot = food.ContentsRoot = food.DragIconRoot = new SceneObject("drawer", food.Transform).MakeRect();
        food.NoneText = food.HintText = food.DetailRoot = food.PanelRoot.Object;
        food.HpGauge = food.SpGauge = Part<Gauge>(food);
        food.HpGauge.Bar = food.ProspectHpGauge = food.ProspectSpGauge = image;
        food.EnchantIconRoot = food.BuffUis = Part<EnchantIconRoot>(food);
        food.FoodName = food.HpHeal = food.HungerPoint = text;
        var hunger = food.HungryGauge = Part<HungryGauge>(food);
        (hunger.Bar, hunger.Prospect, hunger.FullHungryIcon, hunger.HungryText, hunger.HungryLabelText) = (image, image, image, text, text);
        var icon = food.ItemIconTemplate = Part<PanelFoodItemIcon>(food);
        (icon.IconRoot, icon.ChosenFrame) = (image.RectTransform, image.Object);
    }
}
