using System;
using System.Collections.Generic;
using System.Diagnostics.CodeAnalysis;
using Dravik;
using Engine;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>
/// Owns every character of the field: keeps each in the list of its team, lets all take their steps, and makes, pools and removes them.
/// </summary>
[UpdateOrder(UpdateOrders.CharacterManager)]
public sealed partial class CharacterManager : SingletonComponent<CharacterManager>, IHasTaskGroup
{
    /// <summary>Humans that are made at the start and kept.</summary>
    public const int HumanMaxNum = 24;

    const int TeamNum = 4;
    const int CharaListCapacity = 50;

    static readonly List<Character> EmptyCharacterList = [];
    static readonly Action<Character> FrameStep = static character => character.OnUpdate();
    static readonly Action<Character> PhysicsStep = static character => character.OnFixedUpdate();
    static readonly Action<Character> LateStep = static character => character.OnLateUpdate();

    readonly CachedObjectPool<Character> poolCharacter = new(20, 10);
    readonly CachedObjectPool<CharacterShadow> poolCharacterShadow = new(1, 44);
    readonly List<Character>[] aliveCharaLists = CreateLists();
    readonly List<Character>[] deadCharaLists = CreateLists();
    readonly List<Character> dyingCharas = [];
    readonly List<Character> invalidatingCharas = [];
    readonly List<Character> revivingCharas = [];
    readonly CharacterPersistAsset persistAsset = new();
    readonly TaskGroup taskGroup = new();
    Human[] humans = [];
    Transform shadowRootTransform = null!;

    public CachedObjectPool<Human> PoolHuman { get; } = new(1, HumanMaxNum);

    public EnemyPopManager EnemyPopManager { get; } = new();

    public TaskGroup GetTaskGroup() => taskGroup;

    /// <summary>The list itself, in the order in which the characters came.</summary>
    public List<Character> GetAliveCharaList(int teamId) => teamId < TeamNum ? aliveCharaLists[teamId] : EmptyCharacterList;

    public List<Character> GetDeadCharacterList(int teamID) => deadCharaLists[teamID];

    public AddAliveCharaListResult AddAliveCharaList(int teamId, Character target)
    {
        if (teamId >= TeamNum)
            return AddAliveCharaListResult.Failed;
        if (aliveCharaLists[teamId].Contains(target))
            return AddAliveCharaListResult.AlreadyEntried;
        aliveCharaLists[teamId].Add(target);
        return AddAliveCharaListResult.Success;
    }

    /// <summary>Moves the character to the living of another team.</summary>
    public void SetTeamId(int teamId, Character chara)
    {
        if (chara.TeamId != teamId)
            aliveCharaLists[chara.TeamId].Remove(chara);
        chara.TeamId = teamId;
        AddAliveCharaList(teamId, chara);
    }

    /// <summary>Moves on to the dead after this frame's late steps.</summary>
    public void AddDyingCharas(Character character) => dyingCharas.Add(character);

    /// <summary>Comes back to life after this frame's late steps.</summary>
    public void AddReviveCharas(Character character) => revivingCharas.Add(character);

    public bool IsAlreadyAddInvalidatingCharas(Character character) => invalidatingCharas.Contains(character);

    /// <summary>Takes a character out of play. It goes back to its pool after this frame's late steps.</summary>
    public void InvalidateCharacter(Character? character)
    {
        if (character == null || invalidatingCharas.Contains(character))
            return;
        aliveCharaLists[character.TeamId].Remove(character);
        dyingCharas.Remove(character);
        character.SetState(CharacterStateType.Idle);
        invalidatingCharas.Add(character);
    }

    /// <summary>For who is destroyed along with the screen that he stands on.</summary>
    internal void Forget(Character character)
    {
        aliveCharaLists[character.TeamId].Remove(character);
        deadCharaLists[character.TeamId].Remove(character);
    }

    /// <summary>Takes all out of play that are hostile to the team.</summary>
    /// <param name="isImmediate">They are gone when the call returns.</param>
    public void InvalidAllEnemy(int teamId, bool isImmediate)
    {
        for (var team = 0; team < TeamNum; team++)
            if (BaseObject.IsEnemy(teamId, team))
                Invalidate(aliveCharaLists[team]);
        if (isImmediate)
            FinishInvalidated();
    }

    /// <inheritdoc cref="InvalidAllEnemy"/>
    /// <summary>Takes the whole team out of play.</summary>
    public void InvalidAllCharacter(int teamId, bool isImmediate)
    {
        Invalidate(aliveCharaLists[teamId]);
        if (teamId == TeamID.Enemy)
            EndSpawns();        // nobody would tell of those who come later
        if (isImmediate)
            FinishInvalidated();
    }

    /// <summary>Takes all but the player's own characters out of play, at once.</summary>
    /// <param name="destroy">Also gives up what waits in the pools, what is being built, and all content of enemies.</param>
    public void Cleanup(bool destroy)
    {
        InvalidateAllBut(null);
        if (!destroy)
            return;
        DestroyParked();
        CancelBuilds();
        EnemyPopManager.Cleanup();
    }

    /// <summary>As the other, but for one more character, and what is being built goes on.</summary>
    public void Cleanup(Character chara, bool destroy)
    {
        InvalidateAllBut(chara);
        if (destroy)
            DestroyParked();
    }

