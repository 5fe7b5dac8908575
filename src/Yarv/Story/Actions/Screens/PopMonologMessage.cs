/*
 * Fetches a text, pops it as a balloon and keeps that until time or a tap ends it. OnEnter calls
 * Say directly or through a load; Say lets the subclass complete the balloon data in Dress, and
 * the pop's callback stores the balloon and its end time. From then on OnUpdate closes a timed
 * text, while taps on an untimed one go to the subclass, which can call Close.
 */
using Engine;
using Vistrel.Actions.YarvCharacter;
using Yarv;

namespace Vistrel.Actions.YarvEvent;

/// <summary>Writes a text to a fixed place of the screen. It goes by itself after some time, or else with a tap.</summary>
public abstract class PopMonologMessage : PopMessage
{
    /// <summary>In canvas units, from the middle.</summary>
    [Stored] public FsmVector2 Position = new();

    [Stored] public EventMessageCustomBalloon.DisplayMode DisplayMode;

    /// <summary>In seconds, like the next two.</summary>
    [Stored] public FsmFloat FadeDuration = new();

    /// <summary>For each character.</summary>
    [Stored] public float TimeCharSend = 0.05f;

    /// <summary>After which the text goes; 0 for one that waits for a tap.</summary>
    [Stored] public FsmFloat DisplayMessageTime = new();

    [Stored] public Color TextColor = Color.White;
    [Stored] public int TextSize = 26;
    [Stored] public Font? Font;
    [Stored] public FsmVector2 TextOutLineSize = new();
    [Stored] public FsmColor TextOutLineColor = new();

    EventMessageCustomBalloon? balloon;
    /// <summary>
    /// On the scale of Clock.Time: a text popped at 10 with a DisplayMessageTime of 3 closes from
    /// 13 on.
    /// </summary>
    double end;
    /// <summary>
    /// Taken on entry, so that a balloon popping later is still registered under the event that
    /// asked for it.
    /// </summary>
    int eventId;

    bool IsTimed => DisplayMessageTime.Value > 0;

    public override void OnSkip()
    {
        EventManager.I.DeleteMessageCustomBalloon(balloon, null);
        Finish();
    }

    public override void OnUpdate()
    {
        if (IsTimed && Clock.Time >= end)
            Close();
    }

    protected override void OnEnter()
    {
        (balloon, eventId) = (null, EventManager.I.PlayingEventId);
        if (EventManager.I.IsSkip)
            return;
        EventManager.I.OnClickAction += OnTap;
        if (MessagePath.Length == 0)
            Say(Message);
        else
            FsmUtility.LoadMessage(MessagePath, Say);
    }

    protected override void OnExit() => EventManager.I.OnClickAction -= OnTap;

    /// <summary>What lies around the text.</summary>
    protected abstract void Dress(ref CustomBalloonData data);

    /// <summary>The text appears.</summary>
    protected virtual void OnPop()
    {
    }

    /// <summary>The player has tapped.</summary>
    protected abstract void OnTap(EventMessageCustomBalloon shown);

    protected void Close()
    {
        // OnUpdate calls this on every update once the time is up, so a balloon already closing
        // must not be deleted again. Finish comes only as the deletion's callback.
        if (balloon != null && balloon.Proccess != EventMessageCustomBalloon.BalloonProccess.CLOSING)
            EventManager.I.DeleteMessageCustomBalloon(balloon, Finish);
    }

    void OnTap()
    {
        if (!IsTimed && balloon != null)
            OnTap(balloon);
    }

    void Say(string text)
    {
        // A loaded message can arrive after the action has finished or been left; it is dropped
        // then.
        if (IsFinished || !IsEntered)
            return;
        var data = new CustomBalloonData
        {
            position = Position.Value, displayMode = DisplayMode, fadeDuration = FadeDuration.Value, textColor = TextColor, textSize = TextSize,
            sendCharSpeed = TimeCharSend, font = Font, outlineSize = TextOutLineSize.Value, outlineColor = TextOutLineColor.Value,
            isNotNextCursor = IsNotNextCursor,
        };
        Dress(ref data);
        UIManager.I.MessageBalloons.PopMonolog(text, data, centering: false, popped =>
        {
            // The same check again, as the pop also reports back by callback. A late balloon was
            // never stored in the field, so it has to be closed here.
            if (IsFinished || !IsEntered)
            {
                if (popped != null)
                    popped.CloseMessage();
                return;
            }

            if (popped == null)
            {
                // Without a balloon neither the timer nor a tap could end the action, as Close and
                // OnTap both need one.
                Finish();
                return;
            }

            EventManager.I.AddCustomBalloonMessage(popped, eventId);
            (balloon, end) = (popped, Clock.Time + DisplayMessageTime.Value);
            OnPop();
            EventManager.I.IsEnabledTouch = true;
        }, onDisplayed: null);
    }
}
