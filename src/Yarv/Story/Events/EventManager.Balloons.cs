using System;
using System.Collections;
using System.Collections.Generic;
using Vistrel;
using Vistrel.Actions.YarvCharacter;

namespace Yarv;

// What is said in an event. Each character has one balloon at most, which its next line takes over.
public sealed partial class EventManager
{
    readonly Dictionary<Character, EventMessageBalloon> messageList = [];
    readonly List<EventMessageCustomBalloon> messagCustomBalloonList = [];
    EventMessageBalloon? currentMessage;

    /// <summary>The balloon belongs to the event from now on. One that comes after its event closes at once.</summary>
    public void AddMessage(EventMessageBalloon balloon, int eventId, Character character)
    {
        if (eventId == PlayingEventId)
            messageList[character] = balloon;
        else
            balloon.CloseMessage();
    }

    /// <summary>The one that is being written.</summary>
    public void SetCurrentMessage(EventMessageBalloon balloon) => currentMessage = balloon;

    public EventMessageBalloon? GetBalloonMessage(Character? character) =>
        character == null ? null : messageList.GetValueOrDefault(character!);

    /// <summary>Closes what the character says. False if it says nothing.</summary>
    public bool DeleteMessage(Character? character)
    {
        if (character == null || !messageList.Remove(character, out var balloon))
            return false;
        if (currentMessage == balloon)
            currentMessage = null;
        balloon.CloseMessage();
        return true;
    }

    public void CleanMessage()
    {
        foreach (var balloon in messageList.Values)
            if (balloon != null)
                balloon.CloseMessage();
        messageList.Clear();
        currentMessage = null;
    }

    /// <inheritdoc cref="AddMessage"/>
    public void AddCustomBalloonMessage(EventMessageCustomBalloon balloon, int eventId)
    {
        if (eventId == PlayingEventId)
            messagCustomBalloonList.Add(balloon);
        else
            balloon.CloseMessage();
    }

    /// <param name="onComplete">Runs when the text is gone, at once if it is already.</param>
    public void DeleteMessageCustomBalloon(EventMessageCustomBalloon? balloon, Action? onComplete)
    {
        if (balloon != null && messagCustomBalloonList.Remove(balloon!))
            balloon.CloseMessage(onComplete);
        else
            onComplete?.Invoke();
    }

    public void CleanNoBalloonMessage()
    {
        foreach (var balloon in messagCustomBalloonList)
            if (balloon != null)
                balloon.CloseMessage();
        messagCustomBalloonList.Clear();
    }

    /// <summary>Nobody in the script's present state has anything left to say.</summary>
    public bool CheckMessageActionEnd() => FindRunner() is not { ActiveNode: State state }
        || !state.Actions.Exists(static action => action is PopMessage { Enabled: true, IsFinished: false });

    public IEnumerator WaitFinishedPopMessageInNode(Action? onComplete)
    {
        while (!CheckMessageActionEnd())
            yield return null;
        onComplete?.Invoke();
    }
}
