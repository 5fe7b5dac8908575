/*
 * Plays talks in the running game and checks how they turn pages, end, and hand the field back.
 * Each test registers a player, arrives in the field and starts a talk by its id. Until then
 * repeats taps or clicks, frame after frame, while a condition on the talk's panel doesn't hold.
 * Some tests call the panel's OnClick directly, others send real presses through Input, where the
 * place and the length of a touch matter. GetFree at the end of a test proves that the player can
 * act again.
 */
using System;
using System.Numerics;
using Yarv.WebAPI.Model;

namespace Yarv.Tests;

/// <summary>The first chapter's talks over the real field. However one ends, the field is as it was.</summary>
public sealed class TalkTests : GameTest
{
    const int Thanks = 10011, Scene = 10030;

    static readonly int[] FirstChapter =
        [Thanks, 10020, 10021, Scene, 10031, 10032, 10033, 10041, 10050, 10051, 10052, 10053, 20011, 30011, 40011, 60010, 60011, 70011, 80011, 90010, 90011];

    public TalkTests() => StartPlace = (101, 60, 8);

    static TalkManager Talks => TalkManager.I;

    [Fact]
    public void Every_talk_is_told_to_its_end()
    {
        Register("ひなた");
        ArriveInField();
        foreach (var id in FirstChapter)
        {
            // Counted rather than noted as a flag, so that an end told twice fails the check for
            // exactly 1 below.
            var ends = 0;
            Talks.StartStory(id, () => ends++);
            Assert.True(Talks.IsPlayingStory, $"talk {id}");
            Until(() =>
            {
                // The pattern only tests the reference, while != goes through an operator that the
                // panel's type may define. Both must hold before the click.
                if (Talks.Panel is { } panel && panel != null)
                    panel.OnClick();
                if (Texts().Find(static label => label.Text.Contains("おぼえた！")).Alive() is { } lesson)
                    Tap(lesson);
                // A question isn't answered by clicks on the panel, so it gets its はい. The wait
                // for it to vanish keeps the next round from answering the same one again.
                if (Sees("ますか？"))
                {
                    Tap("はい");
                    Until(static () => !Sees("ますか？"), "the question's end");
                }

                return ends > 0;
            }, $"the end of talk {id}");
            Assert.Equal(1, ends);
        }

        GetFree();
        Assert.DoesNotContain(Logged, IsFault);
    }

    [Fact]
    public void Blows_that_go_on_when_somebody_speaks_dont_turn_any_page()
    {
        Register("ひなた");
        ArriveInField();
        // The talk has to begin in the middle of a blow, so the ground is tapped until the
        // character really is in its attack state.
        Until(static () =>
        {
            Tap(new Vector2(Screen.Width / 3, Screen.Height / 6));        // the ground
            return UserManager.I.MyUser.MainChara.CurrentStateType == CharacterStateType.NormalAttack;
        }, "a blow");
        Talks.StartStory(Scene);
        ReadTo(1);
        // Twelve taps 10 frames apart cover 120 frames, and the first line must still stand after
        // them. Only after 60 frames without a tap do further ones count.
        TapOn(12);
        Assert.Equal(1, Talks.Panel!.TalkEventController.NowTalkNum);
        Frames(60);
        TapOn(12);
        Assert.InRange(Talks.Panel!.TalkEventController.NowTalkNum, 2, 12);
    }

    [Fact]
    public void Who_doesnt_fight_turns_the_first_page_as_quickly_as_he_taps()
    {
        Register("ひなた");
        ArriveInField();
        Talks.StartStory(Scene);
        ReadTo(1);
        TapOn(3);
        Assert.InRange(Talks.Panel!.TalkEventController.NowTalkNum, 2, 3);
    }

    /// <summary>Newcomers tap there. A drag only looks back.</summary>
    [Fact]
    public void Taps_on_earlier_lines_lead_on()
    {
        Register("ひなた");
        ArriveInField();
        Talks.StartStory(Scene);
        Until(static () =>
        {
            Stroke(0);
            return Talks.Panel is { TalkEventController.NowTalkNum: > 3 };
        }, "the fourth line");
        Frames(60);     // it has been written to its end
        // The line reached is remembered: a drag must leave it as it is, and the tap after that
        // must raise it.
        var told = Talks.Panel!.TalkEventController.NowTalkNum;
        Stroke(0.1f);
        Frames(60);
        Assert.Equal(told, Talks.Panel.TalkEventController.NowTalkNum);
        Stroke(0);
        Until(() => Talks.Panel.TalkEventController.NowTalkNum > told, "the next line");

        // On the front board, up by that share of the stage.
        static void Stroke(float up)
        {
            var place = new Vector2(Screen.Width / 2, Screen.Height / 4);
            // Press, move and release are 3 frames apart, so that the game meets each of them in
            // frames of its own. With up at 0 the finger stays in its place, which makes the
            // stroke a tap; 0.1 drags it by a tenth of the screen's height.
            Input.Press(0, place);
            Frames(3);
            place.Y += up * Screen.Height;
            Input.Move(0, place);
            Frames(3);
            Input.Release(0, place);
            Frames(3);
        }
    }

