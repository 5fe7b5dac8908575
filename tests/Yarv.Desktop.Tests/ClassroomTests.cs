/*
 * Takes a registered player from the field through the party screen into the classroom and out
 * again with the back key, then checks that nothing is still held and no fault was logged.
 */
namespace Yarv.Tests;

public sealed class ClassroomTests : GameTest
{
    [Fact]
    public void The_back_key_leads_from_the_classroom_to_the_field()
    {
        Register("ひなた");
        ArriveInField();
        BattleSceneManager.I.OnClickMove(SchoolSceneState.PartyEdit, force: true);
        Until(static () => Shows<PanelParty>(), "the party's place");
        UIManager.I.FindPanel<PanelParty>()!.OnClickClassroom();
        Until(static () => Shows<PanelArea>(), "the classroom");
        UIManager.I.OnBackKey();
        Read("フィールドに戻りますか？");
        Tap("はい");
        ArriveInField();
        Frames(100);
        Assert.Equal("", EventTests.WhatIsHeld());
        Assert.DoesNotContain(Logged, IsFault);
    }

    /// <summary>
    /// Requires the fade to be over as well, because an opened panel alone doesn't mean that the
    /// screen change has finished.
    /// </summary>
    static bool Shows<T>() where T : PanelBase =>
        UIManager.IsValid && UIManager.I.FindPanel<T>() is { IsOpened: true } && ScreenTransitionManager.I is { IsOpendDefaultPanel: false, IsFading: false };
}
