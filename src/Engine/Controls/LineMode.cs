namespace Engine;

/// <summary>Lines of an <see cref="InputField"/>, and what Return does.</summary>
public enum LineMode
{
    Single,

    /// <summary>Long text is broken; Return ends the writing.</summary>
    Wrapped,

    /// <summary>Return begins a new line.</summary>
    Multiple,
}
