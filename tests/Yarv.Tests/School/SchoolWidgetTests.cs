/*
 * Checks the small controls by which a player enters or leaves places of the school: the button of
 * an area, the menu of a safe field and its buttons for changing scene. A TestField serves as the
 * running scene and collects in Asked what was requested of it, so the tests count its entries.
 */
namespace Yarv.Tests;

public sealed class SchoolWidgetTests : PanelTest
{
    readonly TestField field = new();

    public SchoolWidgetTests()
    {
        IBattleScene.Running = field;
        UserManager.CreateObject();
        Store("QuestDoorButton", Template<PanelAreaButton>("QuestDoorButton", panel => panel.Button = Part<YarvButton>(panel)));
    }

    public override void Dispose()
    {
        IBattleScene.Running = null;
        base.Dispose();
    }

    [Theory]
    [InlineData(false, 1)]
    [InlineData(true, 0)]
    public void A_place_has_one_button_while_the_player_is_there(bool leavesDuringLoad, int buttons)
    {
        var button = new AreaButton(() => field.Asked.Add("clicked"));
        button.Show();
        button.Show();
        // No frame has passed since Show, so the button is still being loaded and must not appear
        // afterwards.
        if (leavesDuringLoad)
            button.Dispose();
        // For an expected count of 0 the wait below would be over at once; these frames give a
        // late or second button the chance to appear.
        Frames(20);
        Until(() => UI.Panels.Count == buttons);
        if (UI.FindPanel<PanelAreaButton>() is { } shown)
            shown.Button.OnClick.Invoke();
        Assert.Equal(buttons, field.Asked.Count);

        button.Dispose();
        Assert.Empty(UI.Panels);
    }

    [Fact]
    public void The_menu_of_a_safe_field_stays_when_it_opens_again_before_it_is_gone()
    {
        var menu = new SceneObject("menu").Add<RestRoomMenu>();
        menu.OnStartClose(0.2f);
        // Opening has to call off the pending close. The second half of the test shows that 20
        // frames are enough for a close of 0.2 seconds to switch the menu off.
        menu.OnStartOpen();
        Frames(20);
        Assert.True(menu.Object.Active);

        menu.OnStartClose(0.2f);
        Frames(20);
        Assert.False(menu.Object.Active);
    }

    [Theory]
    [InlineData(true, false, 1)]
    [InlineData(false, false, 0)]
    [InlineData(true, true, 0)]
    public void Nobody_leaves_the_field_in_the_middle_of_something(bool standsStill, bool isLocked, int moves)
    {
        field.StandsStill = standsStill;
        // Without a lock this is null, which a using declaration accepts; otherwise the lock is
        // released when the test ends.
        using var hold = isLocked ? InputManager.I.Lock(this) : null;
        var way = new SceneObject("way").Add<SchoolSceneChangeButton>();
        way.TargetState = SchoolSceneState.Craft;
        new SceneObject("menu").Add<RestRoomMenu>().OnClickSceneChangeButton(way);
        Assert.Equal(moves, field.Asked.Count);
    }
}
