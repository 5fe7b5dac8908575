/*
 * Makes the weapons' equipment rows, and works out their ids from type, element and grade. Plain,
 * Master and InColour compute the ids, Piece fills a row from one, and DippedPiece changes such a
 * row for the coloured weapons. Rows joins them all; Looks, Ids and Icons serve those who need
 * only models, numbers or pictures. The digits of an id also choose the model, so the id formulas
 * and Piece must change together.
 */
using System.Collections.Generic;
using System.Linq;
using Yarv.WebAPI.Model;

namespace Yarv.SampleWorld;

/// <summary>Weapons are stationery: a plain piece of each type, and the master's, which is made from it.</summary>
static class Weapons
{
    public const int FullGrowth = 5;

    /// <summary>
    /// Piece chooses between the first and the last by rarity; DippedPiece sets its own afterwards.
    /// </summary>
    const int PlainSeries = 1, DippedSeries = 2, MastersSeries = 3;

    static readonly (WeaponType Type, string Picture, string Plain, string PlainDesc, string Master, string MasterDesc)[] All =
    [
        (WeaponType.Sword, "sword", "30センチじょうぎ", "まっすぐな心のあかし。", "名人のじょうぎ", "一ミリのくるいもない切れ味。"),
        (WeaponType.Glove, "glove", "けしゴムグローブ", "まちがいは、けしてやりなおせばいい。", "名人のグローブ", "どんなまちがいも一げきで。"),
        (WeaponType.LargeSword, "large_sword", "かたっぽハサミ", "もうかたっぽは、どこかでまっている。", "名人のハサミ", "紙の流れを切る、大きな刃。"),
        (WeaponType.Spear, "spear", "ロングえんぴつ", "けずってもけずっても、長い。", "名人のえんぴつ", "しんまで むらさき。とがり方がちがう。"),
        (WeaponType.Bow, "bow", "ぶんどき弓", "ねらった角度をはずさない。", "名人のぶんどき", "180度、すべてお見通し。"),
        (WeaponType.Rod, "rod", "えふで", "ひとふりで、空気に色がつく。", "名人のふで", "先生も見とれる、ふでさばき。"),
    ];

    /// <summary>Dipped in colour: they strike less hard, and add a damage of their element.</summary>
    static readonly (WeaponType Type, ElementType Element, string Name, string Desc)[] Dipped =
    [
        (WeaponType.Spear, ElementType.Wood, "わかばえんぴつ", "けずると、森のにおいがする。"),
        (WeaponType.Rod, ElementType.Water, "ずぶぬれえふで", "いくらふっても、かわかない。"),
    ];

    /// <summary>
    /// Dipped pieces need no entry, as they borrow the plain weapon's icon.
    /// </summary>
    public static IEnumerable<(int IconId, string Picture)> Icons =>
        All.SelectMany(weapon => new[] { (Plain(weapon.Type), weapon.Picture), (Master(weapon.Type), $"{weapon.Picture}_master") });

    /// <summary>
    /// Dipped pieces come last, so that DistinctBy in Looks meets the plain piece first and keeps
    /// it for the model they share.
    /// </summary>
    public static IEnumerable<MasterEquipment> Rows => All.SelectMany(weapon => new[]
    {
        Piece(Plain(weapon.Type), weapon.Type, weapon.Plain, weapon.PlainDesc, 20, 1).WithSkills(0, EquipmentSkills.Edge, EquipmentSkills.Heart),
        Piece(Master(weapon.Type), weapon.Type, weapon.Master, weapon.MasterDesc, 60, 3)
            .WithSkills(1, EquipmentSkills.Edge, EquipmentSkills.Heart, EquipmentSkills.Shell)
            .WithEffects((Effects.Praise, EquipmentEffectTypeFlag.OnHitOwnAttack)),
    }).Concat(Dipped.Select(weapon => DippedPiece(weapon.Type, weapon.Element, weapon.Name, weapon.Desc)));

    /// <summary>One piece for each look.</summary>
    public static IEnumerable<MasterEquipment> Looks => Rows.DistinctBy(piece => piece.ModelId);

    public static IEnumerable<int> Ids => Rows.Select(piece => piece.Id);

    /// <summary>
    /// For a type with the number 1 this is 601000101, the master's piece is 601000201, and one
    /// dipped in an element with the number 2 is 601000121.
    /// </summary>
    public static int Plain(WeaponType type) => (600 + (int)type) * 1_000_000 + 101;

    public static int Master(WeaponType type) => Plain(type) + 100;

    /// <summary>What a pupil brings along.</summary>
    public static int First(WeaponType type) =>
        Dipped.Where(weapon => weapon.Type == type).Select(weapon => InColour(type, weapon.Element)).FirstOrDefault(Plain(type));

    /// <summary>
    /// The element goes into the tens, so its number must lie between 1 and 9: 0 would give the
    /// plain id, and 10 the master's.
    /// </summary>
    static int InColour(WeaponType type, ElementType element) => Plain(type) + (int)element * 10;

    static MasterEquipment DippedPiece(WeaponType type, ElementType element, string name, string desc)
    {
        // Piece has set the icon to the piece's own id and, for rarity 1, the plain series and the
        // art shop as its source; the lines below must come after it to replace them.
        var piece = Piece(InColour(type, element), type, name, desc, 16, 1);
        (piece.IconId, piece.ElementType, piece.ElementValue) = (Plain(type), element, 10);
        (piece.SeriesId, piece.GetRoute) = (DippedSeries, "入学のおいわい");
        return piece;
    }

    /// <summary>
    /// The model takes the hundreds digit of the id: 601000101 and 601000121 both give 1 and look
    /// alike, 601000201 gives 2. Prices follow the attack: with 60, a piece sells for 300, and its
    /// use for looks costs 600 and as many paints as its rarity, 3. Only bows and rods get a
    /// bullet.
    /// </summary>
    static MasterEquipment Piece(int id, WeaponType type, string name, string desc, int attack, int rarity) => new()
    {
        Id = id,
        Name = name,
        Desc = Things.Worn + desc,
        Category = ItemIds.Category(id),
        Type = ItemIds.Kind(id),
        ModelId = (int)type * 10_000_000 + id / 100 % 10,
        IconId = id,
        BulletId = type is WeaponType.Bow or WeaponType.Rod ? Bullets.Of(type) : 0,
        BaseParams = new BaseParam { Atk = attack },
        Sell = attack * 5,
        IsSell = true,
        WeaponType = (int)type,
        IsFashion = true,
        FashionEquipLevel = FullGrowth,
        FashionEquipMatCate = (int)ItemIds.Category(Materials.Paint),
        FashionEquipMatSubCate = (int)ItemIds.Kind(Materials.Paint),
        FashionEquipMatId = Materials.Paint,
        FashionEquipMatNum = rarity,
        FashionEquipMoney = attack * 10,
        Rarity = rarity,
        SeriesId = rarity == 1 ? PlainSeries : MastersSeries,
        IsSwap = true,
        GetRoute = rarity == 1 ? "画材屋" : "工作室でつくる",
    };
}
