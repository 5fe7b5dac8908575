namespace Engine;

/// <summary>Letters from the first to before the end. The width leaves out blanks at the line's end.</summary>
struct TextLine
{
    public int First;
    public int End;

    /// <summary>Index in the whole text, tags and line ends counted, at which the line begins.</summary>
    public int Start;
    public float Width;

    /// <summary>Lower edge, from the top of the text.</summary>
    public float Bottom;
    public float Height;
}
