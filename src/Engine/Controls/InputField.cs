/*
 * Feeds the keyboard, an input method and the pointer into a text editor, and mirrors the result
 * on a label with caret and selection marks. One static reference says which field is being
 * written in; Begin sets it and subscribes to the text events, End clears it and unsubscribes.
 * Changes to text or caret go through Edit, which runs the change, redraws with Show, then raises
 * OnChanged if the text differs. Show rebuilds label and marks and scrolls the caret into view.
 * The label has to be set before OnCreated, which builds the marks.
 */
using System;
using System.Collections.Generic;
using System.Numerics;

namespace Engine;

/// <summary>
/// Takes text from the keyboard and from input methods. Text that is being composed shows underlined at the caret and counts once it is
/// committed.
/// </summary>
public class InputField : Control, IPress, IClick, IDrag
{
    const double BlinkTime = 0.5;

    static InputField? current;

    [Stored] readonly TextEditor editor = new();
    InputMarks? marks;
    /// <summary>
    /// The label's position from OnCreated, from which scrolling is measured.
    /// </summary>
    Vector2 rest;
    /// <summary>
    /// Not yet part of the editor's text: Show inserts it at the caret for display. While it isn't
    /// empty, pointer and editing keys are ignored.
    /// </summary>
    string composition = "";
    (int Start, int Length) chosen;
    /// <summary>
    /// Restarted by Show, so the caret is visible right after each edit.
    /// </summary>
    double blinkStart;

    /// <summary>Shows the text. A <see cref="ClipRect"/> around it hides what is too long.</summary>
    [Stored] public Label? Label;

    /// <summary>Shown while there is no text.</summary>
    [Stored] public SceneObject? Placeholder;

    /// <summary>Shown while this field is written in.</summary>
    [Stored] public SceneObject? Focus;

    [Stored] public LineMode Lines;

    /// <summary>Shows a dot for each character, and never copies.</summary>
    [Stored] public bool Secret;

    /// <summary>Of caret, selection and underline.</summary>
    [Stored] public Color MarkColour = Color.Black;

    /// <summary>Runs inside every change, also by code.</summary>
    [Stored] public UiEvent<string> OnChanged = new();

    /// <summary>The player has finished: by Return, by a press elsewhere, or because the field went away.</summary>
    [Stored] public UiEvent<string> OnEnded = new();

    /// <summary>Follows when it was Return.</summary>
    [Stored] public UiEvent OnEntered = new();

    public string Text
    {
        get => editor.Text;
        set => Edit(() => editor.Set(value ?? ""));
    }

    /// <summary>Most UTF-16 characters that can be typed; 0 for no limit.</summary>
    public int CharacterLimit
    {
        get => editor.Limit;
        set => editor.Limit = value;
    }

    /// <summary>Gets the text, the place and a typed character, and returns the one to take, or 0 to refuse it.</summary>
    public Func<string, int, char, char>? Check
    {
        get => editor.Check;
        set => editor.Check = value;
    }

    public bool Writing => ReferenceEquals(current, this);

    /// <summary>
    /// Probes the middle of the field as a tap would, so a field that is covered there is passed
    /// over.
    /// </summary>
    bool IsWithinReach
    {
        get
        {
            if (!TakesInput || Get<Canvas>(Scope.Parents)?.ShownBy is not { } camera)
                return false;
            var middle = camera.WorldToScreen(RectTransform.Point(new Vector3(RectTransform.Rect.Centre, 0)));
            return Pointer.HitAt(new Vector2(middle.X, middle.Y))?.Transform.IsBelow(Transform) == true;
        }
    }

    /// <summary>Takes the keyboard from the field that has it.</summary>
    /// <returns>False if nobody is writing.</returns>
    public static bool EndWriting()
    {
        if (current is not { } field)
            return false;
        field.End();
        return true;
    }

    /// <summary>Sends the keyboard here.</summary>
    public void Begin()
    {
        if (Writing || !Working || !TakesInput || Label == null)
            return;
        // The former writer ends first, so its OnEnded runs before this field takes over.
        current?.End();
        current = this;
        editor.TakesLineBreaks = Lines == LineMode.Multiple;
        editor.MoveTo(editor.Text.Length, false);
        TextEntry.Committed += Commit;
        TextEntry.Composed += Compose;
        TextEntry.Pressed += Press;
        Show();
    }

    public void End()
    {
        if (!Writing)
            return;
        // Cleared before Show and OnEnded, so the marks vanish and an End called from a handler
        // returns at once. An unfinished composition is dropped, not committed.
        current = null;
        composition = "";
        TextEntry.Committed -= Commit;
        TextEntry.Composed -= Compose;
        TextEntry.Pressed -= Press;
        TextEntry.Stop();
        Show();
        OnEnded.Invoke(Text);
    }

