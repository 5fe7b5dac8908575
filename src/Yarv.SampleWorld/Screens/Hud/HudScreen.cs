/*
 * Builds the main panel over the field and, as a screen of its own, the alarm at the edges. Battle
 * makes the panel and passes it through one method for each area, and each of them stores in the
 * panel the regions, buttons, texts and sprites that game code works with. Most areas hang on a
 * region that begins outside the screen and is moved in later. The order of the steps matters:
 * AddEvents hangs its regions in the one AddLeftTop made, and later siblings lie over earlier ones
 * unless their index is changed. HudFoot and HudParty finish the same panel.
 */
using System;
using System.Linq;
using System.Numerics;
using Engine;

namespace Yarv.SampleWorld;

/// <summary>The HUD: capsules, money, map and phone at the top; the player's strength and what he carries at the bottom.</summary>
public static class HudScreen
{
    /// <summary>
    /// How far a region is moved out. The sign picks the side: negative x is left, positive x is
    /// right and positive y is up.
    /// </summary>
    const float Away = 260;

    /// <summary>Out of the left corner, whose widest part reaches almost to the other side.</summary>
    const float WholeWidth = 576;

    /// <summary>
    /// The order is kept in OtherCharacterDungeonIconText, so moving a name changes which mark an
    /// index gives.
    /// </summary>
    static readonly string[] MemberMarks = ["map/mark_member", "map/mark_quest", "map/mark_person"];

    /// <summary>
    /// Copied in this order into the Icons of the news line, so a new sign belongs at the end if
    /// the present indexes are to keep their meaning.
    /// </summary>
    static readonly string[] NewsSigns = ["icon/mark_talk", "icon/coop", "icon/mark_alarm", "icon/party", "icon/boss"];

    public static PanelBattle Battle(Kit kit)
    {
        var panel = kit.Screen<PanelBattle>("PanelBattle");
        panel.Depth = PanelDepths.Hud;
        // Both roots for caught things are made before the other areas, and so lie beneath them.
        panel.CatchExpParent = kit.Box(panel, "stars", Place.Middle());
        panel.CatchScoreParent = kit.Box(panel, "points", Place.Middle());
        panel.WarningLine = kit.WarningLine(panel);
        AddLeftTop(kit, panel);
        AddCentreTop(kit, panel);
        AddRightTop(kit, panel);
        AddEvents(kit, panel);
        AddMessages(kit, panel);
        HudFoot.AddTo(kit, panel);
        HudParty.AddTo(kit, panel);
        return panel;
    }

    /// <summary>Flashes at the edges of whatever hides the field.</summary>
    public static FieldUIPanel HitAlarm(Kit kit)
    {
        var alarm = kit.Screen<FieldUIPanel>("HitAlarm");
        alarm.Depth = PanelDepths.Window;
        foreach (var edge in kit.Edges(alarm))
            edge.Colour = Palette.Coral.ToColor();
        return alarm;
    }

    static void AddLeftTop(Kit kit, PanelBattle panel)
    {
        // The usual 260 would leave part of this corner in view, so it goes out by 576.
        panel.TweenLeftTop = kit.Region(panel, "left top", -WholeWidth, 0);
        var region = panel.TweenLeftTop.Root;
        // Machine and bag share the place at 18, 20. The bag is switched off at the end of the
        // corner's setup, and game code must not show both at once.
        var machine = panel.DevelopingButton = kit.Sticker(region, "machine", Place.At(18, 20), panel.OnClickDeveloping);
        machine.Name = "MachineButton";
        panel.DevelopingIcon = machine.ButtonBg!;
        panel.CoreInsertBox = kit.Picture(machine, "icon/capsule_box", Place.Middle()).RectTransform;
        // The box goes behind the sticker's face, although it is made after it.
        panel.CoreInsertBox.SiblingIndex = 0;
        panel.DevelopingButtonLight = kit.Picture(machine, "effect/glow", Place.Middle(), 1.6f);
        panel.DevelopingBadgeNumber = kit.Badge(machine.TargetTransform!, "", Place.TopRight(-8, -10));
        // Badge returns the text, and its parent is the plate around it. Switching the parent
        // hides the plate along with the number; switching the text alone would leave it empty.
        panel.DevelopingBadgeRoot = panel.DevelopingBadgeNumber.Transform.Parent!.Object;

        panel.InventoryButton = kit.Sticker(region, "bag", Place.At(18, 20), panel.OnClickInventoryButton);
        BagMotion.AddTo(panel.InventoryButton);
        panel.RetireButton = kit.IconButton(region, "flag", Place.At(22, 106), panel.OnClickRetireButton, ButtonKind.Cancel);
        panel.TimeDisplay = Clock(kit, region, Place.At(108, 112));
        QuestSigns.AddTo(kit, panel, region);
        panel.InventoryButton.Object.Active = panel.RetireButton.Object.Active = false;

        // This clock has a region of its own, listed with the boss's gauges, so that it can come
        // in with them and not with the left corner. It ends at 28 + 156 = 184, so a way of 260
        // hides it fully.
        var besideBoss = kit.Region(panel, "boss time", -Away, 0);
        panel.BossHpGaugeUIs = [besideBoss];
        panel.BossTimeDisplay = Clock(kit, besideBoss.Root, Place.At(28, 80));
    }

