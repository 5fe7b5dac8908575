using System.Collections.Generic;

namespace Yarv.Proto.Game2room;

[Call(21)]
public partial class InfoPcApi : ProtoGenTqxApi<InfoPcApiResponse>;

/// <summary>Asks how another player looks, or tells the own character's values.</summary>
[Model]
public partial class InfoPcApiParam
{
    /// <summary>Set only when asking.</summary>
    [Key(1)] public int UserId { get; set; }

    [Key(2)] public long CharaId { get; set; }
    [Key(3)] public int Hp { get; set; }
    [Key(4)] public int Sp { get; set; }
    [Key(5)] public int Atk { get; set; }
    [Key(6)] public int Def { get; set; }
    [Key(7)] public int Rank { get; set; }
}

/// <summary>How another player looks.</summary>
[Model]
public partial class InfoPcApiResponse
{
    [Key(1)] public int UserId { get; set; }
    [Key(2)] public string UserName { get; set; }
    [Key(3)] public int BaseCharaId { get; set; }
    [Key(4)] public List<int> Skills { get; set; }

    /// <summary>-1 for none, as for the other places.</summary>
    [Key(5)] public int WeaponId { get; set; }

    [Key(6)] public int HeadId { get; set; }
    [Key(7)] public int BodyId { get; set; }
    [Key(8)] public int TitleId { get; set; }

    /// <summary>x, then y.</summary>
    [Key(9, Fixed = true)] public List<float> Pos { get; set; }

    [Key(10)] public string Comment { get; set; }
    [Key(11)] public int PlayerCharaId { get; set; }
    [Key(12)] public int SuperSkillId { get; set; }
    [Key(13)] public int Hp { get; set; }
    [Key(14)] public int Sp { get; set; }
    [Key(15)] public int Atk { get; set; }
    [Key(16)] public int Def { get; set; }

    /// <summary>A <see cref="WebAPI.Model.MasterCharacterRank"/>.</summary>
    [Key(17)] public int Rank { get; set; }

    /// <summary>Worn for its looks; -1 for none.</summary>
    [Key(18, Name = "avatarWeaponId")] public int AvatarWeaponId { get; set; }

    [Key(19, Name = "avatarHeadId")] public int AvatarHeadId { get; set; }
    [Key(20, Name = "avatarBodyId")] public int AvatarBodyId { get; set; }
    [Key(21)] public int JobId { get; set; }

    /// <summary>How far the weapon has grown.</summary>
    [Key(22)] public int WeaponLevel { get; set; }

    [Key(23)] public int HeadLevel { get; set; }
    [Key(24)] public int BodyLevel { get; set; }
}
