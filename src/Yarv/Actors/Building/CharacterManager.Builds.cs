using System;
using System.Collections;
using System.Collections.Generic;
using Dravik;
using Yarv.Network;
using Enemy = Yarv.Proto.Game2room.Enemy;

namespace Yarv;

/// <summary>Builds characters from their assets, a few at a time: each takes several frames.</summary>
public sealed partial class CharacterManager
{
    const int MaxBuilds = 3;
    const int NormalLevel = 0;
    const int LowerLevel = 1;

    readonly LAFixedPriorityQueue<CharacterBuildEntry> buildQueue = new(2);
    readonly List<CharacterBuilder> buildingList = new(10);
    int runningBuilds;

    /// <summary>Nobody is being built or waits for it.</summary>
    public bool IsIdleHumanBuilder() => buildingList.Count == 0 && buildQueue.Count == 0;

    /// <param name="skillIds">None for one that doesn't fight.</param>
    public CharacterBuildEntry EnqueueEnemyBuild(
        int baseCharaId, int teamId, Action<Character?>? onComplete = null, List<int>? skillIds = null) =>
        EnqueueEnemyBuild(new EnemyBuilder(WithoutEnemyId(baseCharaId, skillIds ?? [])), teamId, onComplete);

    public CharacterBuildEntry EnqueueEnemyBuild(EnemyBuilder builder, int teamId, Action<Character?>? onComplete = null)
    {
        builder.SetPool(poolCharacter);
        return Enqueue(builder, teamId, onComplete, NormalLevel);
    }

    /// <param name="lowPriority">Waits for all others, also with its assets.</param>
    public CharacterBuildEntry EnqueueHumanBuild(
        HumanBuilder builder, int teamId, Action<Character?>? onComplete = null, bool lowPriority = false)
    {
        builder.SetPool(PoolHuman);
        builder.Priority(lowPriority ? AssetLoadPriority.Low : AssetLoadPriority.Normal);
        return Enqueue(builder, teamId, onComplete, lowPriority ? LowerLevel : NormalLevel);
    }

    public CharacterBuildEntry EnqueueTalkHumanBuild(TalkHumanBuilder builder, int teamId, Action<Character?>? onComplete = null) =>
        Enqueue(builder, teamId, onComplete, NormalLevel);

    /// <summary>Drops all that still wait. Nobody is called.</summary>
    public void ClearHumanBuilderQueue()
    {
        while (buildQueue.Count > 0)
            buildQueue[0].Cancel();
    }

    /// <summary>Builds a character of any kind, and ends when it stands or could not be built.</summary>
    public IEnumerator ConnectionSpawnCharacter(int baseCharaId, int teamId, Action<Character?>? onComplete = null)
    {
        if (MasterDataManager.I.MasterDataBaseCharas.Get(baseCharaId) is not { } baseCharacter)
        {
            onComplete?.Invoke(null);
            yield break;
        }

        var entry = CharacterBuilder.IsHuman(baseCharacter)
            ? EnqueueHumanBuild(new HumanBuilder(baseCharacter, isHD: true), teamId, onComplete)
            : EnqueueEnemyBuild(baseCharaId, teamId, onComplete);
        yield return entry;
    }

    /// <summary>As <see cref="ConnectionSpawnCharacter"/>, for a talk scene.</summary>
    public IEnumerator ConnectionSpawnTalkCharacter(int baseCharaId, int teamId, Action<Character?>? onComplete = null)
    {
        if (MasterDataManager.I.MasterDataBaseCharas.Get(baseCharaId) is not { } baseCharacter)
        {
            onComplete?.Invoke(null);
            yield break;
        }

        var entry = EnqueueTalkHumanBuild(new TalkHumanBuilder(baseCharacter), teamId, onComplete);
        yield return entry;
    }

    /// <summary>For <see cref="CharacterBuildEntry.Cancel"/>, which everybody else calls.</summary>
    internal void BuildCancel(CharacterBuildEntry loading)
    {
        if (!buildQueue.Remove(loading) && loading.IsCompleted)
            InvalidateCharacter(loading.Character);
    }

    static Enemy WithoutEnemyId(int baseCharaId, List<int> skillIds) => new() { BaseCharaId = baseCharaId, EnemyId = -1, AtkSkillIds = skillIds };

    CharacterBuildEntry Enqueue(CharacterBuilder builder, int teamId, Action<Character?>? onComplete, int level)
    {
        var entry = new CharacterBuildEntry(builder, teamId, onComplete);
        buildQueue.Enqueue(entry, level);
        return entry;
    }

    void StartBuilds()
    {
        while (runningBuilds < MaxBuilds && buildQueue.Dequeue() is { } entry)
            this.RunTask(Process(entry));
    }

    /// <summary>Each entry fails alone: an error in its build or its callback keeps no other from being built.</summary>
    IEnumerator Process(CharacterBuildEntry entry)
    {
        var builder = entry.Builder;
        if (entry.TeamId == TeamID.NPC && CharacterBuilder.IsHuman(builder.DataSet.MasterBaseCharacter))
            builder.CommonAnimationInfoSuffix("_npc");

        runningBuilds++;
        buildingList.Add(builder);
        try
        {
            var build = entry.StartBuild();
            yield return build.End;
            if (build.Waiting)
                builder.Cancel();       // an error broke it off
        }
        finally
        {
            runningBuilds--;
            buildingList.Remove(builder);
        }

        if (entry.IsCanceled)
            yield break;
        var character = builder.CharacterInstance;
        if (character != null)
        {
            character.Transform.SetParent(Transform);
            SetTeamId(entry.TeamId, character);
        }

        entry.OnComplete();
    }

    /// <summary>Whoever waits for one of them is told that nothing came.</summary>
    void CancelBuilds()
    {
        foreach (var builder in buildingList.ToArray())
            builder.Cleanup();
    }
}
