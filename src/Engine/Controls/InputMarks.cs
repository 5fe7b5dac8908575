using System.Collections.Generic;

namespace Engine;

/// <summary>Draws caret, selection and the line under text that is being composed, over a label of the same size.</summary>
sealed class InputMarks : Graphic
{
    const float CaretWidth = 3;

    public Label? Label;
    public (int From, int To) Selection;
    public (int From, int To) Composition;

    /// <summary>The part of the composition that the next key changes.</summary>
    public (int From, int To) Chosen;
    public int Caret;
    public bool ShowsCaret;

    protected override void Populate(List<CanvasVertex> into)
    {
        Add(Selection, 0, 1, Colour.Faded(0.3f), into);
        Add(Composition, -0.08f, 0.05f, Colour, into);
        Add(Chosen, -0.1f, 0.1f, Colour, into);
        if (ShowsCaret && Label!.Caret(Caret) is var caret)
            into.AddQuad(caret with { X = caret.X - CaretWidth / 2, Width = CaretWidth }, default, (Color32)Colour);
    }

    /// <summary>Adds bars beside characters, placed by shares of the line's height. Where a line ends within them, they go to the edge.</summary>
    void Add((int From, int To) range, float bottom, float height, Color colour, List<CanvasVertex> into)
    {
        if (range.To <= range.From)
            return;
        var start = Label!.Caret(range.From);
        for (var i = range.From + 1; i <= range.To; i++)
        {
            var here = Label.Caret(i);
            var breaks = here.Y != start.Y;
            if (!breaks && i < range.To)
                continue;
            var end = breaks ? RectTransform.Rect.Right : here.X;
            into.AddQuad(new Rect(start.X, start.Y + bottom * start.Height, end - start.X, height * start.Height), default, (Color32)colour);
            start = here;
        }
    }
}
