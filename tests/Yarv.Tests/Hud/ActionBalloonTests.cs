/*
 * Plays a list of opening and closing steps on an ActionBalloon and checks which kind it shows at
 * the end. The cases pin down that openings of one kind are counted, that closing the latest kind
 * brings back the one before, and that closing what was never open leaves no debt. Create is also
 * used by other tests.
 */
using System;
using System.Linq;

namespace Yarv.Tests;

public sealed class ActionBalloonTests : EngineTest
{
    /// <summary>"+Food" opens it for a meal, "-Food" closes that, "-" closes all.</summary>
    [Theory]
    [InlineData("+Food", "Food")]
    [InlineData("+Food -Food", "")]
    [InlineData("+Food +Fishing", "Fishing")]
    [InlineData("+Food +Fishing -Fishing", "Food")]
    [InlineData("+Food +Food -Food", "Food")]
    [InlineData("+Food +Fishing - +Mining -Mining", "")]
    [InlineData("-Food +Food", "Food")]
    public void It_shows_what_is_still_being_done(string steps, string shown)
    {
        var balloon = Create();
        foreach (var step in steps.Split(' '))
        {
            // Has to be tested first, because a lone "-" has no name behind it to parse.
            if (step == "-")
                balloon.Close();
            else if (step[0] == '+')
                balloon.Open(Enum.Parse<ActionBalloonType>(step[1..]));
            else
                balloon.Close(Enum.Parse<ActionBalloonType>(step[1..]));
            Frames(5);
        }

        Frames(50);
        // Lists every kind that reports itself open, so two at once would fail as well.
        Assert.Equal(shown, string.Join(' ', Enum.GetValues<ActionBalloonType>().Where(balloon.IsOpen)));
        Assert.Equal(shown != "", balloon.Object.Active);
    }

    internal static ActionBalloon Create()
    {
        var balloon = SceneObject.Template("balloon").MakeRect().Add<ActionBalloon>();
        Image[] images = [.. Enumerable.Range(0, 6).Select(_ => new SceneObject("image", balloon.Transform).Add<Image>())];
        (balloon.Gauge, balloon.GaugeBG) = (images[0], images[1]);
        (balloon.SymbolFood, balloon.SymbolMining, balloon.SymbolHarvesting, balloon.SymbolFishing) = (images[2], images[3], images[4], images[5]);
        balloon.MyCanvasGroup = balloon.Add<AlphaGroup>();
        return EngineObject.Instantiate(balloon);
    }
}
