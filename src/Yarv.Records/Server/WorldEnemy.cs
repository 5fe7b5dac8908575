using Yarv.Proto.Game2room;
using Yarv.WebAPI.Model;

namespace Yarv.Servers;

/// <summary>A kind of enemy: what clients are told, and how strong it is at level 1.</summary>
[Model]
public partial class WorldEnemy
{
    const int PercentPerLevel = 12;

    [Key(1)] public Enemy Enemy { get; set; }
    [Key(2)] public int Hp { get; set; }
    [Key(3)] public int Atk { get; set; }
    [Key(4)] public int Def { get; set; }

    /// <summary>Water puts out fire, fire burns wood, wood drinks water; light and dark can't bear each other.</summary>
    public bool IsWeakTo(ElementType attack) => ((ElementType)Enemy.ElementType, attack) is
        (ElementType.Fire, ElementType.Water) or (ElementType.Wood, ElementType.Fire) or (ElementType.Water, ElementType.Wood)
        or (ElementType.Dark, ElementType.Light) or (ElementType.Light, ElementType.Dark);

    /// <summary>What a value of level 1 is at another level.</summary>
    public static int Grown(int first, int level) => first * (100 + PercentPerLevel * (level - 1)) / 100;
}
