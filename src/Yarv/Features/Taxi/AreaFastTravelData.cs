using System;
using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using Engine;

namespace Yarv;

/// <summary>How the fields of a province join, and where its stops are. Distances are as one walks: from exit to exit, field by field.</summary>
public sealed class AreaFastTravelData : DataAsset
{
    [Stored] public int ProvinceId;
    [Stored] public FieldConnectionData[] FieldConnectionDatas = [];

    public FieldConnectionData? GetFieldConnectionData(Vector2 position) =>
        Array.Find(FieldConnectionDatas, field => field.FieldRect.Contains(position));

    public FieldConnectionData? GetFieldConnectionData(int fieldId) => Array.Find(FieldConnectionDatas, field => field.FieldId == fieldId);

    public Vector2? GetFastTravelPosition(int fastTravelId) =>
        FieldConnectionDatas.SelectMany(static field => field.FastTravelObjectDatas).FirstOrDefault(stop => stop.FastTravelId == fastTravelId)?.Position;

    /// <summary>The open stop with the shortest way to a position; null if there is none.</summary>
    public SearchNearFastTravelResult? GetNearFastTravelObject(Vector2 position, ICollection<int> openFastTravelIds) =>
        Search(position, (field, entry) =>
            from stop in field.FastTravelObjectDatas
            where openFastTravelIds.Contains(stop.FastTravelId)
            select new SearchNearFastTravelResult(stop.FastTravelId, Vector2.Distance(entry, stop.Position)))
        .MinBy(static stop => stop.Distance);

    /// <summary>The greatest number if no way leads there.</summary>
    public float GetDistance(Vector2 pos1, Vector2 pos2) =>
        Search(pos1, (field, entry) => field.FieldRect.Contains(pos2) ? [new(0, Vector2.Distance(entry, pos2))] : [])
        .MinBy(static goal => goal.Distance)?.Distance ?? float.MaxValue;

    /// <param name="goalsIn">What a field holds, seen from where one enters it. Ways end at the first such field.</param>
    IEnumerable<SearchNearFastTravelResult> Search(
        Vector2 position, Func<FieldConnectionData, Vector2, IEnumerable<SearchNearFastTravelResult>> goalsIn)
    {
        return GetFieldConnectionData(position) is { } start ? Walk(start, position, 0, []) : [];

        IEnumerable<SearchNearFastTravelResult> Walk(FieldConnectionData field, Vector2 entry, float walked, int[] way)
        {
            var hasGoal = false;
            foreach (var goal in goalsIn(field, entry))
            {
                hasGoal = true;
                yield return goal with { Distance = walked + goal.Distance };
            }

            if (hasGoal && way.Length > 0)       // around the start, a stop beyond the border may be nearer
                yield break;
            foreach (var exit in field.ConnectionFields)
                if (!way.Contains(exit.ConnectionFieldId) && GetFieldConnectionData(exit.ConnectionFieldId) is { } next)
                    foreach (var goal in Walk(next, next.BorderTo(field), walked + Vector2.Distance(entry, exit.Position), [.. way, field.FieldId]))
                        yield return goal;
        }
    }
}
