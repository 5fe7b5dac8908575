using System;
using Engine;

namespace Yarv.SampleWorld;

/// <summary>The menu at the bottom of the school's screens. The place where the player is stands out as a card.</summary>
public static class MenuScreen
{
    const float Side = 4;
    const float Width = (576 - 2 * Side) / 8;
    const float Height = 116;

    public static PanelGlobalMenu GlobalMenu(Kit kit)
    {
        var panel = kit.Screen<PanelGlobalMenu>("PanelGlobalMenu");
        panel.Depth = PanelDepths.GlobalMenu;
        panel.BottomBackGroundRoot = Strip(kit, panel, "background");
        kit.Picture(panel.BottomBackGroundRoot, "ui/menu", Place.Fill(top: -12)).HitTest = true;
        panel.BottomRoot = Strip(kit, panel, "places");

        // Long and short names take turns, so that each has room.
        (SchoolSceneState State, string Icon, string Name, Action OnClick)[] places =
        [
            (SchoolSceneState.Schoolyard, "school", "校庭", panel.OnClickMoveSchoolyard),
            (SchoolSceneState.TeamQuestSerect, "quest", "クエスト", panel.OnClickTeamQuest),
            (SchoolSceneState.Shop, "shop", "売店", panel.OnClickShop),
            (SchoolSceneState.PartyEdit, "party", "パーティ", panel.OnClickPartyEdit),
            (SchoolSceneState.CoopDungeon, "coop", "協力", panel.OnClickMulti),
            (SchoolSceneState.Craft, "craft", "クラフト", panel.OnClickCraft),
            (SchoolSceneState.Gacha, "gacha", "ガチャ", panel.OnClickGacha),
        ];
        panel.Buttons = new SchoolSceneChangeButton[places.Length];
        for (var i = 0; i < places.Length; i++)
        {
            var (state, icon, name, onClick) = places[i];
            var button = Button(kit, panel.BottomRoot, icon, name, i, onClick);
            var way = panel.Buttons[i] = button.Add<SchoolSceneChangeButton>();
            (way.TargetState, way.Button) = (state, button);
            way.CurrentSceneEffect = Card(kit, button, icon, name);
        }

        Button(kit, panel.BottomRoot, "gem", "ジェム", places.Length, panel.OnClickBuyAccountingItem);
        return panel;
    }

    static RectTransform Strip(Kit kit, Component panel, string name)
    {
        var strip = kit.Box(panel, name, Place.Fill());
        (strip.AnchorMax, strip.Pivot, strip.SizeDelta) = (new(1, 0), new(0.5f, 0), new(0, Height));
        return strip;
    }

    static YarvButton Button(Kit kit, Component parent, string icon, string name, int index, Action onClick)
    {
        var button = kit.Make<YarvButton>(parent, icon, Place.At(Side + index * Width, 0, Width, Height));
        button.TargetTransform = kit.Box(button, "face", Place.Fill());
        button.ButtonIcon = kit.Picture(button.TargetTransform, $"icon/{icon}", Place.Around(Width / 2, 46), 0.78f);
        button.ButtonText = kit.Text(
            button.TargetTransform, name, Lettering.Note with { Colour = Palette.White, Spacing = -0.05f }, Place.Around(Width / 2, 92));
        button.OnClick.Bind(onClick);
        return button;
    }

    /// <summary>Covers the button's own look with a larger one.</summary>
    static SceneObject Card(Kit kit, YarvButton button, string icon, string name)
    {
        var card = kit.Picture(button.TargetTransform!, "ui/menu_card", Place.Top(-16).Sized(Width, Height + 10));
        kit.Picture(card, $"icon/{icon}", Place.Top(16), 0.9f);
        kit.Text(card, name, Lettering.Note with { Colour = Palette.Ink, Spacing = -0.05f }, Place.Bottom(16));
        return card.Object;
    }
}
