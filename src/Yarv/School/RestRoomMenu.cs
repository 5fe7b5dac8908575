using Dravik;
using Engine;

namespace Yarv;

/// <summary>The ways to the school's places that the HUD shows while the player rests in a safe field.</summary>
public sealed class RestRoomMenu : BehaviourBase
{
    [Stored] public SchoolSceneChangeButton[] SceneChangeButtons = [];

    Tween? closingTween;

    public void OnStartOpen()
    {
        Object.Active = true;
        closingTween?.Kill();
        closingTween = null;
        foreach (var button in SceneChangeButtons)
            button.SyncEnabled();
    }

    /// <param name="duration">Seconds that the HUD takes to slide out.</param>
    public void OnStartClose(float duration)
    {
        closingTween?.Kill();
        if (duration > 0)
            closingTween = Tween.Call(duration, Hide).RealTime().On(this);
        else
            Hide();
    }

    /// <summary>Nobody leaves in the middle of a jump or a blow.</summary>
    public void OnClickSceneChangeButton(SchoolSceneChangeButton button)
    {
        if (!InputManager.I.IsLocked && IBattleScene.Running is { } field && field.TryStandStill())
            field.OnClickMove(button.TargetState);
    }

    protected override void OnCreated()
    {
        foreach (var button in SceneChangeButtons)
            button.SetActiveCurrentSceneEffect(false);
    }

    void Hide()
    {
        Object.Active = false;
        closingTween = null;
    }
}
