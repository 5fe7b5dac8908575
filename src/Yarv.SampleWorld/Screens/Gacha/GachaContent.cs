/*
 * Registers the draw screens with the world and maps the asset paths the game asks for to
 * pictures. AddTo does it in one pass: first the panels from the sibling builders, then the
 * pictures by machine, button, pupil and job. Ids count from 1, both in the paths and in the
 * picture names.
 */
using System.Linq;

namespace Yarv.SampleWorld;

/// <summary>The ふくびき: its screens, and what its machines look like.</summary>
static class GachaContent
{
    /// <summary>What machines have banners and stages, and how many buttons there are for all of them.</summary>
    const int Machines = 2;

    /// <summary>
    /// Button pictures run from stall/button_1 to stall/button_4; a higher count needs a picture
    /// for each new number.
    /// </summary>
    const int Ways = 4;

    /// <summary>
    /// Indexed by machine id less one, so it needs at least as many entries as Machines, or AddTo
    /// fails with an index out of range.
    /// </summary>
    static readonly string[] Banners = ["ui/tape_coral", "ui/tape_violet"];

    public static void AddTo(WorldBuilder world)
    {
        var kit = world.Kit;
        world.AddScreen(GachaScreen.Stall(kit));
        world.AddScreen(PrizeScreens.Contents(kit));
        world.AddScreen(PrizeScreens.Results(kit));
        world.AddScreen(DrawWindows.Question(kit));
        world.AddScreen(DrawWindows.Tickets(kit));

        foreach (var id in Enumerable.Range(1, Machines))
        {
            world.AddPicture(AssetPath.Gacha.HeaderImage.Of(id), Banners[id - 1]);
            world.AddPicture(AssetPath.Gacha.PickupBackGround.PickupBGOf(id), $"stall/stage_{id}");
            world.AddPicture(AssetPath.Gacha.PickupBackGround.StatusBGOf(id), $"stall/shade_{id}");
        }

        foreach (var id in Enumerable.Range(1, Ways))
            world.AddPicture(AssetPath.Gacha.Button.Of(id), $"stall/button_{id}");
        foreach (var pupil in Pupils.All)
            world.AddPicture(AssetPath.Character.IntroName.Of(pupil.BaseCharacter), "stall/name_" + pupil.Picture);
        // First throws if no pupil has this id, so the world cannot be built without Riku.
        var (riku, job) = (Pupils.All.First(static pupil => pupil.Id == Pupils.Riku), 1);
        world.AddPicture(AssetPath.Gacha.JobCharaName.Of(riku.BaseCharacter), "stall/name_riku");
        world.AddPicture(AssetPath.Gacha.JobName.Of(job), "stall/job_1");
    }
}
