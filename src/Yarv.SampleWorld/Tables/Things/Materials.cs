/*
 * Turns the table of building and cooking materials into item rows and icons. Rows joins each
 * material with the places in Habitats.Origins where it is found, asks Dungeons whether they give
 * it, and has UseOf write the first line of the description. Recipes and Clothes use the constants
 * to say what a craft or a change of looks costs.
 */
using System.Collections.Generic;
using System.Linq;
using Yarv.WebAPI.Model;

namespace Yarv.SampleWorld;

/// <summary>What monsters drop and the fields hold, to build with. The last column is the selling price.</summary>
static class Materials
{
    /// <summary>
    /// An id is more than a name: ItemIds.Kind reads the kind from it, which can decide the text
    /// from UseOf, and it is also the icon id and the key for the join with Habitats.Origins.
    /// </summary>
    public const int EraserCrumbs = 221000101;
    public const int GoldPin = 211000101;
    public const int BrushHair = 222000101;
    public const int InkPad = 218000101;
    public const int RubberBand = 214000101;
    public const int StickyNotes = 221000201;
    public const int Origami = 221000301;
    public const int GoldOrigami = 212000101;
    public const int TapeCore = 221000401;
    public const int Glue = 218000201;
    public const int Shavings = 216000101;

    public const int CrayonStone = 211000201;
    public const int PaperFlower = 221000501;
    public const int DrawingPaper = 221000601;
    public const int Cardboard = 216000201;
    public const int Cloth = 213000101;
    public const int Cord = 213000201;
    public const int Chopsticks = 216000301;
    public const int Button = 211000301;
    public const int Paint = 218000301;
    public const int Bread = 219000101;
    public const int RedFish = 220000101;
    public const int BlueFish = 220000201;
    public const int GoldFish = 220000301;

    /// <summary>The way to get it that is told first.</summary>
    const int FromDungeons = 1;

    /// <summary>
    /// A new material also needs a look at UseOf: unless its id or kind is named there, its text
    /// says that it is for crafting.
    /// </summary>
    static readonly (int Id, string Picture, string Name, string Desc, int Rarity, int Sell)[] All =
    [
        (EraserCrumbs, "eraser_crumbs", "けしくず", "ケシゴロンのおとしもの。こねると、ちょっとたのしい。", 1, 5),
        (GoldPin, "gold_pin", "金の画びょう", "ガビョコのかんむり。ふまれないように、頭にのせている。", 1, 6),
        (BrushHair, "brush_hair", "筆の毛", "フデダヌキのしっぽから。毛なみは一級品。", 1, 8),
        (InkPad, "ink_pad", "朱肉", "スタンプダケのかさの中身。お肉ではない。", 1, 8),
        (RubberBand, "rubber_band", "輪ゴム", "ワゴピョンのばねの力。気をひきしめるのにも使える。", 1, 6),
        (StickyNotes, "sticky_notes", "ふせん", "フワセンの羽。どこにでも、ついてくる。", 1, 8),
        (Origami, "origami", "折り紙", "オリガラスの羽。折り目正しい一枚。", 1, 9),
        (GoldOrigami, "gold_origami", "金の折り紙", "ハリボテ大王の中から出てきた。もったいなくて、だれも折れない。", 4, 200),
        (TapeCore, "tape_core", "テープの芯", "テープマイマイの家。おひっこしのあとらしい。", 2, 14),
        (Glue, "glue", "でんぷんのり", "ノリガエルのあいさつ。仲間をつなぐ、ねばり強さ。", 1, 9),
        (Shavings, "shavings", "けずりかす", "ケズリトカゲのごはんのあと。木のいいにおい。", 1, 8),
        (CrayonStone, "crayon_stone", "クレヨン石", "地面にかくと、空に線がのこるふしぎな石。", 2, 12),
        (PaperFlower, "paper_flower", "紙の花", "水やりはいらない。雨の日は、そっとしまっておこう。", 1, 4),
        (DrawingPaper, "drawing_paper", "画用紙", "まっ白で、なんにでもなれる。", 1, 4),
        (Cardboard, "cardboard", "ダンボール", "工作の強いみかた。入ってもよし、着てもよし。", 1, 5),
        (Cloth, "cloth", "ぬの", "家庭科室からとどいた、すこしあまったぬの。", 1, 6),
        (Cord, "cord", "ひも", "むすんで、しばって、ほどけない。", 1, 5),
        (Chopsticks, "chopsticks", "わりばし", "きれいにわれた日は、いいことがある。", 1, 4),
        (Button, "button", "ボタン", "上着からおちて、ここまでころがってきた。", 2, 10),
        (Paint, "paint", "絵の具", "まぜすぎると茶色になる。", 2, 12),
        (Bread, "bread", "コッペパン", "給食ののこり。まだふわふわ。", 1, 8),
        (RedFish, "fish_red", "アカペン", "すいさい池の魚。テストの前によくつれる。", 1, 12),
        (BlueFish, "fish_blue", "アオペン", "すいさい池の魚。落ちついた色がにんき。", 2, 20),
        (GoldFish, "fish_gold", "キンペン", "めったにつれない。つれたら、じまんしていい。", 4, 120),
    ];

    public static IEnumerable<(int IconId, string Picture)> Icons => All.Select(item => (item.Id, item.Picture));

    /// <summary>
    /// GroupJoin keeps the table's order and also keeps materials without an origin, which get an
    /// empty group. A plain Join would drop those and repeat a material found in several places.
    /// </summary>
    public static IEnumerable<MasterItem> Rows => All.GroupJoin(Habitats.Origins, static item => item.Id, static origin => origin.Item, (item, origins) =>
    {
        // UseOf tries its cases from top to bottom, and the first match wins. Cases for single ids
        // come before the one for kinds, so the gold fish is described as something to sell, not
        // as food. Chopsticks are named by id among the cooking materials.
        var row = Things.Row(item.Id, item.Name, UseOf(item.Id) + item.Desc, item.Rarity, item.Sell);
        // A material found in several fields goes under the lowest number: fields 3 and 2 give 2.
        // DefaultIfEmpty puts in a 0 for an empty group, since Min would throw on it.
        row.SeriesId = origins.Select(static origin => origin.Field).DefaultIfEmpty().Min();
        // 0 leaves the route open for what no dungeon gives.
        row.RouteType = Dungeons.Gives(item.Id) ? FromDungeons : 0;
        return row;
    });

    /// <summary>The first line of a description.</summary>
    static string UseOf(int id) => ItemIds.Kind(id) switch
    {
        _ when id == GoldOrigami => "ジョブの限界突破と、工作に使います。\\n",
        _ when id == RubberBand => "クエストで使います。\\n",
        _ when id is StickyNotes or GoldFish => "売ると、オンブーになります。\\n",
        _ when id is InkPad or Origami or CrayonStone => "装備の強化に使います。\\n",
        var kind when id == Chopsticks || kind is ItemSubCategory.FoodMaterial or ItemSubCategory.FisheriesMaterial => "料理の材料になります。\\n",
        _ => "工作の材料になります。\\n",
    };
}
