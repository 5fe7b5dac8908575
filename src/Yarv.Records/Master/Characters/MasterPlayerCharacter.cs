namespace Yarv.WebAPI.Model;

/// <summary>A character that players can own.</summary>
[Model]
public partial class MasterPlayerCharacter
{
    [Key(1)] public int Id { get; set; }
    [Key(2)] public int BaseCharaId { get; set; }

    /// <summary>The one <see cref="Model.WeaponType"/> that the character can hold without a job.</summary>
    [Key(3, Name = "weaponType")] public int WeaponType { get; set; }

    [Key(4)] public BaseParam? BaseParams { get; set; }
    [Key(5)] public int MaxHunger { get; set; }
}
