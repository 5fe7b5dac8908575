/*
 * Shows the panels of story events over a trial stage. The methods hand their action to Open,
 * which passes it on as the stage's fill, so a panel appears only when the managers, the player's
 * character, the camera and the pad are there.
 */
using System;
using System.Numerics;
using Yarv;

namespace Viewer;

/// <summary>What events bring before the field.</summary>
static class StoryExhibits
{
    const int Hinata = 1000100;
    const int Washi = 4100100;

    public static void Choice(Stage stage) => Open(stage, static () => PanelSelectEvent.Open(
        [new("はい", static () => { }), new("いいえ", static () => { }), new("もういちど、さいしょから", static () => { })]));

    public static void Lines(Stage stage) => Open(stage, static () => UIManager.I.ShowPanel<PanelMessageOnScreen>(panel =>
        panel.ShowMessage("ずっと むかし、\nこの 町の 引き出しに、\nちいさな 学校が ありました。", 0.01f, Vector2.Zero, null)));

    /// <summary>
    /// The message hangs on the callback of the character's entry, so it does not come before it.
    /// </summary>
    public static void Guide(Stage stage) => Open(stage, static () => EventManager.I.ShowEventCharacter(Washi, Vector2.Zero, 175, static () =>
    {
        if (EventManager.I != null)     // it ends with the exhibit, too
            EventManager.I.ShowEventMessage("おんぶフォンが なっていますぞ。\nさあ、ひらいて みましょう！", 1, true, "Joy", "Joy");
    }));

    public static void CutIn(Stage stage) => Open(stage, static () => PanelCharacterCutIn.Open(Hinata));

    public static void Slide(Stage stage) => Open(stage, static () => PanelAttendTexture.OpenDialog(
        PanelAttendTexture.TextureType.Sprite, AssetPath.EventPicture.GetAssetName(1), AssetPath.EventPicture.GetAssetBundleName(1), 90, 270));

    /// <summary>From its file, as there is no server to ask.</summary>
    public static Action<Stage> Film(string name) => stage => Open(stage, () => UIManager.I.ShowPanel<PanelMovie>(panel =>
    {
        panel.MovieController.Play(BuiltWorld.Film(name));
        panel.MovieImage.Colour = Color.White;
        // The image does not follow the controller by itself, so the current picture is handed
        // over 20 times a second.
        panel.Every(0, 0.05, () => panel.MovieImage.Texture = panel.MovieController.Picture);
        panel.PlaySubtitle("文化祭の 朝が 来た。", 0.1f, 0);
    }));

    /// <summary>
    /// Takes the defaults for the rest: a sword, no other special skill and no hat.
    /// </summary>
    static void Open(Stage stage, Action show) => TrialStage.Open(stage, show);
}
