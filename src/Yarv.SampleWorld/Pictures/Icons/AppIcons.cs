using System;
using System.Collections.Generic;
using static Yarv.SampleWorld.Palette;
using static Yarv.SampleWorld.Shapes;

namespace Yarv.SampleWorld;

/// <summary>The phone's apps: rounded tiles with one thing on them, each called after its button.</summary>
static class AppIcons
{
    public static readonly Dictionary<string, Func<Cutout>> All = new()
    {
        ["app_news"] = () => App(Coral, "news"),
        ["app_present"] = () => App(Yuzu, Present()),
        ["app_follower"] = () => App(Sky, People(Yuzu)),
        ["app_friend"] = () => App(Leaf, People(Coral)),
        ["app_profile"] = () => App(Violet, Profile()),
        ["app_option"] = () => App(new(0x8A94B8, 0x5A6390), "gear"),
        ["app_help"] = () => App(Teal, "help"),
        ["app_map"] = () => App(Sky, HudIcons.All["taxi"]()),
        ["app_meeting"] = () => App(Coral, HudIcons.All["flag"]()),
        ["app_sns"] = () => App(new(0xF6A6C8, 0xC96A98), HudIcons.All["mark_talk"]()),
        ["app_daily"] = () => App(Leaf, Notebook()),
        ["app_quest"] = () => App(Teal, HudIcons.All["chat"]()),
        ["app_inventory"] = () => App(Cream, HudIcons.All["bag"]()),
        ["app_ability"] = () => App(Violet, HudIcons.All["bulb"]()),
        ["app_title"] = () => App(Sky, ValueIcons.All["title"]()),
        ["app_gallery"] = () => App(Cream, Gallery()),
        ["app_log"] = () => App(Card, Notebook()),
    };

    static Cutout App(Tone tone, Cutout content) => Tile(tone).Add(content, 0, 1, 0.66f);

    static Cutout App(Tone tone, string glyph) =>
        Tile(tone).Draw(Rounded(-22, -22, 44, 44, 12), canvas => canvas.Place(0, 0, 1.35f, 0, c => Glyphs.Draw(c, glyph, White)));

    static Cutout Tile(Tone tone) => new Cutout().Add(Rounded(-23, -23, 46, 46, 12), tone, canvas =>
        canvas.Fill(Rounded(-23, -23, 46, 46, 12).Without(Rounded(-25, -20, 50, 60, 12)), White.Fade(0.35f)), 4);

    static Cutout Present() => new Cutout()
        .Add(Rounded(-19, -4, 38, 25, 3), Paper, canvas => canvas.Fill(-5, -4, 10, 26, Coral))
        .Add(Rounded(-22, -11, 44, 10, 3), Paper, canvas => canvas.Fill(-5, -11, 10, 12, Coral), 2)
        .Add("M0,-11 Q-16,-27 -15,-15 Q-13,-10 0,-11 Q16,-27 15,-15 Q13,-10 0,-11 Z", Coral, shade: 2);

    static Cutout People(Tone tone) => new Cutout()
        .Add(Blob("0,21! 1,7 11,0 21,7 22,21!"), Paper)
        .Add(Disc(11, -8, 9), Paper, shade: 2)
        .Add(Blob("-22,21! -21,6 -8,-1 5,6 6,21!"), tone)
        .Add(Disc(-8, -10, 11), new(0xFFE0C4, 0xF3AE90), shade: 2);

    static Cutout Profile() => new Cutout().Add(Rounded(-23, -16, 46, 33, 4), Paper, canvas =>
    {
        canvas.Fill(Rounded(-18, -11, 17, 21, 2), Sky);
        canvas.Dot(-9.5f, -3, 5, Rgb(0xFFE0C4));
        canvas.Fill(Svg("M-17,10 Q-16,2 -9.5,2 Q-3,2 -2,10 Z"), Teal);
        canvas.Line("M5,-7 H17 M5,0 H17 M5,7 H12", Ink.Shade, 3);
    });

    static Cutout Notebook() => new Cutout()
        .Add(Rounded(-16, -21, 34, 42, 4), Teal, canvas =>
        {
            canvas.Fill(-16, -21, 9, 42, Teal.Shade);
            canvas.Fill(Rounded(-3, -13, 17, 11, 2), Paper);
        })
        .Add(Svg("M-20,-13 H-11 M-20,-4 H-11 M-20,5 H-11 M-20,14 H-11").Inked(3), Steel, shade: 0, line: 0.7f);

    static Cutout Gallery() => new Cutout().Add(Rounded(-22, -18, 44, 36, 4), Wood, canvas =>
    {
        canvas.Fill(-17, -13, 34, 26, Sky.Light);
        canvas.Dot(8, -5, 4.6f, Yuzu);
        canvas.Fill(Polygon(-17, 13, -5, -5, 4, 6, 9, 1, 17, 13), Leaf);
    });
}
