using System;
using System.Collections.Generic;
using Yarv.Proto.Game2room;

namespace Yarv.MMO;

/// <summary>
/// What no client of ours says of itself, and what would harm those who hear it. Rooms pass on sound messages only, and clients take no
/// others. The limits lie far beyond anything that happens in play.
/// </summary>
public static class Soundness
{
    const float FarthestPlace = 100_000;
    const float HighestSpeed = 1000;
    const int LongestList = 2000;
    const int LongestName = 100;

    /// <summary>States of placed objects count from 0.</summary>
    const int LastState = 3;

    /// <summary>True for messages that only rooms write.</summary>
    public static bool IsSound(this ProtoGenModelBase message) => message switch
    {
        StatusPcApiParam status => IsPlace(status.Pos) && IsSpeed(status.Velocity) && IsView(status.View) && AreSound(status.Enchants)
            && status is { MaxHp: >= 0, MaxSp: >= 0 },
        AttackPcApiParam attack => IsPlace(attack.Pos) && IsTurn(attack.Rotate) && IsWithin(attack.Speed, HighestSpeed)
            && float.IsFinite(attack.LifeTime) && IsShort(attack.EffectValues),
        UpdatePcHpApiParam change => change.Value > int.MinValue && IsShort(change.GimmickTypes),
        StatusNpcApiParam status => IsPlace(status.Pos) && IsSpeed(status.Velocity) && AreSound(status.Enchants)
            && status.Node is { Length: <= LongestName },
        UpdateNpcHpApiParam change => AreHits(change),
        AttackNpcApiParam attack => IsPlace(attack.Pos) && IsPlace(attack.MovePos),
        StatusGimmickApiParam thing => thing.State is >= 0 and <= LastState,
        MealPcApiParam meal => IsShort(meal.Characters)
            && meal.Characters?.TrueForAll(static character => character is not null && AreSound(character.Enchants)) != false,
        _ => true,
    };

    static bool AreSound(List<Enchant>? enchants) =>
        IsShort(enchants) && enchants?.TrueForAll(static enchant => enchant is not null) != false;

    static bool AreHits(UpdateNpcHpApiParam change) =>
        change.Values is { Count: > 0 and <= LongestList } values && change.ElementValues is { } elements && elements.Count == values.Count
        && CanBeSummed(values) && CanBeSummed(elements);

    static bool CanBeSummed(List<int> values)
    {
        var sum = 0L;
        foreach (var value in values)
            sum += Math.Abs((long)value);
        return sum <= int.MaxValue;
    }

    static bool IsPlace(List<float>? place) => place is [var x, var y] && IsWithin(x, FarthestPlace) && IsWithin(y, FarthestPlace);

    static bool IsSpeed(List<float>? speed) => speed is [var x, var y] && IsWithin(x, HighestSpeed) && IsWithin(y, HighestSpeed);

    static bool IsView(List<float>? view) =>
        view is [var x, var y, var width, var height] && IsWithin(x, FarthestPlace) && IsWithin(y, FarthestPlace)
        && IsWithin(width, FarthestPlace) && IsWithin(height, FarthestPlace);

    /// <summary>Longer than a turn, it would make the bullet larger.</summary>
    static bool IsTurn(List<float>? turn) =>
        turn is null || turn is [var x, var y, var z, var w] && x * x + y * y + z * z + w * w <= 1.1f;

    /// <summary>False also for what is no number.</summary>
    static bool IsWithin(float value, float limit) => MathF.Abs(value) <= limit;

    static bool IsShort<T>(List<T>? list) => list is null or { Count: <= LongestList };
}
