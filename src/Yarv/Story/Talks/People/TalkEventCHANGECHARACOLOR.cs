/*
 * Tints a person found by id with the colour in cells 7 to 10, or turns them back to white when
 * the line gives no colour.
 */
using System.Collections;
using Dravik;
using Engine;

namespace Yarv;

/// <summary>Light falls on somebody, or leaves him.</summary>
public sealed class TalkEventCHANGECHARACOLOR : TalkEventBase
{
    int characterId;
    float duration;
    Color? colour;

    public override IEnumerator? Play()
    {
        if (Panel.GetTalkHuman(characterId) is not { } person)
            return null;
        if (colour is not null)
            return WithoutTaps(Change(person));
        // No callback is passed, so the talk doesn't wait for the return to white.
        person.ChangeColor(duration, Color.White);
        return null;
    }

    protected override void Setup(TalkLine line)
    {
        (characterId, duration) = (line.Int(TalkLine.Param1), line.Float(6));
        // Without cell 10 the colour stays null, which Play takes as the order to go back to
        // white.
        if (line.Holds(10))
            colour = new Color(line.Float(7), line.Float(8), line.Float(9), line.Float(10));
    }

    IEnumerator Change(TalkHumanBase person)
    {
        yield return new WaitForCallback(done => person.ChangeColor(IsSkip ? 0 : duration, colour!.Value, done));
    }
}
