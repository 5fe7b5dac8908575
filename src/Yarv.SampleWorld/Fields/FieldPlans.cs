/*
 * Holds the one list of plans that checks, builders and the search for neighbours go through.
 */
using System.Collections.Generic;
using System.Linq;

namespace Yarv.SampleWorld;

/// <summary>All fields as they are laid out.</summary>
static class FieldPlans
{
    /// <summary>
    /// FieldPlan seeks its neighbours here, so a plan mustn't ask for them while it is being
    /// constructed.
    /// </summary>
    public static readonly IReadOnlyList<FieldPlan> All =
    [
        SchoolYardPlan.Plan, EastHillPlan.Plan, PondPlan.Plan, PencilForestPlan.Plan, RuledPassPlan.Plan, RulerBridgePlan.Plan, EvePlazaPlan.Plan,
        LostStorePlan.Plan, BackstagePlan.Plan, KingsGymPlan.Plan, PostOfficePlan.Plan, ParcelHillPlan.Plan, GiftRoomPlan.Plan, StarRoomPlan.Plan,
        EraserStreetPlan.Plan, GlueSwampPlan.Plan, PaintWellPlan.Plan, TestHall.Plan, TestArena.Plan, BeastHall.Plan,
    ];

    public static FieldPlan? Find(int fieldId) => All.FirstOrDefault(plan => plan.Field.Id == fieldId);
}
