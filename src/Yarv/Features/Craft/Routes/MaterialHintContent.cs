/*
 * Fills one row of PanelNonMaterialDialog from an item route: an area, a sentence on what to do
 * there, and a picture. Setup chooses all three by TargetType, which also decides what the route's
 * arguments mean. Monsters show a face, loaded into this row's own holder and released with the
 * row; other routes show an icon.
 */
using System.Linq;
using Dravik;
using Engine;
using Yarv.Network;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>One way to a material: where, and what to do there.</summary>
public sealed class MaterialHintContent : Component
{
    /// <summary>
    /// TargetArg2 counts these from 1: 1 gives 草 and 7 gives 宝箱. With 0 or 8 ElementAtOrDefault
    /// yields null, and an empty text is marked instead.
    /// </summary>
    static readonly string[] Finds = ["草", "切り株", "石", "木", "石像", "釣り", "宝箱"];

    [Stored] public Label AreaText;
    [Stored] public YarvText TargetText;
    [Stored] public LoadAsyncImage IconImage;

    /// <summary>For faces of monsters.</summary>
    [Stored] public RawImage Face;

    readonly AssetHolder<Texture> face = new();

    public void Setup(MasterItemRoute route)
    {
        // TargetArg1 is a field for drops, finds and dungeons, but a shop or a core for those
        // types. Both lookups run for any type, and the switch uses each result only where it
        // fits.
        var zone = MaterialRoutes.GetMasterZone(route.TargetArg1)?.Name ?? "";
        var isEvent = MasterDataManager.I.MasterCores.Get(route.TargetArg1) is { EventId: not 0 };
        (AreaText.Text, TargetText.Text) = route.TargetType switch
        {
            CraftMaterialHintType.EnemyDrop => (zone, $"{Mark(MasterDataManager.I.MasterEnemys.Get(route.TargetArg2)?.Name ?? "")}からドロップ"),
            CraftMaterialHintType.Collect => (zone, $"{Mark(Finds.ElementAtOrDefault(route.TargetArg2 - 1) ?? "")}から採集"),
            CraftMaterialHintType.Craft => ("クラフト工房", $"{Mark("クラフト")}で作成"),
            CraftMaterialHintType.Shop => ("売店", $"{Mark(MasterDataManager.I.MasterShops.Get(route.TargetArg1)?.Name ?? "売店")}で購入可能"),
            CraftMaterialHintType.Core => ("カプセルマシン", $"{Mark(isEvent ? "イベント期間中のカプセル" : "アイテムカプセル")}から入手"),
            CraftMaterialHintType.Dungeon => (zone, $"{Mark("ダンジョン報酬")}から入手"),
            CraftMaterialHintType.QuestReward => ("掲示板", $"{Mark("クエスト")}のごほうび"),
            _ => ("どこか", "まだ だれも知らない"),
        };
        // Stays hidden until the texture has arrived, and for good if the monster is unknown.
        Face.Object.Active = false;
        if (route.TargetType == CraftMaterialHintType.EnemyDrop)
            LoadFace(route.TargetArg2);
        else
            LoadIcon(route.TargetType switch
            {
                CraftMaterialHintType.Collect => route.TargetArg2,
                CraftMaterialHintType.Craft => 10001,
                CraftMaterialHintType.Core => isEvent ? 20002 : 20001,
                CraftMaterialHintType.Shop => 30001,
                _ => 40001,
            });
    }

    protected override void OnDestroyed()
    {
        face.Release();
        base.OnDestroyed();
    }

    static string Mark(string text) => MessageManager.SetColorTag(text, "blue");

    void LoadIcon(int id) => IconImage.LoadAsync(AssetPath.FieldObjectIcon.Of(id));

    void LoadFace(int enemyId)
    {
        var tables = MasterDataManager.I;
        if (tables.MasterDataBaseCharas.Get(tables.MasterEnemys.Get(enemyId)?.BaseCharaId ?? 0) is { } monster)
            face.Load(AssetPath.Character.FaceIcon.Of(monster), texture =>
            {
                // The row may be gone by the time the texture arrives.
                if (Face == null)
                    return;
                Face.Texture = texture;
                Face.Object.Active = true;
            });
    }
}
