namespace Engine;

/// <summary>Keys that mean something while a text is written.</summary>
public enum EditKey
{
    Left,
    Right,
    Up,
    Down,
    Home,
    End,
    Backspace,
    Delete,
    Enter,

    /// <summary>On to the next field, or with shift back.</summary>
    Tab,

    SelectAll,
    Copy,
    Cut,
    Paste,
}
