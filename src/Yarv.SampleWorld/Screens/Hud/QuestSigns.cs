using System.Numerics;
using Engine;

namespace Yarv.SampleWorld;

/// <summary>The player's quests in the HUD: a column of buttons, and a card that tells what is to be done.</summary>
static class QuestSigns
{
    static readonly string[] StateIcons = ["mark_quest", "quest", "mark_done"];

    public static void AddTo(Kit kit, PanelBattle panel, Component region)
    {
        panel.QuestNaviButtonRoot = kit.Box(region, "quests", Place.At(18, 112, 68, 0));
        var column = panel.QuestNaviButtonRoot.Add<ColumnLayout>();
        (column.Spacing, column.Alignment) = (22, TextAlignment.UpperCentre);
        panel.OriginalQuestNaviButton = Button(kit, panel.QuestNaviButtonRoot);
        panel.QuestNaviInfomation = Card(kit, region);
    }

    static SceneObject Button(Kit kit, Component parent)
    {
        var sign = kit.Make<QuestNaviButton>(parent, "quest", Place.Top(0), 64, 64);
        sign.Button = kit.IconButton(sign, "quest", Place.Middle(), sign.OnClick, ButtonKind.Cancel);
        sign.IconImage = sign.Button.ButtonIcon!;
        sign.StateIcons = [.. System.Array.ConvertAll(StateIcons, icon => kit.Sprites[$"icon/{icon}"])];
        sign.LimitTimer = kit.Make<LimitTimer>(sign, "time", Place.Bottom(-16), 80, 20);
        sign.LimitTimer.TargetText = kit.Text(sign.LimitTimer, "", HudParts.Name with { Size = 18 }, Place.Fill());
        return sign.AsTemplate();
    }

    static QuestNaviInfomation Card(Kit kit, Component region)
    {
        var information = kit.Make<QuestNaviInfomation>(region, "quest card", Place.At(100, 186, 456, 130));
        information.Root = kit.Card(information, Place.Fill());
        information.Root.Pivot = new Vector2(0.5f, 1);
        information.QuestName = kit.Text(information.Root, "", Lettering.Body, Place.Strip(10, 28, 20, 50), TextAlignment.MiddleLeft);
        information.HintMessage = kit.Paragraph(information.Root, "", Lettering.Second, Place.Fill(20, 40, 20, 8));
        information.NotFoundMarkImage = kit.Icon(information.Root, "mark_alarm", Place.TopRight(12, 8), 32);
        return information;
    }
}