    /// <summary>Runs in dungeons only.</summary>
    static TimeDisplay Clock(Kit kit, Component parent, Place place)
    {
        var time = kit.Frame(parent, "ui/money", place.Sized(156, 44));
        kit.Sign(time, "clock", Place.Left(24).Centred(), 26, Palette.White);
        // The component sits on the frame itself, so switching the clock's object shows or hides
        // ground, sign and text together.
        var clock = time.Add<TimeDisplay>();
        clock.TimeText = kit.Text(time, "", Lettering.Body with { Colour = Palette.White }, Place.Fill(46, 0, 17), TextAlignment.MiddleRight);
        time.Object.Active = false;
        return clock;
    }

    static void AddCentreTop(Kit kit, PanelBattle panel)
    {
        panel.TweenCenterTop = kit.Region(panel, "centre top", 0, Away);
        var region = panel.TweenCenterTop.Root;
        panel.CoinDisplay = kit.Counter(region, "coin", Place.At(108, 15));
        panel.GoldDisplay = kit.Counter(region, "gem", Place.At(108, 63));
        var style = Lettering.Body with { Size = 25, Colour = Palette.Yuzu, Outline = Palette.Ink, OutlineWidth = 3 };
        var gains = kit.Box(panel.CoinDisplay, "gains", Place.Fill(0, 14, 0, -14));       // so low that they don't rise out of the screen
        // The three texts lie on exactly the same place, so gains shown together stay readable
        // only if game code moves them apart.
        panel.CoinPlusTexts =
            [.. Enumerable.Range(0, 3).Select(_ => kit.Text(gains, "", style, Place.Fill(46, 0, 17), TextAlignment.MiddleRight))];
        AddMap(kit, panel, region);
    }

    static void AddMap(Kit kit, PanelBattle panel, Component region)
    {
        // The order in here is the order of drawing: ground, field and marks inside the clipped
        // window, then the frame over its edges, then the name.
        var map = panel.MiniMap = kit.Make<MiniMap>(region, "map", Place.At(274, 16).Sized(178, 116));
        map.Display = kit.Box(map, "window", Place.Fill(4, 4, 4, 4));       // goes on behind the name, so that there is more sky than ground
        map.Display.Add<ClipRect>();
        var ground = kit.Make<Image>(map.Display, "ground", Place.Fill());        // all around the fields
        (ground.Colour, ground.HitTest) = (FieldMapPictures.Ground.ToColor(), false);
        map.MiniMapRawImage = kit.Make<RawImage>(map.Display, "field", Place.Fill());
        map.MiniMapRawImage.HitTest = false;
        // The marks' root is at the middle of the window, so a mark at 0, 0 stands in the centre
        // of the map.
        map.CharacterRoot = kit.Box(map.Display, "marks", Place.Middle());
        var mark = kit.Make<MiniMapIcon>(map.CharacterRoot, "mark", Place.Middle());
        mark.Image = mark.Add<Image>();
        mark.Image.HitTest = false;
        // The template is switched off, so each copy made of it has to be switched on.
        map.MinimapIcon = mark.AsTemplate();
        map.MinimapArea = QuestSigns.MapMark(kit, map.CharacterRoot);
        (map.MyCharacterIconTex, map.OtherCharacterIconTex) = (kit.Sprites["map/mark_player"], kit.Sprites["map/mark_member"]);
        map.OtherCharacterDungeonIconText = [.. MemberMarks.Select(name => kit.Sprites[name])];
        (map.EnemyIconTex, map.CollectionTex) = (kit.Sprites["map/mark_enemy"], kit.Sprites["map/mark_thing"]);
        (map.WarpboxTex, map.HealSprite) = (kit.Sprites["map/mark_door"], kit.Sprites["map/mark_heal"]);
        kit.Frame(map, "ui/map_frame", Place.Fill());
        // Margins of 84 above and 2 below leave a strip of 30 at the foot of the map's 116.
        map.FieldName = kit.Text(map, "", Lettering.Body with { Size = 18 }, Place.Fill(8, 84, 8, 2));
        // It hangs on the map and not in the window, so it isn't clipped with the marks.
        panel.EnemyTarget = QuestSigns.EnemyMark(kit, map);
    }

