using System.Numerics;
using Engine;

namespace Yarv;

/// <summary>A drum that is turned until a ball falls out.</summary>
public sealed class LotteryDrum : Component
{
    /// <summary>Seconds for which it turns.</summary>
    const double TurnTime = 2.1;

    const float Turns = 3;
    const double FallTime = 0.5;
    const double GrowTime = 0.3;

    /// <summary>Of the ball while it is still in the drum.</summary>
    const float Small = 0.3f;

    [Stored] public RectTransform Drum;
    [Stored] public RectTransform Crank;
    [Stored] public Image LotteryBall;

    /// <summary>Where the ball comes out.</summary>
    [Stored] public RectTransform Hole;

    /// <summary>Seconds after which the drum is heard, and then the ball.</summary>
    [Stored] public float LotterySeDelay;

    [Stored] public float BallSeDelay;

    /// <summary>The ball ends where the template has it.</summary>
    public Tween Turn()
    {
        var ball = LotteryBall.RectTransform;
        var rest = ball.AnchoredPosition;
        LotteryBall.Object.Active = false;
        return new TweenSequence().On(this)
            .Append(Spin(Drum))
            .Join(Spin(Crank))
            .Callback(() =>
            {
                LotteryBall.Object.Active = true;
                (ball.AnchoredPosition, ball.LocalScale) = (Hole.AnchoredPosition, new Vector3(Small));
            })
            .Append(ball.AnchorTo(rest, FallTime).Ease(Ease.OutBounce))
            .Append(ball.ScaleTo(1, GrowTime).Ease(Ease.OutBack))
            .Insert(LotterySeDelay, static () => SoundManager.I.PlayOnce(SoundType.SE, Cues.DrumTurns))
            .Insert(BallSeDelay, static () => SoundManager.I.PlayOnce(SoundType.SE, Cues.BallFalls));
    }

    static Tween Spin(RectTransform part) => Tween.To(
        part, static part => part.LocalAngles.Z, static (part, angle) => part.LocalAngles = new Vector3(0, 0, angle), -360 * Turns, TurnTime)
        .Ease(Ease.InOutQuad);
}
