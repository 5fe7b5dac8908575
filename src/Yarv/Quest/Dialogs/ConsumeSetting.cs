using Engine;

namespace Yarv;

/// <summary>Splits what is needed of a thing between its normal and its high quality.</summary>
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

    public long HqConsumeCount => needNum - NormalConsumeCount;

    /// <summary>Takes as much as possible of the normal quality.</summary>
    /// <param name="needed">At most as many as there are.</param>
    public void Setup(int normals, int highs, long needed)
    {
        (normalHaves, hqHaves, needNum) = (normals, highs, needed);
        Choose(System.Math.Min(normals, needed));
    }

    /// <summary>One more of the normal quality, and one less of the high one.</summary>
    public void OnClickNormalQuality()
    {
        if (NormalConsumeCount < normalHaves && HqConsumeCount > 0)
            Choose(NormalConsumeCount + 1);
    }

    public void OnClickHqQuality()
    {
        if (HqConsumeCount < hqHaves && NormalConsumeCount > 0)
            Choose(NormalConsumeCount - 1);
    }

    void Choose(long normals)
    {
        NormalConsumeCount = normals;
        (NormalConsumeCountText.Text, HqConsumeCountText.Text) = ($"{NormalConsumeCount}", $"{HqConsumeCount}");
        (NormalCountGauge.FillAmount, HqCountGauge.FillAmount) = ((float)NormalConsumeCount / needNum, (float)HqConsumeCount / needNum);
    }
}
