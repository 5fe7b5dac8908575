using System;
using System.Collections.Generic;

namespace Yarv;

/// <summary>Moves a character, and shows the parts of its body that go with each clip.</summary>
public sealed class CharacterAnimationController(Character owner)
{
    const float FadeLength = 0.2f;

    readonly Dictionary<string, HierarchyActivator> clipSyncActivators = new(64);

    /// <summary>Null before <see cref="Setup"/> and after <see cref="Cleanup"/>.</summary>
    public CharacterAnimator? MyCharacterAnimator { get; private set; }

    public bool IsPausing => MyCharacterAnimator is { IsPausing: true };

    public void Setup() => MyCharacterAnimator ??= new CharacterAnimator(owner);

    /// <summary>Starts an action by its clip's name, or a state of the graph; see <see cref="AnimationID"/>.</summary>
    public void PlayAnime(int hash, bool isCrossfade)
    {
        if (MyCharacterAnimator is not { } animator)
            return;
        if (isCrossfade)
            animator.CrossFade(hash, FadeLength);
        else
            animator.PlayQueue(hash);
        owner.StateParam.SyncAnimatorParams();      // before the step: a fresh animator would take the action for over and leave it
        animator.Update(0);
    }

    /// <summary>Takes the last pose of an action or a state.</summary>
    public void ShowEnd(int hash)
    {
        MyCharacterAnimator?.PlayQueue(hash, 1);
        MyCharacterAnimator?.Update(0);
    }

    /// <summary>The state plays and has not come to its end.</summary>
    public bool IsPlaying(int hash) => MyCharacterAnimator is { } animator && animator.IsPlaying(hash);

    public void Pause() => MyCharacterAnimator?.Pause();

    public void Resume() => MyCharacterAnimator?.Resume();

    public void SetHitStop(bool stopped) => MyCharacterAnimator?.SetHitStop(stopped);

    public void SetCullingAlways(bool isAlways) => MyCharacterAnimator?.SetCullingAlways(isAlways);

    public void ChangeMotionSpeed(float ratio) => MyCharacterAnimator?.ChangeMotionSpeed(ratio);

    /// <inheritdoc cref="CharacterAnimator.Attach"/>
    /// <param name="cache">Finds the parts that the clip names; shared by all clips of a character.</param>
    public void AttachAnimation(
        string animeName, ClipWithHierarchyVisible? clip, bool isCommon, HierarchyActivatorTargetCache? cache = null)
    {
        if (clip == null)
            return;
        MyCharacterAnimator?.Attach(animeName, clip!.Clip, isCommon);
        if (!clipSyncActivators.ContainsKey(clip!.Clip.Name))
            clipSyncActivators.Add(clip.Clip.Name, clip.CreateActivator(owner, cache));
    }

    /// <param name="animeName">The slot of a common clip, or the name of an action's.</param>
    public void DettachAnimation(string animeName, bool isCommon)
    {
        if (isCommon)
            MyCharacterAnimator?.DetachCommon(animeName);
        else
            MyCharacterAnimator?.Detach(animeName);
        clipSyncActivators.Remove(animeName);
    }

    /// <summary>At the end of all clips with that word in their names, the parts stay as they are; of others, those of the beginning come back.</summary>
    public void SetAnimClipClampForever(string name)
    {
        foreach (var (clip, parts) in clipSyncActivators)
            if (clip.Contains(name, StringComparison.Ordinal))
                parts.IsClampForever = true;
    }

    /// <summary>Shows the parts of the clip that plays.</summary>
    public void StartClipSync()
    {
        if (MyCharacterAnimator?.LatestClip is { } clip)
            clipSyncActivators.GetValueOrDefault(clip.Name)?.Apply();
    }

    /// <summary>Shows the parts that belong to this moment of the clip.</summary>
    /// <param name="time">In lengths of the clip.</param>
    public void SyncClip(float time)
    {
        if (MyCharacterAnimator is not { IsInTransition: false, LatestClip: { } clip }
            || !clipSyncActivators.TryGetValue(clip.Name, out var parts))
            return;
        var ended = time > 1 && !clip.Loops && parts.IsClampForever;
        parts.ApplyNormalizeTime(ended ? 1 : time > 1 || clip.Loops ? Dravik.Math.FracFloat(time) : time);
    }

    public void Cleanup()
    {
        MyCharacterAnimator?.Cleanup();
        MyCharacterAnimator = null;
        clipSyncActivators.Clear();
    }
}
