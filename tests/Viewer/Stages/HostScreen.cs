/*
 * Puts a screen template together in code, with the back first, then the box for the character and
 * the front after it, and opens a panel made from it without a transition. The character root must
 * be set on the template before the panel is created from it. CreateCharacter is then run again at
 * intervals of four seconds.
 */
using Yarv;
using Yarv.SampleWorld;

namespace Viewer;

/// <summary>A bare screen of the school with somebody behind its counter, who leaves and comes back.</summary>
sealed class HostScreen : PanelSceneBase
{
    const int Chiyo = 4100200;

    protected override int CharacterId => Chiyo;

    protected override float CharacterScale => 130;

    public static void Begin(Stage stage)
    {
        UIManager.I.PanelDabpad!.Object.Active = false;
        var template = stage.Kit.Screen<HostScreen>("HostScreen");
        stage.Kit.Ground(template, "ui/sheet");
        SchoolScreens.ShopBack(stage.Kit, template);
        template.CharacterRoot = stage.Kit.Box(template, "host", Place.At(330, 500));
        var front = SchoolScreens.Front(stage.Kit, template);
        stage.Kit.Picture(front, "ui/sheet", Place.Fill(top: 390));
        stage.Kit.Picture(front, "hub/shop_front", Place.Top(72));

        var screen = UIManager.I.CreatePanelToMain<HostScreen>(template.Object)!;
        screen.OpenImmediate();
        screen.Every(0, 4, () => screen.Run(screen.CreateCharacter()));
    }
}
