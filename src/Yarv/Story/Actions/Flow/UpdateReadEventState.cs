using System;
using Engine;
using Yarv;
using Yarv.WebAPI.Model;

namespace Vistrel.Actions.YarvEvent;

/// <summary>Another event counts as seen, or is to play again.</summary>
public sealed class UpdateReadEventState : EventCall
{
    [Stored] public int EventId;
    [Stored] public FsmBool IsRead = new();

    protected override bool CanBeSkipped => false;

    protected override void Begin(Action onEnd) =>
        EventManager.I.Run(EventManager.I.RegistVistrelHistory(new VistrelHistory { Id = EventId, IsRead = IsRead.Value }, _ => onEnd()));
}
