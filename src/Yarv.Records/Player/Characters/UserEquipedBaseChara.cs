namespace Yarv.WebAPI.Model;

/// <summary>Tells the base character of an owned character that wears something.</summary>
[Model]
public partial class UserEquipedBaseChara
{
    /// <summary>The lower 32 bits of the owned character's id.</summary>
    [Key(1)] public int UserCharaId { get; set; }

    [Key(2)] public int BaseCharaId { get; set; }
}
