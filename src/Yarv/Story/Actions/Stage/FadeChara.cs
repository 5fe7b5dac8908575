/*
 * Fades the character and registers with the event manager how to bring it back.
 */
using System;
using Engine;
using Yarv;

namespace Vistrel.Actions.YarvEvent;

/// <summary>Lets a character appear or vanish.</summary>
public sealed class FadeChara : EventCall
{
    [Stored] public FsmCharacter Character = new();
    [Stored] public CommonEventAction.FadeType Type;

    /// <summary>In seconds.</summary>
    [Stored] public float Duration = 1;

    protected override void Begin(Action onEnd)
    {
        var actor = Character.Value.Alive();
        // Any fade but IN registers a fade-in of 0 seconds, under the actor itself rather than a
        // shared name; IN passes null. A missing actor registers nothing, but the fade call below
        // still gets onEnd.
        if (actor != null)
            EventManager.I.Remember(actor, Type == CommonEventAction.FadeType.IN ? null : () => CommonEventAction.FadeChara(actor, CommonEventAction.FadeType.IN, 0, null));
        CommonEventAction.FadeChara(actor, Type, Duration, onEnd);
    }
}
