using System;

namespace Engine;

/// <summary>The keyboard as a writer of text, for the one field that is being written in.</summary>
public static class TextEntry
{
    public static event Action<string>? Committed;

    /// <summary>Text that an input method is still composing, with the start and length of its chosen part.</summary>
    public static event Action<string, int, int>? Composed;

    /// <summary>The flag tells whether shift is down.</summary>
    public static event Action<EditKey, bool>? Pressed;

    public static bool Active { get; private set; }

    /// <summary>Told of the caret's place in stage pixels, or null when writing ends.</summary>
    internal static Action<Rect?>? Platform { get; set; }

    /// <summary>Begins, or moves the input method's window to the caret.</summary>
    public static void Start(Rect caret)
    {
        Active = true;
        Platform?.Invoke(caret);
    }

    public static void Stop()
    {
        Active = false;
        Platform?.Invoke(null);
    }

    public static void Commit(string text) => Committed?.Invoke(text);

    public static void Compose(string text, int start, int length) => Composed?.Invoke(text, start, length);

    public static void Press(EditKey key, bool shift) => Pressed?.Invoke(key, shift);
}
