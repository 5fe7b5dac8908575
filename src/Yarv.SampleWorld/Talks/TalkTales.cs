namespace Yarv.SampleWorld;

/// <summary>Everything that is told in talks.</summary>
static class TalkTales
{
    public static void AddTo(WorldBuilder world)
    {
        world.AddScreen("PanelTalk", TalkScreen.Build(world.Kit));
        foreach (var (id, script) in FirstChapter.All)
            world.Add(AssetPath.StoryTalk.GetAssetBundleName(id), AssetPath.StoryTalk.GetAssetName(id), script.Build(id));
    }
}
