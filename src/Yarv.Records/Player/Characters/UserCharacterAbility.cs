namespace Yarv.WebAPI.Model;

[Model]
public partial class UserCharacterAbility
{
    [Key(1)] public long UserCharaId { get; set; }
    [Key(2)] public int AbilityId { get; set; }
    [Key(3)] public sbyte AbilityLevel { get; set; }

    /// <summary>Experience towards the next level.</summary>
    [Key(4)] public int AbilityExp { get; set; }

    /// <summary>The level that the player was last shown; screens animate from it.</summary>
    [Key(5)] public int PrevLevel { get; set; }
}