    /// <summary>Living ones count only when they are shown.</summary>
    public bool FindUserCharacter(int userId, [NotNullWhen(true)] out Character? character)
    {
        character = Find(aliveCharaLists[TeamID.Character], userId, static (c, id) => c.Object.ActiveInTree && c.Controller!.UserID == id);
        if (character == null)
            character = Find(deadCharaLists[TeamID.Character], userId, static (c, id) => c.Controller!.UserID == id);
        return character != null;
    }

    /// <param name="isSearchAll">Also among the dead.</param>
    public bool FindCharacterFromSyncID(long syncId, int teamId, [NotNullWhen(true)] out Character? character, bool isSearchAll = false)
    {
        character = Find(aliveCharaLists[teamId], syncId, static (c, id) => c.SyncId == id);
        if (character == null && isSearchAll)
            character = Find(deadCharaLists[teamId], syncId, static (c, id) => c.SyncId == id);
        return character != null;
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        taskGroup.Register();
        shadowRootTransform = new SceneObject("ShadowRoot", Transform).Transform;
        PoolHuman.CreateHangingRootObject(Transform);
        poolCharacter.CreateHangingRootObject(Transform);
        poolCharacterShadow.CreateHangingRootObject(shadowRootTransform);
        ActionObjectPlayer.SetOnPlaySE(PlayActionSound);
    }

    protected override void OnTick() => Walk(PhysicsStep);

    protected override void OnFrame()
    {
        StartBuilds();
        Walk(FrameStep);
    }

    protected override void OnLateFrame()
    {
        Walk(LateStep);
        FinishDying();
        FinishInvalidated();
        FinishRevived();
    }

    protected override void OnDestroyed()
    {
        taskGroup.Unregister();
        persistAsset.Release();
        base.OnDestroyed();
    }

    static List<Character>[] CreateLists()
    {
        var lists = new List<Character>[TeamNum];
        for (var i = 0; i < TeamNum; i++)
            lists[i] = new List<Character>(CharaListCapacity);
        return lists;
    }

    static Character? Find<T>(List<Character> characters, T wanted, Func<Character, T, bool> fits)
    {
        foreach (var character in characters)
            if (character != null && character.CharacterType != CharacterControlType.None && fits(character, wanted))
                return character;
        return null;
    }

    /// <summary>Living teams first, then the dead; within a list from the last, so that a character may leave it in its step.</summary>
    void Walk(Action<Character> step)
    {
        foreach (var list in aliveCharaLists)
            Walk(list, step);
        foreach (var list in deadCharaLists)
            Walk(list, step);
    }

    static void Walk(List<Character> characters, Action<Character> step)
    {
        for (var i = characters.Count - 1; i >= 0; i--)
        {
            if (i >= characters.Count || characters[i] is var character && !character.EnableUpdate)
                continue;
            try
            {
                step(character);
            }
            catch (Exception e) when (character.Controller != null && character.Controller.IsRemote)
            {
                Log.Error($"{character} can't do what it was told: {e}");
                character.Controller.Dismiss();
            }
        }
    }

    void Invalidate(List<Character> characters)
    {
        for (var i = characters.Count - 1; i >= 0; i--)
            InvalidateCharacter(characters[i]);
    }

    void InvalidateAllBut(Character? spared)
    {
        var own = LocalPlayer.User() is { } user ? user.Charas : EmptyCharacterList;
        foreach (var lists in (ReadOnlySpan<List<Character>[]>)[aliveCharaLists, deadCharaLists])
            foreach (var list in lists)
                for (var i = list.Count - 1; i >= 0; i--)
                    if (list[i] != spared && !own.Contains(list[i]))
                        InvalidateCharacter(list[i]);
        FinishInvalidated();
        EndSpawns();
    }

    void DestroyParked()
    {
        poolCharacter.CleanupInvalidObjects();
        poolCharacterShadow.CleanupInvalidObjects();
        if (EffectManager.IsValid)
            EffectManager.I.Cleanup(Effects.Appears);
    }

    void FinishDying()
    {
        var count = dyingCharas.Count;
        if (count == 0)
            return;
        var camera = CameraManager.IsValid ? CameraManager.I.MainCamera : null;
        for (var i = 0; i < count; i++)
        {
            var character = dyingCharas[i];
            if (character == null)
                continue;
            if (aliveCharaLists[character.TeamId].Remove(character))
            {
                deadCharaLists[character.TeamId].Add(character);
                character.Death();
            }

            if (camera != null && camera.GazedTransform == character.Transform)
                camera.SetGazed(null);
        }

        dyingCharas.RemoveRange(0, count);
    }

    void FinishInvalidated()
    {
        var count = invalidatingCharas.Count;
        for (var i = 0; i < count; i++)
        {
            var character = invalidatingCharas[i];
            Forget(character);
            Remove(character);
        }

        invalidatingCharas.RemoveRange(0, count);
    }

    /// <summary>Back to the pool; whoever has none is destroyed.</summary>
    static void Remove(Character? character)
    {
        if (character == null)
            return;
        if (character.ParentPool is not null)
        {
            character.Cache();
            return;
        }

        character.Cleanup();
        Destroy(character.Object);
    }
}
