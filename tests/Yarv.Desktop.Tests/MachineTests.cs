/*
 * Opens the capsule machines from the icon in the field and checks what gives way to what on the
 * screen. One test plays the explanation and demands that the HUD and the arrows stay hidden until
 * the panel closes. The other starts a machine, and the balloon it then shows must go when the
 * window of stars opens.
 */
using System.Collections.Generic;
using System.Numerics;

namespace Yarv.Tests;

/// <summary>The capsule machines.</summary>
public sealed class MachineTests : GameTest
{
    [Fact]
    public void The_HUD_stays_away_after_their_explanation_until_they_close()
    {
        var panel = OpenMachines();
        panel.PlayMovieTutorial();
        Until(static () => EventManager.I.IsPlayingVistrelEvent, "the explanation");
        Until(static () =>
        {
            Tap(new Vector2(Screen.Width / 2, Screen.Height / 2));
            Frames(10);
            return !EventManager.I.IsPlayingVistrelEvent;
        }, "its end");
        // A HUD that came back too early would need some frames to show itself, so the check
        // waits.
        Frames(60);
        Assert.True(BattleSceneManager.I.Panel.IsClosed);
        Assert.Equal(0, UIManager.I.PanelTargetNavi!.MyCanvasGroup.Alpha);

        panel.Close();
        Until(static () => IsInField && UIManager.I.PanelTargetNavi!.MyCanvasGroup.Alpha == 1, "HUD and arrows");
    }

    [Fact]
    public void How_far_a_capsule_is_makes_way_for_the_window_of_stars()
    {
        var panel = OpenMachines();
        List<DevelopingNode> places = [];
        panel.GetAll(Scope.Children, places, activeOnly: true);
        // Find gives null if no active place has a core, and the tap on its button would then
        // throw.
        var capsule = places.Find(static place => place.Machine.HasCore)!;

        Tap(PlaceOf(capsule.Button));
        Tap("うごかす！");
        Until(() => capsule.Machine.HasCoreMachine && !panel.BuyWindow.Object.Active, "the machine");
        Until(() =>
        {
            // Taps anew at each turn, as a single tap may come before the capsule can answer it.
            Tap(PlaceOf(capsule.Button));
            return panel.InfoBalloon.Object.Active;
        }, "how far it is");

        Tap(PlaceOf(panel.StarCapsuleButton));
        Read("あと7日にもどります");
        Assert.False(panel.InfoBalloon.Object.Active);
    }

    static PanelDeveloping OpenMachines()
    {
        Register("ひなた");
        ArriveInField();
        Tap(PlaceOf(BattleSceneManager.I.Panel.DevelopingIcon));
        Until(static () => UIManager.I.FindPanel<PanelDeveloping>() is { IsOpened: true }, "the machines");
        return UIManager.I.FindPanel<PanelDeveloping>()!;
    }
}
