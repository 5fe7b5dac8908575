/*
 * Registers with the world what the party needs: its screens, three button templates under their
 * asset names, the stage and the camera. AddTo is the entry point; the screens and buttons are
 * built with the world's kit, the stage by PartyStage.
 */
using System.Numerics;
using Engine;

namespace Yarv.SampleWorld;

/// <summary>The party's place: its stage, the camera before it, and the screens that open there.</summary>
static class PartyContent
{
    /// <summary>
    /// PartyStage.Build gives its template this same name, written out there.
    /// </summary>
    const string Stage = "model_partytop_0001";

    public static void AddTo(WorldBuilder world)
    {
        var kit = world.Kit;
        world.AddScreen(PartyScreen.Party(kit));
        world.AddScreen(ClassroomScreen.Classroom(kit));
        world.AddScreen(EditScreen.Edit(kit));
        world.AddScreen("Character/CharacterEditWeaponButton", kit.EquipButton<WeaponIcon>("CharacterEditWeaponButton"));
        world.AddScreen("Character/CharacterEditArmorButton", kit.EquipButton<ArmorIcon>("CharacterEditArmorButton"));
        world.AddScreen("Character/CharacterEditTechniqueButton", kit.TechniqueButton());
        world.AddScreen(AbilityScreen.Information(kit));
        world.AddScreen(AbilityScreen.SuperSkill(kit));
        world.Add(AssetPath.TemplateAt("partyedit/" + Stage), PartyStage.Build());

        var camera = SceneObject.Template("partycamera").Add<PartyCamera>();
        (camera.FollowSmoothness, camera.FieldBoundaries.Enabled) = (new Vector2(0.02f), false);
        // Sets every bit but the UI layer's, so the camera draws the other layers and leaves the
        // interface out.
        camera.Get<Camera>()!.Mask = ~(1 << LayerID.UI);
        world.Add(AssetPath.Camera.Of(nameof(PartyCamera)), camera.Object);
    }
}
