using System;
using System.Numerics;
using Engine;

namespace Yarv;

/// <summary>Keys to enter a number of a room. There is one at a time; it stays open until its caller closes it.</summary>
[Template("Dungeon/PanelSelectNumberDialog")]
public sealed class PanelSelectNumberDialog : PanelBase
{
    const double GrowTime = 0.25;

    static PanelVisit<PanelSelectNumberDialog>? visit;

    /// <summary>Grows and shrinks.</summary>
    [Stored] public RectTransform Background;

    [Stored] public Label Title;

    /// <summary>One for each digit.</summary>
    [Stored] public Label[] Number = [];

    /// <summary>Covers the key that ends the entry until all digits are there.</summary>
    [Stored] public SceneObject EnterButtonMask;

    Action<string>? onClickOkButton;
    string numbers = "";

    public static bool IsOpen => visit?.Panel is { IsOpened: true };

    /// <summary>Does nothing while there is one already.</summary>
    /// <param name="onClickOk">Gets the digits, each time that the player enters them.</param>
    /// <param name="onClose">Runs when it begins to close.</param>
    /// <returns>The one that is there, for whoever waits or holds something until it has opened.</returns>
    public static PanelVisit<PanelSelectNumberDialog> OpenDialog(string dialogTitle, Action<string>? onClickOk, Action? onClose = null) =>
        visit is { Waiting: true }
            ? visit
            : visit = UIManager.I.ShowPanel<PanelSelectNumberDialog>(
                dialog => dialog.Initialize(dialogTitle, onClickOk, onClose));

    /// <summary>One that is being loaded doesn't open.</summary>
    public static void ClosePanel() => visit?.Cancel();

    /// <summary>A further digit takes the place of the last one.</summary>
    public void OnClickNumberButton(int digit) => SetNumbers(numbers[..System.Math.Min(numbers.Length, Number.Length - 1)] + digit);

    public void OnClickDeleteButton() => SetNumbers(numbers[..System.Math.Max(numbers.Length - 1, 0)]);

    public void OnClickClearButton() => SetNumbers("");

    public void OnClickEntryButton() => onClickOkButton?.Invoke(numbers);

    void Initialize(string title, Action<string>? onClickOk, Action? onClose)
    {
        (Title.Text, onClickOkButton, OnBeginClose) = (title, onClickOk, onClose);
        SetNumbers("");
    }

    protected override void OnStartOpen() => Background.LocalScale = Vector3.Zero;

    protected override Tween CreateOpenTween() => Background.ScaleTo(1, GrowTime).Ease(Ease.OutBack);

    protected override Tween CreateCloseTween() => Background.ScaleTo(0, GrowTime).Ease(Ease.InBack);

    void SetNumbers(string value)
    {
        numbers = value;
        for (var i = 0; i < Number.Length; i++)
            Number[i].Text = i < value.Length ? value[i].ToString() : "";
        EnterButtonMask.Active = value.Length < Number.Length;
    }
}
