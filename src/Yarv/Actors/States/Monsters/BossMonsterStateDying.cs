using Engine;

namespace Yarv;

/// <summary>A boss dies before the eyes of all, and lets go of what it had about it.</summary>
public class BossMonsterStateDying : CharacterStateDying
{
    protected BossMonsterBase OwnerBossBase => (BossMonsterBase)Owner;

    public override void OnEnter()
    {
        base.OnEnter();
        OwnerBossBase.DeathEnter();
        if (CameraManager.I.CachedCharacterCamera.Alive() is { } camera && !camera.IsZoomingEvent
            && LocalPlayer.User() is { IsEvent: false })
            camera.StartDefeatEnemyZoom(Owner, () => camera.DefaultScreenSize(1, Ease.InOutQuad));
    }
}
