/*
 * Defines the /chara/get call: one character's id goes out, and the answer gathers that character,
 * the equipment, the abilities and the id of a bonus event.
 */
using System.Collections.Generic;
using Yarv.Network.Http.ProtoGen;

namespace Yarv.WebAPI.Model;

[Call("/chara/get")]
public partial class CharaGetApi : ProtoGenApi<CharaGetApiResponse>;

[Model]
public partial class CharaGetApiParam
{
    [Key(1)] public long UserCharaId { get; set; }
}

/// <summary>What the edit screen of a character needs.</summary>
[Model]
public partial class CharaGetApiResponse
{
    [Key(1)] public UserCharacter UserCharacter { get; set; }
    /// <summary>
    /// Includes pieces that others wear; UserEquipedBaseCharas tells who has them.
    /// </summary>
    [Key(2)] public List<UserEquipment> UserEquipments { get; set; }

    /// <summary>Who wears the pieces that are taken.</summary>
    [Key(3)] public List<UserEquipedBaseChara> UserEquipedBaseCharas { get; set; }

    [Key(4)] public List<UserCharacterAbility> UserCharacterAbilities { get; set; }
    [Key(5)] public int ActiveSpecificBonusEventId { get; set; }
}
