using System;
using System.Collections.Generic;
using System.Linq;
using System.Numerics;

namespace Yarv;

/// <summary>
/// Calls other monsters. The room has put them into the field before, where they wait unseen; calling them lets them appear. They vanish with
/// the one who called them.
/// </summary>
public abstract class SummonMonsterBase : Monster
{
    /// <summary>With their sync ids: one that has died may be somebody else by now.</summary>
    readonly List<(Monster Monster, long SyncId)> summoned = [];

    bool isFirstPopEnemy;
    int charaCnt;

    /// <summary>Those that it has called and that are still there.</summary>
    public IEnumerable<Monster> SummonEnemys => from entry in summoned where IsStill(entry) select entry.Monster;

    public override void Setup()
    {
        base.Setup();
        summoned.Clear();
        isFirstPopEnemy = false;
        charaCnt = 0;
    }

    public override void OnUpdate()
    {
        base.OnUpdate();
        if (isFirstPopEnemy && GlobalDataManager.I.DungeonManager.DungeonData is { MaxMember: 1 })
            FirstSummonAction();
    }

    /// <summary>Calls everybody who waits, until the first of them has died. Only for dungeons that are played alone.</summary>
    public override void SummonAction()
    {
        base.SummonAction();
        isFirstPopEnemy = true;
        charaCnt = 0;
    }

    public override void SyncDeath()
    {
        base.SyncDeath();
        foreach (var entry in summoned)
            if (IsStill(entry) && !entry.Monster.IsInvisible)
                entry.Monster.VisibleAction(false);
        summoned.Clear();
    }

    /// <summary>Lets those appear who wait for it, each with an effect.</summary>
    protected void Summon(int effectId, Func<Monster, bool> isCalled)
    {
        summoned.Clear();
        foreach (var enemy in CharacterManager.I.GetAliveCharaList(TeamID.Enemy))
        {
            if (enemy is not Monster monster || !isCalled(monster))
                continue;
            AddSummoned(monster);
            if (monster.IsInvisible)
                EffectManager.I.Create(effectId, monster.Transform.Position, Quaternion.Identity, _ => monster.VisibleAction(true));
        }
    }

    void AddSummoned(Monster monster) => summoned.Add((monster, monster.SyncId));

    static bool IsStill((Monster Monster, long SyncId) entry) =>
        entry.Monster != null && entry.Monster.Initialized && entry.Monster.SyncId == entry.SyncId;

    void FirstSummonAction()
    {
        if (IsDying)
            return;
        var enemies = CharacterManager.I.GetAliveCharaList(TeamID.Enemy);
        if (enemies.Count < charaCnt)
            isFirstPopEnemy = false;
        if (enemies.Count <= charaCnt)
            return;
        foreach (var enemy in enemies)
            if (enemy is Monster { IsInvisible: true, MasterEnemy.SummonsType: > 0 } monster)
            {
                AddSummoned(monster);
                monster.VisibleAction(true);
            }

        charaCnt = enemies.Count;
    }
}
