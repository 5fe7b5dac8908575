using Engine;

namespace Yarv;

/// <summary>A choice between on and off. Each has a half of its own.</summary>
public sealed class OptionOnOffButton : Component
{
    /// <summary>How it looks when it is on, and off.</summary>
    [Stored] public SceneObject OnLook;

    [Stored] public SceneObject OffLook;

    /// <summary>Gets what the player wants, if it isn't so already.</summary>
    [Stored] public UiEvent<bool> OnChanged = new();

    public bool CurrentValue
    {
        get;
        set
        {
            field = value;
            (OnLook.Active, OffLook.Active) = (value, !value);
        }
    }

    /// <summary>The handlers of the halves.</summary>
    public void OnClickOn() => Press(true);

    public void OnClickOff() => Press(false);

    void Press(bool value)
    {
        if (value == CurrentValue)
            return;
        CurrentValue = value;
        OnChanged.Invoke(value);
    }
}
