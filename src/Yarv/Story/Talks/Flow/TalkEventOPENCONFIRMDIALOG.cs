/*
 * Opens a dialog with the script's text and title and holds the talk until it has closed. During a
 * skip it is left out, unless the first parameter makes it stop the skip.
 */
using System.Collections;
using Dravik;

namespace Yarv;

/// <summary>Tells the player something that he has to close himself.</summary>
public sealed class TalkEventOPENCONFIRMDIALOG : TalkEventBase
{
    string text = "";
    string title = "";
    bool stopsSkip;

    public override IEnumerator? Play()
    {
        if (IsSkip && !stopsSkip)
            return null;
        Controller.StopSkip(false);
        return WithoutTaps(Tell());
    }

    /// <summary>
    /// The script writes a line break as a backslash and an n.
    /// </summary>
    protected override void Setup(TalkLine line) =>
        (stopsSkip, text, title) = (line.Flag(TalkLine.Param1, true), line[6].Replace(@"\n", "\n"), line.Holds(7) ? line[7] : "");

    IEnumerator Tell()
    {
        DialogControl? dialog = null;
        try
        {
            yield return new WaitForCallback(done =>
                dialog = UIManager.I.OpenDialog(text, DialogType.Close, onCompleteClose: _ => done(), title: title));
        }
        finally
        {
            // Also reached if the iterator is disposed before the player has closed the dialog, so
            // that it doesn't outlive the line.
            if (dialog != null)
                dialog.Close();
        }
    }
}
