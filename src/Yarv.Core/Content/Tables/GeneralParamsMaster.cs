/*
 * Reads rule numbers from rows grouped by GeneralParamsGroupId. Most properties go through Value,
 * which takes the group's first row, divides its whole number by a unit and falls back to a
 * default. The other lookups use the rows of a group directly, in table order, so reordering rows
 * within a group can change the results.
 */
using System;
using System.Collections.Generic;
using System.Linq;
using Yarv.WebAPI.Model;

namespace Yarv.Network;

/// <summary>The numbers of the game's rules.</summary>
public sealed class GeneralParamsMaster() : GroupedMasterData<MasterGeneralParams>("GeneralParams", row => row.Id, row => row.GroupId)
{
    /// <summary>How long it takes to get hungrier by one percent.</summary>
    public float HungerTimePer1Percent => Value(GeneralParamsGroupId.NeedTimeDecreaseHunger, 1000, 0);

    public float GainedEtherCorrectionValue => Value(GeneralParamsGroupId.GainedEtherCorrectionValue, 10000, 9);

    public float GradeDifferenceTolerance => Value(GeneralParamsGroupId.GradeDifferenceTolerance, 1, 5);

    /// <summary>
    /// A stored 8250 gives 0.825, the same as the default.
    /// </summary>
    public float GainedEtherCorrectionValue2 => Value(GeneralParamsGroupId.GainedEtherCorrectionValue2, 10000, 0.825f);

    public float AtkFactorStrongEnemy => Value(GeneralParamsGroupId.AtkFactorStrongEnemy, 100, 2);

    public float DefFactorStrongEnemy => Value(GeneralParamsGroupId.DefFactorStrongEnemy, 100, 2);

    public float AtkFactorStrongDungeonEnemyThreshold => Value(GeneralParamsGroupId.AtkFactorStrongDungeonEnemyThreshold, 1, 8);

    public float AtkFactorStrongDungeonEnemyRate => Value(GeneralParamsGroupId.AtkFactorStrongDungeonEnemyRate, 100, 0.03f);

    /// <summary>
    /// Fixed in code, so loading another table doesn't change it.
    /// </summary>
    public static float EtherLevelCorrectionValue => 1.42f;

    public MasterGeneralParams[] GetList(GeneralParamsGroupId group) => GetList((int)group);

    /// <summary>
    /// The index is a position within the group, not a row's Id; outside the group it gives null.
    /// </summary>
    public MasterGeneralParams? Get(GeneralParamsGroupId group, int index) => GetList(group).ElementAtOrDefault(index);

    public MasterGeneralParams? GetFirst(GeneralParamsGroupId group) => Get(group, 0);

    /// <summary>The price in gold, the same in fields and dungeons.</summary>
    public int GetNeedGoldRevive(bool isDungeon) => GetList(GeneralParamsGroupId.NeedGoldRevive)[0].Val;

    /// <summary>Whether beginners see no other players there.</summary>
    public bool IsNoOtherUserField(int fieldId) => Array.Exists(GetList(GeneralParamsGroupId.NoOtherUserField), row => row.Val == fieldId);

    /// <summary>
    /// Throws before the action that swaps the groups is returned, so a table without hunger rows
    /// leaves the old groups in place.
    /// </summary>
    protected override Action? OnEndLoad(IReadOnlyList<MasterGeneralParams> rows) =>
        rows.Any(row => row.GroupId == (int)GeneralParamsGroupId.NeedTimeDecreaseHunger)
            ? base.OnEndLoad(rows)
            : throw new KeyNotFoundException($"{Name} doesn't tell how fast one gets hungry.");

    /// <summary>
    /// The default is already in final units and isn't divided.
    /// </summary>
    float Value(GeneralParamsGroupId group, float unit, float byDefault) => GetFirst(group) is { } row ? row.Val / unit : byDefault;
}