    static void AddRightTop(Kit kit, PanelBattle panel)
    {
        panel.TweenRightTop = kit.Region(panel, "right top", Away, 0);
        var region = panel.TweenRightTop.Root;
        var button = kit.Sticker(region, "phone", Place.TopRight(30, 22), panel.OnClickSmartPhoneButton);
        button.Name = "PhoneButton";
        var phone = panel.SmartphoneButton = button.Add<SmartphoneButton>();
        phone.LightImage = kit.Picture(button, "effect/glow", Place.Middle(), 1.6f).Object;
        phone.LightImage.Transform.SiblingIndex = 0;
        phone.BadgeNumText = kit.Badge(button.TargetTransform!, "", Place.TopRight(-6, -10));
        phone.BadgeFlame = phone.BadgeNumText.Transform.Parent!.Object;
        panel.NormalTaxiButton = kit.Sticker(region, "taxi", Place.TopRight(30, 112).Sized(64, 64), panel.OnClickTaxiButton).Object;

        // Other taxis unfold below it.
        var more = kit.Box(region, "more taxis", Place.TopRight(26, 178), 72, 0);
        // QuestNaviInfomation isn't set in this method, so it has to be there before the right
        // corner is built, or this line throws.
        panel.QuestNaviInfomation.IngameTaxiButton = more.Object;
        var fold = kit.Button(more, "unfold", Place.Top(0).Sized(56, 34), "ui/pill_white", panel.OnClickTaxiListButton);
        kit.Sign(fold.TargetTransform!, "down", Place.Middle(), 24, Palette.Ink);
        panel.TaxiListButton = fold.Object;
        // With a height of 0 and a ClipRect, nothing of the list is seen. Unfolding means raising
        // this height, while the list inside already has its full one.
        panel.TaxiScrollRoot = kit.Box(more, "taxis", Place.Top(40), 72, 0);
        panel.TaxiScrollRoot.Add<ClipRect>();
        // The list takes its height from its rows: three of 76 make 228, as no spacing is set
        // here. That is how far the clipped root has to open to show them all.
        var list = panel.TaxiButtonContentSize = kit.Box(panel.TaxiScrollRoot, "list", Place.Top(0), 72, 0);
        (list.Add<ColumnLayout>().Alignment, list.Add<SizeFitter>().Height) = (TextAlignment.UpperCentre, FitKind.Preferred);
        panel.SundayTaxiButton = Taxi("coop", panel.OnClickSundayTaxiButton);
        panel.EventTaxiButton = Taxi("flag", panel.OnClickEventTaxiButton);
        panel.RushButton = Taxi("boss", panel.OnClickRushButton);

        SceneObject Taxi(string icon, Action onClick)
        {
            // The column lays out this box and not the sticker, which keeps its own offset inside.
            // The box is also what is returned, so hiding a taxi takes away its whole row.
            var place = kit.Box(list, icon, Place.Top(0), 72, 76);
            kit.Sticker(place, icon, Place.Top(2), onClick);
            return place.Object;
        }
    }

