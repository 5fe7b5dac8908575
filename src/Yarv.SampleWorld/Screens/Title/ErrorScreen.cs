/*
 * Builds the error page on the system canvas and hands its parts to the ExceptionReporter.
 */
using Engine;
using Sunderbow;

namespace Yarv.SampleWorld;

/// <summary>What the player reads if the game breaks down before it has dialogs.</summary>
static class ErrorScreen
{
    /// <summary>
    /// The root must already hold the reporter, the scene manager and a UIManager with its
    /// SystemCanvas, as the lookups don't check for null.
    /// </summary>
    public static void AddTo(SceneObject root, Kit kit)
    {
        var reporter = root.Get<ExceptionReporter>(Scope.Children)!;
        var ground = kit.Make<Image>(root.Get<UIManager>(Scope.Children)!.SystemCanvas, "error", Place.Fill());
        ground.Colour = Palette.Ink.ToColor();
        ground.Add<TapArea>().OnTap.Bind(reporter.NextErrorMessage);
        reporter.ErrorBG = ground.Object;
        // Stays hidden until the reporter, which holds the object, shows it.
        ground.Object.Active = false;
        reporter.ErrorText = kit.Paragraph(ground, "", Lettering.Body with { Colour = Palette.White }, Place.Fill(40, 200, 40, 200));
        kit.Text(ground, "タップで 再起動", Lettering.Heading with { Colour = Palette.Yuzu }, Place.Bottom(100));
        reporter.Reboot.Bind(root.Get<SceneManager>(Scope.Children)!.RebootTitle, true);
    }
}
