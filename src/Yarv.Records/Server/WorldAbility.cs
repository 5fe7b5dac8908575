using Yarv.WebAPI.Model;

namespace Yarv.Servers;

/// <summary>An ability that a character gains on its way. Either the character or the job is set.</summary>
[Model]
public partial class WorldAbility
{
    /// <summary>A <see cref="MasterPlayerCharacter"/>.</summary>
    [Key(1)] public int PlayerCharaId { get; set; }

    /// <summary>A <see cref="MasterPlayerCharacterJob"/>.</summary>
    [Key(2)] public int JobId { get; set; }

    [Key(3)] public int AbilityId { get; set; }

    /// <summary>The grade that brings it.</summary>
    [Key(4)] public int Grade { get; set; }
}
