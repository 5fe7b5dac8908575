using System;

namespace Yarv;

/// <summary>Draws whether a hit leaves an ailment, and for how long.</summary>
public sealed class EnchantLottery(float baseModifiedRatio, float resValue) : DamageLotteryBase(0, baseModifiedRatio, resValue)
{
    float? durationRatio;

    public override void OnInitializeOwner()
    {
        base.OnInitializeOwner();
        durationRatio = null;
    }

    public override void OnAction()
    {
        base.OnAction();
        durationRatio = null;
    }

    /// <summary>The longest offer since the last ailment counts.</summary>
    public void UpdateDurationRatio(float ratio) => durationRatio = MathF.Max(durationRatio ?? ratio, ratio);

    public float ModifyDuration(float duration) => duration * (durationRatio ?? 1);
}
