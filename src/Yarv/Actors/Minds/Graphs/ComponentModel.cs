using Engine;

namespace Vistrel;

/// <summary>What a <see cref="VistrelTrigger"/> switches: an object as a whole, or one of its components.</summary>
public sealed class ComponentModel
{
    [Stored] public SceneObject? Object;
    [Stored] public Component? Component;

    /// <summary>Off, it is there only while nobody stands in the trigger.</summary>
    [Stored] public bool Enable = true;

    public void Switch(bool isInside)
    {
        var isOn = isInside == Enable;
        if (Object != null)
            Object.Active = isOn;
        if (Component != null)
            Component.Enabled = isOn;
    }
}
