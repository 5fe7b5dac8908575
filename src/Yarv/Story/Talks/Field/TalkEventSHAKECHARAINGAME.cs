/*
 * Shakes the named character's position with the strength in cells 7 and 8 for the seconds in cell
 * 9. A skip leaves out both the shaking and the wait.
 */
using System.Collections;
using System.Numerics;
using Engine;

namespace Yarv;

/// <summary>Somebody in the field trembles.</summary>
public sealed class TalkEventSHAKECHARAINGAME : TalkEventBase
{
    const int ShakesPerSecond = 30;

    string name = "";
    Vector2 strength;
    float duration;
    bool fades;
    bool isAwaited;

    public override IEnumerator? Play()
    {
        if (IsSkip)
            return null;
        // The number of shakes is cut to a whole number: 0.5 seconds give 15, 0.25 give 7.
        if (Controller.Charas.TryGetValue(name, out var character) && character != null)
            character.Transform.Shake(
                Placement.Position, new Vector3(strength, 0), duration, (int)(duration * ShakesPerSecond), fades: fades);
        // The wait counts the time itself, so an awaited line pauses even if nobody has that name.
        return isAwaited ? WaitForEnd() : null;
    }

    protected override void Setup(TalkLine line)
    {
        (fades, isAwaited, name) = (line.Flag(TalkLine.Param1), line.Flag(TalkLine.Param2), line[6]);
        (strength, duration) = (new Vector2(line.Float(7), line.Float(8)), line.Float(9));
    }

    IEnumerator WaitForEnd()
    {
        yield return Wait.Seconds(duration);
    }
}
