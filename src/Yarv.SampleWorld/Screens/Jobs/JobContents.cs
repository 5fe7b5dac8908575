/*
 * Registers the three job screens, then goes through JobPictures.Looks to tie each look's drawings
 * to the asset paths under its texture number.
 */
using System.Linq;

namespace Yarv.SampleWorld;

/// <summary>The screens of jobs, with the pictures that they load.</summary>
static class JobContents
{
    public static void AddTo(WorldBuilder world)
    {
        world.AddScreen(JobScreens.Choice(world.Kit));
        world.AddScreen(JobScreens.Detail(world.Kit));
        world.AddScreen(JobScreens.LimitBreak(world.Kit));
        var (cards, pages, portraits) = (AssetPath.Character.DeckBG, AssetPath.Character.EventCutIn, AssetPath.Character.AbilityGet);
        foreach (var (id, look, _, _) in JobPictures.Looks)
        {
            // These names must match what JobPictures.All draws. The large drawing serves the
            // portrait path and, for jobs in Jobs.Won, the cut-in path too.
            world.AddPicture(cards.Of(BaseCharacters.Human, id), $"job/card_{look.Name}");
            world.AddPicture(portraits.Of(id), $"job/large_{look.Name}");
            if (Jobs.Won.Any(job => job.TextureId == id))       // the pupils' own come with their cut-ins
                world.AddPicture(pages.SpriteOf(id), $"job/large_{look.Name}");
        }
    }
}
