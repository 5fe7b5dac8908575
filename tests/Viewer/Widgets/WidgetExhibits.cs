/*
 * Builds three screens to try out: buttons with a paged grid, flicking with dragging, and a pad.
 * Each method asks the kit for a panel, lays the widgets on it, stores in its fields what it will
 * need later, binds the input to its methods and shows it at the end. The panels do the rest, from
 * their first frame on. Cell and Goods supply the grid with the pattern for its cells and with its
 * icons.
 */
using System.Linq;
using Yarv;
using Yarv.SampleWorld;

namespace Viewer;

/// <summary>Buttons and pages that can be tried out.</summary>
static class WidgetExhibits
{
    /// <summary>
    /// The order counts: WidgetPanel picks an icon by the index of the cell, and starts again after
    /// the last.
    /// </summary>
    static readonly string[] GoodsIcons = ["ink", "glue", "milk", "paint", "onigiri", "recipe", "star", "bulb", "heart", "ticket", "stamp"];

    /// <summary>Pictures of things that fill lists.</summary>
    public static Sprite[] Goods(Kit kit) => [.. GoodsIcons.Select(icon => kit.Sprites[$"icon/{icon}"])];

    public static void Widgets(Stage stage)
    {
        var kit = stage.Kit;
        var panel = kit.Screen<WidgetPanel>("Widgets");
        kit.Ground(panel);
        kit.Header(panel, "ボタンとページ");
        panel.Heard = kit.Text(panel, "押してみよう", Lettering.Heading, Place.Strip(100, 40));

        kit.Button(panel, "押す", Place.At(20, 160, 168, 70), kind: ButtonKind.Main).OnClick.Bind(panel.Hear, "押した");
        // A short and a long press each write their own words into Heard, while Less and More
        // change the same number as the two count buttons below.
        var hold = kit.HoldButton(panel, "長押し", Place.At(204, 160, 168, 70), panel.Less, panel.More);
        hold.OnClick.Bind(panel.Hear, "短く押した");
        hold.OnLongPress.Bind(panel.Hear, "長く押した");
        panel.Switched = kit.Button(panel, "切替", Place.At(388, 160, 168, 70));
        kit.SmallButton(panel, "使える・使えない", Place.At(356, 250, 200, 48), panel.Switch, ButtonKind.Cancel);

        kit.CountButton(panel, "minus", Place.At(60, 246), panel.Less);
        // Has to agree with the panel's starting number, which is written out only when it
        // changes.
        panel.Number = kit.Text(panel, "10", Lettering.Heading, Place.Around(160, 275));
        kit.CountButton(panel, "plus", Place.At(204, 246), panel.More);

        var card = kit.Card(panel, Place.At(20, 330, 536, 480));
        // A slot is 16 units wider and higher than the cell of 108 by 130. Four slots need 496 of
        // the 520 units across, and three need 438 of the 448 down.
        panel.Grid = kit.PagingGrid(card, Place.At(8, 12, 520, 448), new(124, 146), 3, 4);
        // Only the pattern is made here; the panel hands it to the grid in its first frame,
        // together with what fills each copy.
        panel.Cell = Cell(kit, card).Object;
        panel.Icons = Goods(kit);
        kit.PageArrows(panel.Grid, panel, Place.At(24, 866), Place.At(496, 866), panel.Back, panel.Next);
        panel.Pages = kit.PageBar(panel, Place.Top(862), panel.GoTo);
        stage.Show(panel).Open();
    }

    public static void Touches(Stage stage)
    {
        var kit = stage.Kit;
        var panel = kit.Screen<TouchPanel>("Touches");
        kit.Ground(panel);
        kit.Header(panel, "はじく・ずらす");
        var yard = kit.Card(panel, Place.At(20, 108, 536, 420));
        panel.Told = kit.Text(yard, "紙をはじいてみよう", Lettering.Heading, Place.Strip(24, 40));
        // The panel moves the picture through its transform and takes the place given here as the
        // one to return to.
        panel.Flicked = kit.Icon(yard, "stamp", Place.Middle(0, 20), 120).RectTransform;
        var flicks = kit.FlickArea(yard, Place.Fill());
        flicks.OnUpFlick.Bind(panel.FlyUp);
        flicks.OnDownFlick.Bind(panel.FlyDown);
        flicks.OnLeftFlick.Bind(panel.FlyLeft);
        flicks.OnRightFlick.Bind(panel.FlyRight);

        var desk = kit.Card(panel, Place.At(20, 560, 536, 420));
        panel.Desk = kit.DragSheet(desk, Place.Fill(14, 14, 14, 20));
        kit.Text(desk, "シールをずらしてみよう", Lettering.Heading, Place.Strip(34, 40));
        // Lies in the same card as the drag sheet; the sheet reports the steps and the panel adds
        // them to this transform.
        panel.Sticker = kit.Picture(desk, "icon/star_sticker", Place.Middle()).RectTransform;
        stage.Show(panel).Open();
    }

    public static void Pad(Stage stage)
    {
        var kit = stage.Kit;
        var panel = kit.Screen<PadPanel>("Pad");
        kit.Picture(panel, "ui/ground", Place.Fill());
        panel.Told = kit.Text(panel, "指で動かしてみよう", Lettering.Heading, Place.Strip(100, 40));
        panel.Pad = kit.Pad(panel);
        stage.Show(panel);
    }

    /// <summary>
    /// Makes the pattern for the grid's cells. Icon and text are children of the face, which is
    /// also the button's TargetTransform, so they go along with whatever is done to it. The text
    /// stays empty because WidgetPanel.Fill writes it for each item.
    /// </summary>
    static YarvParamButton Cell(Kit kit, Component parent)
    {
        var cell = kit.Make<YarvParamButton>(parent, "cell", Place.Middle(), 108, 130);
        cell.TargetTransform = kit.Box(cell, "face", Place.Fill());
        var item = kit.Item(cell.TargetTransform, "ink", Place.Top(4));
        cell.ButtonIcon = item.Icon;
        cell.ButtonText = kit.Text(cell.TargetTransform, "", Lettering.Body, Place.Bottom(0).Sized(100, 28));
        // Switched off, or the pattern itself would show in the middle of the card.
        cell.Object.Active = false;
        return cell;
    }
}
