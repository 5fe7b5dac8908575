using System.Collections.Generic;
using System.Linq;
using Engine;

namespace Yarv;

/// <summary>The layer of all dialogs. It keeps those that have closed for the next questions.</summary>
public sealed class PanelDialog : PanelBase
{
    [Stored] public DialogControl OriginalDialog;

    readonly List<DialogControl> dialogs = [];

    /// <summary>The one that lies on top, or null.</summary>
    DialogControl? Top => dialogs.Where(d => d.Object.Active).MaxBy(d => d.Transform.SiblingIndex);

    /// <summary>A dialog that nobody uses. It is free again once it has closed.</summary>
    public DialogControl TakeDialog()
    {
        var dialog = dialogs.Find(d => !d.IsOpened && !d.InputLocker.IsLocked);
        if (dialog == null)
            dialogs.Add(dialog = Instantiate(OriginalDialog, Transform));
        dialog.Open();
        return dialog;
    }

    public void CloseAllImmediateForReboot() => CloseAll(errorsToo: true);

    public void CloseAll(bool errorsToo)
    {
        foreach (var dialog in dialogs.ToArray())
            if (dialog.IsOpened && (errorsToo || !dialog.IsError))
                dialog.CloseImmediate();
    }

    public override bool CheckBackKeyReact() => Top != null;

    public override void OnPressBackKey()
    {
        if (Top != null)
            Top.OnPressBackKey();
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        OriginalDialog.Object.Active = false;
    }
}
