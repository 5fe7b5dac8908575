using Engine;

namespace Yarv;

/// <summary>Draws whether a hit has a consequence. Each one makes the next less likely, and for a while there is none at all.</summary>
/// <param name="invalidDuration">Seconds without another consequence; 0 for none.</param>
/// <param name="baseModifiedRatio">What each consequence leaves of the chance.</param>
/// <param name="resValue">The resistance, in case a draw doesn't bring its own.</param>
public abstract class DamageLotteryBase(float invalidDuration, float baseModifiedRatio, float resValue)
{
    bool isInvalid;
    double endInvalidTime;
    float modifiedRatio = 1;

    /// <summary>What the last draw said. It holds until the consequence has been shown.</summary>
    public bool IsSucceed { get; private set; }

    /// <summary>Forgets all that has happened.</summary>
    public virtual void OnInitializeOwner()
    {
        isInvalid = IsSucceed = false;
        modifiedRatio = 1;
    }

    public void OnUpdate() => isInvalid &= Clock.Time <= endInvalidTime;

    public bool Lottery(float value) => Lottery(value, resValue, 0);

    /// <param name="value">How hard the hit tries; below 0 it always succeeds.</param>
    /// <param name="max">How much the target bears.</param>
    /// <param name="resistRate">Percentage of successes that the target still avoids.</param>
    public bool Lottery(float value, float max, float resistRate) =>
        IsSucceed = value < 0 || !isInvalid && max > 0 && resistRate < 100 && Random.Float(0, max) < value * modifiedRatio
            && (resistRate <= 0 || Random.Float(0, 100) > resistRate);

    /// <summary>The consequence takes place.</summary>
    public virtual void OnAction()
    {
        IsSucceed = false;
        isInvalid = invalidDuration > 0;
        endInvalidTime = Clock.Time + invalidDuration;
        if (baseModifiedRatio is >= 0 and < 1)
            modifiedRatio *= baseModifiedRatio;
    }

    public void Reset() => IsSucceed = false;
}
