/*
 * Builds the season's ranking list and the window that shows one player's team. Ranking makes the
 * full screen with its two tabs and gives the list Row as the factory for its entries. Fighter
 * makes the window: three Slots side by side, then AddDetail for the well beneath them, which
 * describes a single character. Tapping a slot passes that slot to the panel's OnClickChara. The
 * builders leave texts empty and store the labels, pictures and sprite sets on the panel or row,
 * which fills them.
 */
using System.Linq;
using Engine;

namespace Yarv.SampleWorld;

/// <summary>The ranking of a season, and the players in it.</summary>
public static class RankingScreens
{
    /// <summary>
    /// Sets the height of a row in Row and, with Spacing, the step from one row to the next that
    /// Ranking gives the panel. Both uses must stay on these constants, or the panel's idea of
    /// where a row lies will differ from the list.
    /// </summary>
    const float RowHeight = 92;
    const float Spacing = 12;

    public static PanelBossRushRanking Ranking(Kit kit)
    {
        var panel = kit.Screen<PanelBossRushRanking>("PanelBossRushRanking");
        panel.Depth = PanelDepths.Drawers + 1;
        kit.Ground(panel);
        panel.RankingTitleText = kit.RushHeader(panel, "", panel.OnClickBack);
        panel.EmblemButton = kit.Button(panel, "emblems", Place.TopRight(44, 37).Centred(), "ui/round_yuzu", panel.OnClickEmblemSettingButton).RectTransform;
        // The emblem hangs under the button's target transform, not the button itself, so it goes
        // along with whatever the button does to its face.
        kit.Picture(panel.EmblemButton.Get<YarvButton>()!.TargetTransform!, "rush/emblem_1", Place.Middle(0, -2), 0.42f);
        panel.DurationText = kit.RushEnd(panel);
        var tabs = kit.RushTabs(panel, 400, ("トップ", panel.OnClickTopUsersButton), ("自分のまわり", panel.OnClickAroundUsersButton));
        (panel.TopUsersTab, panel.AroundUsersTab) = (tabs[0], tabs[1]);
        panel.AroundUsersButtonMask = kit.Picture(tabs[1], "ui/sold", Place.Fill(2, 11, 2)).Object;
        // Keeps the mask out of any layout on the tab, so that it stays stretched over the tab and
        // does not push its contents aside.
        panel.AroundUsersButtonMask.Add<LayoutElement>().Ignored = true;

        panel.Rows = kit.Rows(panel, Place.Fill(14, 178, 0, 8), list => Row(kit, list), Spacing);
        panel.Rows.Padding = 14;
        (panel.ScrollRect, panel.RowHeight, panel.FocusMergin) = (panel.Rows.Get<ScrollView>(Scope.Parents)!, RowHeight + Spacing, 7);
        return panel;
    }

    public static PanelRankingUserStatus Fighter(Kit kit)
    {
        var panel = kit.Screen<PanelRankingUserStatus>("PanelRankingUserStatus");
        panel.Depth = PanelDepths.Window;
        kit.Shade(panel);
        var window = panel.DialogRoot = kit.Sheet(panel, "ui/dialog", Place.Middle().Sized(540, 900));
        panel.Emblem = kit.Emblem(window, Place.Around(66, 72), 0.8f);
        panel.HonoraryTitleText = kit.Text(window, "", Lettering.Second, Place.At(124, 28, 320, 28), TextAlignment.MiddleLeft);
        panel.PlayerNameText = kit.Text(window, "", Lettering.Heading, Place.At(124, 58, 320, 42), TextAlignment.MiddleLeft);
        // The name is the player's own text. With markup on, tags typed into it would be
        // interpreted and not shown.
        panel.PlayerNameText.Markup = false;
        kit.RoundButton(window, "close", Place.TopRight(-8, -12), panel.OnClickCloseButton);
        // The slots are 156 wide and 12 apart, so they start at x 24, 192 and 360. The last ends
        // at 516, leaving the same 24 at the right of the 540 wide window.
        panel.Charas = [.. Enumerable.Range(0, 3).Select(i => Slot(kit, panel, window, i))];
        // Lies in the gap between the slots, which end at y 458, and the detail, which starts at
        // 486. Its x of 100 is near the middle of the first slot, 102.
        panel.SpikeImage = kit.Picture(window, "rush/spike", Place.Around(100, 478)).RectTransform;
        AddDetail(kit, panel, window);
        // Both buttons take this one place and call the same handler, so only one should be
        // visible at a time; the panel keeps both objects to choose between them.
        var foot = Place.Bottom(26).Sized(280, 70);
        panel.FollowButton = kit.Button(window, "フォロー", foot, panel.OnClickFollowButton, ButtonKind.Main).Object;
        panel.UnfollowButton = kit.Button(window, "フォロー解除", foot, panel.OnClickFollowButton, ButtonKind.Cancel).Object;
        return panel;
    }

