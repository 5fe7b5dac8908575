/*
 * Registers the screens that events use and builds two of them: the mask that darkens all but one
 * spot, and the box of choices. AddTo collects these with the pages built by TaleScreens,
 * CutInScreen and UnlockScreen, and adds the pictures of the pupils. Mask is put together from
 * Tappable areas, a hint and two tabs, and Choice from a sheet and one inactive answer. Tappable
 * also serves other screens as their invisible field for taps.
 */
using System;
using System.Linq;
using System.Numerics;
using Engine;

namespace Yarv.SampleWorld;

/// <summary>What events bring onto the screen.</summary>
public static class EventScreens
{
    static readonly Vector2 TabSize = new(102, 56);

    public static void AddTo(WorldBuilder world)
    {
        world.AddScreen(Mask(world.Kit));
        world.AddScreen(Choice(world.Kit));
        world.AddScreen(TaleScreens.Message(world.Kit));
        world.AddScreen(TaleScreens.Film(world.Kit));
        world.AddScreen(TaleScreens.Guide(world.Kit));
        world.AddScreen(TaleScreens.Slide(world.Kit));
        world.AddScreen(CutInScreen.Page(world.Kit));
        world.AddScreen(UnlockScreen.Build(world.Kit));
        foreach (var pupil in Pupils.All)
        {
            // The same picture is registered under two addresses, so it is found by either of
            // them.
            world.AddPicture(AssetPath.Character.EventCutIn.Of(pupil.BaseCharacter), $"introduction/{pupil.Picture}");
            world.AddPicture(AssetPath.Character.EventCutIn.SpriteOf(pupil.BaseCharacter), $"introduction/{pupil.Picture}");
        }
    }

    /// <summary>Takes all taps, and darkens the screen around what the player is to touch.</summary>
    public static PanelEventMask Mask(Kit kit)
    {
        var panel = kit.Screen<PanelEventMask>("PanelEventMask");
        panel.Depth = PanelDepths.EventMask;
        panel.Mask = Tappable(kit, panel, "mask", Place.Fill(), panel.OnClickMask);
        // The hole is an invisible frame. The four dark sides and the window picture are anchored
        // to it, so whoever moves or resizes it takes them along. It starts as large as the
        // screen, with the sides outside.
        panel.FocusMaskArea = kit.Make<Image>(panel, "hole", Place.Fill());
        panel.FocusMaskArea.Colour = Color.White.Faded(0);
        panel.FocusMaskSides =
            [Dark("above"), Dark("below"), Dark("left"), Dark("right"), kit.Picture(panel.FocusMaskArea, "lesson/window", Place.Fill()).Object];
        AddHint(kit, panel);
        (panel.AppearButtonPos, panel.SkipButton, panel.AutoButton) =
            (new Vector2(0, -20), Tab(kit, panel, "スキップ", isRight: true), Tab(kit, panel, "オート", isRight: false));
        return panel;

        // Makes one dark side that touches the hole with its pivot edge. Above and below are wider
        // than the hole by 2 * 2048, left and right just as high as it, so they never overlap at
        // the corners. For a hole of 200 by 100, the upper side is 4296 by 2048 and the left one
        // 2048 by 100.
        SceneObject Dark(string name)
        {
            const float far = 2048;
            var side = Tappable(kit, panel.FocusMaskArea, name, Place.Fill(), panel.OnClickMaskCovered);
            // Tappable has made the image invisible, so the colour has to be set afterwards.
            side.Get<Image>()!.Colour = LessonPictures.Dark.ToColor();
            var rect = side.Object.MakeRect();
            (rect.AnchorMin, rect.AnchorMax, rect.Pivot, rect.SizeDelta) = name switch
            {
                "above" => (new(0, 1), Vector2.One, new(0.5f, 0), new(2 * far, far)),
                "below" => (Vector2.Zero, new(1, 0), new(0.5f, 1), new(2 * far, far)),
                "left" => (Vector2.Zero, new(0, 1), new(1, 0.5f), new(far, 0)),
                _ => (new Vector2(1, 0), Vector2.One, new Vector2(0, 0.5f), new Vector2(far, 0)),
            };
            // With the pivot on the shared edge, zero leaves no gap between side and hole.
            rect.AnchoredPosition = Vector2.Zero;
            return side.Object;
        }
    }

    /// <summary>Answers below each other, at the lower edge.</summary>
    public static PanelSelectEvent Choice(Kit kit)
    {
        var panel = kit.Screen<PanelSelectEvent>("PanelSelectEvent");
        panel.Depth = PanelDepths.InEvents;
        panel.BackGround = kit.Sheet(panel, "ui/dialog", Place.Bottom(40).Sized(496, 300));
        // Centred on the sheet's upper edge, where it is only a pattern: the answers still have to
        // be given their places.
        var button = kit.Button(panel.BackGround, "", Place.Top(0).Centred().Sized(420, 76));
        var item = button.Add<SelectItem>();
        (item.Button, item.EventTitle) = (button, button.ButtonText!);
        panel.SelectItem = button.Object;
        panel.SelectItem.Active = false;
        return panel;
    }

    internal static TapArea Tappable(Kit kit, Component parent, string name, Place place, Action onTap)
    {
        // An image with no opacity is not seen but gives the finger something to hit. Dark relies
        // on it being there when it colours a side.
        var area = kit.Make<Image>(parent, name, place);
        area.Colour = Color.White.Faded(0);
        var tap = area.Add<TapArea>();
        tap.OnTap.Bind(onTap);
        return tap;
    }

    static void AddHint(Kit kit, PanelEventMask panel)
    {
        panel.TargetIcon = kit.Box(panel, "hint", Place.Middle());
        // Two rings on the same spot. The list is filled at once, so both are made before the hand
        // and the arrow and lie beneath them.
        panel.LightImages = [.. Enumerable.Range(0, 2).Select(_ => kit.Picture(panel.TargetIcon, "lesson/ring", Place.Middle(0, 20)))];
        panel.TargetFingerImage = kit.Picture(panel.TargetIcon, "lesson/hand", Place.Middle());
        panel.TargetArrowImage = kit.Picture(panel.TargetIcon, "lesson/arrow", Place.Middle());
    }

    /// <summary>Sticks out of the screen's edge.</summary>
    static YarvButton Tab(Kit kit, PanelEventMask panel, string text, bool isRight)
    {
        const float beyond = 45;
        var place = isRight ? Place.TopRight(0, 20) : Place.At(0, 20);
        var tab = kit.SmallButton(
            panel, text, place.Sized(TabSize.X, TabSize.Y), isRight ? panel.OnClickSkipButton : panel.OnClickAutoButton,
            isRight ? ButtonKind.Cancel : ButtonKind.Extra);
        // Only the paper is drawn out by 45 over the screen's edge. The button keeps its 102 by
        // 56, so the text stays in the middle of the part that is seen.
        var paper = tab.ButtonBg!.RectTransform;
        if (isRight)
            paper.OffsetMax += new Vector2(beyond, 0);
        else
            paper.OffsetMin -= new Vector2(beyond, 0);
        (tab.ButtonText!.Size, tab.ButtonText.Fits, tab.ButtonText.Wraps) = (20, false, false);
        return tab;
    }
}
