using System.Numerics;
using Yarv;
using Yarv.SampleWorld;

namespace Viewer;

/// <summary>What the HUD answers to a finger, beside the pad.</summary>
static class HeldExhibits
{
    static readonly string[] Faces = ["tsumugi", "riku", "sota"];

    /// <summary>The HUD while the face in its corner is held, and what it tells of quests.</summary>
    public static void Party(Stage stage)
    {
        HudExhibits.Hud(stage);
        var hud = UIManager.I.FindPanel<PanelBattle>()!;
        var ring = hud.Get<DeckInfo>(Scope.Children)!;
        ring.Transform.LocalScale = Vector3.One;
        for (var i = 0; i < Faces.Length; i++)
            ring.Icons[i].Image.Texture = SpriteBook.Single($"face/{Faces[i]}").Texture;
        hud.Every(0.2, 3, () => hud.CapsuleName.Setup("ぶんぐのカプセル"));
        hud.After(0.5, () => hud.EnemyTarget.Open(hud.CatchExpParent.Position));
    }

    public static void Words(Stage stage) => TrialStage.Open(stage, () =>
    {
        var (ui, player) = (UIManager.I, UserManager.I.MyUser.MainChara);
        var signs = ui.CreatePanelToMain<PanelCharacterInformation>(CharacterSigns.Layer(stage.Kit).Object)!;
        signs.AttachMyUserCursor(player);
        ui.Every(1, 4, () => NPCFukidashiBalloon.MakeFukidashi(player, "いい天気！", new Vector3(0, 40, 0), words =>
        {
            words.EnableFukidashi();
            words.After(2, () => words.DestroyFukidashi());
        }));
    });

    public static void Dial(Stage stage) => TrialStage.Open(stage, () =>
    {
        var dial = stage.Kit.Box(UIManager.I.MainCanvasTransform, "dial", Place.Around(288, 330));
        for (var i = 0; i < 2; i++)
        {
            var button = PadScreen.SkillButton(stage.Kit, dial);
            button.Deg = i * 60 - 30;
            button.SetupPosition(new Vector3(0, 130, 0));
            var isEmpty = i > 0;
            button.After(1, () => button.Setup(isEmpty || UserManager.I.MyUser.MainChara.Controller is not UserController player ? null : player.SkillItem));
        }
    });
}
