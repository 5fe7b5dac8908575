using System;
using System.Collections.Generic;

namespace Engine;

/// <summary>Shows one of several texts; a click opens the list of them above everything else on its canvas.</summary>
public class Dropdown : Control, IClick
{
    /// <summary>Orders between a canvas and the lists that open on it.</summary>
    const int Above = 1000;

    /// <summary>Shows the chosen text.</summary>
    [Stored] public Label? Caption;

    /// <summary>An inactive object below this one; copies of it are opened. It lays out its rows by itself.</summary>
    [Stored] public SceneObject? List;

    /// <summary>The template of all rows, somewhere in the list.</summary>
    [Stored] public DropdownRow? Row;

    /// <summary>Runs inside every change, also by code.</summary>
    [Stored] public UiEvent<int> OnChanged = new();

    [Stored] List<string> options = [];
    [Stored] int value;
    SceneObject? opened;

    public List<string> Options
    {
        get => options;
        set
        {
            options = value;
            Value = this.value;
            Show();
        }
    }

    public int Value
    {
        get => value;
        set
        {
            var allowed = Math.Clamp(value, 0, Math.Max(options.Count - 1, 0));
            if (allowed == this.value)
                return;
            this.value = allowed;
            Show();
            if (TellsChanges)
                OnChanged.Invoke(allowed);
        }
    }

    public bool IsOpen => opened != null;

    public virtual void OnPointerClick(PointerEvent e)
    {
        if (TakesInput)
            Open();
    }

    public void Open()
    {
        if (IsOpen || List == null || Row == null)
            return;
        var template = Row.Object;
        template.Active = false;
        opened = Instantiate(List, Transform);
        var first = opened.Get<DropdownRow>(Scope.Children)!;
        RaiseList(opened);
        AddOutside(opened);
        for (var i = 0; i < options.Count; i++)
            Instantiate(first, first.Transform.Parent).Show(this, i, options[i], i == value);
        opened.Active = true;
        Layout.RebuildNow(opened.Rect!);
    }

    public void Close()
    {
        Destroy(opened);
        opened = null;
    }

    protected override void OnCreated() => Show();

    protected override void OnDisabled() => Close();

    void Show()
    {
        if (Caption != null)
            Caption.Text = value < options.Count ? options[value] : "";
    }

    void RaiseList(SceneObject list)
    {
        var around = Get<Canvas>(Scope.Parents);
        var canvas = list.Get<Canvas>() ?? list.Add<Canvas>();
        canvas.OwnOrder = true;
        if (around != null)
            (canvas.SortingLayerId, canvas.Order) = (around.SortingLayerId, around.Order + Above);
    }

    /// <summary>A press anywhere else closes the list.</summary>
    void AddOutside(SceneObject list)
    {
        var outside = new SceneObject("Outside", list.Transform);
        outside.Add<HitArea>().RectTransform.SizeDelta = Canvas.FullSize * 3;
        outside.Add<LayoutElement>().Ignored = true;
        outside.Transform.SiblingIndex = 0;
        outside.Add<DropdownRow>().Show(this, -1, "", false);
    }
}
