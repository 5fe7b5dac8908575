/*
 * Ties a tap on the event that is current at creation to a yes/no dialog, and undoes both on
 * destruction.
 */
using Dravik;

namespace Yarv;

/// <summary>While it is there, a tap during an event asks whether to skip it.</summary>
public sealed class EnabledSkipDialog : BehaviourBase
{
    ISkippableEvent? player;
    DialogControl? dialogControl;

    protected override void OnCreated()
    {
        // Kept in a field because Current may have changed by the time the handler is removed.
        player = ISkippableEvent.Current;
        if (player is not null)
            player.OnClickAction += OnClick;
    }

    protected override void OnDestroyed()
    {
        if (player is not null)
            player.OnClickAction -= OnClick;
        if (dialogControl != null)
            dialogControl.Close();
    }

    void OnClick()
    {
        // Set until the dialog has fully closed, so further taps open no second one.
        if (dialogControl == null)
            dialogControl = UIManager.I.OpenDialog(
                "スキップしますか？", DialogType.YesNo, player!.OnClickSkipButton, onCompleteClose: _ => dialogControl = null);
    }
}