    /// <summary>He taps three times a second, and where a talk ends the HUD comes back under his finger.</summary>
    [Fact]
    public void A_tap_too_many_opens_nothing()
    {
        Register("ひなた");
        ArriveInField();
        // The place is looked up before the talk starts, while the label is on the screen, and
        // stays the same for every tap.
        var place = PlaceOf(Texts().Find(static label => label.Text == "ガチャ")!);
        var ends = 0;
        Talks.StartStory(Thanks, () => ends++);
        Until(() =>
        {
            TapOn();
            return ends > 0;
        }, "the end");
        // This tap comes right after the end and must not start a fade, even 60 frames later. The
        // same tap then does start one, which proves that the place was right and only the moment
        // was wrong.
        TapOn();
        Frames(60);
        Assert.True(IsInField && !ScreenTransitionManager.I.IsFading);
        TapOn();
        Until(static () => ScreenTransitionManager.I.IsFading, "the way there");

        void TapOn()
        {
            // One tap takes 3 + 17 = 20 frames, a third of a second at 60 frames a second.
            Input.Press(0, place);
            Frames(3);
            Input.Release(0, place);
            Frames(17);
        }
    }

    [Fact]
    public void A_missing_film_keeps_nobody_waiting()
    {
        Register("ひなた");
        ArriveInField();
        Talks.StartStory(Scene);
        Until(static () => Talks.Panel is { IsOpened: true }, "the stage");
        // The routine has to finish by itself although there is no film of that name, and no film
        // panel may be left behind.
        Until(Talks.Panel!.Run(Talks.Panel.PlayMovie("nothing")));
        Assert.Null(UIManager.I.FindPanel<PanelMovie>());
    }

    [Fact]
    public void A_skip_that_is_cut_off_gives_the_light_back()
    {
        Register("ひなた");
        ArriveInField();
        Talks.StartStory(Scene);
        // Reset is called again in each round until the skip has begun, since the panel may not be
        // there yet or may not take the first call.
        Until(static () =>
        {
            if (Talks.Panel is { } panel && panel != null)
                panel.Reset();
            return Talks.Panel is { TalkEventController.IsSkip: true };
        }, "the skip");
        // The cut comes while the skip is still under way. Afterwards neither the default panel of
        // the transition nor a fade may remain.
        Talks.InterruptPlayingTalk();
        Until(static () => ScreenTransitionManager.I is { IsOpendDefaultPanel: false, IsFading: false }, "the light");
    }

    /// <summary>
    /// Waits without tapping, for exactly this line. A talk that is already past it would never
    /// meet the condition.
    /// </summary>
    static void ReadTo(int line) => Until(() => Talks.Panel is { } panel && panel.TalkEventController.NowTalkNum == line, $"line {line}");

    /// <summary>
    /// Needs an open panel. The 10 frames after each click are part of what the tests measure.
    /// </summary>
    static void TapOn(int times)
    {
        for (var tap = 0; tap < times; tap++)
        {
            Talks.Panel!.OnClick();
            Frames(10);
        }
    }

    /// <summary>
    /// Three ways to end a talk are tried at four moments of it, twelve talks in all, and each must
    /// leave the player free. The steps are ordered by how far the talk has come, from the mere
    /// request to people on the stage.
    /// </summary>
    [Fact]
    public void Whatever_ends_a_talk_the_player_gets_everything_back()
    {
        (string Name, Func<bool> IsReached)[] steps =
        [
            ("the request", static () => Talks.IsPlayingStory),
            ("the stage", static () => Talks.Panel is { } panel && panel != null),
            ("the first line", static () => Talks.Panel is { IsClickable: true }),
            ("people", static () =>
            {
                if (Talks.Panel is { } panel && panel != null)
                    panel.OnClick();
                return Talks.Panel is { PopingCharas: > 0 };
            }),
        ];
        (string Name, Action End)[] ends =
        [
            ("a new stage", BattleSceneManager.RefreshStage),
            ("a cut", static () => Talks.InterruptPlayingTalk()),
            ("a skip", static () => Until(() =>
            {
                if (Talks.Panel is { } panel && panel != null)
                    panel.Reset();
                return !Talks.IsPlayingStory;
            }, "the end of the skip")),
        ];
        // One player goes through all twelve talks, so whatever one of them leaves behind also
        // meets the next.
        Register("ひなた");
        ArriveInField();
        foreach (var end in ends)
            foreach (var step in steps)
            {
                Talks.StartStory(Scene);
                Until(step.IsReached, step.Name);
                end.End();
                Until(static () => !Talks.IsPlayingStory, $"{end.Name} at {step.Name}");
                // The text names the end and the step, for example "a cut at people:", so that a
                // failure tells which of the twelve it was.
                GetFree($"{end.Name} at {step.Name}:");
            }
    }
}
