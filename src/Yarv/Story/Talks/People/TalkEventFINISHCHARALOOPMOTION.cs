/*
 * Puts the person with the given id into the Idle state, the same state for which
 * TalkEventPLAYACTION waits.
 */
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>Somebody comes to rest.</summary>
public sealed class TalkEventFINISHCHARALOOPMOTION : TalkStep
{
    int characterId;

    protected override void Setup(TalkLine line) => characterId = line.Int(TalkLine.Param1);

    protected override void Do()
    {
        if (Panel.GetTalkHuman(characterId) is { } person)
            person.SetState(CharacterStateType.Idle);
    }
}
