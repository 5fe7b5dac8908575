/*
 * Builds the equipment rows and icons for hats and clothes from one small table. Rows derives most
 * fields from a piece's id, defence and rarity, asks SeriesOf, TasteOf, ElementOf and BonusOf for
 * what differs by piece, and at last adds skills and effects to a few of them. Recipes and other
 * tables refer to the pieces by the constants.
 */
using System.Collections.Generic;
using System.Linq;
using Yarv.WebAPI.Model;

namespace Yarv.SampleWorld;

/// <summary>Hats and clothes.</summary>
static class Clothes
{
    public const int Beret = 620000101;
    public const int YellowHat = 620000201;
    public const int PaperHelmet = 620000301;
    public const int FlowerCrown = 620000401;
    public const int Uniform = 625000101;
    public const int Hoodie = 625000201;
    public const int Apron = 625000301;
    public const int BoxArmour = 625000401;
    public const int PlaneHoodie = 625000501;

    /// <summary>
    /// Goes into Wing for the plane hoodie alone; the other pieces get 0.
    /// </summary>
    const int PaperWings = 1;

    /// <summary>From there on handmade clothes can be worn for their looks. Bought ones don't grow, and always can.</summary>
    const int GrowthOfFashion = 3;

    // Bits for the parts of face and body that stay visible.
    const int HeadParts = 1023;
    /// <summary>
    /// 60 is 111100 in binary, so the two lowest bits are off.
    /// </summary>
    const int TopParts = 60;
    /// <summary>
    /// 15 is 1111 in binary, the four lowest bits.
    /// </summary>
    const int BottomParts = 15;
    const int LegParts = 7;

    /// <summary>
    /// Rarity also tells where a piece comes from: 1 means the shop, more means the craft room. The
    /// four pieces above 1 are those that Recipes can make, so a changed rarity has to agree with
    /// the recipes.
    /// </summary>
    static readonly (int Id, string Picture, string Name, string Desc, int Defence, int Rarity)[] All =
    [
        (Beret, "beret", "ベレー帽", "かぶるだけで、画家のきぶん。", 4, 1),
        (YellowHat, "yellow_hat", "黄色いぼうし", "一年生のころのたからもの。車もとまる。", 6, 1),
        (PaperHelmet, "paper_helmet", "紙かぶと", "新聞紙でできた、えらい人のぼうし。", 12, 3),
        (FlowerCrown, "flower_crown", "花かんむり", "紙の花だから、かれない。", 10, 4),
        (Uniform, "uniform", "制服", "きりえ学園の制服。アイロンは月曜日に。", 10, 1),
        (Hoodie, "hoodie", "パーカー", "フードの中に、あめ玉が入っているかも。", 14, 1),
        (Apron, "apron", "工作エプロン", "よごれたぶんだけ、うでが上がる。", 20, 3),
        (BoxArmour, "box_armour", "ダンボールよろい", "「われもの注意」「男子用」とかいてある。", 32, 4),
        (PlaneHoodie, "plane_hoodie", "紙ひこうきパーカー", "とべないけれど、とぶ気はまんまん。", 12, 1),
    ];

    public static IEnumerable<(int IconId, string Picture)> Icons => All.Select(piece => (piece.Id, piece.Picture));

