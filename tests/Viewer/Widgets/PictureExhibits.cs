/*
 * Builds the screen for pictures that load at run time: one picture to swap, a slideshow that
 * grows and shrinks, and a row of items with a count. The stage is started first, with a callback
 * that enters each icon named by PicturePanel as content. The kit then lays out three cards, puts
 * the widgets into the panel's fields and ties the buttons to the panel's methods. The panel is
 * shown last, since its first frame already uses those fields.
 */
using System.Linq;
using Yarv;
using Yarv.SampleWorld;

namespace Viewer;

/// <summary>Pictures that widgets load by themselves.</summary>
static class PictureExhibits
{
    public static void Pictures(Stage stage)
    {
        ItemExhibits.Start(stage, content =>
        {
            foreach (var picture in PicturePanel.Pictures)
                content.Add(new(picture, picture + ".png"), $"icon/{picture}");
        });

        var kit = stage.Kit;
        var panel = kit.Screen<PicturePanel>("Pictures");
        kit.Ground(panel);
        kit.Header(panel, "よみこむ絵");

        var single = kit.Card(panel, Place.At(20, 120, 260, 330));
        kit.Picture(single, "ui/item_plain", Place.Top(30), 1.9f);
        panel.Single = kit.LoadedPicture<LoadAsyncImage>(single, Place.Top(45).Sized(145, 145));
        kit.Button(single, "次の絵", Place.Bottom(26).Sized(212, 70), panel.Turn, ButtonKind.Main);

        var show = kit.Card(panel, Place.At(296, 120, 260, 330));
        kit.Picture(show, "ui/item_plain", Place.Top(30), 1.9f);
        panel.Show = kit.LoadedPicture<LoadAsyncImageSlideshow>(show, Place.Top(45).Sized(145, 145));
        kit.RoundButton(show, "minus", Place.BottomLeft(24, 32), panel.TakePicture);
        panel.ShowCount = kit.Text(show, "", Lettering.Heading, Place.Bottom(48));
        kit.RoundButton(show, "plus", Place.BottomRight(24, 32), panel.AddPicture);

        var things = kit.Card(panel, Place.At(20, 480, 536, 330));
        // Each picture lies in a frame of its own, made on the way by Frame; the index keeps
        // Things, Names and ItemExhibits.Things in step.
        panel.Things = [.. ItemExhibits.Things.Select((_, i) => kit.ItemPicture(Frame(i), Place.Middle(), 100))];
        panel.Names = [.. ItemExhibits.Things.Select((_, i) => kit.Text(things, "", Lettering.Note, Place.At(12 + i * 172, 168, 168, 28)))];
        // The number hangs on the first item's picture, so the row above has to exist by now.
        panel.Number = kit.Number(panel.Things[0], Place.TopRight(-8, -8).Centred());
        kit.Text(things, "ミルクの数", Lettering.Body, Place.BottomLeft(28, 48).Sized(140, 28), TextAlignment.MiddleLeft);
        kit.RoundButton(things, "minus", Place.BottomRight(116, 32), panel.CountDown);
        kit.RoundButton(things, "plus", Place.BottomRight(28, 32), panel.CountUp);
        stage.Show(panel).Open();

        // Frames stand around x = 96, 268 and 440; a name 168 wide that starts at 12 + 172 * i has
        // the same middle, 12 + 84 = 96 for the first.
        Image Frame(int number) => kit.Picture(things, "ui/item_plain", Place.Around(96 + number * 172, 94), 1.4f);
    }
}
