/*
 * Writes one travel record for a province, built from the field plans: each field's rectangle, its
 * exits to the neighbours on either side and its stops. AddTo picks the plans, and ExitsOf
 * supplies the exits of each.
 */
using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using Engine;

namespace Yarv.SampleWorld;

/// <summary>Tells how the fields of a province join, and where one can get off: fields meet on the ground at their sides.</summary>
static class TravelContent
{
    public static void AddTo(WorldBuilder world, int province)
    {
        // Dungeons are left out, so they have neither exits nor stops in this record.
        var names = AssetPath.AreaFastTravelData;
        world.Add(names.Of(province), new AreaFastTravelData
        {
            ProvinceId = province,
            FieldConnectionDatas =
            [
                .. from plan in FieldPlans.All
                   where plan.Field.Province == province && !plan.Field.IsDungeon
                   select new FieldConnectionData
                   {
                       FieldId = plan.Field.Id,
                       FieldRect = new Rect(plan.Field.X, 0, plan.Field.Width, plan.Field.Height),
                       ConnectionFields = [.. ExitsOf(plan)],
                       FastTravelObjectDatas = [.. Stops.In(plan.Field.Id)],
                   },
            ],
        });
    }

    /// <summary>
    /// Gives none, one or two exits, the left one first. Both lie on a left edge: the field's own,
    /// and that of its right neighbour. With fields starting at 0 and 40, the first has its right
    /// exit at 40, just where the second has its left one.
    /// </summary>
    static IEnumerable<ConnectionField> ExitsOf(FieldPlan plan)
    {
        if (plan.Left is { } left)
            yield return new ConnectionField { ConnectionFieldId = left.Field.Id, Position = new Vector2(plan.Field.X, Stops.Ground) };
        if (plan.Right is { } right)
            yield return new ConnectionField { ConnectionFieldId = right.Field.Id, Position = new Vector2(right.Field.X, Stops.Ground) };
    }
}
