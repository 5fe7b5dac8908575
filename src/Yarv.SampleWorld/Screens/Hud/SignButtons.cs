using Engine;

namespace Yarv.SampleWorld;

/// <summary>Buttons over things of the field, and the windows of signs.</summary>
static class SignButtons
{
    /// <summary>So far beside a balloon a finger still meets it: the balloon moves with the camera.</summary>
    const float Slack = 40;

    public static void AddTo(WorldBuilder world)
    {
        var kit = world.Kit;
        world.AddScreen("FieldEventButton", Clear(kit));
        world.AddScreen("LogoButtons/FieldLogoButton", Logo(kit, "FieldLogoButton", "はいる"));
        world.AddScreen("LogoButtons/BoardLogoButton", Logo(kit, "BoardLogoButton", "みる"));
        world.AddScreen(BoardScreens.Bulletin(kit));
        world.AddScreen(BoardScreens.EntranceDoor(kit));
    }

    /// <summary>Lies over what is drawn in the field. Its owner gives it its size.</summary>
    static FieldUIPanel Clear(Kit kit)
    {
        var panel = Button(kit, "FieldEventButton", 100, 100);
        panel.Add<HitArea>();
        return panel;
    }

    /// <summary>A balloon that points at the sign.</summary>
    static FieldUIPanel Logo(Kit kit, string name, string word)
    {
        var panel = Button(kit, name, 240, 112);
        kit.Picture(panel, "ui/balloon_tip", Place.Bottom(8), 1.6f);
        kit.Picture(panel, "ui/balloon", Place.Fill(0, 0, 0, 32)).HitTest = true;
        kit.Text(panel, word, Lettering.Heading with { Size = 44 }, Place.Fill(16, 8, 16, 44));
        kit.Make<HitArea>(panel, "sign above", Place.Top(-130).Sized(130, 130));
        kit.Make<HitArea>(panel, "around", Place.Fill(-Slack, -Slack, -Slack, 32 - Slack)).Add<TrailingArea>();
        return panel;
    }

    static FieldUIPanel Button(Kit kit, string name, float width, float height)
    {
        var panel = kit.Part<FieldUIPanel>(name, Place.Middle(), width, height);
        panel.Depth = PanelDepths.OverCharacters + 1;
        panel.Add<FieldEventButton>();
        return panel;
    }
}
