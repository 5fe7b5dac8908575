/*
 * Walks through the panels of the school and back to the field, once by the buttons and once by
 * the back key. EnterSchool leads into the party panel, and Go then moves from place to place,
 * each time waiting until a change is possible and the new panel stands open. ComeBack ends both
 * walks and demands a free player and a log without faults.
 */
using System;

namespace Yarv.Tests;

/// <summary>The places of the school, each of which takes the screen for itself and gives it back.</summary>
public sealed class PlaceTests : GameTest
{
    static readonly int[] Explanations = [52000301, 52000302];

    [Fact]
    public void A_walk_through_the_places_of_the_school_ends_in_the_field_as_it_was()
    {
        EnterSchool();
        // Noted as already seen, so that the explanations don't come between the taps.
        foreach (var story in Explanations)
            EventManager.I.ForceSetVistrelHistoryCash(story, true);
        Tap("ラッシュ");
        Await<PanelBossRush>();
        Go<PanelGacha>(SchoolSceneState.Gacha);
        Go<PanelCraftRoom>(SchoolSceneState.Craft);
        Go<PanelParty>(SchoolSceneState.PartyEdit);

        SchoolSceneManager.I.OnClickMove(SchoolSceneState.Schoolyard);
        ComeBack();
        Type[] places = [typeof(PanelParty), typeof(PanelBossRush), typeof(PanelGacha), typeof(PanelCraftRoom)];
        // IndexOf gives -1 for any other type, so only these four panels must be gone.
        Assert.DoesNotContain(UIManager.I.Panels, panel => Array.IndexOf(places, panel.GetType()) >= 0);
    }

    [Fact]
    public void The_back_key_leads_from_the_classroom_to_the_field()
    {
        EnterSchool();
        UIManager.I.FindPanel<PanelParty>()!.OnClickClassroom();
        Await<PanelArea>();
        UIManager.I.OnBackKey();
        Read("フィールドに戻りますか？");
        Tap("はい");
        ComeBack();
    }

    static void EnterSchool()
    {
        Register("ひなた");
        ArriveInField();
        BattleSceneManager.I.OnClickMove(SchoolSceneState.PartyEdit, force: true);
        Await<PanelParty>();
    }

    void ComeBack()
    {
        GetFree();
        Assert.DoesNotContain(Logged, IsFault);
    }

    static void Go<T>(SchoolSceneState place) where T : PanelBase
    {
        // A move asked for while the last change still runs might be lost.
        Until(static () => SchoolSceneManager.I.IsChangePossible, "leave to go on");
        SchoolSceneManager.I.OnClickMove(place);
        Await<T>();
    }

    /// <summary>
    /// An open panel alone isn't enough: the transition must be over as well, or the next tap would
    /// meet the fade.
    /// </summary>
    static void Await<T>() where T : PanelBase => Until(
        static () => UIManager.IsValid && UIManager.I.FindPanel<T>() is { IsOpened: true }
            && ScreenTransitionManager.I is { IsOpendDefaultPanel: false, IsFading: false }, typeof(T).Name);
}
