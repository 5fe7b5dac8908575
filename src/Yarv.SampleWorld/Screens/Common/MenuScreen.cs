/*
 * Builds the bar with seven places of the school and, at its right end, the button for gems.
 * GlobalMenu walks the list of places from left to right, takes icon, name and closing reason from
 * SchoolPlaces, and gives every place a button, a card and a padlock. A running left edge grows by
 * the width of each name, so the buttons stand side by side without gaps.
 */
using System;
using Engine;

namespace Yarv.SampleWorld;

/// <summary>The menu at the bottom of the school's screens. The place where the player is stands out as a card.</summary>
public static class MenuScreen
{
    const float Side = 4;

    /// <summary>Names of four letters need more room than the rest.</summary>
    const float LongWidth = 80;
    /// <summary>
    /// (576 - 8 - 240) / 5 = 65.6. This counts on eight buttons, three of them with long names.
    /// Adding a place, or giving one a name of another width, breaks the sum, and the row no longer
    /// ends 4 before the right edge.
    /// </summary>
    const float ShortWidth = (576 - 2 * Side - 3 * LongWidth) / 5;
    const float Height = 116;

    public static PanelGlobalMenu GlobalMenu(Kit kit)
    {
        var panel = kit.Screen<PanelGlobalMenu>("PanelGlobalMenu");
        panel.Depth = PanelDepths.GlobalMenu;
        panel.BottomBackGroundRoot = kit.Box(panel, "background", Place.Foot(Height));
        // Takes the taps that miss a button, so that they don't reach what lies behind the menu.
        kit.Picture(panel.BottomBackGroundRoot, "ui/menu", Place.Fill(top: -12)).HitTest = true;
        panel.BottomRoot = kit.Box(panel, "places", Place.Foot(Height));

        (SchoolSceneState State, Action OnClick)[] places =
        [
            (SchoolSceneState.Schoolyard, panel.OnClickMoveSchoolyard),
            (SchoolSceneState.BossRush, panel.OnClickBossRush),
            (SchoolSceneState.Shop, panel.OnClickShop),
            (SchoolSceneState.PartyEdit, panel.OnClickPartyEdit),
            (SchoolSceneState.CoopDungeon, panel.OnClickMulti),
            (SchoolSceneState.Craft, panel.OnClickCraft),
            (SchoolSceneState.Gacha, panel.OnClickGacha),
        ];
        // Holds the places only. The gem button belongs to no SchoolSceneState and stays out.
        panel.Buttons = new SchoolSceneChangeButton[places.Length];
        var left = Side;
        for (var i = 0; i < places.Length; i++)
        {
            var (state, onClick) = places[i];
            var (_, icon, name, closed) = SchoolPlaces.Get(state);
            // Made before the button at the same spot, and so beneath it.
            if (closed is not null)
                PlaceButtons.Closed(kit, panel.BottomRoot, Spot(name, left), name, closed);
            var button = Button(kit, panel.BottomRoot, icon, name, left, onClick);
            // The edges come to 4, 69.6, 149.6 and so on; the gem button starts at 506.4 and ends
            // at 572.
            left += WidthOf(name);
            var way = panel.Buttons[i] = button.Add<SchoolSceneChangeButton>();
            (way.TargetState, way.Button) = (state, button);
            way.CurrentSceneEffect = Card(kit, button, icon, name);
            // Added after the card, so that the lock lies over it. Places without a closing reason
            // get one as well.
            way.Padlock = kit.Icon(button.TargetTransform!, "lock", Place.Around(WidthOf(name) / 2 + 18, 64), 26).Object;
        }

        Button(kit, panel.BottomRoot, "gem", "ジェム", left, panel.OnClickBuyAccountingItem);
        return panel;
    }

    /// <summary>
    /// ラッシュ has four letters and gets 80, ガチャ has three and gets 65.6.
    /// </summary>
    static float WidthOf(string name) => name.Length > 3 ? LongWidth : ShortWidth;

    static Place Spot(string name, float left) => Place.At(left, 0, WidthOf(name), Height);

    static YarvButton Button(Kit kit, Component parent, string icon, string name, float left, Action onClick)
    {
        var width = WidthOf(name);
        var button = kit.Make<YarvButton>(parent, icon, Spot(name, left));
        button.ResouceSoundName = Buttons.Click;
        button.TargetTransform = kit.Box(button, "face", Place.Fill());
        button.ButtonIcon = kit.Picture(button.TargetTransform, $"icon/{icon}", Place.Around(width / 2, 46), 0.78f);
        button.ButtonText = kit.Text(
            button.TargetTransform, name, Lettering.Note with { Colour = Palette.White, Spacing = -0.05f }, Place.Around(width / 2, 92));
        button.OnClick.Bind(onClick);
        return button;
    }

    /// <summary>Covers the button's own look with a larger one. The neighbours' names stay free.</summary>
    static SceneObject Card(Kit kit, YarvButton button, string icon, string name)
    {
        // Starts 16 above the button and ends at -16 + 126 = 110, just short of the menu's foot at
        // 116. Being part of the face, it moves with it.
        var card = kit.Picture(button.TargetTransform!, "ui/menu_card", Place.Top(-16).Sized(WidthOf(name) - 2, Height + 10));
        kit.Picture(card, $"icon/{icon}", Place.Top(16), 0.9f);
        kit.Text(card, name, Lettering.Note with { Colour = Palette.Ink, Spacing = -0.05f }, Place.Bottom(16));
        return card.Object;
    }
}