    static RankingListItem Row(Kit kit, Component list)
    {
        var row = kit.Make<RankingListItem>(list, "place", Place.Strip(0, RowHeight, 4, 4));
        var button = kit.Button(row, "card", Place.Fill(0, 0, 0, 4), "rush/row_4", row.OnClick);
        // The parts of the row are put on the button's face and not on the row, so that they move
        // with the card when it is pressed.
        var face = button.TargetTransform!;
        row.BgImage = button.ButtonBg!;
        row.BgSprites = [.. Enumerable.Range(1, 4).Select(i => kit.Sprites[$"rush/row_{i}"])];
        row.MyBgColor = Palette.Rgb(0xD0F2EC).ToColor();
        row.RankImage = kit.Picture(face, "rush/medal_1", Place.Left(46).Centred().Moved(0, -6), 0.92f);
        row.TopThreeSprite = [.. Enumerable.Range(1, 3).Select(i => kit.Sprites[$"rush/medal_{i}"])];
        row.RankCountImages = kit.Number(face, "place", 3, Place.At(4, 18, 84, 48));
        row.Rank = kit.Text(face, "", Lettering.Heading, Place.At(6, 24, 80, 36));
        row.CharaIcon = kit.Make<CharacterIcon>(face, "face", Place.Left(126).Centred().Moved(0, -3).Sized(100, 100));
        kit.AddFace(row.CharaIcon, Place.Middle());
        // The icon keeps its frame of 100 by 100 and is shrunk as a whole, so the face that
        // AddFace put inside shrinks with it, to 72 on the row.
        row.CharaIcon.Transform.LocalScale = new(0.72f, 0.72f, 1);
        row.UserName = kit.Text(face, "", Lettering.Price, Place.At(180, 12, 252, 34), TextAlignment.MiddleLeft);
        row.UserName.Markup = false;
        row.Score = kit.Text(face, "", Lettering.Price with { Colour = Palette.Ink.Shade }, Place.At(180, 46, 252, 30), TextAlignment.MiddleLeft);
        row.Emblem = kit.Emblem(face, Place.Right(48).Centred().Moved(0, -3), 0.62f);
        return row;
    }

