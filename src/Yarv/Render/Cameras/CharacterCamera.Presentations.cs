using System;
using System.Collections;
using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using Engine;
using Yarv.WebAPI.Model;

namespace Yarv;

// Moments in which the camera leads: a boss comes, and a great enemy falls.
public sealed partial class CharacterCamera
{
    // In seconds, as all durations here.
    const float BossIn = 1;
    const float BossOut = 0.5f;
    const float BossHold = 3;
    const float MidBossHold = 1.5f;
    const float DefeatIn = 0.2f;
    const float DefeatSlow = 0.35f;
    const float DefeatHold = 3;
    const float DefeatPause = 0.5f;
    const float DefeatOut = 0.4f;
    const float DefeatWiden = 0.5f;

    /// <summary>How fast the world goes on while somebody falls.</summary>
    const double SlowMotion = 0.2;

    /// <summary>Units of a body that take up one of the view's size.</summary>
    const float BossShare = 1.5f;

    /// <inheritdoc cref="BossShare"/>
    const float MidBossShare = 2;

    const float LeastBossSize = 7;
    const float DefeatRatio = 0.25f;

    /// <summary>After a defeat the view stays a little closer than it was.</summary>
    const float AfterDefeatRatio = 0.7f;

    /// <summary>Speed lines fade while a boss shows itself.</summary>
    const float BossRush = 0.8f;

    internal static readonly Color Yellow = new(1, 0.8f, 0.25f);

    /// <summary>Makes a copy only to be looked at: nobody steers, strikes or finds it. A thing waits inactive until it is shown.</summary>
    public static BaseObject CreateCloneBaseObject(BaseObject srcObject)
    {
        var source = srcObject.Transform;
        var copy = Instantiate(srcObject.Object, source.Parent);
        (copy.Layer, copy.Transform.LocalScale, copy.Transform.LocalRotation, copy.Transform.LocalPosition) =
            (srcObject.Object.Layer, source.LocalScale, source.LocalRotation, source.LocalPosition);
        var clone = copy.Get<BaseObject>()!;
        if (clone is not Character character)
        {
            copy.Active = false;
            return clone;
        }

        Strip(character);
        BodyShader.CopySheet(((Character)srcObject).MaterialPropertyBlock, character.MaterialPropertyBlock);
        character.MaterialPropertyBlock.Set(BodyShader.OutlineColor, Color.Black);
        if (srcObject.OutlineController is MonsterOutlineController { DefaultMaterial: { } plain } && character.MySkinnedMeshRenderer != null)
            character.MySkinnedMeshRenderer!.SharedMaterial = plain;        // nobody aims at the copy
        foreach (var (part, shown) in character.ActiveListeners.Zip(((Character)srcObject).ActiveListeners))
            part.SetActive(shown.IsActiveSelf);
        character.SetSortingLayerId(SortingLayerID.Overlay);
        character.IsIgnoreCulling = true;
        character.FadeOut(0);
        if (character is BossMonsterBase boss)
        {
            boss.SetupCloneObject();
            copy.Transform.Position = copy.Transform.Position with { Z = 0 };
        }

        copy.SetLayer(LayerID.Overlay, children: true);
        return clone;
    }

    /// <summary>As the other, with all that the character can play.</summary>
    public static Character CreateCharacterClone(Character target)
    {
        var clone = (Character)CreateCloneBaseObject(target);
        target.CopyForClone(clone);
        clone.PartsCompleteSetup();
        return clone;
    }

    /// <summary>Flies to a boss, lets it enter, and flies back.</summary>
    /// <param name="cloneTarget">Made by <see cref="CreateCharacterClone"/>; it stays afterwards.</param>
    /// <param name="onComplete">Runs in any case.</param>
    public static IEnumerator QuestTargetZoomBossEnumerator(CharacterCamera? camera, Character? cloneTarget, Action? onComplete)
    {
        try
        {
            if (camera != null && cloneTarget != null && LocalPlayer.MainChara() is { } player)
                yield return Present(camera!, cloneTarget!, player);
        }
        finally
        {
            onComplete?.Invoke();
        }
    }

    /// <summary>Comes close to an enemy that has just been beaten, in slow motion, and goes back to the player when it is gone.</summary>
    public void StartDefeatEnemyZoom(Character target, Action? onComplete = null)
    {
        StopAttackHitZoomInstantly();
        if (GazedTransform != target.Transform)
            SetGazed(null);
        CameraManager.I.Run(DefeatEnemyZoomEnumerator(this, target, onComplete));
    }

    /// <summary>The mind, the body in the stage, and whoever sits on it.</summary>
    static void Strip(Character clone)
    {
        var parts = new List<Component>();
        clone.Object.GetAll(Scope.Children, parts, true);
        foreach (var part in parts)
            if (part is Character other && other != clone)
                DestroyNow(other.Object);
        foreach (var part in parts)
            if (part != null && part is VistrelBehaviour or ControllerBase or Collider2D)
                DestroyNow(part);
        DestroyNow(clone.Get<Body2D>());
        clone.SetController(null);
    }

