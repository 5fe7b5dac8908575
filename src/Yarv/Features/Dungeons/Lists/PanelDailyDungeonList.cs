/*
 * Fills the scroll view of the base class with one row per floor. OpenDialog passes the server's
 * answer to the base class, whose SetupProcess calls CreateDungeonItemContents. A click on a row
 * goes through Visit of the base class, which holds the input lock while the floor's details are
 * open.
 */
using System.Linq;
using System.Numerics;
using Engine;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>The floors of an underground dungeon, from the first one down.</summary>
[Template("Dungeon/PanelDailyDungeonList")]
public sealed class PanelDailyDungeonList : FloorListBase
{
    [Stored] public LoadAsyncImage BgImage;
    [Stored] public LoadAsyncImage TitleImage;
    [Stored] public DailyDungeonListItem ItemTemplate;

    public static void OpenDialog(int dungeonGroupId, DungeonListApiResponse list) =>
        OpenDialog<PanelDailyDungeonList>(dungeonGroupId, list);

    protected override void OnCreated()
    {
        base.OnCreated();
        ItemTemplate.Object.Active = false;
    }

    /// <summary>The deepest floor is in view first.</summary>
    protected override void OnStartOpen()
    {
        base.OnStartOpen();
        // Floor 1 is added first and the deepest floor last, so the view has to start at the far
        // end of the content.
        ScrollRect.Normalized = Vector2.Zero;
    }

    protected override void CreateDungeonItemContents()
    {
        BgImage.LoadAsync(AssetPath.DailyDungeonListBg.Of(DungeonGroupId));
        TitleImage.LoadAsync(AssetPath.DailyDungeonListTitle.Of(DungeonGroupId));
        foreach (var (index, dungeon) in MasterDungeons.Index())
        {
            // The index starts at 0 and floors at 1: the third entry of the list becomes floor 3.
            var (floor, isCleared) = (index + 1, UserDungeons.IsCleared(dungeon.Id));
            var item = Instantiate(ItemTemplate, ScrollRect.Content!);
            item.Object.Active = true;
            item.Setup(
                dungeon, floor, UserDungeons.GetUnlockInfo(dungeon.Id), UserDungeons.IsNew(dungeon.Id),
                () => Visit(onEnd => PanelDailyDungeonDetail.Show(dungeon, DungeonGroupId, floor, isCleared, onEnd)));
        }
    }
}
