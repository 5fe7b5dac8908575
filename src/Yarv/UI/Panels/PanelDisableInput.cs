using Dravik;

namespace Yarv;

/// <summary>
/// Base of panels that take over the screen. From its opening to its end the world takes no touches and the battle is silent.
/// </summary>
public abstract class PanelDisableInput : PanelBase
{
    LockingContext? input;
    SoundVolumeController? muted;

    /// <summary>Lets the player act on the world again, though the panel is still open.</summary>
    public void Unlock()
    {
        input?.Unlock();
        input = null;
    }

    protected override void OnStartOpen()
    {
        base.OnStartOpen();
        if (InputManager.IsValid)
            input ??= InputManager.I.Lock(this);
        if (muted is not null || !SoundManager.IsValid)
            return;
        muted = SoundManager.I.VolumeManager;
        muted.SetGroupVolume(SoundGroup.Battle, 0);
    }

    protected override void OnCompleteCloseTween()
    {
        base.OnCompleteCloseTween();
        OnEnd();
    }

    protected override void OnDestroyed()
    {
        base.OnDestroyed();
        OnEnd();
    }

    void OnEnd()
    {
        Unlock();
        muted?.ResetGroupVolume(SoundGroup.Battle);
        muted = null;
    }
}
