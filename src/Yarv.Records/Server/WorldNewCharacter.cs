using Yarv.WebAPI.Model;

namespace Yarv.Servers;

/// <summary>A character that a new player owns, with the equipment that it wears; 0 for none.</summary>
[Model]
public partial class WorldNewCharacter
{
    /// <summary>A <see cref="MasterPlayerCharacter"/>.</summary>
    [Key(1)] public int PlayerCharaId { get; set; }

    [Key(2)] public int WeaponId { get; set; }
    [Key(3)] public int HeadId { get; set; }
    [Key(4)] public int BodyId { get; set; }
}