    public virtual void OnPointerDown(PointerEvent e) => Point(e, false);

    public virtual void OnPointerUp(PointerEvent e)
    {
    }

    public virtual void OnPointerClick(PointerEvent e)
    {
        // While writing, the press has already placed the caret. Otherwise Begin puts it at the
        // end of the text, and Point then moves it to the click.
        if (Writing)
            return;
        Begin();
        Point(e, false);
    }

    public virtual void OnBeginDrag(PointerEvent e)
    {
    }

    public virtual void OnDrag(PointerEvent e) => Point(e, true);

    public virtual void OnEndDrag(PointerEvent e)
    {
    }

    protected override void OnCreated()
    {
        if (Label == null)
            return;
        Label.Markup = false;
        Label.Wraps = Lines != LineMode.Single;
        // Has to be read before Show, which puts the label back to this position while nobody
        // writes.
        rest = Label.RectTransform.AnchoredPosition;
        marks = new SceneObject("Marks", Label.Transform).Add<InputMarks>();
        (marks.Label, marks.HitTest, marks.Colour) = (Label, false, MarkColour);
        // Stretched over the label with the same pivot, so rectangles measured in the label fit
        // the marks unchanged.
        var rect = marks.RectTransform;
        (rect.AnchorMin, rect.AnchorMax, rect.Pivot, rect.SizeDelta) = (Vector2.Zero, Vector2.One, Label.RectTransform.Pivot, Vector2.Zero);
        Show();
    }

    /// <summary>
    /// Ending here also releases the TextEntry subscriptions, which would otherwise keep calling a
    /// disabled field.
    /// </summary>
    protected override void OnDisabled() => End();

    protected override void OnFrame()
    {
        if (!Writing)
            return;
        // Even half-seconds show the caret, odd ones hide it: after 0.7 s, 0.7 / 0.5 gives 1,
        // hidden; after 1.2 s it gives 2, shown.
        var shows = (int)((Clock.RealTime - blinkStart) / BlinkTime) % 2 == 0;
        if (marks!.ShowsCaret != shows)
        {
            marks.ShowsCaret = shows;
            marks.MarkDirty();
        }

        // A new touch that hits nothing counts as outside too, since null is not true.
        foreach (var touch in Input.Touches)
            if (touch.Phase == TouchPhase.Began && Pointer.Get(touch.Id)?.Hit?.Transform.IsBelow(Transform) != true)
                End();
    }

    void Point(PointerEvent e, bool selects)
    {
        // During composition the label holds characters that the editor lacks, so an index from
        // the label would not fit the editor.
        if (Writing && composition.Length == 0)
            Edit(() => editor.MoveTo(Label!.IndexAt(e.PositionIn(Label.Transform)), selects));
    }

    void Commit(string text)
    {
        // Emptied first, or Show would draw the composed text beside the committed one.
        composition = "";
        Edit(() => editor.Insert(text));
    }

    void Compose(string text, int start, int length)
    {
        composition = text;
        // Keeps the chosen part inside the text: for 3 characters, start 2 and length 5 become (2,
        // 1).
        var from = Math.Clamp(start, 0, text.Length);
        chosen = (from, Math.Clamp(length, 0, text.Length - from));
        // Composed text replaces the selection; an empty one merely redraws.
        Edit(text.Length > 0 ? editor.EraseSelection : static () => { });
    }

    void Press(EditKey key, bool shift)
    {
        if (composition.Length > 0)
            return;
        if (key == EditKey.Enter && Lines != LineMode.Multiple)
        {
            // OnEnded runs inside End, hence before OnEntered.
            End();
            OnEntered.Invoke();
        }
        else if (key == EditKey.Tab)
            FindNext(shift ? -1 : 1)?.Begin();
        else
            Edit(() => Apply(key, shift));
    }

    /// <summary>The next one that a tap would reach. After the last comes the first.</summary>
    InputField? FindNext(int way)
    {
        List<InputField> fields = [];
        World.FindAll(fields);
        // Tries each other field once, wrapping round: of 3 fields, going back from 0 gives (0 - 1
        // + 3) % 3 = 2.
        for (var (left, i) = (fields.Count - 1, fields.IndexOf(this)); left > 0; left--)
        {
            i = (i + way + fields.Count) % fields.Count;
            if (fields[i].IsWithinReach)
                return fields[i];
        }

        return null;
    }

