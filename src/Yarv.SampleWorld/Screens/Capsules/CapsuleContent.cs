/*
 * Registers the capsule screens and both opening stages with the world, then adds a standing
 * picture for each pupil. The stages' ids match the numbers in their root names.
 */
namespace Yarv.SampleWorld;

/// <summary>Capsules: their machines, the stages on which they open, and the windows around them.</summary>
static class CapsuleContent
{
    public static void AddTo(WorldBuilder world)
    {
        var kit = world.Kit;
        world.AddScreen(OpeningScreen.Opening(kit));
        world.AddScreen(MachineScreen.Machines(kit));
        world.AddScreen(ManyScreens.Opening(kit));
        world.AddScreen(ManyScreens.Prizes(kit));
        world.AddScreen(MachineWindows.Celebration(kit));
        world.AddScreen(MachineWindows.Stars(kit));
        world.AddScreen(MachineWindows.Tickets(kit));
        world.AddScreen(MachineWindows.Points(kit));
        foreach (var (id, stage) in new[] { (1, CapsuleStage.Build(kit)), (2, FairStage.Build(kit)) })
            world.Add(AssetPath.CapsuleStage.Of(id), stage);

        // Pairs by position, so both lists must keep the same order; the longer one's surplus is
        // dropped. A pupil without a character row fails at TemplateId.
        foreach (var (pupil, look) in System.Linq.Enumerable.Zip(Pupils.All, Cast.Pupils))
        {
            var body = new MasterTables().BaseCharacter.Find(row => row.Id == pupil.BaseCharacter)!;
            world.AddPicture(AssetPath.Character.Standing.Of(body.TemplateId, body.TextureId), $"person/{look.Name}_wave");
        }
    }
}
