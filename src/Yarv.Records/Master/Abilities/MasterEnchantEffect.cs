namespace Yarv.WebAPI.Model;

/// <summary>What one effect does.</summary>
[Model]
public partial class MasterEnchantEffect
{
    [Key(1)] public int Id { get; set; }
    [Key(2)] public int UsedEnvType { get; set; }

    /// <summary>An <see cref="EnchantEffectType"/>.</summary>
    [Key(3)] public int Type { get; set; }

    /// <summary>Which of the parameters whoever grants the effect replaces with a value of their own; 0 for none.</summary>
    [Key(4)] public int ExternalIndex { get; set; }

    /// <summary>What the parameters mean depends on <see cref="Type"/>.</summary>
    [Key(5)] public int Param1 { get; set; }

    [Key(6)] public int Param2 { get; set; }
    [Key(7)] public int Param3 { get; set; }
    [Key(8)] public int Param4 { get; set; }
    [Key(9)] public int Param5 { get; set; }
    [Key(10)] public int Param6 { get; set; }
    [Key(11)] public int Param7 { get; set; }
    [Key(12)] public int Param8 { get; set; }

    /// <summary>Without its name and icon an effect isn't listed.</summary>
    [Key(13)] public int InfoId { get; set; }
}