    void Apply(EditKey key, bool shift)
    {
        var (from, to) = (editor.From, editor.To);
        // Without shift, an arrow leaves a selection at its edge instead of stepping: from 2 to 5,
        // Left goes to 2 and Right to 5.
        var collapses = from != to && !shift;
        switch (key)
        {
            case EditKey.Left:
                editor.MoveTo(collapses ? from : editor.Previous, shift);
                break;
            case EditKey.Right:
                editor.MoveTo(collapses ? to : editor.Next, shift);
                break;
            case EditKey.Up or EditKey.Down:
                editor.MoveTo(OnNextLine(key == EditKey.Up ? 1 : -1), shift);
                break;
            case EditKey.Home:
                // On the first line the search gives -1, so the caret goes to 0. Lines here end at
                // line breaks, not where the label wraps.
                editor.MoveTo(editor.Text.AsSpan(0, editor.Caret).LastIndexOf('\n') + 1, shift);
                break;
            case EditKey.End:
                editor.MoveTo(editor.Text.IndexOf('\n', editor.Caret) is >= 0 and var end ? end : editor.Text.Length, shift);
                break;
            case EditKey.Backspace or EditKey.Delete:
                editor.Erase(forward: key == EditKey.Delete);
                break;
            case EditKey.Enter:
                editor.Insert("\n");
                break;
            case EditKey.SelectAll:
                editor.SelectAll();
                break;
            case EditKey.Paste:
                editor.Insert(Clipboard.Text);
                break;
            // With nothing selected, or in a secret field, no case matches and the clipboard keeps
            // its content.
            case EditKey.Copy or EditKey.Cut when from != to && !Secret:
                Clipboard.Text = editor.Selected;
                if (key == EditKey.Cut)
                    editor.EraseSelection();
                break;
        }
    }

    int OnNextLine(int way)
    {
        // Aims at the middle of the neighbouring line, at the caret's own X. Y grows upwards, so
        // Up passes 1.
        var caret = Label!.Caret(editor.Caret);
        return Label.IndexAt(new Vector2(caret.X, caret.Centre.Y + way * caret.Height * Label.LineSpacing));
    }

    /// <summary>Changes text or caret and tells of it.</summary>
    void Edit(Action change)
    {
        var before = editor.Text;
        change();
        Show();
        if (editor.Text != before && TellsChanges)
            OnChanged.Invoke(editor.Text);
    }

    void Show()
    {
        if (Label == null)
            return;
        var caret = editor.Caret;
        // One dot for each UTF-16 unit keeps label indices equal to editor indices.
        var text = Secret ? new string('●', editor.Text.Length) : editor.Text;
        Label.Text = text.Insert(caret, composition);
        if (Placeholder != null)
            Placeholder.Active = Label.Text.Length == 0;
        if (Focus != null)
            Focus.Active = Writing;
        // Text may be set before OnCreated, when there are neither marks nor a resting position.
        if (marks == null)
            return;
        blinkStart = Clock.RealTime;
        marks.ShowsCaret = Writing;
        // While composing, the caret stands behind the chosen part: caret 4 with chosen (1, 2)
        // gives 7.
        marks.Caret = caret + (composition.Length > 0 ? chosen.Start + chosen.Length : 0);
        marks.Selection = Writing ? (editor.From, editor.To) : default;
        marks.Composition = (caret, caret + composition.Length);
        marks.Chosen = composition.Length > 0 ? (caret + chosen.Start, caret + chosen.Start + chosen.Length) : default;
        marks.MarkDirty();
        KeepCaretInView();
    }

    /// <summary>Shifts a text that is too long for its field, and tells the input method where to open its window.</summary>
    void KeepCaretInView()
    {
        var (rect, area) = (Label!.RectTransform, Label.RectTransform.Rect);
        if (!Writing)
        {
            rect.AnchoredPosition = rest;
            return;
        }

        var caret = Label.Caret(marks!.Caret);
        var shift = rect.AnchoredPosition - rest;
        // Moves no further than needed: in an area from 0 to 100, a caret at 130 turns shift 0
        // into -30. The inner Max keeps the upper bound from falling below the lower, for which
        // Clamp would throw.
        shift.X = Math.Clamp(shift.X, area.X - caret.X, MathF.Max(area.Right - caret.X, area.X - caret.X));
        shift.Y = Math.Clamp(shift.Y, area.Y - caret.Y, MathF.Max(area.Top - caret.Top, area.Y - caret.Y));
        rect.AnchoredPosition = rest + shift;
        if (Get<Canvas>(Scope.Parents)?.ShownBy is not { } camera)
            return;
        // Measured after the shift, so the input method gets the caret's present place on screen.
        var low = camera.WorldToScreen(rect.Point(new Vector3(caret.Min, 0)));
        var high = camera.WorldToScreen(rect.Point(new Vector3(caret.Max, 0)));
        TextEntry.Start(Rect.Between(new Vector2(low.X, low.Y), new Vector2(high.X, high.Y)));
    }
}
