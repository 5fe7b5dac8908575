using Dravik;
using Engine;

namespace Yarv;

/// <summary>A way to one place of the school. It is grey until the player's lessons have got that far.</summary>
public sealed class SchoolSceneChangeButton : BehaviourBase
{
    [Stored] public SchoolSceneState TargetState = SchoolSceneState.None;
    [Stored] public YarvButton Button;

    /// <summary>Marks the place where the player is.</summary>
    [Stored] public SceneObject CurrentSceneEffect;

    /// <summary>Shown while the place is locked, in its own colours.</summary>
    [Stored] public SceneObject? Padlock;

    public void SyncEnabled()
    {
        if (Padlock != null)
            Padlock.Active = false;
        PanelGlobalMenu.LockButton(Button, TargetState);
        if (Padlock != null)
            Padlock.Active = !Button.Enabled;
    }

    public void SyncCurrentScene(SchoolSceneState state) => SetActiveCurrentSceneEffect(state == TargetState);

    public void SetActiveCurrentSceneEffect(bool value) => CurrentSceneEffect.Active = value;
}
