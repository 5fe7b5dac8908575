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

    /// <summary>The good luck that it leaves on whoever beats it: a <see cref="MasterEnchant"/>, 0 for none.</summary>
    [Key(5)] public int Luck { get; set; }

    public bool IsWeakTo(ElementType attack) => ((ElementType)Enemy.ElementType).IsWeakTo(attack);

    /// <summary>What a value of level 1 is at another level.</summary>
    public static int Grown(int first, int level) => first * (100 + PercentPerLevel * (level - 1)) / 100;
}
