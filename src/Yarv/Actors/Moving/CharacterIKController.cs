/*
 * Bends limbs by solvers whose targets lie on the straight line through two ground hits. Setup
 * adds a solver to each upper bone and gathers the targets under one root object. Update then
 * moves the targets by the hits that the owner's StageHitCheck holds, and switches the solvers off
 * where a hit is missing or both are level. Setup must run before the other methods, because they
 * rely on the owner.
 */
using System.Numerics;
using Engine;

namespace Yarv;

/// <summary>Puts the feet of a person on uneven ground. On level ground the animation stays as it is.</summary>
public sealed class CharacterIKController
{
    Character owner = null!;
    SceneObject? targets;
    LimbTarget?[] limbs = [];

    public bool IsActive { get; private set; }

    /// <param name="inits">The left foot first.</param>
    public void Setup(Character owner, LimbInitializer[] inits)
    {
        this.owner = owner;
        targets = new SceneObject("IKTargetRoot", owner.Transform);
        // A limb with a missing bone stays null in its place, because Update tells the left foot
        // by index 0.
        limbs = new LimbTarget?[inits.Length];
        for (var i = 0; i < inits.Length; i++)
            limbs[i] = LimbTarget.Create(owner, inits[i], targets.Transform);
        IsActive = true;
    }

    /// <summary>Sets the feet on the line between the ground on both sides. Runs after the animation.</summary>
    public void Update()
    {
        if (targets == null || !targets.ActiveInTree)
            return;
        var stage = owner.StageHitCheck;
        var (front, back) = (stage.LeftCastHit, stage.RightCastHit);
        var slope = back.Point - front.Point;
        // A difference in height also keeps the squared length above 0, by which Place divides.
        if (front.Collider == null || back.Collider == null || slope.Y == 0)
        {
            Invalid();
            return;
        }

        for (var i = 0; i < limbs.Length; i++)
        {
            // Facing right, foot 0 goes by the left chip and foot 1 by the right one; facing left,
            // they swap.
            var isBehind = owner.IsLeft == (i == 0);
            // Ground without a chip doesn't count as flat, so the solver stays on there.
            var isFlat = (isBehind ? stage.RightMapChip : stage.LeftMapChip) is { IsSlope: false };
            limbs[i]?.Place(front.Point, slope, !isFlat);
        }
    }

    /// <summary>Does nothing while the character's physics rests.</summary>
    public void SetActive(bool active)
    {
        if (!owner.MoveController.IsEnablePhysics)
            return;
        IsActive = active;
        foreach (var limb in limbs)
            limb?.SetEnabled(active);
        if (targets != null)
            targets.Active = active;
    }

    public void Cleanup()
    {
        EngineObject.Destroy(targets);
        foreach (var limb in limbs)
            limb?.Destroy();
        // Later calls find no limbs and so can't touch a destroyed solver.
        limbs = [];
    }

    void Invalid()
    {
        foreach (var limb in limbs)
            limb?.SetEnabled(false);
    }

    /// <param name="TransformNames">Paths of the upper, middle and end bone.</param>
    public readonly record struct LimbInitializer(string LimbName, string[] TransformNames);

    sealed class LimbTarget(LimbSolver solver, Transform target, Transform end)
    {
        public static LimbTarget? Create(Character owner, LimbInitializer init, Transform targets)
        {
            var upper = owner.Find(init.TransformNames[0]);
            var middle = owner.Find(init.TransformNames[1]);
            var end = owner.Find(init.TransformNames[2]);
            if (upper == null || middle == null || end == null)
                return null;
            var solver = upper.Add<LimbSolver>();
            solver.Upper = upper.Transform;
            solver.Middle = middle.Transform;
            solver.End = end.Transform;
            solver.Target = new SceneObject(init.LimbName + "_IKTarget", targets).Transform;
            return new LimbTarget(solver, solver.Target, end.Transform);
        }

        public void Place(Vector2 ground, Vector2 slope, bool enabled)
        {
            solver.Enabled = enabled;
            if (!enabled)
                return;
            var foot = end.Position;
            // Projects the foot at a right angle onto the ground line. With ground (0, 0), slope
            // (2, 1) and foot (1, 1) the factor is 3 / 5, which gives (1.2, 0.6).
            var place = ground + slope * (Vector2.Dot(slope, foot.AsVector2() - ground) / slope.LengthSquared());
            target.Position = new Vector3(place, foot.Z);
            target.Rotation = Rotations.Look(end.Forward, Vector3.UnitY);
        }

        public void SetEnabled(bool enabled) => solver.Enabled = enabled;

        public void Destroy() => EngineObject.Destroy(solver);
    }
}
