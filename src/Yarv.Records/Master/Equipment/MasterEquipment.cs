namespace Yarv.WebAPI.Model;

/// <summary>A weapon, a piece of clothing or armour. Heads and bodies are worn; a body dresses up to three places.</summary>
[Model]
public partial class MasterEquipment
{
    [Key(1)] public int Id { get; set; }
    [Key(2)] public string Name { get; set; }
    [Key(3)] public string Desc { get; set; }
    [Key(4)] public ItemCategory Category { get; set; }
    [Key(5)] public ItemSubCategory Type { get; set; }
    [Key(6)] public int ModelId { get; set; }

    /// <summary>-1 for a piece whose display bits don't apply.</summary>
    [Key(7)] public int TextureBaseId { get; set; }

    /// <summary>The second texture of armour.</summary>
    [Key(8)] public int TextureOptId { get; set; }

    [Key(9)] public int IconId { get; set; }
    [Key(10)] public int GenderLimit { get; set; }

    /// <summary>For shots of skills that bring no bullet of their own.</summary>
    [Key(11)] public int BulletId { get; set; }

    [Key(12)] public BaseParam? BaseParams { get; set; }
    [Key(13)] public ElementType ElementType { get; set; }
    [Key(14)] public int Sell { get; set; }
    [Key(15)] public bool IsSell { get; set; }
    [Key(16)] public bool Head { get; set; }

    /// <summary>The body piece dresses the upper body, as the next two tell of the lower body and the legs.</summary>
    [Key(17)] public bool Top { get; set; }

    [Key(18)] public bool Bottom { get; set; }
    [Key(19)] public bool Foot { get; set; }

    /// <summary>The wings that come with the body; 0 for none.</summary>
    [Key(20)] public int Wing { get; set; }

    /// <summary>Bits that tell which parts of the body stay visible, for each place.</summary>
    [Key(21)] public int HeadDaf { get; set; }

    [Key(22)] public int TopDaf { get; set; }
    [Key(23)] public int BottomDaf { get; set; }
    [Key(24)] public int LegDaf { get; set; }

    /// <summary>The animations of a large sword.</summary>
    [Key(25)] public int Motion { get; set; }

    /// <summary>Bits, compared with the themes that a character likes.</summary>
    [Key(26)] public int Theme { get; set; }

    [Key(27)] public int SeriesId { get; set; }
    [Key(28, Name = "clusterId")] public int ClusterId { get; set; }

    /// <summary>Added to the attack with the piece's element.</summary>
    [Key(29)] public int ElementValue { get; set; }

    /// <summary>Added to the resistance against the opposing element.</summary>
    [Key(30)] public int ResValue { get; set; }

    /// <summary>0 for none. The skill works at the level beside it.</summary>
    [Key(31)] public int EquipmentSkillGroupId1 { get; set; }

    [Key(32)] public int EquipmentSkillLevel1 { get; set; }
    [Key(33)] public int EquipmentSkillGroupId2 { get; set; }
    [Key(34)] public int EquipmentSkillLevel2 { get; set; }
    [Key(35)] public int SoundType { get; set; }

    /// <summary>A <see cref="Model.WeaponType"/>.</summary>
    [Key(36)] public int WeaponType { get; set; }

    /// <summary>An owned piece can be turned into one that is worn for its looks only.</summary>
    [Key(37)] public bool IsFashion { get; set; }

    /// <summary>How far the piece must have grown for that.</summary>
    [Key(38)] public int FashionEquipLevel { get; set; }

    [Key(39)] public int FashionEquipMatCate { get; set; }
    [Key(40)] public int FashionEquipMatSubCate { get; set; }
    [Key(41)] public int FashionEquipMatId { get; set; }
    [Key(42)] public int FashionEquipMatNum { get; set; }
    [Key(43)] public int FashionEquipMoney { get; set; }

    /// <summary>The effects shown on the piece; 0 for none.</summary>
    [Key(44)] public int EquipEffectId { get; set; }

    [Key(45)] public int EquipEffectType { get; set; }
    [Key(46)] public int EquipEffectId2 { get; set; }
    [Key(47)] public int EquipEffectType2 { get; set; }
    [Key(48)] public int Rarity { get; set; }
    [Key(49)] public int EquipmentSkillGroupId3 { get; set; }
    [Key(50)] public int EquipmentSkillLevel3 { get; set; }

    /// <summary>How many skills work before the piece has grown.</summary>
    [Key(51)] public int DefaultEquipmentSkillGroup { get; set; }

    /// <summary>The piece can be given in exchange for items.</summary>
    [Key(52)] public bool IsSwap { get; set; }

    /// <summary>How far a skirt swings, in degrees.</summary>
    [Key(53)] public int BottomSpringLimitDegree { get; set; }

    /// <summary>The bonus during the event below; 0 for none.</summary>
    [Key(54)] public int EquipmentBonusGroupId { get; set; }

    [Key(55)] public int EventId { get; set; }
    [Key(56)] public string GetRoute { get; set; }
}
