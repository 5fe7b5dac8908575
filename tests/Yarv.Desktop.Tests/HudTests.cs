/*
 * Checks what the battle HUD and its neighbours show over the field: the ring, face icon, finds,
 * arrows, field names, ideas and gauges. Each test registers a player, enters the field and then
 * calls the panels or managers directly, without playing up to the situation. Where something must
 * not appear, a few frames pass before the look; where it must, Until waits for it.
 */
using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using Yarv.WebAPI.Model;

namespace Yarv.Tests;

/// <summary>What lies over the field, with a whole party.</summary>
public sealed class HudTests : GameTest
{
    const int EraserCrumbs = 1;

    static PanelBattle Hud => BattleSceneManager.I.Panel;

    [Fact]
    public void The_ring_shows_who_plays_and_finds_wait_for_the_fall_of_an_enemy()
    {
        Register("ひなた");
        ArriveInField();

        var ring = UIManager.I.PanelDabpad!.SkillButtons;
        ring.OpenActionDabpadIcons(new Vector2(Screen.Width * 0.7f, Screen.Height / 2f));
        // Exactly one icon may be marked as in use. Its usual picture is hidden and UsedFace takes
        // its place, so both are checked.
        var played = Assert.Single(ring.CharaChangeDabpadIcons, static icon => icon.Used.ActiveInTree);
        Assert.True(played.Icon.Owner == UserManager.I.MyUser.MainChara);
        Assert.False(played.Icon.Object.ActiveInTree);
        Assert.True(played.UsedFace.Texture != null);
        ring.CloseActionDabpadIcons();

        var camera = CameraManager.I.CachedCharacterCamera!;
        // While the camera is in an event's zoom, the photo of a find has to wait. The callback
        // tells that the find has arrived, and ten more frames give a photo the chance to come too
        // early.
        camera.IsZoomingEvent = true;
        var found = false;
        Hud.CatchItem(EraserCrumbs, ItemCategory.Item, "けしくず", 1, 0, Vector3.Zero, UserManager.I.MyUser.MainChara, () => found = true);
        Until(() => found, "the find's way to the HUD");
        Frames(10);
        Assert.DoesNotContain(Hud.CatchItemPhotos, static photo => photo.Object.Active);
        camera.IsZoomingEvent = false;
        Until(static () => Hud.CatchItemPhotos.Any(static photo => photo.Object.Active), "its photo");
    }

    [Fact]
    public void The_face_beside_the_points_is_that_of_who_plays_whoever_dresses()
    {
        Register("ひなた");
        ArriveInField();
        var player = UserManager.I.MyUser.MainChara;
        var isDressed = false;
        // Somebody other than the played character dresses, with a mask that has just the bit of
        // the head set. The HUD must not take over that new picture.
        UserManager.I.MyUser.Charas.OfType<Human>().First(human => human != player)
            .OnEquipArmorAfter(1 << (int)EquipArmorTextureType.Head, () => isDressed = true);
        Until(() => isDressed, "a new picture");
        Assert.Same(player.GetFaceIcon(true), Hud.MyCharaFaceIcon.Image.Texture);
    }

    [Fact]
    public void No_arrow_covers_another()
    {
        const int places = 4, size = 50;
        Register("ひなた");
        ArriveInField();
        List<NaviCursor> arrows = [];
        var middle = CameraManager.I.MainCamera!.Transform.Position;
        foreach (var thing in PlacementObjectManager.I.GetAllEvents().PlacementObjects.Take(places))
        {
            // All four things stand on one spot, 40 to the right of the camera, so their arrows
            // would coincide if nothing kept them apart.
            thing.Transform.Position = new Vector3(middle.X + 40, middle.Y - 2.3f, 0);
            UIManager.I.PanelTargetNavi!.CreatePlacementObjectCursor(thing, arrows.Add);
        }

        Until(() => arrows.Count == places, "the arrows");
        Frames(5);
        // Compares each arrow with those before it: none for the first, three for the fourth, six
        // pairs in all.
        foreach (var (i, arrow) in arrows.Index())
            Assert.All(arrows.Take(i), other =>
                Assert.True(Vector3.Distance(arrow.Transform.LocalPosition, other.Transform.LocalPosition) >= size, $"{arrow.Transform.LocalPosition}"));
    }

    /// <summary>As on the way back into a dungeon, which tells its own name a little after that of its field.</summary>
    [Fact]
    public void A_new_name_takes_the_place_of_the_one_before()
    {
        Register("ひなた");
        ArriveInField();
        foreach (var name in (string[])["わすれもの倉庫", "けしごむ通り"])
        {
            // The second name is asked for as soon as the first is readable, while that one may
            // still be on show.
            UIManager.I.CreateFieldNameView(name, "");
            Until(() => Sees(name), name);
        }

        Assert.False(Sees("わすれもの倉庫"));
    }

    [Fact]
    public void A_special_skill_keeps_the_chosen_view_and_leaves_one_idea_for_all_that_was_learned()
    {
        Register("ひなた");
        ArriveInField();
        var (camera, settings) = (CameraManager.I.CachedCharacterCamera!, GlobalDataManager.I.SettingManager);
        // Both modes are set here, so the comparison doesn't depend on what the settings held
        // before.
        settings.CameraZoomMode = ZoomMode.Zoom;
        var size = camera.RestingSize;
        settings.CameraZoomMode = ZoomMode.Wide;
        Assert.True(camera.RestingSize > size);

        // Two ideas are asked for while the HUD is closed. None may show until it opens, and then
        // one and not two; the ten frames after the first leave time for a second.
        Hud.Close();
        Frames(60);
        Hud.ShowIdea();
        Hud.ShowIdea();
        Frames(60);
        Assert.Equal(0, Ideas());
        Hud.Open();
        Until(static () => Ideas() > 0, "the idea");
        Frames(10);
        Assert.Equal(1, Ideas());
    }

    [Fact]
    public void Whoever_comes_in_danger_has_the_gauge_of_who_is_played()
    {
        Register("ひなた");
        ArriveInField();
        var user = UserManager.I.MyUser;
        var next = user.Charas.First(chara => chara != user.MainChara);
        // A single point left puts him in danger before he comes in, so the gauge has to be there
        // from the change on.
        next.Hp = 1;
        user.OnSelectChangeCharacter(next);
        Until(() => user.MainChara == next && !user.IsChangingChara, "the change");
        Assert.True(next.HpGauge!.Object.ActiveInTree);
    }

    /// <summary>
    /// Counts active bulbs only, so hidden ones don't matter.
    /// </summary>
    static int Ideas()
    {
        List<LightBulb> bulbs = [];
        Hud.GetAll(Scope.Children, bulbs, activeOnly: true);
        return bulbs.Count;
    }
}
