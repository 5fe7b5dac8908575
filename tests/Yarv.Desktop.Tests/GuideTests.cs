/*
 * Leads new players through the tutorial, whose progress is the number in
 * EventManager.TutorialState, from 0 up to AfterLessons. Some tests play from the opening and
 * choose a character; others use GoToLesson, which writes a status and restarts, so that a later
 * lesson can be tried alone. Hurry and TapInTime do the tapping where a panel may still be locked
 * or the next question isn't known beforehand. Several tests restart midway, since the status and
 * the choice have to outlast the session.
 */
using System;

namespace Yarv.Tests;

/// <summary>A new player's first minutes.</summary>
public sealed class GuideTests : GameTest
{
    const int AfterLessons = 210;
    const int Hinata = 1, Sota = 2;

    public GuideTests() => StartStatus = 0;

    static int Status => EventManager.TutorialState;

    [Fact]
    public void Who_needs_no_guide_still_chooses_whom_he_plays_and_is_left_alone_from_then_on()
    {
        Register("りく");
        Answer("かかえて、まず走る！");
        TapInTime("この子で はじめる！");
        Tap("いいえ");
        Until(static () =>
        {
            // The advice is tapped on its own label, again in each round, until the status reaches
            // 210.
            if (Texts().Find(static label => label.Text.StartsWith("ゆびを 右へ")) is { } advice)
                Tap(advice);
            return Status == AfterLessons;
        }, "the end of the advice");
        Assert.Equal(Sota, UserManager.I.MyUser.MainChara.DataSet.UserCharacter!.PlayerCharaId);
        GetFree();
        Assert.Equal(AfterLessons, Status);

        Start();
        ArriveInField();
        // Nothing visible marks an event that doesn't start, so it gets a hundred frames in which
        // it could.
        Frames(100);
        Assert.False(EventManager.I.IsPlayingVistrelEvent);
        Tap("売店");
        Read("お店");
        Frames(100);
        Assert.False(EventManager.I.IsPlayingVistrelEvent);
    }

    [Theory]
    [InlineData("かかえて、まず走る！", Sota)]
    [InlineData("まっすぐに、立てなおす！", Hinata)]
    public void Who_is_chosen_first_leads_the_party_also_after_a_second_thought(string answer, int pupil)
    {
        Register("ひなた");
        // The answer that leads to the other pupil is given first and then taken back. When Sota
        // is expected, Hinata is looked at first, so a choice that stuck at the first answer would
        // fail the test.
        var other = answer == "かかえて、まず走る！" ? "まっすぐに、立てなおす！" : "かかえて、まず走る！";
        Tap(other);         // too early: it may have been meant for the opening
        Answer(other);
        TapInTime("えらびなおす");
        Answer(answer);
        TapInTime("この子で はじめる！");
        Until(() => Status >= 10, "the end of the choice");
        Assert.Equal(pupil, UserManager.I.MyUser.MainChara.DataSet.UserCharacter!.PlayerCharaId);

        // The second start shows that the choice was stored and doesn't just live in the running
        // session.
        Start();
        Until(static () => Status >= 10, "the next start");
        Assert.Equal(pupil, UserManager.I.MyUserModel!.SelectCharacter.PlayerCharaId);
        Assert.DoesNotContain(Logged, IsFault);
    }

    /// <summary>He skips what he can, and plays nothing to its end.</summary>
    [Fact]
    public void Who_leaves_after_each_step_still_gets_to_the_end()
    {
        Register("ひなた");
        // Each round has to get beyond the status it began with. If the first ends at 10, the next
        // restarts there and waits for more than 10; the loop ends at 210 or above. A step that
        // can't be resumed shows up as a wait that runs out, with its status in the message.
        for (var reached = 0; reached < AfterLessons; reached = Status)
        {
            // Registering has already begun the first session, so the restart is left out at 0.
            if (reached > 0)
                Start();
            Until(() =>
            {
                Hurry();
                return Status > reached;
            }, $"what follows on {reached}");
        }

        Until(static () => !EventManager.I.IsPlayingVistrelEvent, "the end of the guide");
        GetFree();
        Assert.DoesNotContain(Logged, IsFault);
    }

    /// <summary>The button that leads back from the hats is dark there, and without a weapon the first fights would be long.</summary>
    [Fact]
    public void The_lesson_about_weapons_leads_to_no_hats_and_leaves_nobody_unarmed()
    {
        GoToLesson((int)TutorialStatus.ArriveIsland,
            static () => UIManager.I.FindPanel<PanelEventMask>() is { FocusMaskArea: { HitTest: false, Object.Active: true } }, "the finger that pulls a weapon");
        Tap("頭");
        // What must not appear can't be waited for, so every tap gets sixty frames before the
        // screen is looked at.
        Frames(60);
        Tap("はずす");
        Frames(60);
        Assert.False(Sees("はい"));
        Tap("入手順");
        Frames(60);
        Assert.False(Sees("見せるもの"));     // without any the finger would pull nothing
        var screen = UIManager.I.FindPanel<PanelEditCharacter>()!;
        Assert.Equal(PanelEditCharacter.TabType.Weapon, screen.ListViewType);
        Assert.NotNull(screen.Draft.Edited.Weapon);
    }

