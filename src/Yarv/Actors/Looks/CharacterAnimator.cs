using System.Collections.Generic;
using Engine;

namespace Yarv;

/// <summary>
/// Plays a character's clips. Common ones belong to states of the graph; all actions play through its one state "Action", whose slot takes
/// the clip of the latest.
/// </summary>
public sealed class CharacterAnimator
{
    readonly Animator animator;
    readonly Dictionary<int, (string Slot, Clip Clip)> actions = new(10);
    ClipTable? baseTable;
    ClipTable? table;
    float speed = 1;
    bool isHitStopping;
    bool isCleanuped;

    public CharacterAnimator(Character owner)
    {
        Owner = owner;
        animator = owner.Get<Animator>() is { } present ? present : owner.Add<Animator>();
        animator.Enabled = true;
    }

    public Character Owner { get; }

    public bool IsInitialized => !isCleanuped && animator.Initialized;

    public bool IsPausing { get; private set; }

    /// <summary>What plays now; all zero while nothing does.</summary>
    public StateInfo State => isCleanuped ? default : animator.State;

    public bool IsInTransition => !isCleanuped && animator.InTransition;

    /// <summary>The clip of the state that the animator is in or fades to. Null while none plays.</summary>
    public Clip? LatestClip =>
        isCleanuped ? null : animator.NextClips is [var next, ..] ? next : animator.CurrentClips is [.., var current] ? current : null;

    /// <summary>Gives the character its graph. It moves from <see cref="OverrideCommon"/> on.</summary>
    public void SetBaseControllerAsset(ClipTable? controller)
    {
        baseTable = controller;
        table = null;
    }

    /// <param name="animeName">The slot that the clip fills.</param>
    /// <param name="isCommon">Else it is an action, played by the clip's own name.</param>
    public void Attach(string animeName, Clip clip, bool isCommon)
    {
        if (!isCommon)
            actions[Crc32.Of(clip.Name)] = (animeName, clip);
        else if (GetTable() is { } common)
            common[animeName] = clip;
    }

    /// <summary>Forgets an action.</summary>
    public void Detach(string clipName) => actions.Remove(Crc32.Of(clipName));

    /// <summary>Empties a slot.</summary>
    public void DetachCommon(string animeName)
    {
        if (table != null)
            table[animeName] = null;
    }

    /// <summary>Puts the character's own clips on the animator.</summary>
    public void OverrideCommon()
    {
        if (GetTable() == null)
            Log.Error($"アニメーションの読み込みに失敗しています！アニメーションに問題がないか確認してください！\nBaseCharacterID:{Owner.DataSet.BaseCharacterId}");
        if (!isCleanuped)
            animator.Table = table;
    }

    /// <summary>Takes over what another character can play.</summary>
    public void CopyClips(CharacterAnimator other)
    {
        baseTable = other.baseTable;
        table = other.table == null ? null : new ClipTable(other.table);
        foreach (var (name, action) in other.actions)
            actions[name] = action;
        OverrideCommon();
    }

    /// <summary>Starts an action or a state of the graph.</summary>
    /// <param name="time">In lengths of it.</param>
    public void PlayQueue(int hash, float time = 0)
    {
        if (isCleanuped)
            return;
        hash = TakeAction(hash);
        if (animator.HasState(hash, 0))
            animator.Play(hash, 0, time);
    }

    /// <param name="fadeLength">Share of the present state's length.</param>
    public void CrossFade(int hash, float fadeLength)
    {
        if (isCleanuped)
            return;
        hash = TakeAction(hash);
        if (animator.HasState(hash))
            animator.CrossFade(hash, fadeLength);
    }

    /// <summary>The state plays and has not come to its end.</summary>
    public bool IsPlaying(int hash) => State is var state && state.Id == hash && state.Time < 1;

    public void Pause()
    {
        IsPausing = true;
        ApplySpeed();
    }

    public void Resume()
    {
        IsPausing = false;
        ApplySpeed();
    }

    /// <summary>Holds the motion beside <see cref="Pause"/>, for the instant of a blow.</summary>
    public void SetHitStop(bool stopped)
    {
        isHitStopping = stopped;
        ApplySpeed();
    }

    public void ChangeMotionSpeed(float speedRatio)
    {
        speed = speedRatio;
        ApplySpeed();
    }

    /// <summary>Moves the bones also where nobody sees them.</summary>
    public void SetCullingAlways(bool isAlways) => animator.CullBones = !isAlways;

    /// <summary>Moves on at once. With 0, a new state shows within the call.</summary>
    public void Update(float deltaTime)
    {
        if (!isCleanuped)
            animator.Update(deltaTime);
    }

    public void SetParameter(int hash, float value)
    {
        if (!isCleanuped)
            animator.Set(hash, value);
    }

    public void SetParameter(int hash, bool value)
    {
        if (!isCleanuped)
            animator.Set(hash, value);
    }

    public bool GetParameterBool(int hash) => !isCleanuped && animator.Is(hash);

    /// <summary>From now on nothing plays.</summary>
    public void Cleanup()
    {
        if (isCleanuped)
            return;
        isCleanuped = true;
        EngineObject.DestroyNow(animator);
    }

    /// <summary>The character's own copy, made when it is first needed; none before there is a graph.</summary>
    ClipTable? GetTable()
    {
        if (table == null && baseTable != null)
            table = new ClipTable(baseTable);
        return table;
    }

    /// <summary>Puts the clip of an action into its slot. The state that plays the hash comes back.</summary>
    int TakeAction(int hash)
    {
        if (table == null || !actions.TryGetValue(hash, out var action))
            return hash;
        if (table[action.Slot] != action.Clip)
            table[action.Slot] = action.Clip;
        return AnimationID.Action;
    }

    void ApplySpeed()
    {
        if (!isCleanuped)
            animator.Speed = IsPausing || isHitStopping ? 0 : speed;
    }
}
