namespace Yarv.WebAPI.Model;

/// <summary>What a capsule held: one of the things below, and perhaps money and a bonus.</summary>
[Model]
public partial class CoreResult
{
    [Key(1)] public UserCharacter? Character { get; set; }

    /// <summary>The character in it was owned already, and gained experience.</summary>
    [Key(2)] public EvolutionInfo? EvolutionInfo { get; set; }

    [Key(3)] public AbilityNotifyData? AbilityNotifyData { get; set; }
    [Key(4)] public UserItem? Item { get; set; }
    [Key(5)] public UserEquipment? Equipment { get; set; }
    [Key(6)] public int RecipeId { get; set; }
    [Key(7)] public CoreResultRare CoreResultRare { get; set; }
    [Key(8)] public int Money { get; set; }
    [Key(9)] public int CoreId { get; set; }
    [Key(10)] public CoreRare CoreRare { get; set; }

    /// <summary>Given in exchange, on top of the rest.</summary>
    [Key(11)] public int ExchangedMoney { get; set; }

    [Key(12)] public GeneralItem? Bonus { get; set; }
}
