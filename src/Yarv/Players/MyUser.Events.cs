using System;
using System.Collections.Generic;
using Engine;
using Yarv.Proto.Game2room;

namespace Yarv;

// Scenes in which nothing can happen to the player. They may lie within each other.
public sealed partial class MyUser
{
    readonly Stack<EventLevel> events = new(3);

    /// <summary>How often all events have ended at once.</summary>
    int endings;

    /// <summary>All but the party and the partner in a talk have left the stage.</summary>
    public bool IsFadeOutForEvent { get; private set; }

    /// <summary>
    /// The event has interrupted him while he was tapping to strike, and he may not have seen that yet. Whoever sees him stop takes it back.
    /// </summary>
    public bool IsStrikingOn { get; set; }

    /// <summary>Setting it ends all events.</summary>
    public override OnlineStatus OnlineStatus
    {
        get => base.OnlineStatus;
        set
        {
            EndAllEvents();
            base.OnlineStatus = value;
        }
    }

    /// <param name="fadeOutCharas">Clears the stage.</param>
    /// <param name="talkChara">Stays on it.</param>
    public void StartEvent(bool fadeOutCharas, Character? talkChara = null)
    {
        var blocker = HasMainChara ? MainChara.ToEnemyColliderController : null;
        events.Push(new EventLevel(OnlineStatus, blocker));
        if (!IsEvent)
            LeavePlay();
        blocker?.TrySetEnabled(false);
        blocker?.Lock();
        if (!fadeOutCharas)
            return;
        CharacterManager.I.FadeForEvent(false, talkChara);
        IsFadeOutForEvent = true;
    }

    /// <summary>As <see cref="StartEvent"/>, until it is given back. If all events have ended meanwhile, that does nothing.</summary>
    public IDisposable HoldEvent(bool fadeOutCharas, Character? talkChara = null)
    {
        StartEvent(fadeOutCharas, talkChara);
        return new EventHold(this, endings);
    }

    /// <summary>Ends the innermost event.</summary>
    public void EndEvent()
    {
        if (events.TryPop(out var level))
        {
            base.OnlineStatus = level.Before;
            level.Blocker?.Unlock();
        }

        if (IsEvent || !IsFadeOutForEvent)
            return;
        CharacterManager.I.FadeForEvent(true, null);
        IsFadeOutForEvent = false;
    }

    /// <summary>For when the screens are gone that would end them.</summary>
    public void EndAllEvents()
    {
        endings++;
        while (events.Count > 0)
            EndEvent();
    }

    void LeavePlay()
    {
        base.OnlineStatus = OnlineStatus.Event;
        IsStrikingOn = HasMainChara && MainChara.Controller.Alive() is UserAutoController { HasJustStruck: true };
        if (HasMainChara)
        {
            MainChara.TargetController.SetTarget(null);
            CharacterReservationDelete();
        }

        if (CameraManager.IsValid && CameraManager.I.MainCamera != null)
            CameraManager.I.MainCamera.SetGazed(null);
    }

    /// <param name="Blocker">What the event has locked, whoever is the main character when it ends.</param>
    readonly record struct EventLevel(OnlineStatus Before, ToEnemyColliderController? Blocker);

    sealed class EventHold(MyUser user, int endings) : IDisposable
    {
        bool isGivenBack;

        public void Dispose()
        {
            if (!isGivenBack && user != null && user.endings == endings)
                user.EndEvent();
            isGivenBack = true;
        }
    }
}
