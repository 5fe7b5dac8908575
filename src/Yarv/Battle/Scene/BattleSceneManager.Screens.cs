/*
 * Answers the screens and logos that know the field only as IBattleScene or ILogoStage. The
 * members written with the interface name can be reached only through that interface. Most pass
 * the request on to the panel, the camera, the stage or the character managers, and those that
 * need the panel do nothing without it. StartEvent and EndEvent belong together, as do BlurView
 * and ClearView.
 */
using System;
using Engine;
using Yarv.MMO;
using Yarv.Proto.Game2room;
using Yarv.WebAPI.Model;

namespace Yarv;

// What the screens and logos over the field ask of it.
public sealed partial class BattleSceneManager : IBattleScene, ILogoStage
{
    const float Blur = 0.75f;

    /// <summary>
    /// Kept in a static field so that asking for it repeatedly creates no new delegate.
    /// </summary>
    static readonly Func<Rect, float, float> Clear = static (rect, rise) =>
        CharacterManager.I.CalculateBalloonOffsetHeightByCharas(rect, rise, UIManager.I.MainCanvasTransform);

    PanelBase? IBattleScene.Panel => Panel;

    bool IBattleScene.IsInDungeon => MmoManager.I.CurrentRoomType == RoomType.Dungeon;

    /// <summary>
    /// Null means that there is nobody to keep clear of: the player's character is missing or not
    /// visible.
    /// </summary>
    Func<Rect, float, float>? IBattleScene.ClearCharacters => LocalPlayer.MainChara() is { IsVisible: true } ? Clear : null;

    bool ILogoStage.IsPlaying => IsPlaying && Panel != null;

    /// <summary>
    /// Stricter than IsPlaying: a covering screen, an event of the player or a Vistrel event also
    /// rules it out.
    /// </summary>
    bool ILogoStage.IsFree =>
        IsPlaying && Panel != null && !Panel.IsOpenedCoverScreenPanel && !LocalPlayer.IsInEvent && !EventManager.I.IsPlayingVistrelEvent;

    bool ILogoStage.IsTutorial => MmoManager.I.CurrentRoomType == RoomType.Tutorial;

    /// <summary>Keeps the player's character from being hit until it has left. False unless it stands idle and unhurt.</summary>
    public bool TryStandStill()
    {
        // Any damage taken refuses too, and on refusal the character's defense stays untouched.
        if (LocalPlayer.MainChara() is not { CurrentStateType: CharacterStateType.Idle } player || player.GetTotalDamageValue() > 0)
            return false;
        player.DefenseStateController.SetStateForce(DefenseState.NoHit);
        return true;
    }

    void IBattleScene.StartEvent() => SuppressBattleSceneActivity(true);

    void IBattleScene.EndEvent() => SuppressBattleSceneActivity(false);

    void IBattleScene.BlurView()
    {
        CameraManager.I.EnableMotionBlur(Blur);
        StageManager.I.SetBGColor(new Color(0.5f, 0.5f, 0.5f));
    }

    void IBattleScene.ClearView()
    {
        // The view may be cleared when the main camera is already gone; blur and background are
        // reset all the same.
        if (CameraManager.I.MainCamera != null)
            CameraManager.I.MainCamera.SetGazed(null);
        CameraManager.I.DisableMotionBlur();
        StageManager.I.TweenBGColor();
    }

    void IBattleScene.Cheer() => CharacterManager.I.ForcePlayMainCharacterEmotion(0);

    void ILogoStage.OnBeginPlayLogo(LogoType type)
    {
        if (Panel != null)
            Panel.OnBeginPlayLogo(type);
    }

    void ILogoStage.HideCharacterInformation(bool isHidden)
    {
        // The panel may not exist or may be destroyed already; then there is nothing to hide or
        // show.
        if (UIManager.I.PanelCharacterInformation.Alive() is not { } panel)
            return;
        if (isHidden)
            panel.Hide();
        else
            panel.Show();
    }

    void ILogoStage.CallHonoraryTitle()
    {
        if (Panel != null)
            Panel.PlayCallingSmartphoneApp(SmartPhoneButtonFlag.HonoraryTitle);
    }
}
