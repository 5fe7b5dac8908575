namespace Engine;

/// <summary>A switch that a click turns over.</summary>
public class Toggle : Control, IClick
{
    /// <summary>Each is shown in its state only.</summary>
    [Stored] public SceneObject? OnLook;

    [Stored] public SceneObject? OffLook;

    /// <summary>Runs inside every change, also by code.</summary>
    [Stored] public UiEvent<bool> OnChanged = new();

    [Stored] bool on;

    public bool On
    {
        get => on;
        set
        {
            if (on == value)
                return;
            on = value;
            Show();
            if (TellsChanges)
                OnChanged.Invoke(value);
        }
    }

    public virtual void OnPointerClick(PointerEvent e)
    {
        if (TakesInput)
            On = !On;
    }

    protected override void OnCreated() => Show();

    void Show()
    {
        if (OnLook != null)
            OnLook.Active = on;
        if (OffLook != null)
            OffLook.Active = !on;
    }
}