    /// <summary>A lesson that began behind him would wait for ever for a weapon to be pulled.</summary>
    [Fact]
    public void Who_leaves_the_equipment_before_its_lesson_begins_comes_back_to_the_field()
    {
        GoToLesson((int)TutorialStatus.ArriveIsland, static () => UIManager.I.FindPanel<PanelEditCharacter>() is { IsOpened: true }, "the equipment");
        // Makes sure that the equipment is left before the lesson has begun; otherwise the test
        // would prove nothing about that gap.
        Assert.False(EventManager.I.IsPlayingVistrelEvent);
        UIManager.I.FindPanel<PanelEditCharacter>()!.OnClickReturn();
        Until(static () => BattleSceneManager.IsValid && BattleSceneManager.I.IsPlaying && !ScreenTransitionManager.I.IsFading, "the field");
    }

    /// <summary>They have been counted since the start.</summary>
    [Fact]
    public void The_field_tells_of_new_abilities_as_soon_as_their_lesson_is_over()
    {
        GoToLesson((int)TutorialStatus.IslandNextDay, static () => BattleSceneManager.IsValid && BattleSceneManager.I.Panel is { IsOpened: true }, "the field");
        var abilities = BattleSceneManager.I.Panel.NewAbilityButton;
        // The badge has to be dark before the status changes, or its light afterwards wouldn't
        // show that the lesson's end caused it.
        Assert.False(abilities.BadgeImage.Object.Active);
        EventManager.I.Run(EventManager.I.UpdateTutorialState((int)TutorialStatus.GetSkill, null));
        Until(static () => Status == (int)TutorialStatus.GetSkill, "the end of the lesson");
        Assert.True(abilities.BadgeImage.Object.Active);
    }

    [Fact]
    public void The_free_machines_have_no_answer_that_leads_nowhere()
    {
        const int beforeCapsules = 50;
        GoToLesson(beforeCapsules, static () => Question() is { IsOpen: true }, "the question");
        Frames(60);
        Assert.False(Sees("いいえ"));
        Tap("うごかす！");
        Until(static () => Question() is not { IsOpen: true }, "the machines");
        // Kept for the comparison at the end: the warm capsules have to come on this very panel
        // and not on a newly opened one.
        var screen = UIManager.I.FindPanel<PanelDeveloping>();
        Read("あったまる");
        Until(static () =>
        {
            EventManager.I.OnClickEvent();
            return Texts().Exists(static label => label.Text.Contains("ほかほか"));
        }, "the warm capsules, on the same screen");
        Assert.Same(screen, UIManager.I.FindPanel<PanelDeveloping>());
        Until(static () => World.Find("CompleteNode") != null, "a capsule to open");
    }

    /// <summary>A new player with that status starts the game, and reads on until he has come there.</summary>
    void GoToLesson(int status, Func<bool> isThere, string place)
    {
        Register("ひなた");
        Read("きみなら");
        // The status is written while the opening is up and takes effect through the restart
        // below, which enters the guide at that lesson.
        EventManager.I.Run(EventManager.I.UpdateTutorialState(status, null));
        Until(() => Status == status, "the lesson's status");
        Start();
        Until(() =>
        {
            // Right after the start the managers may not exist yet, so both are asked for before
            // they are used. The click comes before the check, so the dialogue is read on until
            // the place is reached.
            if (EventManager.IsValid)
                EventManager.I.OnClickEvent();
            return UIManager.IsValid && isThere();
        }, place);
    }

    /// <summary>
    /// Null while there is no UI or no such panel. A wait for "not open" is therefore also met when
    /// the whole panel has gone.
    /// </summary>
    static DevelopingMachineBuyWindow? Question() => UIManager.IsValid && UIManager.I.FindPanel<PanelDeveloping>() is { } screen ? screen.BuyWindow : null;

    /// <summary>
    /// Makes one move per call and relies on being called again. The order matters: a free
    /// character choice comes first, then the offer of the guide is accepted, and only other
    /// questions get a no. With the last two swapped, an offer that also shows a no would be
    /// declined. If nothing is asked, the running event is skipped.
    /// </summary>
    static void Hurry()
    {
        if (!EventManager.IsValid)
            return;
        if (EventManager.I.CharacterSelectPanel is { InputLocker.IsLocked: false } choice)
        {
            choice.OnClickChoice(1);
            choice.OnClickOK();
        }
        else if (Sees("あんない"))
            Tap("はい");
        else if (Texts().Find(static label => label.Text == "いいえ") is { } no)
            Tap(no);
        else
            EventManager.I.OnClickSkipButton();
    }

    /// <summary>The character takes a moment to get ready.</summary>
    static void TapInTime(string text)
    {
        // The text can be read before the panel takes input, so the lock is awaited as well; a tap
        // in between could be lost.
        Read(text);
        Until(static () => EventManager.I.CharacterSelectPanel is { InputLocker.IsLocked: false }, "the character");
        Tap(text);
    }
}
