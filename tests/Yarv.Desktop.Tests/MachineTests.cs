using System.Collections.Generic;

namespace Yarv.Tests;

/// <summary>The capsule machines.</summary>
public sealed class MachineTests : GameTest
{
    [Fact]
    public void How_far_a_capsule_is_makes_way_for_the_window_of_stars()
    {
        Register("ひなた");
        ArriveInField();
        Tap(PlaceOf(BattleSceneManager.I.Panel.DevelopingIcon));
        Until(static () => UIManager.I.FindPanel<PanelDeveloping>() is { IsOpened: true }, "the machines");
        var panel = UIManager.I.FindPanel<PanelDeveloping>()!;
        List<DevelopingNode> places = [];
        panel.GetAll(Scope.Children, places, activeOnly: true);
        var capsule = places.Find(static place => place.Machine.HasCore)!;

        Tap(PlaceOf(capsule.Button));
        Tap("うごかす！");
        Until(() => capsule.Machine.HasCoreMachine && !panel.BuyWindow.Object.Active, "the machine");
        Until(() =>
        {
            Tap(PlaceOf(capsule.Button));
            return panel.InfoBalloon.Object.Active;
        }, "how far it is");

        Tap(PlaceOf(panel.StarCapsuleButton));
        Read("あと7日にもどります");
        Assert.False(panel.InfoBalloon.Object.Active);
    }
}
