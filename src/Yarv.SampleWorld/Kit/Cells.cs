/*
 * Builds shop cards as a tappable button with layered pictures, and hands back the pieces that
 * change later as CellParts. Cell makes the layers from back to front, gets the price row from
 * CentredPrice and the hidden cover from SoldOut, then colours the price as affordable.
 * ShowAffordable can be called again on the same parts whenever the player's means change.
 */
using System;
using Engine;

namespace Yarv.SampleWorld;

/// <summary>Cards of a shop's shelf.</summary>
public static class Cells
{
    const float Width = 170;
    const float Height = 210;
    const float PriceHeight = 48;

    /// <summary>A card that can be tapped: the thing on the ground of its element, its name and its price.</summary>
    /// <param name="icon">Empty for a card that gets its pictures later.</param>
    public static CellParts Cell(
        this Kit kit, Component parent, string icon, string name, string price, Place place, Action? onClick = null, string ground = "plain")
    {
        // Sized puts in the card's own 170 by 210, so the caller's place only decides where it
        // stands.
        var button = kit.Button(parent, "goods", place.Sized(Width, Height), "ui/cell", onClick);
        var face = button.TargetTransform!;
        kit.Picture(face, $"ui/shelf_{ground}", Place.At(0, 0));
        // The strip starts at 210 - 48 - 5 = 157 and ends 5 above the card's foot. The shade after
        // it covers its upper 24.
        var strip = kit.Picture(face, "ui/pill_white", Place.Fill(0, Height - PriceHeight - 5, 0, 5));
        var upper = kit.Picture(face, "ui/shade", Place.Strip(Height - PriceHeight - 5, PriceHeight / 2));
        // C# evaluates these arguments from left to right, so their order is also the drawing
        // order: the sold-out cover has to stay last to lie over icon, name and price.
        var parts = new CellParts(
            button,
            icon == "" ? null : kit.Icon(face, icon, Place.Around(Width / 2, 53), 80),
            kit.Text(face, name, Lettering.Body with { Size = 22 }, Place.Strip(120, 26, 7, 7)),
            kit.CentredPrice(face, price, icon != ""),
            [strip, upper],
            kit.SoldOut(face));
        kit.ShowAffordable(parts, true);
        return parts;
    }

    /// <summary>Colours the price by whether the player can pay it.</summary>
    public static void ShowAffordable(this Kit kit, CellParts cell, bool affordable)
    {
        foreach (var part in cell.PriceGround)
            part.Colour = (affordable ? Palette.Paper.Light : Palette.LostGauge).ToColor();
        cell.Price.Colour = (affordable ? Palette.Ink.Base : Palette.Coral.Shade).ToColor();
    }

    static Label CentredPrice(this Kit kit, Component face, string price, bool isForMoney)
    {
        // From 165 to 197, so its middle at 181 is also that of the 48 high strip.
        var row = kit.Box(face, "price", Place.Strip(Height - 45, 32)).Add<RowLayout>();
        (row.Spacing, row.SetsWidth, row.Alignment) = (6, true, TextAlignment.MiddleCentre);
        var coin = kit.Box(row, "coin", Place.Middle(), 28, 28);
        coin.Add<LayoutElement>().PreferredWidth = 28;
        // An empty icon in Cell ends up here as false: the slot then gets a picture that is loaded
        // later, 34 in size and so 3 beyond the slot on each side.
        if (isForMoney)
            kit.Icon(coin, "coin", Place.Middle(), 28);
        else
            kit.LoadedPicture<LoadAsyncImage>(coin, Place.Middle().Sized(34, 34));
        return kit.Text(row, price, Lettering.Price, Place.Middle());
    }

    static SceneObject SoldOut(this Kit kit, Component face)
    {
        var shade = kit.Picture(face, "ui/sold", Place.Fill());
        kit.Tape(shade, "売り切れ", Place.Around(Width / 2 + 4, 92), "coral_short");
        shade.Object.Active = false;
        return shade.Object;
    }
}
