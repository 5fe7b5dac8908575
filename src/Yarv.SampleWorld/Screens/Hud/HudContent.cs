/*
 * Registers with the world the screens, signs, dropped items and cut-in pictures that belong to
 * play in the field. AddTo takes the kit from the world, has each builder make its screen and adds
 * the result, usually under an explicit name. Those names are the keys of the registered screens,
 * and some contain a folder, so they have to stay exactly as they are. AddFinds and AddCutIns run
 * last and add prefabs and pictures, whose paths are worked out from object names and from the
 * tables of jobs and pupils.
 */
using System.Linq;
using Engine;

namespace Yarv.SampleWorld;

/// <summary>All that lies over the field. It opens only when every one of them has come.</summary>
static class HudContent
{
    public static void AddTo(WorldBuilder world)
    {
        var kit = world.Kit;
        world.AddScreen("PanelBattle", HudScreen.Battle(kit));
        world.AddScreen("HitAlarm", HudScreen.HitAlarm(kit));
        world.AddScreen("PanelDabpad", PadScreen.Panel(kit));
        world.AddScreen("PanelChat", ChatDrawer.Chat(kit));
        // No name is given with this call, so what the builder returns has to be enough for
        // AddScreen. The other calls with a single argument work in the same way.
        world.AddScreen(ChatDrawer.Birthday(kit));
        world.AddScreen("PanelFood", FoodDrawer.Food(kit));
        world.AddScreen("PanelCharacterInformation", CharacterSigns.Layer(kit));
        world.AddScreen("PanelEvent", CharacterSigns.Events(kit));
        world.AddScreen("LabelLevelAndName", CharacterSigns.Name(kit));
        world.AddScreen("PanelLabelDamage", CharacterSigns.Damage(kit));
        world.AddScreen("LabelDamage", CharacterSigns.Number(kit));
        world.AddScreen("MessageBalloon", Balloons.Message(kit));
        world.AddScreen("EventMessageBalloon", Speech.Spoken(kit));
        world.AddScreen("EventMessageCustomBalloon", Speech.Told(kit));
        world.AddScreen("NPCQuestBalloon", Speech.Sign(kit));
        world.AddScreen("NPCFukidashiBalloon", Speech.Words(kit));
        world.AddScreen("ActionBalloon", Balloons.Action(kit));
        world.AddScreen("Fishing/FishingHitIcon", Balloons.Bite(kit));
        world.AddScreen("Fishing/FishingGauge", LineGauge.Build(kit));
        world.AddScreen("CollectionObjectBalloon", Balloons.Collecting());
        world.AddScreen("CollectionItemRepopTime", Balloons.RepopTime(kit));
        world.AddScreen("PanelTargetNavi", FieldScreens.Navigation(kit));
        world.AddScreen("PanelQuestTarget", FieldScreens.QuestTargets(kit));
        world.AddScreen("PanelEventLog", FieldScreens.Log(kit));
        world.AddScreen("PanelSelectCharacters", FriendScreens.SelectCharacters(kit));
        world.AddScreen("PanelNarrowVisibility", FieldScreens.Darkness(kit));
        world.AddScreen("PanelSkillCutIn", FieldScreens.SkillCutIn(kit));
        world.AddScreen(FieldScreens.Spell(kit));
        world.AddScreen("FieldName", FieldScreens.FieldName(kit));
        world.AddScreen("BonusPlate", FieldScreens.BonusPlate(kit));
        world.AddScreen("PanelDPS", TrainingSign.Panel(kit));
        world.AddScreen("PanelResurrection", FallenScreens.Menu(kit));
        world.AddScreen(FallenScreens.Retire(kit));
        world.AddScreen(FallenScreens.DeathPenalty(kit));
        world.AddScreen(DungeonScreens.Drops(kit));
        SignButtons.AddTo(world);
        NavigationCursors.AddTo(world);
        world.AddScreen("BattleEvent/PanelWaveEvent", WaveScreens.Banner(kit));
        world.AddScreen(DungeonScreens.Result(kit));
        world.AddScreen(WaveScreens.Question(kit));
        world.AddScreen("BattleEvent/PanelPointView", RushScreen.PointView(kit));
        AddFinds(world);
        AddCutIns(world);
    }

    /// <summary>
    /// The path comes from the object's own name with ".prefab" after it, so renaming an object in
    /// its builder also moves its asset, and two finds must not share a name.
    /// </summary>
    static void AddFinds(WorldBuilder world)
    {
        foreach (var find in (Component[])
            [Finds.Coin(), Finds.Item(), Finds.Delivery(), Finds.Effect(), Finds.Capsule(), Finds.Box(), Finds.Star(world.Kit), Finds.Point(world.Kit)])
            world.Add(new("item/drop", find.Object.Name + ".prefab"), find.Object);
    }

    /// <summary>What is seen of a pupil who begins the special skill, whatever his job.</summary>
    static void AddCutIns(WorldBuilder world)
    {
        foreach (var job in Jobs.Rows)
        {
            // Single throws unless exactly one entry matches. A job without its pupil, or without
            // a look for its TextureId, therefore stops the build here instead of leaving a
            // picture out.
            var person = Pupils.All.Single(pupil => pupil.Id == job.PlayerCharaId).BaseCharacter;
            var look = JobPictures.Looks.Single(one => one.TextureId == job.TextureId).Look.Name;
            var (bundle, name) = AssetPath.Character.SkillCutIn.Of(person, job.TextureId);
            // The empty ending stands for the picture itself. A look named "a" would be read from
            // "cutin/a", "cutin/a_eye0", "cutin/a_eye1" and "cutin/a_eye2"; with the light, which
            // has one source for every job, that makes five pictures for each job.
            foreach (var part in (string[])["", "_eye0", "_eye1", "_eye2"])
                world.AddPicture(new(bundle, name + part), $"cutin/{look}{part}");
            world.AddPicture(new(bundle, name + "_eyelight"), "cutin/light");
        }

        // The background depends on the character alone and not on the TextureId, so it is added
        // once for each pupil, outside the loop over jobs.
        foreach (var pupil in Pupils.All)
            world.AddPicture(
                AssetPath.Character.SkillCutIn.BGOf(pupil.BaseCharacter),
                $"cutin/{pupil.Picture}_bg");
    }
}
