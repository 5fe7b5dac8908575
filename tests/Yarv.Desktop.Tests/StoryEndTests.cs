/*
 * Starts each story found in the world's folders, skips it or cuts it off at several points, and
 * compares the field with what it was before the first one. Begin registers and takes State as a
 * text; after each case Stop ends what still runs and closes screens, GetFree waits for the
 * player, and State is taken again. One game serves all cases of a test, so anything left behind
 * by a story would meet the next one too.
 */
using System.Collections.Generic;
using System.IO;
using System.Linq;

namespace Yarv.Tests;

/// <summary>Each talk and event of the world, left on its way. The field is as it was.</summary>
public sealed class StoryEndTests : GameTest
{
    public StoryEndTests() => StartPlace = (101, 60, 8);

    /// <summary>They are told over the screen of a place, which brings the HUD back itself.</summary>
    static readonly HashSet<int> OfPlaces =
        [.. new[] { SchoolSceneState.Gacha, SchoolSceneState.Shop, SchoolSceneState.Craft, SchoolSceneState.CoopDungeon }.Select(EventManager.EventOf)];

    static TalkManager Talks => TalkManager.I;

    static EventManager Events => EventManager.I;

    [Fact]
    public void Talks_leave_nothing_behind()
    {
        var before = Begin();
        foreach (var talk in Stories("talk"))
            foreach (var (share, isSkipped) in ((float, bool)[])[(0, true), (0.5f, true), (0.5f, false)])
            {
                // Names the case in the waits and in the compared pairs, so a failure tells which
                // story it was.
                var what = $"talk {talk} {(isSkipped ? "skipped" : "cut off")} at {share}";
                Talks.StartStory(talk);
                Until(() =>
                {
                    Answer();
                    // The && binds first: either the open panel has come far enough, or the talk
                    // is over already, as a short one may be.
                    return Talks.Panel is { IsOpened: true, IsClickable: true } panel && panel.GetProgress() >= share || !Talks.IsPlayingStory;
                }, what);
                // Repeats the skip at each poll, since a talk may stop at a question that Answer
                // has to settle first.
                if (isSkipped)
                    Until(() =>
                    {
                        if (Talks.Panel.Alive() is { } panel)
                            panel.Reset();
                        Answer();
                        return IsOver();
                    }, what);
                Stop();
                GetFree(what);
                Assert.Equal((what, before), (what, State()));
            }

        Assert.DoesNotContain(Logged, IsFault);
    }

    [Fact]
    public void Events_leave_nothing_behind()
    {
        var before = Begin();
        foreach (var story in Stories("event").Where(static story => !OfPlaces.Contains(story)))
            foreach (var (seconds, isSkipped) in ((float, bool)[])[(0, true), (2, true), (2, false)])
            {
                var what = $"event {story} {(isSkipped ? "skipped" : "cut off")} after {seconds} s";
                Events.PlayEvent(story, fastStart: true);
                // A story may be over before its behaviour is ever seen, so either ends the wait.
                Until(() => Events.Get<VistrelBehaviour>(Scope.Children) != null || IsOver(), what);
                Read(seconds);
                if (isSkipped)
                    Events.OnClickSkipButton();
                Read(isSkipped ? 5 : 0);        // it may have stopped at something that the player has to do
                Stop();
                GetFree(what);
                Assert.Equal((what, before), (what, State()));
            }

        Assert.DoesNotContain(Logged, IsFault);

        // Clicks on every ten frames until the time is up or the story is over. With 0 seconds the
        // loop doesn't run at all, so the first case skips at once.
        static void Read(float seconds)
        {
            for (var end = Clock.Time + seconds; Clock.Time < end && !IsOver(); Frames(10))
            {
                Events.OnClickEvent();
                Answer();
            }
        }
    }

    /// <summary>
    /// The last eight characters of a file's name are its number: 00010011 gives 10011. They are
    /// sorted because the listing of a folder promises no order.
    /// </summary>
    static IEnumerable<int> Stories(string folder) =>
        from file in Directory.EnumerateFiles(Path.Combine(WorldFolder, "bundles", folder)).Order()
        select int.Parse(Path.GetFileNameWithoutExtension(file)[^8..]);

    static bool IsOver() => !Talks.IsPlayingStory && !Events.IsPlayingVistrelEvent;

    /// <summary>Another event may wait for the end of this one. The player himself closes what it has opened.</summary>
    static void Stop()
    {
        // Ends both kinds in each round until neither plays.
        for (; !IsOver(); Frame())
        {
            Events.EndEvent(false);
            Talks.InterruptPlayingTalk();
        }

        for (var keys = 0; BattleSceneManager.I.Panel.IsOpenedCoverScreenPanel; Frames(30))
        {
            // Allows 100 presses of the back key, 30 frames apart, and then fails instead of
            // looping for ever.
            Assert.True(keys++ < 100, "A screen stays open.");
            UIManager.I.OnBackKey();
        }
    }

    /// <summary>Leads on, and says no to whatever is asked.</summary>
    static void Answer()
    {
        if (Talks.Panel.Alive() is { } panel)
            panel.OnClick();
        // FindLast prefers the latest matching label when several are there.
        if (Texts().FindLast(static label => label.Text is "いいえ" || label.Text.Contains("おぼえた！")).Alive() is { } answer)
            Tap(answer);
    }

    static string Begin()
    {
        Register("ひなた");
        GetFree();
        return State();
    }

    /// <summary>
    /// Puts all that a story might leave changed into one text. A missing fade panel and an
    /// inactive one both read as clear, so a panel that a story merely created makes no difference.
    /// </summary>
    static string State()
    {
        var (view, player, tint) = (CameraManager.I.MainCamera!, UserManager.I.MyUser.MainChara, UIManager.I.FindPanel<PanelFade>());
        return $"{player.DataSet.MasterBaseCharacter!.Id} {(player.IsVisible ? "seen" : "hidden")}, music {SoundManager.I.GetBGMVolume()}"
            + $", view {view.CameraSize} {view.OverallOffset.Value}, {(tint != null && tint.Object.Active ? "tinted" : "clear")}"
            + $", {(StageManager.I.IsLockWeather ? "its own" : "any")} weather";
    }
}
