/*
 * Builds the buttons that lead to the school's places, and the notices that tell why a place is
 * closed. RestRoomMenu walks through RestRoomPlaces, looks each one up in SchoolPlaces, and lays a
 * button, with a notice beneath it where there is a reason, side by side in one row.
 */
using Engine;

namespace Yarv.SampleWorld;

/// <summary>Ways to the school's places.</summary>
public static class PlaceButtons
{
    const float Height = 96;

    static readonly SchoolSceneState[] RestRoomPlaces =
    [
        SchoolSceneState.PartyEdit, SchoolSceneState.Shop, SchoolSceneState.Craft, SchoolSceneState.CoopDungeon, SchoolSceneState.Gacha,
    ];

    /// <summary>A row of stickers as wide as the gauges of the HUD, whose place they take.</summary>
    public static RestRoomMenu RestRoomMenu(Kit kit, Component parent, Place place)
    {
        const float width = 342;
        var menu = kit.Make<RestRoomMenu>(parent, "rest room", place, width, Height);
        menu.SceneChangeButtons = new SchoolSceneChangeButton[RestRoomPlaces.Length];
        var left = 0f;
        for (var i = 0; i < RestRoomPlaces.Length; i++)
        {
            var state = RestRoomPlaces[i];
            var (_, icon, name, closed) = SchoolPlaces.Get(state);
            // Names of more than three characters get the wider button. Two wide and three narrow
            // ones make 2 * 78 + 3 * 62 = 342, just the width of the row, so a changed name or
            // place can make it too long or too short.
            var own = name.Length > 3 ? 78 : 62;
            // Made before the button and on the same rectangle, so that the button lies over it.
            if (closed is not null)
                Closed(kit, menu, Place.At(left, 0, own, Height), name, closed);
            var button = menu.SceneChangeButtons[i] = PlaceButton(kit, menu, state, icon, name, left, own);
            // The button hands itself over, so one handler can serve the whole row and read the
            // target from it.
            button.Button.OnClick.Bind(menu.OnClickSceneChangeButton, button);
            left += own;
        }

        return menu;
    }

    /// <summary>Tells why nobody comes in: to fingers that go through a locked button over it, or when a button calls it.</summary>
    public static ClosedPlace Closed(Kit kit, Component parent, Place place, string name, string reason)
    {
        var closed = kit.Make<ClosedPlace>(parent, "closed", place);
        (closed.Place, closed.Reason) = (name, reason);
        return closed;
    }

    static SchoolSceneChangeButton PlaceButton(Kit kit, Component parent, SchoolSceneState state, string icon, string name, float left, float width)
    {
        var button = kit.Make<YarvButton>(parent, icon, Place.At(left, 0, width, Height));
        button.ResouceSoundName = Buttons.Click;
        // Pictures, name and padlock hang on the face and not on the button, so they follow
        // whatever is done to TargetTransform.
        var face = button.TargetTransform = kit.Box(button, "face", Place.Fill());
        var way = button.Add<SchoolSceneChangeButton>();
        (way.TargetState, way.Button) = (state, button);
        way.CurrentSceneEffect = kit.Picture(face, "ui/medal_ground", Place.Around(width / 2, 36), 1.9f).Object;
        // The medal was made before the sticker and so lies behind it. It starts hidden.
        way.CurrentSceneEffect.Active = false;
        button.ButtonBg = kit.Picture(face, $"icon/{icon}_sticker", Place.Around(width / 2, 36), 0.78f);
        button.Add<OffPaper>().Paper = kit.Sprites[$"icon/{icon}_sticker_off"];
        kit.Text(
            face, name, Lettering.Note with { Colour = Palette.White, Outline = Palette.Ink, OutlineWidth = 3, Spacing = -0.05f }, Place.Around(width / 2, 82));
        way.Padlock = kit.Icon(face, "lock", Place.Around(width / 2 + 18, 54), 26).Object;
        return way;
    }
}
