/*
 * Drives screen fades through ScreenTransitionManager, which colours a cover panel, and through
 * UI.StartFade, which first has to load its sheet. Listeners write to the shared list told, so
 * both their order and their number can be checked. Colour, activity and the input lock are read
 * after enough frames for the last fade to end.
 */
using System.Collections.Generic;
using System.Linq;

namespace Yarv.Tests;

public sealed class FadeTests : PanelTest
{
    readonly List<string> told = [];

    [Fact]
    public void Each_fade_ends_the_one_before_and_the_last_one_is_seen()
    {
        var transitions = ScreenTransitionManager.I;
        var template = Template<PanelTransition>("Cover", panel => panel.MyRawImage = Part<RawImage>(panel));
        var cover = UI.CreatePanelToMain<PanelTransition>(template)!;
        Assert.False(transitions.CanTransition);
        transitions.SetPanelTransition("Default", cover);

        // A duration of 0 is finished inside the call: alpha is 1 and IsFading false before any
        // frame runs, while input stays locked because the screen is covered.
        transitions.Fade(TransitionType.Out, Color.White, 0, () => told.Add("covered"));
        Assert.Equal((1f, false, true), (cover.MyRawImage.Colour.A, transitions.IsFading, InputManager.I.IsLocked));

        transitions.Fade(TransitionType.In, Color.Black, 1, () => told.Add("uncovered"));
        Frame();
        // The one-second fade has had a single frame. Starting this one ends it early, and its
        // listener is still told, before "covered again".
        transitions.Fade(TransitionType.Out, Color.Black, 0.1, () => told.Add("covered again"));
        Assert.True(transitions.IsFading);
        Frames(10);
        Assert.Equal(["covered", "uncovered", "covered again"], told);
        Assert.Equal((Color.Black, true, false), (cover.MyRawImage.Colour, cover.IsOpened, transitions.IsFading));

        transitions.Fade(TransitionType.In, Color.Black, 0.1);
        Frames(10);
        Assert.Equal((false, false), (cover.Object.Active, InputManager.I.IsLocked));

        // What the first one's listener begins doesn't open the screen again.
        transitions.Fade(TransitionType.Out, Color.Black, 0.1, () => transitions.Fade(TransitionType.In, Color.Black, 0.1));
        // This call ends the black fade, whose listener starts an opening fade from within. The
        // white one must still win, or the cover would end inactive.
        transitions.Fade(TransitionType.Out, Color.White, 0.3);
        Frames(30);
        Assert.Equal((Color.White, true), (cover.MyRawImage.Colour, cover.Object.Active));
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Fades_that_are_asked_for_before_their_sheet_is_there_share_one(bool exists)
    {
        // With no PanelFade under the name the listeners must still be told, in order, or whoever
        // waits for a fade would hang.
        Store("PanelFade", exists
            ? Template<PanelFade>("PanelFade", panel => (panel.MyRawImage, panel.TapTrail) = (Part<RawImage>(panel), Trail(panel)))
            : Template<PanelTextMessage>("Other"));
        UI.StartFade(TransitionType.Out, Color.Black, 1, () => told.Add("first"));
        UI.StartFade(TransitionType.Custom, Color.White with { A = 0.5f }, 0, () => told.Add("second"));
        Until(() => told.Count == 2);

        Assert.Equal(["first", "second"], told);
        Assert.Equal(exists ? 1 : 0, UI.Panels.OfType<PanelFade>().Count());
        if (exists)
            Assert.Equal(0.5f, UI.FindPanel<PanelFade>()!.MyRawImage.Colour.A);
    }

    static TapTrail Trail(Component panel)
    {
        var trail = Part<TapTrail>(panel);
        trail.Particles = Part<ParticleSystem>(trail);
        return trail;
    }
}
