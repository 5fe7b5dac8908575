/*
 * Asks a PanelLabelDamage for several numbers on one target within the same frame and records when
 * each one appears. With five numbers they must come 0.2 seconds apart, the first at once.
 */
using System.Linq;
using System.Numerics;

namespace Yarv.Tests;

public sealed class DamageNumberTests : PanelTest
{
    /// <summary>When each of so many numbers of one blow appears, in tenths of a second.</summary>
    [Theory]
    [InlineData(1, "0")]
    [InlineData(5, "0 2 4 6 8")]
    public void Numbers_of_one_target_come_one_after_the_other(int count, string tenths)
    {
        Store("LabelDamage", Template<LabelDamage>("LabelDamage", number =>
        {
            number.CanvasGroup = number.Add<AlphaGroup>();
            (number.Label, number.SubLabel) = (Part<Label>(number), Part<Label>(number));
        }));
        var panel = UI.CreatePanelToMain<PanelLabelDamage>(Template<PanelLabelDamage>("PanelLabelDamage"))!;
        Until(() => panel.Get<LabelDamage>(Scope.Children) != null);
        var target = new SceneObject("target").Add<TestObject>();
        var times = new double[count];
        var start = Clock.Time;
        for (var i = 0; i < count; i++)
        {
            // Each callback needs its own copy, since the loop variable is shared and would have
            // moved on by the time it is called.
            var number = i;
            panel.Create(target, Vector3.Zero, _ => times[number] = Clock.Time - start, isImmidiate: false);
        }

        // 120 frames of 0.01 make 1.2 seconds, enough for the last number at 0.8.
        for (var i = 0; i < 120; i++)
            Frame(0.01);
        Assert.Equal(tenths, string.Join(' ', times.Select(time => System.Math.Round(time * 10))));
    }
}
