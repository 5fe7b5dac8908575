
/*
 * Drives one FishingGauge through changing loads and checks what OnUpdate returns and how the
 * crack picture follows, with Frames giving the picture time to move before it is read.
 */
namespace Yarv.Tests;

public class FishingGaugeTests : EngineTest
{
    [Fact]
    public void The_line_holds_until_far_more_than_it_can_bear_and_calms_down_again()
    {
        var gauge = Build();
        Assert.False(gauge.OnUpdate(0.5f));
        Frames(20);
        Assert.Equal(0, gauge.CrackImage.FillAmount);

        // Slightly over 1 the crack fills completely, yet OnUpdate still returns false, and a
        // lower load empties it again.
        Assert.False(gauge.OnUpdate(1.05f));
        Frames(20);
        Assert.Equal(1, gauge.CrackImage.FillAmount);
        Assert.False(gauge.OnUpdate(0.3f));
        Frames(20);
        Assert.Equal(0, gauge.CrackImage.FillAmount);

        // Only this load makes OnUpdate return true; 40 frames later the root stands at y -700, to
        // one decimal.
        Assert.True(gauge.OnUpdate(1.2f));
        Frames(40);
        Assert.Equal(-700, gauge.Root.LocalPosition.Y, 1);
    }

    static FishingGauge Build()
    {
        var gauge = new SceneObject("gauge").Add<FishingGauge>();
        gauge.Root = Part("root").MakeRect();
        gauge.GaugeBar = Part("bar").Add<GradationImage>();
        gauge.CrackImage = Part("crack").Add<Image>();
        gauge.GaugeEffect = Part("effect").Add<Image>();
        gauge.FingerImage = Part("finger").MakeRect();
        (gauge.DescriptionRoot, gauge.DistanceUIRoot) = (Part("description"), Part("distance"));
        // Setup comes last, when the parts have been assigned.
        gauge.Setup();
        return gauge;

        SceneObject Part(string name) => new(name, gauge.Transform);
    }
}
