namespace Yarv.WebAPI.Model;

/// <summary>Water puts out fire, fire burns wood, wood drinks water; light and dark can't bear each other.</summary>
public static class ElementRules
{
    /// <summary>The element that suffers from this one.</summary>
    public static ElementType GetVictim(this ElementType attack) => attack switch
    {
        ElementType.Fire => ElementType.Wood,
        ElementType.Water => ElementType.Fire,
        ElementType.Wood => ElementType.Water,
        ElementType.Light => ElementType.Dark,
        ElementType.Dark => ElementType.Light,
        _ => ElementType.None,
    };

    public static bool IsWeakTo(this ElementType target, ElementType attack) => attack != ElementType.None && target == attack.GetVictim();
}
