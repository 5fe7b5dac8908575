using System.Numerics;
using Engine;

namespace Yarv;

/// <summary>A small window that asks parents for their password, which has four characters.</summary>
public abstract class ParentPassDialogBase : PanelBase
{
    const int PasswordLength = 4;
    const double GrowTime = 0.2;

    [Stored] public InputField Password;
    [Stored] public RectTransform MyWindow;

    /// <summary>Covers the button until there is a whole password.</summary>
    [Stored] public SceneObject MaskObject;

    [Stored] public Label Text;

    public void SetText(string text) => Text.Text = text.Replace("\\n", "\n");

    public void OnTouchClose() => Close();

    /// <summary>The handler of the fields.</summary>
    public void OnInputChange(string text) => MaskObject.Active = !IsComplete;

    /// <summary>Says how it went; a success also ends the dialog.</summary>
    public void Tell(bool isDone, MessageKey success, string? refusal)
    {
        if (isDone)
            UIManager.I.OpenDialog(MessageManager.I.Get(success), DialogType.Yes, () => Close());
        else
            UIManager.I.OpenDialog(refusal ?? "", DialogType.Yes);
    }

    protected virtual bool IsComplete => IsWhole(Password);

    protected static bool IsWhole(InputField field) => field.Text.Length == PasswordLength;

    protected override void OnCreated()
    {
        base.OnCreated();
        MaskObject.Active = true;
    }

    protected override Tween CreateOpenTween() => MyWindow.ScaleTo(1, GrowTime).From(new Vector3(0, 0, 1));

    protected override Tween CreateCloseTween() => MyWindow.ScaleTo(new Vector3(0, 0, 1), GrowTime).Ease(Ease.InBack);
}
