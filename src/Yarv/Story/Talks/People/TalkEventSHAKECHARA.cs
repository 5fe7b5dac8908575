/*
 * Shakes the people at the flagged places sideways through TalkShake, with a swing that shrinks
 * from 20 towards 0; a skip leaves it out.
 */
using System.Collections;
using System.Numerics;

namespace Yarv;

/// <summary>People on the stage tremble for a second.</summary>
public sealed class TalkEventSHAKECHARA : TalkEventBase
{
    const float ShakeTime = 1;
    const float Size = 20;

    TargetPositionFlag places;

    public override IEnumerator? Play()
    {
        var people = Panel.GetCharacters(places);
        // The transforms are gathered once, so whoever arrives later doesn't shake.
        return people.Count > 0 && !IsSkip
            ? WithoutTaps(TalkShake.Play([.. people.ConvertAll(static one => one.Transform)], new Vector2(Size, 0), ShakeTime, fades: true))
            : null;
    }

    protected override void Setup(TalkLine line) => places = line.Places();
}
