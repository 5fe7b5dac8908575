using System;
using System.Collections.Generic;
using System.Numerics;
using Dravik;
using Engine;

namespace Yarv;

/// <summary>Asks the player for a text.</summary>
public sealed class CommonTextDialogBox : PanelBase
{
    const int InputFieldHeight = 50;
    const int NoteCharNumInLine = 23;
    const double GrowTime = 0.2;

    static CommonTextDialogBox? panel;
    static AssetHolder<SceneObject>? lastTemplate;

    [Stored] public Label TitleText;
    [Stored] public Label ContentText;
    [Stored] public InputField InputField;
    [Stored] public LayoutElement InputFieldLayout;

    /// <summary>Hidden when there are no notes.</summary>
    [Stored] public SceneObject NoteArea;

    [Stored] public Label NoteText;

    /// <summary>Grows and shrinks.</summary>
    [Stored] public RectTransform MyWindow;

    AssetHolder<SceneObject>? template;
    DialogParameter param = new();

    /// <summary>Takes the place of one that is still on its way.</summary>
    public static void OpenTextDialog(DialogParameter param)
    {
        lastTemplate?.Cancel();
        var template = lastTemplate = new();
        template.LoadUITemplate("CommonTextDialogBox", loaded =>
        {
            panel = UIManager.IsValid ? UIManager.I.CreatePanelToSystem<CommonTextDialogBox>(loaded) : null;
            if (panel == null)
            {
                template.Release();
                return;
            }

            panel.template = template;
            panel.Initialize(param);
            panel.Open();
        });
    }

    /// <summary>Takes the one that was asked for last from the screen at once, or keeps it from coming. Nobody hears of its text.</summary>
    public static void CloseDialog()
    {
        lastTemplate?.Cancel();
        if (panel == null)
            return;
        panel.Object.Active = false;
        panel.Close();
    }

    /// <summary>Refuses emoji, character by character, in any field.</summary>
    public static char OnValidateInputEmoji(string text, int charIndex, char addedChar) => char.IsSurrogate(addedChar) ? '\0' : addedChar;

    public void OnClickYes()
    {
        var text = InputField.Text;
        if (text.Length == 0 && !param.IsPermitEmpty)
            Refuse("入力値が空です");
        else if (param.Limit > 0 && text.Length > param.Limit)
            Refuse($"文字制限を超えています\n({text.Length}/{param.Limit})文字");
        else if (param.FindFault?.Invoke(text) is { } fault)
            Refuse(fault);
        else
            Answer(param.CallbackYes);
    }

    public void OnClickNo() => Answer(param.CallbackNo);

    public void OnTouchClose() => Close();

    /// <summary>Each note begins with a mark; its further lines stand below the first one's text.</summary>
    internal static string GetAnalyzedNote(IEnumerable<string> notes)
    {
        List<string> lines = [];
        foreach (var note in notes)
        {
            var mark = '※';
            foreach (var piece in note.Split('\n'))
                for (var at = 0; at == 0 || at < piece.Length; at += NoteCharNumInLine)
                {
                    lines.Add(mark + piece.Substring(at, System.Math.Min(NoteCharNumInLine, piece.Length - at)));
                    mark = '　';
                }
        }

        return string.Join('\n', lines);
    }

    protected override void OnStartOpen() => MyWindow.LocalScale = new Vector3(0, 0, 1);

    protected override Tween CreateOpenTween() => MyWindow.ScaleTo(1, GrowTime);

    protected override Tween CreateCloseTween() => MyWindow.ScaleTo(0, GrowTime).Ease(Ease.InBack);

    protected override void OnCompleteCloseTween() => DestroyPanel();

    protected override void OnDestroyed()
    {
        template?.Release();
        if (ReferenceEquals(panel, this))
            panel = null;
        base.OnDestroyed();
    }

    void Initialize(DialogParameter parameter)
    {
        param = parameter;
        (TitleText.Text, ContentText.Text) = (param.Title, param.Content);
        (InputField.Check, InputField.CharacterLimit) = (OnValidateInputEmoji, param.Limit);
        InputField.Lines = param.IsPermitNewLine ? LineMode.Multiple : LineMode.Wrapped;
        InputField.Label!.Alignment = param.InputFieldAlignment;
        InputField.Text = param.DefaultInputField;
        InputFieldLayout.SmallestHeight = param.InputFieldLine * InputFieldHeight;
        NoteArea.Active = param.Note is not null;
        NoteText.Text = GetAnalyzedNote(param.Note ?? []);
    }

    /// <summary>The dialog stays as it is.</summary>
    void Refuse(string message)
    {
        var input = InputLocker.Hold(this);
        UIManager.I.OpenDialog(message, DialogType.Close, onCompleteOpen: _ => input.Dispose());
    }

    /// <summary>Takes one answer only.</summary>
    void Answer(Action<string>? callback)
    {
        InputLocker.Lock();
        try
        {
            callback?.Invoke(InputField.Text);
        }
        finally
        {
            Close();
        }
    }

    /// <summary>What is asked, and who gets the answer.</summary>
    public sealed record DialogParameter
    {
        public string Title { get; init; } = "";

        public string Content { get; init; } = "";

        public string DefaultInputField { get; init; } = "";

        public string[]? Note { get; init; }

        /// <summary>Most characters; 0 for any number.</summary>
        public int Limit { get; init; }

        public bool IsPermitEmpty { get; init; }

        /// <summary>Tells what is wrong with a text; null if nothing is. The player can mend it then.</summary>
        public Func<string, string?>? FindFault { get; init; }

        public Action<string>? CallbackYes { get; init; }

        public Action<string>? CallbackNo { get; init; }

        /// <summary>Height of the field in lines.</summary>
        public int InputFieldLine { get; init; } = 1;

        /// <summary>Return begins a new line instead of ending the input.</summary>
        public bool IsPermitNewLine { get; init; }

        public TextAlignment InputFieldAlignment { get; init; } = TextAlignment.MiddleCentre;
    }
}
