namespace Yarv.Tests;

public sealed class FieldPanelTests : DialogTest
{
    public FieldPanelTests()
    {
        Store("PanelFood", Template<PanelFood>("PanelFood", food =>
        {
            food.PanelRoot = new SceneObject("drawer", food.Transform).MakeRect();
            food.NoneText = food.PanelRoot.Object;
            food.HpGauge = food.SpGauge = Part<Gauge>(food);
            food.HpGauge.Bar = Part<Image>(food);
        }));
        Store("PanelChat", Template<PanelChat>("PanelChat", chat => chat.PanelRoot = new SceneObject("drawer", chat.Transform).MakeRect()));
    }

    [Fact]
    public void A_panel_of_the_field_is_made_once_and_goes_with_its_scene()
    {
        UI.OpenFoodPanel();
        UI.OpenFoodPanel();
        Until(() => UI.PanelFood is { IsOpened: true });
        var food = UI.PanelFood!;
        UI.OpenFoodPanel();
        Assert.Equal([food], UI.Panels);

        UI.CloseBottomPanels();
        Until(() => food.IsClosed);
        UI.ReleaseFoodPanel();
        UI.ReleaseFoodPanel();
        Assert.True(UI.PanelFood == null && UI.Panels.Count == 0);
    }

    [Fact]
    public void A_panel_that_was_closed_while_it_loads_does_not_open()
    {
        UI.OpenFoodPanel();
        UI.OnDead();
        Until(() => UI.PanelFood != null);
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

        UI.CreateTargetNavi(() => told++);
        Frames(20);
        Assert.Equal((3, 1), (told, UI.Panels.Count));
    }

    [Fact]
    public void A_panel_that_is_released_while_it_loads_never_comes()
    {
        UI.CreateChatPanel();
        UI.ReleaseChatPanel();
        Frames(20);
        Assert.Empty(UI.Panels);

        UI.CreateChatPanel();
        Until(() => UI.PanelChat != null);
    }
}
