namespace Engine;

/// <summary>Kinds of pointer events, each with its method in one of the handler interfaces.</summary>
public enum PointerStep
{
    Enter,
    Exit,
    Down,
    Up,
    Click,
    BeginDrag,
    Drag,
    EndDrag,
    Drop,
    Scroll,
    PressWithin,
    ReleaseWithin,
}