    static IEnumerator Present(CharacterCamera camera, Character boss, Character player)
    {
        while (!player.IsGround)
            yield return null;
        player.SetState(CharacterStateType.Idle);
        using var view = new PresentedView(camera, isEvent: true);
        player.PlayVoiceForEvent(CharacterVoiceUtils.voiceIdFindTarget);

        var isBig = boss.EnemyCharaType == EnemyType.Boss;
        var share = isBig ? BossShare / MathF.Abs(boss.Transform.LocalScale.X) : MidBossShare;
        var home = camera.BasePosition;
        var place = isBig && boss is BossMonsterBase { CameraTransform: var point } && point != null
            ? point.Position
            : boss.GetCenterPosition();
        camera.UpdateScreenSize(MathF.Max(boss.MeshLocalBounds.Size.Y / share, LeastBossSize), BossIn, Ease.InQuad);
        boss.FadeIn(BossIn);
        for (var time = 0f; time < BossIn; time += (float)Clock.Delta)
        {
            Move(camera, boss, home, place, time / BossIn);
            yield return null;
        }

        view.Clear();
        yield return Pose(camera, boss, place);
        view.Fill();
        camera.UpdateScreenSize(camera.RestingSize, BossOut, Ease.InOutQuad);
        for (var time = 0f; time < BossOut; time += (float)Clock.Delta)
        {
            Move(camera, boss, place, camera.GetBoundedPosition(home, camera.CameraSize), time / BossOut);
            yield return null;
        }
    }

    /// <summary>The boss shows itself under its logo.</summary>
    static IEnumerator Pose(CharacterCamera camera, Character boss, Vector3 place)
    {
        var isBig = boss.EnemyCharaType == EnemyType.Boss;
        boss.TargetSceneStart();
        yield return Wait.EndOfFrame;
        PresentedView.Blur(true);
        boss.PlayVoice(CharacterVoiceUtils.voiceIdAngry, checkVisible: false, checkEvent: false);
        boss.AnimationController?.PlayAnime(AnimationID.Target, false);
        UIManager.I.PlayLogo(LogoType.BossBattle, false);
        CloneCreateHpGauge(boss);
        var isMarked = !isBig;
        for (var time = 0f; time < (isBig ? BossHold : MidBossHold); time += (float)Clock.Delta)
        {
            if (!isMarked && boss.AnimationController?.IsPlaying(AnimationID.Target) != true)
            {
                boss.SetTargetEffect();
                isMarked = true;
            }

            CameraManager.I.ShowSpeedLines(1 - time / BossRush, Yellow);
            Move(camera, boss, place, place, 1);
            yield return null;
        }

        boss.CleanUpTargetEffect();
        boss.RemoveGauge();
        if (UIManager.I.PanelEvent.Alive() is { } bars)
            bars.CleanupData();
    }

    /// <summary>Shows a copy's name and whole strength, while the bars of all who are in the field are hidden.</summary>
    static void CloneCreateHpGauge(Character chara)
    {
        if (UIManager.I.PanelEvent.Alive() is not { } layer)
            return;
        var gauge = layer.CreateBossHPGauge(chara);
        gauge.SetGaugePosition(new Vector2(0, PanelCharacterInformation.BossGaugeY));
        gauge.SetNeverVisible(true);
        gauge.UpdateGaugeDemo();
    }

    /// <summary>Takes the view on, faster and faster, and the boss with it: nobody else lets a copy move.</summary>
    static void Move(CharacterCamera camera, Character boss, Vector3 from, Vector3 to, float share)
    {
        camera.MoveCameraInstantlyToPosition(Vector3.Lerp(from, to, share * share));
        boss.OnLateUpdate();
    }

    static IEnumerator DefeatEnemyZoomEnumerator(CharacterCamera camera, Character target, Action? onComplete)
    {
        try
        {
            if (LocalPlayer.MainChara() is { } player)
                yield return WatchFall(camera, target, player);
        }
        finally
        {
            if (camera != null)         // it may have gone with the field
                onComplete?.Invoke();
        }
    }

    static IEnumerator WatchFall(CharacterCamera camera, Character target, Character player)
    {
        using var view = new PresentedView(camera, isEvent: false);
        var size = MathF.Max(camera.CurrentCameraSize * DefeatRatio, target.ColliderHeight * 1.1f);
        var (start, place) = (camera.BasePosition, camera.GetBoundedPosition(target.GetCenterPosition(), size));
        camera.UpdateScreenSize(size, DefeatIn, Ease.InQuad);
        for (var time = 0f; time < DefeatIn; time += (float)Clock.Delta)
        {
            camera.MoveCameraInstantlyToPosition(Vector3.Lerp(start, place, time * time / DefeatIn / DefeatIn));
            yield return null;
        }

        camera.MoveCameraInstantlyToPosition(place);
        TimeManager.I.SetTimeScale(SlowMotion);
        try
        {
            for (var time = 0f; time < DefeatSlow; time += (float)Clock.Delta)
            {
                CameraManager.I.ShowSpeedLines(1 - time / DefeatSlow);
                yield return null;
            }
        }
        finally
        {
            if (TimeManager.IsValid)
                TimeManager.I.SetTimeScale(1);
        }

        for (var time = 0f; time < DefeatHold && IsSeen(target); time += (float)Clock.Delta)
            yield return null;
        yield return Yielders.Get(DefeatPause);
        yield return Return(camera, player, place);
    }

    static IEnumerator Return(CharacterCamera camera, Character player, Vector3 place)
    {
        var size = camera.CurrentCameraSize * AfterDefeatRatio;
        camera.UpdateScreenSize(size, DefeatWiden, Ease.InOutQuad);
        for (var time = 0f; time < DefeatOut && player != null; time += (float)Clock.Delta)
        {
            var share = time / DefeatOut;
            var goal = camera.GetBoundedPosition(player.GetCenterPosition() + 1.5f * Vector3.UnitY, size);
            camera.MoveCameraInstantlyToPosition(Vector3.Lerp(place, goal, share * share * (3 - 2 * share)));
            yield return null;
        }
    }

    static bool IsSeen(Character target) =>
        target != null && target.Object.ActiveInTree && target.MySkinnedMeshRenderer.Alive() is { } body && body.Enabled;
}
