using System;
using System.Linq;
using Engine;

namespace Yarv;

// In a boss's field the view grows and shrinks with the distance between the player and the boss.
public sealed partial class CharacterCamera
{
    /// <summary>Units of size around both.</summary>
    const float BossZoomMargin = 2;

    /// <summary>Units of size per second.</summary>
    const float BossZoomSpeed = 4;

    const float GazeDuration = 1;

    /// <summary>In world units, from one side to the other.</summary>
    const float CloseSpan = 8;

    /// <summary>The least span that is seen, in world units.</summary>
    float minBossCameraSize = 10;

    /// <summary>Decides how far the boss may be away.</summary>
    float maxBossCameraSize = 10;

    bool bossZoomRemoving;

    float BossReach => 2 * (maxBossCameraSize - BossZoomMargin) * MyCamera.Aspect;

    /// <summary>Comes a step nearer to a close view; to be called in each frame.</summary>
    public void SetupFieldZoom() => FitSpan(CloseSpan);

    protected override void OnLateUpdateZoom()
    {
        if (GazeBossLocker.IsLocked && (!CheckBossField() || !HasGazedObject || !GazedTransform!.Object.ActiveInTree))
            LetBossGo();
        else if (CheckBossField() && !EventManager.I.IsPlayingVistrelEvent && !IsZoomingSkill && !IsZoomingEvent && OwnerTransform != null)
            BossLockCamera();
    }

    void BossLockCamera()
    {
        if (!GazeBossLocker.IsLocked)
        {
            FindBoss();
            return;
        }

        var distance = DistanceTo(GazedTransform!);
        if (distance > BossReach)
        {
            if (!bossZoomRemoving)
                TrackOwner.UpdateGazeRatio(0, GazeDuration, UnlockBoss);
            bossZoomRemoving = true;
            return;
        }

        if (bossZoomRemoving)
            TrackOwner.UpdateGazeRatio(1);
        bossZoomRemoving = false;
        var share = 0.5f + CameraTrackOwnerFunction.MostPull;        // of the view, from the player to the edge behind the boss
        FitSpan(MathF.Max(minBossCameraSize, MathF.Min(distance / share, BossReach)));
    }

    void FindBoss()
    {
        foreach (var enemy in CharacterManager.I.GetAliveCharaList(TeamID.Enemy))
        {
            if (!enemy.EnemyCharaType.IsBoss())
                continue;
            if (DistanceTo(enemy.Transform) > BossReach)
            {
                FitSpan(minBossCameraSize);
                return;
            }

            if (enemy is BossMonsterBase { IsIntroduced: false } boss)
            {
                Introduce(boss);
                return;
            }

            TrackOwner.UpdateGazeRatio(0);
            TrackOwner.UpdateGazeRatio(1, GazeDuration);
            SetSecondTarget(enemy);
            GazeBossLocker.Lock();
            return;
        }
    }

    /// <summary>Shows once who this is, by a copy that enters in its place.</summary>
    void Introduce(BossMonsterBase boss)
    {
        if (!boss.IsCompleteSetup || boss.IsDead() || LocalPlayer.User() is not { IsEvent: false } || !BattleSceneManager.I.IsPlaying)
            return;
        boss.IsIntroduced = true;
        var copy = CreateCharacterClone(boss);
        Character[] hidden = [boss, .. boss.PartsBreakList.Select(static place => place.PartsObject).Where(static part => part != null)!];
        foreach (var one in hidden)
            one.Invisible.Lock();
        CameraManager.I.Run(QuestTargetZoomBossEnumerator(this, copy, () =>
        {
            foreach (var one in hidden)
                if (one != null && one.Initialized)
                    one.Invisible.Unlock();
            if (copy == null)
                return;
            copy.Cleanup();
            Destroy(copy.Object);
        }));
    }

    /// <summary>The boss is gone, or the player has left its field.</summary>
    void LetBossGo()
    {
        TrackOwner.StopUpdateGazeRatio();
        UnlockBoss();
        UpdateScreenSize(RestingSize, GazeDuration, Ease.Linear);
    }

    void UnlockBoss()
    {
        bossZoomRemoving = false;
        GazeBossLocker.Unlock();
        SetGazed(null);
        TrackOwner.UpdateGazeRatio(1);
    }

    float DistanceTo(Transform target) => MathF.Abs(OwnerTransform!.Position.X - target.Position.X);

    /// <summary>Comes a step nearer to a view that shows a span of the world.</summary>
    void FitSpan(float span)
    {
        var step = BossZoomSpeed * (float)Clock.Delta;
        var change = span / MyCamera.Aspect / 2 + BossZoomMargin - ZoomedCameraSize;
        UpdateScreenSize(ZoomedCameraSize + System.Math.Clamp(change, -step, step), 0, Ease.Linear);
    }
}
