using Engine;

namespace Yarv.SampleWorld;

/// <summary>Ways to the school's places.</summary>
public static class PlaceButtons
{
    static readonly (SchoolSceneState State, string Icon, string Name)[] restRoomPlaces =
    [
        (SchoolSceneState.PartyEdit, "party", "パーティ"),
        (SchoolSceneState.Shop, "shop", "売店"),
        (SchoolSceneState.Craft, "craft", "クラフト"),
        (SchoolSceneState.CoopDungeon, "coop", "協力"),
        (SchoolSceneState.Gacha, "gacha", "ガチャ"),
    ];

    /// <summary>A row of stickers over the HUD's lower edge.</summary>
    public static RestRoomMenu RestRoomMenu(Kit kit, Component parent, Place place)
    {
        const float width = 92;
        var menu = kit.Make<RestRoomMenu>(parent, "rest room", place, width * restRoomPlaces.Length, 104);
        menu.SceneChangeButtons = new SchoolSceneChangeButton[restRoomPlaces.Length];
        for (var i = 0; i < restRoomPlaces.Length; i++)
        {
            var (state, icon, name) = restRoomPlaces[i];
            var button = menu.SceneChangeButtons[i] = PlaceButton(kit, menu, state, icon, name, Place.At(i * width, 0, width, 104));
            button.Button.OnClick.Bind(menu.OnClickSceneChangeButton, button);
        }

        return menu;
    }

    static SchoolSceneChangeButton PlaceButton(Kit kit, Component parent, SchoolSceneState state, string icon, string name, Place place)
    {
        var button = kit.Make<YarvButton>(parent, icon, place);
        var face = button.TargetTransform = kit.Box(button, "face", Place.Fill());
        var way = button.Add<SchoolSceneChangeButton>();
        (way.TargetState, way.Button) = (state, button);
        way.CurrentSceneEffect = kit.Picture(face, "ui/medal_ground", Place.Around(46, 40), 2.2f).Object;
        way.CurrentSceneEffect.Active = false;
        button.ButtonIcon = kit.Picture(face, $"icon/{icon}_sticker", Place.Around(46, 40), 0.86f);
        button.ButtonText = kit.Text(
            face, name, Lettering.Note with { Colour = Palette.White, Outline = Palette.Ink, OutlineWidth = 3 }, Place.Around(46, 92));
        return way;
    }
}
