/*
 * Checks how ConsumeSetting shares a needed amount between items of normal and high quality. Setup
 * takes both stocks and the amount, and each tap moves one unit to the quality tapped. The sum
 * stays at the amount and neither count exceeds its stock.
 */
namespace Yarv.Tests;

public sealed class ConsumeSettingTests : EngineTest
{
    readonly ConsumeSetting setting = new SceneObject("setting").Add<ConsumeSetting>();

    public ConsumeSettingTests()
    {
        (setting.NormalConsumeCountText, setting.HqConsumeCountText) = (Part<Label>(), Part<Label>());
        (setting.NormalCountGauge, setting.HqCountGauge) = (Part<Image>(), Part<Image>());
    }

    /// <param name="taps">N takes one more of normal quality, H one of high quality.</param>
    [Theory]
    [InlineData(4, 3, 5, "N", "4 1", 0.8f)]
    [InlineData(4, 3, 5, "HHH", "2 3", 0.4f)]
    [InlineData(4, 3, 5, "HHN", "3 2", 0.6f)]
    [InlineData(9, 9, 1, "N", "1 0", 1)]
    [InlineData(9, 9, 1, "HH", "0 1", 0)]
    public void Only_what_is_there_can_be_exchanged(int normal, int high, long needed, string taps, string counts, float gauge)
    {
        setting.Setup(normal, high, needed);
        foreach (var tap in taps)
            if (tap == 'N')
                setting.OnClickNormalQuality();
            else
                setting.OnClickHqQuality();
        Assert.Equal((counts, gauge), ($"{setting.NormalConsumeCountText.Text} {setting.HqConsumeCountText.Text}", setting.NormalCountGauge.FillAmount));
    }

    static T Part<T>() where T : Component, new() => new SceneObject("part").MakeRect().Add<T>();
}
