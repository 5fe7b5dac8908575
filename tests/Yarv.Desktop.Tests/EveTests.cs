/*
 * Plays two events of field 301 to their end, once read through and once skipped, and checks that
 * both ways leave the same field: a free player, music at volume 1 and no logged fault. The skip
 * is pressed 90 frames after the mask has opened.
 */
namespace Yarv.Tests;

/// <summary>What is shown on the festival's eve to whoever comes by for the first time.</summary>
public sealed class EveTests : GameTest
{
    const int Film = 20000062, Show = 20000063;

    public EveTests() => StartPlace = (301, 50, 5);

    static EventManager Events => EventManager.I;

    [Theory]
    [InlineData(Film, false)]
    [InlineData(Film, true)]
    [InlineData(Show, false)]
    [InlineData(Show, true)]
    public void The_field_is_as_before_whether_it_was_seen_or_skipped(int id, bool isSkipped)
    {
        Register("ひなた");
        ArriveInField();
        Events.PlayEvent(id);
        if (isSkipped)
        {
            Until(static () => UIManager.I.FindPanel<PanelEventMask>() is { IsOpened: true }, "the mask");
            Frames(90);
            Events.OnClickSkipButton();
        }

        // The condition does the playing itself: a round answers "はい" if that label is there,
        // clicks on and lets ten frames pass.
        Until(static () =>
        {
            if (Texts().Find(static label => label.Text == "はい").Alive() is { } yes)
                Tap(yes);
            Events.OnClickEvent();
            Frames(10);
            return !Events.IsPlayingVistrelEvent;
        }, "the end");
        GetFree();
        Assert.Equal(1, SoundManager.I.GetBGMVolume());
        Assert.DoesNotContain(Logged, IsFault);
    }
}
