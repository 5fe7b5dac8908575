using Engine;

namespace Yarv;

/// <summary>
/// How many of the things that are needed have normal quality, and how many high quality. The button of each takes one more of its own, in
/// place of one of the others.
/// </summary>
public sealed class ConsumeSetting : Component
{
    [Stored] public Label NormalConsumeCountText;
    [Stored] public Label HqConsumeCountText;
    [Stored] public Image NormalCountGauge;
    [Stored] public Image HqCountGauge;

    int normalHaves;
    int hqHaves;
    long needNum;

    public long NormalConsumeCount { get; private set; }

    public long HqConsumeCount { get; private set; }

    /// <summary>Begins with as many of normal quality as there are.</summary>
    public void Setup(int normalHeld, int hqHeld, long needed)
    {
        (normalHaves, hqHaves, needNum) = (normalHeld, hqHeld, needed);
        NormalConsumeCount = System.Math.Min(needed, normalHeld);
        HqConsumeCount = System.Math.Min(needed - NormalConsumeCount, hqHeld);
        Show();
    }

    public void OnClickNormalQuality()
    {
        if (NormalConsumeCount < normalHaves && HqConsumeCount > 0)
            Exchange(1);
    }

    public void OnClickHqQuality()
    {
        if (HqConsumeCount < hqHaves && NormalConsumeCount > 0)
            Exchange(-1);
    }

    void Exchange(int normal)
    {
        NormalConsumeCount += normal;
        HqConsumeCount -= normal;
        Show();
    }

    void Show()
    {
        (NormalConsumeCountText.Text, HqConsumeCountText.Text) = ($"{NormalConsumeCount}", $"{HqConsumeCount}");
        UpdateGauge();
    }

    void UpdateGauge() =>
        (NormalCountGauge.FillAmount, HqCountGauge.FillAmount) = ((float)NormalConsumeCount / needNum, (float)HqConsumeCount / needNum);
}
