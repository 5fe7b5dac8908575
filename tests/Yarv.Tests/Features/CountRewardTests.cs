/*
 * Checks that a reward counts up to its amount and tells its caller of the end once for each
 * start, whether the count runs out, is cut short or has nothing to do.
 */
namespace Yarv.Tests;

public sealed class CountRewardTests : EngineTest
{
    readonly CountReward reward;
    int finished;

    public CountRewardTests()
    {
        var template = SceneObject.Template("reward").MakeRect().Add<CountReward>();
        (template.CountText, template.BaseEffectIcon) = (Part<Label>(), Part<Image>());
        template.EffectIcon = Part<Image>().RectTransform;
        reward = EngineObject.Instantiate(template, new SceneObject("screen").Transform);

        T Part<T>() where T : Component, new() => new SceneObject("part", template.Transform).MakeRect().Add<T>();
    }

    [Fact]
    public void An_amount_is_counted_up_as_often_as_it_is_asked_for()
    {
        reward.Setup(12345);
        Assert.Equal("0", reward.CountText.Text);
        for (var time = 1; time <= 2; time++)
        {
            reward.PlayEffectCountUp(() => finished++);
            // The count still runs after 25 frames and is over after 55, with the icon back at
            // height 0.
            Frames(25);
            Assert.Equal(time - 1, finished);
            Frames(30);
            Assert.Equal((time, "12,345", 0f), (finished, reward.CountText.Text, reward.EffectIcon.LocalPosition.Y));
        }
    }

    [Fact]
    public void Whoever_waits_hears_of_the_end_though_the_counting_is_cut_short()
    {
        reward.Setup(12345);
        reward.PlayEffectCountUp(() => finished++);
        Frames(10);
        reward.EndSet();
        // An animation left running after EndSet would report the end a second time during these
        // frames.
        Frames(60);
        Assert.Equal((1, "12345"), (finished, reward.CountText.Text));
        reward.Setup(0);
        reward.PlayEffectCountUp(() => finished++);
        // An amount of 0 reports the end within the call, before a frame passes, and hides the
        // reward.
        Assert.Equal((2, false), (finished, reward.Object.Active));
    }
}