    /// <summary>What a running event says and gives, below the upper menus.</summary>
    static void AddEvents(Kit kit, PanelBattle panel)
    {
        const float besideQuests = 80, belowMoney = 34;
        // The banner spans 8 to 204 in a corner that is itself 80 in, so it ends at 284. A way of
        // 260 would leave 24 of it in view; 340 takes it out fully.
        panel.TweenEventBanner = kit.Region(panel.TweenLeftTop.Root, "banners", -Away - besideQuests, 0);
        var corner = kit.Box(panel.TweenEventBanner.Root, "corner", Place.Fill(besideQuests, belowMoney));
        var banner = panel.EventBannerButtonBase =
            kit.Make<YarvParamButton>(corner, "banner", Place.Around(106, 130), 196, 48);
        banner.ResouceSoundName = Buttons.Click;
        banner.TargetTransform = kit.Box(banner, "face", Place.Fill());
        banner.ButtonBg = kit.Picture(banner.TargetTransform, "ui/row", Place.Fill());
        banner.Object.Active = false;

        // This region has no way out of its own: it begins in place and comes and goes with the
        // left corner that holds it.
        panel.TweenBonusPlate = kit.Region(panel.TweenLeftTop.Root, "gifts", 0, 0);
        panel.TweenBonusPlate.Root.SiblingIndex = 0;       // below a quest's card
        panel.BonusPlateRoot = kit.Box(panel.TweenBonusPlate.Root, "plates", Place.Fill(198));       // beside the quests and the timer
        (panel.EtherBonusFieldY, panel.EtherBonusDungeonY) = (-112, -182);
        // The two heights count upward and Place counts downward, hence the minus: -112 becomes
        // 112 from the top. The dungeon's -182 lies below the dungeon clock, which ends at 112 +
        // 44 = 156.
        var time = kit.Frame(panel.TweenBonusPlate.Root, "ui/pill_dark", Place.At(92, -panel.EtherBonusFieldY).Sized(166, 30));       // above a wave's banner
        panel.EtherBonus = time.Add<PanelBattleEtherBonus>();
        kit.Icon(time, "star", Place.Left(16).Centred(), 22);
        panel.EtherBonus.TimerText = kit.Text(time, "", HudParts.Name, Place.Fill(26, 0, 92), TextAlignment.MiddleRight);
        kit.Icon(time, "capsule_star", Place.Right(78).Centred(), 22);
        kit.Text(time, "加速中", HudParts.Name with { Size = Lettering.Smallest }, Place.Fill(98, 0, 8), TextAlignment.MiddleRight);
    }

    static void AddMessages(Kit kit, PanelBattle panel)
    {
        // Hangs on the panel itself, so news can appear while the regions around it are out of
        // view.
        var strip = kit.Box(panel, "news", Place.Strip(362, 40));
        kit.Picture(strip, "ui/shade", Place.Fill()).Colour = Palette.Ink.ToColor().Faded(0.62f);
        var news = panel.InformationMessage = strip.Add<PanelBattleInformationWindow>();
        news.Message = kit.Text(strip, "", HudParts.Name, Place.Middle().Sized(450, 36));       // beside the sign
        news.Icon = kit.Blank(strip, "sign", Place.Left(26).Centred(), 34);
        news.Icons = [.. NewsSigns.Select(name => kit.Sprites[name])];
        // A height scale of 0 hides the strip but leaves it active, so showing a line means
        // scaling it up, not switching it on.
        strip.LocalScale = new Vector3(1, 0, 1);        // until there is a line

        var target = panel.TargetDisplay = kit.Make<TargetDisplay>(panel, "target", Place.Top(284));
        target.AnimationRoot = kit.Frame(target, "ui/card", Place.Middle().Sized(220, 84));
        // Count and done fill the same card, so CountRoot and CompleteRoot have to be shown in
        // turn. Both hang on AnimationRoot and move with it.
        var count = kit.Box(target.AnimationRoot, "count", Place.Fill());
        kit.Text(count, "あと", Lettering.Heading, Place.Fill(22, 8, 110, 14));
        target.AnimationNumText = kit.Text(count, "", Lettering.Damage with { Size = 44, Colour = Palette.Yuzu }, Place.Fill(100, 8, 20, 14));
        target.CountRoot = count.Object;
        target.CompleteRoot = kit.Box(target.AnimationRoot, "done", Place.Fill()).Object;
        target.EtherLabel = kit.Icon(count, "star", Place.Left(2).Centred(), 40);
        target.CompleteText = kit.Text(target.CompleteRoot.Transform, "たっせい！", Lettering.Heading, Place.Fill(16, 8, 16, 14)).Object;
        // It takes the same place as CompleteText, so only one of the two may be active when
        // CompleteRoot is shown.
        target.AchieveText = kit.Text(target.CompleteRoot.Transform, "出口へ！", Lettering.Heading, Place.Fill(16, 8, 16, 14)).Object;
    }
}
