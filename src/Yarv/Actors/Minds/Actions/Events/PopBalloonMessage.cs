using Engine;
using Yarv;

namespace Vistrel.Actions.YarvCharacter;

/// <summary>
/// A character says a line, and the event waits for a tap. One that the tap may not close stays for the character's next line, which ends
/// this action.
/// </summary>
public sealed class PopBalloonMessage : PopMessage
{
    /// <summary>Seconds that a new balloon stays: the first taps are still meant for the fight that it interrupts.</summary>
    const double LeastTime = 0.8;

    /// <summary>What interrupts somebody who runs up to an enemy is still being written when he strikes.</summary>
    const double LeastTimeOnTheRun = 1.8;

    /// <summary>It stays so long for somebody who goes on striking.</summary>
    const double LeastTimeInFight = 5;

    /// <summary>Blows follow each other faster.</summary>
    const double Rest = 0.6;

    /// <summary>A slow frame between two blows is no pause.</summary>
    const double RestInFight = 1.2;

    /// <summary>A tap may close the balloon.</summary>
    [Stored] public bool ClickCloseFlag = true;

    /// <summary>Whoever reads it may just have struck.</summary>
    [Stored] public bool InterruptsFight;

    /// <summary>Spoken instead of the sound of writing; empty for none.</summary>
    [Stored] public string VoiceName = "";

    ISoundSource? voice;
    EventMessageBalloon? balloon;
    int eventId;
    double poppedAt;
    double tappedAt;

    /// <summary>The text stands and taps count.</summary>
    bool isDisplayingMessage;

    static EventManager Events => EventManager.I;

    bool HasVoice => VoiceName.Length > 0;

    public override void OnSkip()
    {
        CloseBalloon();
        FinishMessage();
    }

    protected override void OnEnter()
    {
        if (Events.IsSkip || Actor == null)
            return;
        (eventId, isDisplayingMessage, balloon) = (Events.PlayingEventId, false, null);
        if (InterruptsFight)
            tappedAt = Clock.Time;
        Events.OnClickAction += OnClick;
        if (HasVoice)
            voice = SoundManager.I.Load(SoundType.Voice, VoiceName);
        if (MessagePath.Length == 0)
            Say(Message);
        else
            FsmUtility.LoadMessage(MessagePath, Say);
    }

    void Say(string text)
    {
        if (IsFinished || Actor.Alive() is not { } actor)
            return;
        Events.IsEnabledTouch = false;
        if (Events.GetBalloonMessage(actor) is { } present && present != null)
        {
            balloon = present;
            present.UpdateMessage(text, IsNotNextCursor, !HasVoice, Display);
        }
        else
            UIManager.I.MessageBalloons.PopMessageEvent(actor, text, IsNotNextCursor, !HasVoice, popped =>
            {
                if (popped == null)
                {
                    FinishMessage();
                    return;
                }

                (balloon, poppedAt) = (popped, Clock.Time);
                Events.AddMessage(popped, eventId, actor);
                Display();
            });
    }

    void Display()
    {
        voice?.Play();
        Events.SetCurrentMessage(balloon!);
        Events.IsEnabledTouch = isDisplayingMessage = true;
        balloon!.OnUpdateMessage = FinishMessage;
    }

    void OnClick()
    {
        if (!ClickCloseFlag || !isDisplayingMessage)
            return;
        var isStriking = Clock.Time - tappedAt < (InterruptsFight ? RestInFight : Rest);
        var isWritten = balloon!.IsEndDisplayTextAnimation;
        if (isWritten || !InterruptsFight)      // there the last blow before the balloon has counted already
            tappedAt = Clock.Time;
        if (!isWritten)
        {
            balloon.EndDisplayTextAnimation();
            return;
        }

        var leastTime = isStriking ? LeastTimeInFight : InterruptsFight ? LeastTimeOnTheRun : LeastTime;
        if (Clock.Time - poppedAt < leastTime)
        {
            balloon.ShowNext();
            return;
        }

        CloseBalloon();
        FinishMessage();
    }

    void CloseBalloon()
    {
        if (!Events.DeleteMessage(Actor) && balloon != null)
            balloon.CloseMessage();
    }

    void FinishMessage()
    {
        Events.OnClickAction -= OnClick;
        if (balloon != null)
            balloon.OnUpdateMessage = null;
        balloon = null;
        voice?.Stop();
        voice?.Release();
        voice = null;
        if (!IsFinished)
            Finish();
    }
}
