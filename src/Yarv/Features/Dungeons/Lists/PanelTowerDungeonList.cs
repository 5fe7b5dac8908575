/*
 * Lists a tower's floors with the highest on top and scrolls a picture of the tower along.
 * CreateDungeonItemContents builds the picture from repeated levels and adds the rows, which it
 * also keeps by dungeon id. From the opening on, a RecruitWatch reports through UpdateMatching
 * which of those rows want companions.
 */
using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using Engine;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>The floors of a tower, from the top one down. A picture of the tower moves along with them.</summary>
[Template("Dungeon/PanelTowerDungeonList")]
public sealed class PanelTowerDungeonList : FloorListBase
{
    /// <summary>Seen at once, without scrolling.</summary>
    const int FloorsInView = 4;

    const int LevelsInView = 3;

    [Stored] public TowerDungeonListItem ItemTemplate;

    /// <summary>Shows the tower.</summary>
    [Stored] public ScrollView TowerScrollRect;

    /// <summary>Two floors of the tower's picture.</summary>
    [Stored] public SceneObject TowerLevelTemplate;

    readonly Dictionary<int, TowerDungeonListItem> dungeonListItems = [];

    public static void OpenDialog(int dungeonGroupId, DungeonListApiResponse list) =>
        OpenDialog<PanelTowerDungeonList>(dungeonGroupId, list);

    public void OnScrollViewValueChanged(Vector2 normalizedPosition)
    {
        // Turns the rows' position into a distance and that into a share of the picture's own
        // range, so both move equally far. With 600 to scroll in the rows and 400 in the picture,
        // 0.5 becomes 300 / 400 = 0.75, while 1 would give 1.5 and is held at 1. A picture that
        // fits its view stays at 0, which also avoids dividing by zero.
        var (rows, tower) = (Overflow(ScrollRect), Overflow(TowerScrollRect));
        TowerScrollRect.Normalized = new Vector2(0, tower <= 0 ? 0 : System.Math.Clamp(normalizedPosition.Y * rows / tower, 0, 1));
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        ItemTemplate.Object.Active = TowerLevelTemplate.Active = false;
    }

    protected override void OnStartOpen()
    {
        base.OnStartOpen();
        Run(new RecruitWatch(DungeonGroupId, UpdateMatching).Run(this, NextUpdateDuration));
    }

    protected override void CreateDungeonItemContents()
    {
        // Ten floors give (10 - 4) / 2 + 3 = 6 levels; four or fewer give 3. The division drops an
        // odd floor, so five also give 3.
        for (var level = System.Math.Max(MasterDungeons.Count - FloorsInView, 0) / 2 + LevelsInView; level > 0; level--)
            Instantiate(TowerLevelTemplate, TowerScrollRect.Content!).Active = true;
        // Numbered before being reversed, so each floor keeps its number: three floors give rows
        // 3, 2, 1.
        foreach (var (index, dungeon) in MasterDungeons.Index().Reverse())
        {
            var (floor, isCleared) = (index + 1, UserDungeons.IsCleared(dungeon.Id));
            var item = dungeonListItems[dungeon.Id] = Instantiate(ItemTemplate, ScrollRect.Content!);
            item.Object.Active = true;
            item.Setup(
                dungeon, floor, UserDungeons.GetUnlockInfo(dungeon.Id), UserDungeons.IsNew(dungeon.Id), isCleared,
                () => Visit(onEnd => PanelTowerDungeonDetail.Show(dungeon, floor, isCleared, onEnd)));
        }
    }

    /// <summary>
    /// How far the content can scroll; negative when it is shorter than its viewport.
    /// </summary>
    static float Overflow(ScrollView view) => view.Content!.Size.Y - view.Viewport!.Size.Y;

    void UpdateMatching(int dungeonId, bool isMatching)
    {
        if (dungeonListItems.TryGetValue(dungeonId, out var item))
            item.UpdateMatching(isMatching);
    }
}