    static RankedCharacter Slot(Kit kit, PanelRankingUserStatus panel, Component window, int number)
    {
        const float width = 156, height = 330;
        var slot = kit.Make<RankedCharacter>(window, $"member{number}", Place.At(24 + number * (width + 12), 128, width, height));
        slot.SortingOrder = number;
        kit.Picture(slot, "ui/well", Place.Fill());
        slot.CharaBgBaseImage = kit.Picture(slot, "ui/cell", Place.Fill());
        slot.CharaBgBaseImage.Object.Active = false;
        // The clip cuts off whatever of the card reaches past the inside of the frame.
        var window2 = kit.Box(slot, "picture", Place.Fill(5, 5, 5, 9)).Add<ClipRect>();
        slot.CharaBgImage = kit.Make<RawImage>(window2, "card", Place.Middle(0, 14), JobPictures.CardWidth * 0.72f, JobPictures.CardHeight * 0.72f);
        (slot.CharaBgImage.HitTest, slot.CharaBgImage.Object.Active) = (false, false);
        // Full width, and the height from 0.96 to 1: a strip of 4 percent is stretched over the
        // whole image.
        slot.CharaBgImage.Uv = new(0, 0.96f, 1, 0.04f);       // its paper alone: the pupil himself stands before it
        slot.CharacterScale = 0.15f;
        // The point at which the character stands: x 78, the middle of the slot, and y 290, which
        // is 40 above its lower edge.
        slot.CharacterPos = kit.Box(slot, "feet", Place.At(width / 2, height - 40));
        var button = slot.Add<YarvButton>();
        button.ResouceSoundName = Buttons.Click;
        // The slot itself is the argument, so one handler serves all three and knows which was
        // tapped.
        button.OnClick.Bind(panel.OnClickChara, slot);
        return slot;
    }

    static void AddDetail(Kit kit, PanelRankingUserStatus panel, Component window)
    {
        var detail = kit.Sheet(window, "ui/well", Place.At(24, 486, 492, 298));
        panel.DetailRoot = detail.Object;
        var strip = kit.Picture(detail, "ui/cell", Place.Strip(0, 70));
        panel.BaseColor = strip.Add<CharacterBaseColor>();
        panel.BaseColor.ColorSetting = CharacterColours.Setting;
        panel.FaceIcon = kit.Make<CharacterIcon>(detail, "face", Place.Around(44, 36).Sized(100, 100));
        kit.AddFace(panel.FaceIcon, Place.Middle());
        panel.FaceIcon.Transform.LocalScale = new(0.62f, 0.62f, 1);
        panel.CharaName = kit.Text(detail, "", Lettering.Heading with { Outline = Palette.White, OutlineWidth = 3 }, Place.At(88, 14, 200, 42), TextAlignment.MiddleLeft);
        panel.RoleIcon = kit.Picture(detail, "rush/place_1", Place.TopRight(20, 13));
        panel.RoleSprites = [.. Enumerable.Range(1, 3).Select(i => kit.Sprites[$"rush/place_{i}"])];
        kit.Text(detail, "グレード", Lettering.Second, Place.At(292, 22, 90, 28), TextAlignment.MiddleRight);
        panel.GradeText = kit.Text(detail, "", Lettering.Heading, Place.At(386, 16, 50, 38), TextAlignment.MiddleLeft);
        (string Icon, string Name)[] pieces = [("sword", "武器"), ("yellow_hat", "頭"), ("uniform", "体")];
        // The order of pieces decides the index in both EquipTexts and EquipGrades, so the two
        // stay in step.
        panel.EquipTexts = [.. pieces.Select((piece, i) => Line(piece.Icon, piece.Name, i))];
        // The badges hang on the detail, not on the lines, and repeat the step of 52. At y 88, 140
        // and 192 each lies 10 below the top of its line.
        panel.EquipGrades = [.. pieces.Select((_, i) => kit.Upgrade(detail, Place.TopRight(14, 88 + i * 52)))];
        // Passing the number of pieces puts the ability on the fourth line, at y 234; it ends at
        // 284, inside the well's 298.
        panel.AbilityText = Line("star", "アビリティ", pieces.Length);

        Label Line(string icon, string name, int number)
        {
            var line = kit.Box(detail, name, Place.Strip(78 + number * 52, 50, 14, 14));
            kit.Icon(line, icon, Place.Left(18).Centred(), 36);
            kit.Text(line, name, Lettering.Note, Place.At(44, 12, 92, 26), TextAlignment.MiddleLeft);
            // The right inset of 62 keeps a long name from running under the upgrade badge.
            return kit.Text(line, "", Lettering.Body, Place.Fill(138, 0, 62), TextAlignment.MiddleLeft);
        }
    }
}
