/*
 * Lets the person at a place play an action, which TalkActing.Begin loads and starts, and holds
 * the talk until that person is Idle again.
 */
using System.Collections;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>Somebody plays a timeline to its end.</summary>
public sealed class TalkEventPLAYACTION : TalkEventBase
{
    readonly ActionObjectAsset actions = new();
    TargetPosition place;
    int actionId;

    public override IEnumerator? Play() => Panel.GetCharacter(place) is { } person ? WithoutTaps(Act(person)) : null;

    public override void Release() => actions.Release();

    protected override void Setup(TalkLine line) => (place, actionId) = (line.Place(), line.Int(TalkLine.Value));

    IEnumerator Act(TalkHumanBase person)
    {
        // The name is the id padded to eight digits: 123 becomes "00000123".
        yield return TalkActing.Begin(person, actions, actionId, $"{actionId:D8}");
        while (person != null && person.CurrentStateType != CharacterStateType.Idle)
            yield return null;
    }
}
