/*
 * Builds the quest signs of the HUD and of the map. AddTo sets up the column with a template
 * button and the card, then puts the card's buttons in, since Card leaves them to its caller.
 * MapMark, EnemyMark and Card can also be used alone by other screens. Pictures and texts set here
 * are first values; the components get references through which they can change them.
 */
using System;
using System.Numerics;
using Engine;

namespace Yarv.SampleWorld;

/// <summary>The player's quests in the HUD: a column of buttons, and a card that tells what is to be done.</summary>
static class QuestSigns
{
    public static void AddTo(Kit kit, PanelBattle panel, Component region)
    {
        // Has no height of its own; the column layout stacks the buttons from its upper edge.
        panel.QuestNaviButtonRoot = kit.Box(region, "quests", Place.At(18, 112, 68, 0));
        var column = panel.QuestNaviButtonRoot.Add<ColumnLayout>();
        (column.Spacing, column.Alignment) = (22, TextAlignment.UpperCentre);
        // A template to be copied for the quests, not a button to be shown itself.
        panel.OriginalQuestNaviButton = Button(kit, panel.QuestNaviButtonRoot);
        var card = panel.QuestNaviInfomation = Card(kit, region, Place.At(100, 186, 456, 150));
        kit.SmallButton(card.InfoButtonRoot, "手帳", Place.Right(0).Sized(116, 48), panel.OnClickOpenAdventureNotebook);
        // Ride and walk share this place and the same answer, so only one of them should be
        // visible; their objects are stored for that switch. With the notebook button they fill
        // the 270 wide row: 116 + 8 + 146.
        var way = Place.Right(124).Sized(146, 48);
        card.TaxiButton = kit.SmallButton(card.InfoButtonRoot, "そばまで乗る", way, panel.OnClickQuestFastTravelButton, ButtonKind.Main).Object;
        card.WalkButton = Remark(kit, card.InfoButtonRoot, "歩いて行こう", way, panel.OnClickQuestFastTravelButton).Object;
    }

    /// <summary>Something said, not something to do; but it answers to a tap.</summary>
    static YarvButton Remark(Kit kit, Component parent, string words, Place place, Action answer)
    {
        var remark = kit.Button(parent, words, place, "ui/balloon", answer);
        kit.Picture(remark.TargetTransform!, "ui/balloon_tip", Place.BottomLeft(30, -28), 0.7f);
        kit.Text(remark.TargetTransform!, words, Lettering.Note, Place.Fill(8, 4, 8, 4));
        return remark;
    }

    /// <summary>A small quest button on the map, above the name of the place.</summary>
    public static SceneObject MapMark(Kit kit, Component parent)
    {
        var mark = kit.Make<MiniMapArea>(parent, "quest", Place.Middle());
        // The room taken on the map, 144 by 52, reaches further to one side of the middle than to
        // the other, as the name of the place needs space too.
        mark.Room = Rect.Between(new Vector2(-72, -12), new Vector2(72, 40));
        var sign = kit.Box(mark, "sign", Place.Middle());
        // Scales the box, not the pictures, so frame and mark shrink together: the mark ends at
        // 0.36 * 0.72, about 0.26 of its size.
        sign.LocalScale = new Vector3(0.36f, 0.36f, 1);
        mark.IconBg = kit.Picture(sign, QuestPaper.All[0].Frame, Place.Middle());
        mark.IconMark = kit.Picture(mark.IconBg, "quest/goal_person", Place.Middle(0, -2), 0.72f);
        return mark.AsTemplate();
    }

    /// <summary>On the corner of the map.</summary>
    public static PanelBattleEnemyTarget EnemyMark(Kit kit, Component map)
    {
        var target = kit.Make<PanelBattleEnemyTarget>(map, "enemies", Place.TopRight(8, 8));
        target.Cursor = kit.Box(target, "sign", Place.Middle());
        kit.Picture(target.Cursor, "quest/disc", Place.Middle(), 0.45f).Colour = Palette.Coral.ToColor();
        kit.Icon(target.Cursor, "sword", Place.Middle(), 28);
        return target;
    }

    /// <summary>
    /// The component is made first, because the button inside it needs its OnClick. The timer hangs
    /// 16 below the button, which fits into the column's spacing of 22 and leaves 6 free.
    /// </summary>
    static SceneObject Button(Kit kit, Component parent)
    {
        var sign = kit.Make<QuestNaviButton>(parent, "quest", Place.Top(0), 64, 64);
        sign.Button = kit.Button(sign, "quest", Place.Middle(), QuestPaper.All[0].Frame, sign.OnClick);
        sign.IconFrame = sign.Button.ButtonBg!;
        sign.IconImage = kit.Picture(sign.Button.TargetTransform!, "quest/goal_person", Place.Middle(0, -2), 0.72f);
        sign.LimitTimer = kit.Make<LimitTimer>(sign, "time", Place.Bottom(-16), 80, 20);
        sign.LimitTimer.TargetText = kit.Text(sign.LimitTimer, "", HudParts.Name with { Size = 18 }, Place.Fill());
        return sign.AsTemplate();
    }

    /// <summary>Its buttons are up to whoever shows it.</summary>
    public static QuestNaviInfomation Card(Kit kit, Component parent, Place place)
    {
        var information = kit.Make<QuestNaviInfomation>(parent, "quest card", place);
        var card = information.Root = kit.Card(information, Place.Fill());
        // The pivot lies at the middle of the upper edge, so a change of scale or height keeps
        // that edge in place.
        card.Pivot = new Vector2(0.5f, 1);
        information.IconFrameImage = kit.Picture(card, QuestPaper.All[0].Frame, Place.Around(42, 40), 0.8f);
        information.IconImage = kit.Picture(card, "quest/goal_person", Place.Around(42, 38), 0.58f);
        information.QuestName = kit.Text(card, "", Lettering.Body, Place.Strip(24, 30, 78, 50), TextAlignment.MiddleLeft);
        information.HintMessage = kit.Paragraph(card, "", Lettering.Note, Place.Fill(22, 68, 22, 6));
        information.NotFoundMarkImage = kit.Icon(card, "mark_alarm", Place.TopRight(12, 8), 32);
        // Hangs 24 below the card, half the height of its buttons, so they straddle the lower
        // edge.
        information.InfoButtonRoot = kit.Box(card, "ways", Place.BottomRight(12, -24).Sized(270, 48));
        return information;
    }
}
