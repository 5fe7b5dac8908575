using System.Collections;
using Dravik;
using Engine;
using Yarv;

namespace Vistrel.Actions.YarvEvent;

/// <summary>Asks the player something. A question can't be skipped, and goes with its event.</summary>
public sealed class OpenConfirmDialog : EventFlow
{
    [Stored] public string Description = "";

    /// <summary>Name of the graph's variable for the answer.</summary>
    [Stored] public string Result = "";

    protected override IEnumerator Play()
    {
        EventManager.I.StopSkip();
        DialogControl? dialog = null;
        try
        {
            yield return new WaitForCallback(done => dialog = UIManager.I.OpenDialog(
                Description, DialogType.YesNo, () => Answer(true), () => Answer(false), onCompleteClose: _ => done()));
        }
        finally
        {
            if (dialog != null)
                dialog!.Close();
        }
    }

    void Answer(bool isYes) => Runner.StateMachine.SetVariable(Result, isYes);
}
