using System;
using System.Collections.Generic;

namespace Yarv;

// What characters say in an event: each has one balloon at most, which the next line takes over.
public sealed partial class EventManager
{
    readonly Dictionary<Character, EventMessageBalloon> messages = [];
    EventMessageBalloon? currentMessage;

    /// <summary>Hears of each tap that is meant for the event.</summary>
    public event Action? OnClickAction;

    /// <summary>0 while none plays.</summary>
    public int PlayingEventId { get; private set; }

    public bool IsEnabledTouch { get; set; }

    /// <summary>The player has tapped. True if the event may go on: nothing is left to be written.</summary>
    public bool OnClickEvent()
    {
        if (!IsEnabledTouch)
            return false;
        var wasWriting = currentMessage != null && !currentMessage!.IsEndDisplayTextAnimation;
        OnClickAction?.Invoke();
        return !wasWriting;
    }

    /// <summary>The balloon belongs to the event from now on. One that comes after its event closes at once.</summary>
    public void AddMessage(EventMessageBalloon balloon, int eventId, Character character)
    {
        if (eventId == PlayingEventId)
            messages[character] = balloon;
        else
            balloon.CloseMessage();
    }

    /// <summary>The one that is being written.</summary>
    public void SetCurrentMessage(EventMessageBalloon balloon) => currentMessage = balloon;

    public EventMessageBalloon? GetBalloonMessage(Character? character) =>
        character == null ? null : messages.GetValueOrDefault(character!);

    /// <summary>Closes what the character says. False if it says nothing.</summary>
    public bool DeleteMessage(Character? character)
    {
        if (character == null || !messages.Remove(character!, out var balloon))
            return false;
        balloon.CloseMessage();
        return true;
    }

    public void CleanMessage()
    {
        foreach (var balloon in messages.Values)
            balloon.CloseMessage();
        messages.Clear();
        currentMessage = null;
    }
}
