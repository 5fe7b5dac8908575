/*
 * Opens the title, the name entry, the account screens, the first download and the choice of a
 * character. Name entry and the account screens call Title first, so they come on top of a title
 * that is running. The first download dialog takes only the backdrop, and Choice runs on the trial
 * stage. ShowBackdrop divides the picture between two cameras by layer.
 */
using System.Numerics;
using Yarv;
using Yarv.SampleWorld;

namespace Viewer;

/// <summary>The screens before the school, each on the title's stage.</summary>
static class TitleExhibits
{
    /// <summary>A tap turns the logo over, and then it comes anew.</summary>
    public static void Title(Stage stage)
    {
        ShowBackdrop(stage);
        var title = stage.Show(TitleScreens.Title(stage.Kit));
        Begin();

        void Begin()
        {
            title.StartAnimation();
            // The handler alternates: one call ends the animation, the next runs Begin, which
            // starts it and sets this handler again. Begin is put in before EndAnimation, so it is
            // already in place should the ending itself call OnNext.
            title.OnNext = () =>
            {
                title.OnNext = Begin;
                title.EndAnimation();
            };
        }
    }

    public static void NameEntry(Stage stage)
    {
        Title(stage);
        var entry = stage.Show(TitleScreens.NameEntry(stage.Kit));
        (entry.CaptureBG.Object.Active, entry.UserName) = (false, "ひなた");
    }

    public static void Takeover(Stage stage)
    {
        Title(stage);
        stage.Show(AccountScreens.Takeover(stage.Kit));
    }

    public static void TakeoverNumber(Stage stage)
    {
        Title(stage);
        stage.Show(AccountScreens.Number(stage.Kit));
    }

    public static void FirstDownload(Stage stage)
    {
        ShowBackdrop(stage);
        stage.Show(TitleScreens.FirstDownloadDialog(stage.Kit)).Setup(48_500_000);
    }

    public static void FirstDownloading(Stage stage) => stage.Show(TitleScreens.FirstDownloading(stage.Kit));

    /// <summary>Both characters can be had, as often as one likes.</summary>
    public static void Choice(Stage stage) => TrialStage.Open(stage, () =>
    {
        EngineObject.DestroyNow(BattleSceneManager.I.Object);
        var panel = UIManager.I.CreatePanelToMain<PanelIntroduction>(IntroductionScreen.Choice(stage.Kit).Object)!;
        panel.Initialize();
        // Both handlers are set before Open, so that neither can be missed. The end leads into the
        // roll back, which is why the choice can be made again.
        panel.OnCompleteOpen = panel.StartFirstQuestion;
        panel.OnEnd = panel.OnClickRollBack;
        panel.Open();
    });

    /// <summary>The stage has a camera of its own, behind the interface.</summary>
    static void ShowBackdrop(Stage stage)
    {
        // Has to come first, as the layers and masks below are made from the numbers in LayerID.
        LayerID.Setup();
        stage.Canvas.Object.Layer = LayerID.UI;
        (stage.Camera.Mask, stage.Camera.Clear) = (1 << LayerID.UI, ClearMode.Depth);
        // Draws the default layer at depth -1. The stage's camera clears only the depth, so this
        // picture stays visible behind the interface.
        var eye = new SceneObject("Title camera").Add<Camera>();
        eye.Transform.Position = new Vector3(0, 0, -5);
        (eye.Orthographic, eye.Mask, eye.Depth) = (true, 1 << LayerID.Default, -1);
        EngineObject.Instantiate(TitleStage.Build(stage.Kit));
    }
}
