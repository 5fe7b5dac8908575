/*
 * Fills the world with all that talks need, in one pass of AddTo: scenery and poster pictures, the
 * talk screen, then the scripts of stories, entrances and a few single tales, the last of them
 * written in place. Scripts all go through the local Add, which builds them with the kit's font
 * and files them under the asset path of their id.
 */
namespace Yarv.SampleWorld;

/// <summary>Everything that is told in talks.</summary>
static class TalkTales
{
    /// <summary>Scenery behind the people, and what can be held up or hangs there.</summary>
    public static readonly string[] Places = ["pond", "backstage"], Sheets = ["dance", "fold", "arrow"];

    public static void AddTo(WorldBuilder world)
    {
        foreach (var place in Places)
            world.AddPicture(new($"talk/location/{place}", $"{place}.png"), $"talk/{place}");
        foreach (var sheet in Sheets)
            world.AddPicture(new($"event/texture/{sheet}", $"{sheet}.png"), $"poster/{sheet}");
        world.AddScreen(TalkScreen.Build(world.Kit));
        foreach (var story in Story.All)
        {
            foreach (var quest in story.Quests)
            {
                Add(quest.StartId, quest.Start);
                Add(quest.EndId, quest.End);
            }

            foreach (var (id, script) in story.Asides)
                Add(id, script);
            foreach (var (file, sheet) in story.Pictures)
            {
                // One name serves both as the asset path below the cut-in folder and, with its
                // ending, as the file name, so the two cannot drift apart.
                var name = AssetPath.Gallery.GetSheetName(file, sheet);
                world.AddPicture(new(PanelTalk.CutInFolder + name, name + ".png"), GalleryPictures.SheetOf(file, sheet));
            }
        }

        foreach (var (id, script) in EntranceTalks.All)
            Add(id, script);
        Add(RushTale.Id, RushTale.Script);
        Add(OldPrint.Id, OldPrint.Script);
        Add(LightingEventSignageObject.DungeonTalk, new TalkScript(isOverField: true)
            .Say(Speaker.Oriha, "ダンジョン行きの タクシーよ。\nとびらの 前まで 乗れるの。")
            .Say(Speaker.Oriha, "行き先は、日によって 変わるわ。\n……のりおくれないでね。"));

        // A null script is skipped, so nothing is filed under its id.
        void Add(int id, TalkScript? script)
        {
            if (script is not null)
                world.Add(AssetPath.StoryTalk.Of(id), script.Build(id, world.Kit.Font));
        }
    }
}
