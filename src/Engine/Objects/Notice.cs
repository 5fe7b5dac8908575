namespace Engine;

/// <summary>What the machine tells every component.</summary>
public enum Notice
{
    Suspended,
    Resumed,
    Focused,
    Unfocused,
    Quit,
}