    /// <summary>
    /// Runs anew at each enumeration and returns fresh rows, so changing one row doesn't touch the
    /// table.
    /// </summary>
    public static IEnumerable<MasterEquipment> Rows => All.Select(piece =>
    {
        // The kind is read from the id alone. A hat fills only Head, while clothes fill Top,
        // Bottom and Foot together as one outfit.
        var isHat = ItemIds.Kind(piece.Id) == ItemSubCategory.Head;
        // Takes the hundreds digit: 625000501 / 100 is 6250005, and % 10 leaves 5. Numbers repeat
        // between hats and clothes, as beret and uniform both get 1, and a tenth piece of a kind
        // would get 0.
        var number = piece.Id / 100 % 10;
        // Defence sets HP and price as well. The box armour with defence 32 and rarity 4 gets 64
        // HP, sells for 320, and asks for growth 3, four buttons and 400 money to be worn as
        // fashion. With rarity 1 the growth asked for is 0, but one button and 100 money are still
        // entered.
        var row = new MasterEquipment
        {
            Id = piece.Id,
            Name = piece.Name,
            Desc = Things.Worn + piece.Desc,
            Category = ItemIds.Category(piece.Id),
            Type = ItemIds.Kind(piece.Id),
            ModelId = number,
            TextureBaseId = number,
            IconId = piece.Id,
            BaseParams = new BaseParam { Hp = piece.Defence * 2, Def = piece.Defence },
            Sell = piece.Defence * 10,
            IsSell = true,
            Head = isHat,
            Top = !isHat,
            Bottom = !isHat,
            Foot = !isHat,
            HeadDaf = HeadParts,
            TopDaf = TopParts,
            BottomDaf = BottomParts,
            LegDaf = LegParts,
            ElementType = ElementOf(piece.Id),
            ResValue = ElementOf(piece.Id) == ElementType.None ? 0 : 5,
            IsFashion = true,
            FashionEquipLevel = piece.Rarity > 1 ? GrowthOfFashion : 0,
            FashionEquipMatCate = (int)ItemIds.Category(Materials.Button),
            FashionEquipMatSubCate = (int)ItemIds.Kind(Materials.Button),
            FashionEquipMatId = Materials.Button,
            FashionEquipMatNum = piece.Rarity,
            FashionEquipMoney = 100 * piece.Rarity,
            Rarity = piece.Rarity,
            SeriesId = SeriesOf(piece.Id),
            Theme = (int)TasteOf(piece.Id),
            GenderLimit = piece.Id == BoxArmour ? (int)Gender.Male : 0,     // no box fits over a skirt
            IsSwap = true,
            EventId = BonusOf(piece.Id) > 0 ? EventBonuses.Festival : 0,
            EquipmentBonusGroupId = BonusOf(piece.Id),
            BottomSpringLimitDegree = 30,
            Wing = piece.Id == PlaneHoodie ? PaperWings : 0,
            GetRoute = piece.Rarity == 1 ? "売店" : "工作室でつくる",
        };
        // Pieces not named here keep the plain row. WithEffects fills two slots and sets the
        // second to 0 when only one effect is given; the plane hoodie uses both, its first for
        // running as well as rolling.
        return piece.Id switch
        {
            PaperHelmet => row.WithSkills(0, EquipmentSkills.Shell, EquipmentSkills.Heart),
            FlowerCrown => row.WithSkills(1, EquipmentSkills.Shell).WithEffects((Effects.Leaves, EquipmentEffectTypeFlag.Always)),
            BoxArmour => row.WithSkills(1, EquipmentSkills.Shell, EquipmentSkills.Heart, EquipmentSkills.Edge)
                .WithEffects((Effects.Scraps, EquipmentEffectTypeFlag.OnDamaged)),
            PlaneHoodie => row.WithEffects(
                (Effects.Wake, EquipmentEffectTypeFlag.Running | EquipmentEffectTypeFlag.Rolling), (Effects.Gust, EquipmentEffectTypeFlag.OnJump)),
            _ => row,
        };
    });

    /// <summary>For lessons, for days off, for the club, and for the stage.</summary>
    static int SeriesOf(int id) => id switch
    {
        YellowHat or Uniform => 1,
        Hoodie or PlaneHoodie => 2,
        Beret or Apron => 3,
        _ => 4,
    };

    /// <summary>
    /// Tastes are flags, so a piece can have two, joined with |. Whatever isn't named counts as
    /// neat, the plane hoodie too, though the plain hoodie is sporty.
    /// </summary>
    static Tastes TasteOf(int id) => id switch
    {
        Beret => Tastes.Arty,
        Hoodie => Tastes.Sporty,
        PaperHelmet or BoxArmour => Tastes.Sporty | Tastes.Handmade,
        FlowerCrown or Apron => Tastes.Arty | Tastes.Handmade,
        _ => Tastes.Neat,
    };

    /// <summary>Petals keep rain off, and who is full of paint catches no fire.</summary>
    static ElementType ElementOf(int id) => id switch
    {
        FlowerCrown => ElementType.Wood,
        Apron => ElementType.Water,
        _ => ElementType.None,
    };

    /// <summary>Costumes of the school festival.</summary>
    static int BonusOf(int id) => id switch
    {
        FlowerCrown => EventBonuses.Crown,
        BoxArmour => EventBonuses.Costume,
        _ => 0,
    };
}
