using System;

namespace Yarv;

/// <summary>Asks for the parents' password.</summary>
[Template("PanelParentPassConfirmDialog")]
public sealed class PanelParentPassConfirmDialog : ParentPassDialogBase
{
    /// <summary>Gets what was entered.</summary>
    public Action<string>? OnTouchAction { get; set; }

    public void OnTouchYes() => OnTouchAction?.Invoke(Password.Text);
}
