namespace Yarv.WebAPI.Model;

/// <summary>A bonus in force during an event, for a piece of equipment or a character.</summary>
[Model]
public partial class MasterBonusGroup
{
    [Key(1)] public int Id { get; set; }
    [Key(2)] public int GroupId { get; set; }
    [Key(3)] public int EnchantEffectId { get; set; }

    /// <summary>In ten-thousandths.</summary>
    [Key(4)] public int EnchantEffectArg { get; set; }

    /// <summary>An <see cref="EffectiveCondType"/>, with its argument below.</summary>
    [Key(5)] public int CondId { get; set; }

    [Key(6)] public int CondArg { get; set; }
    [Key(7)] public string Desc { get; set; }
}
