/*
 * Gives dialog tests a template with its parts filled in and a view of what is on the screen.
 * AddDialogs hands the template to the UI; it is left to the test to call, so that dialogs can
 * also be asked for beforehand. Shown and Top search the system canvas anew on each use and so
 * tell the state of that moment.
 */
using System.Collections.Generic;
using System.Linq;

namespace Yarv.Tests;

/// <summary>A game whose dialogs have all their parts, and a player who reads them.</summary>
public abstract class DialogTest : PanelTest
{
    protected DialogTest() => GlobalDataManager.CreateObject();

    /// <summary>Messages that can be read, the topmost last.</summary>
    protected static List<string> Shown => [.. Dialogs().Select(dialog => dialog.Message.Text)];

    /// <summary>
    /// Throws if no dialog is active, as Last does on an empty list.
    /// </summary>
    protected static DialogControl Top => Dialogs().Last();

    protected static SceneObject DialogTemplate() => Template<PanelDialog>("PanelDialog", panel =>
    {
        var dialog = panel.OriginalDialog = Part<DialogControl>(panel);
        (dialog.Body, dialog.BackGround) = (Part<Image>(dialog).RectTransform, Part<RawImage>(dialog));
        (dialog.TitleText, dialog.Message, dialog.HaveGoldText, dialog.InfoButtonName) =
            (Part<Label>(dialog), Part<Label>(dialog), Part<Label>(dialog), Part<Label>(dialog));
        (dialog.Title, dialog.HaveGoldArea, dialog.InfoButton) = (Thing(), Thing(), Thing());
        (dialog.LeftButton, dialog.RightButton, dialog.CenterGreenButton, dialog.CenterRedButton) = (Thing(), Thing(), Thing(), Thing());

        SceneObject Thing() => Part<Image>(dialog).Object;
    });

    protected void AddDialogs() => UI.SetupDialogs(DialogTemplate());

    static IEnumerable<DialogControl> Dialogs()
    {
        List<DialogControl> all = [];
        // Counts active dialogs only, so one that is hidden is not among those the player can
        // read.
        UIManager.I.SystemCanvas.Object.GetAll(Scope.Children, all, activeOnly: true);
        return all;
    }
}
