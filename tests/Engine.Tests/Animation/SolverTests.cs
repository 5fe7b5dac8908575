/*
 * Checks that LimbSolver and ChainSolver bring the last bone to a target, also in bodies that are
 * squashed or mirrored. Tests build a body and its bones, place a goal, run one frame to let the
 * solver work, and compare positions. Goals are given in the body's own space and turned into
 * world space with Point, so the same numbers serve for every scale in Bodies.
 */
using System;
using System.Numerics;

public class SolverTests : EngineTest
{
    /// <summary>
    /// An even body, a nearly flat one, and a flat one with negative depth turned by 180 degrees,
    /// so that its forward x points the other way in the world.
    /// </summary>
    public static TheoryData<Vector3, float> Bodies => new()
    {
        { Vector3.One, 0 },
        { new Vector3(0.25f, 0.25f, 0.005f), 0 },
        { new Vector3(0.25f, 0.25f, -0.005f), 180 },
    };

    [Theory]
    [MemberData(nameof(Bodies))]
    public void A_limb_reaches_its_target_in_flat_and_mirrored_bodies(Vector3 scale, float turn)
    {
        var body = Body(scale, turn);
        var (upper, middle, end) = Leg(body, knee: 0.2f);
        // The goal is about 1.43 from the hip, within the limb's reach of 2, so the knee has to
        // bend.
        var solver = Solver(upper, middle, end, body.Point(new Vector3(0.3f, -1.4f, 0)));
        Frame();
        Near(solver.Target!.Position, end.Position);
        // Forward is positive x in the body's space, which must hold in the mirrored body too.
        Assert.True(body.InversePoint(middle.Position).X > 0.4f);
        Assert.Equal(1, Vector3.Distance(body.InversePoint(upper.Position), body.InversePoint(middle.Position)), 3);
        Assert.Equal(30, end.LocalRotation is var r ? AngleIn(body, end) : r.W, 2);
    }

    [Theory]
    [MemberData(nameof(Bodies))]
    public void A_straight_limb_bends_forward(Vector3 scale, float turn)
    {
        var body = Body(scale, turn);
        var (upper, middle, end) = Leg(body, knee: 0);
        // Thigh, leg and goal lie on one line, so the pose gives no hint where to bend. With two
        // lengths of 1 over a distance of 1.5, the knee must move out by the root of 1 - 0.75²,
        // about 0.66.
        Solver(upper, middle, end, body.Point(new Vector3(0, -1.5f, 0)));
        Frame();
        Near(body.Point(new Vector3(0, -1.5f, 0)), end.Position);
        Assert.True(body.InversePoint(middle.Position).X > 0.5f);
    }

    [Fact]
    public void Out_of_reach_a_limb_points_at_its_target()
    {
        var body = Body(Vector3.One, 0);
        var (upper, middle, end) = Leg(body, knee: 0.2f);
        var solver = Solver(upper, middle, end, new Vector3(9, 0, 0));
        Frame();
        Near(new Vector3(2, 0, 0), end.Position);
        // A body without depth has a matrix that cannot be inverted. The limb keeps its last pose,
        // although the new goal is only 1 away.
        body.LocalScale = new Vector3(1, 1, 0);
        solver.Target!.Position = new Vector3(0, -1, 0);
        Frame();
        Near(new Vector3(2, 0, 0), end.Position);
        solver.Enabled = false;
    }

    [Theory]
    [MemberData(nameof(Bodies))]
    public void A_chain_reaches_its_target_or_stretches(Vector3 scale, float turn)
    {
        var body = Body(scale, turn);
        var solver = body.Object.Add<ChainSolver>();
        var at = body;
        for (var i = 0; i < 5; i++)
        {
            at = new SceneObject("bone", at).Transform;
            // The small steps in y keep the chain from starting as a straight line.
            at.LocalPosition = new Vector3(i == 0 ? 0 : 1, i % 2 * 0.1f, 0);
            solver.Add(at);
        }

        solver.Target = new SceneObject("goal").Transform;
        solver.Target.Position = body.Point(new Vector3(1, 2, 0));
        Frame();
        Near(solver.Target.Position, solver.Bones[4].Transform.Position);
        // The solver's own record of a bone must agree with the transform it has written.
        Near(solver.Bones[3].Position, solver.Bones[3].Transform.Position);

        // The first link grows to 2, so the links measure 2, 1, about 1.005 and 1. The goal at 50
        // is out of reach, and the chain stands straight up at about 5.0, compared to one decimal.
        solver.Bones[1].DefaultPosition = new Vector3(2, 0, 0);
        solver.Target.Position = body.Point(new Vector3(0, 50, 0));
        Frame();
        Assert.Equal(2 + 3 * MathF.Sqrt(1.01f) - 0.005f, body.InversePoint(at.Position).Y, 1);
    }

    static Transform Body(Vector3 scale, float turn)
    {
        var body = new SceneObject("body").Transform;
        body.LocalScale = scale;
        body.LocalAngles = new Vector3(0, turn, 0);
        return body;
    }

    /// <summary>Two lengths of 1 straight down, with the knee bent forward by its given offset.</summary>
    static (Transform Upper, Transform Middle, Transform End) Leg(Transform body, float knee)
    {
        var upper = new SceneObject("thigh", body).Transform;
        var middle = new SceneObject("leg", upper).Transform;
        var end = new SceneObject("foot", middle).Transform;
        // The two x offsets cancel out, so the foot stays straight below the hip whatever the knee
        // is.
        middle.LocalPosition = Vector3.Normalize(new Vector3(knee, -1, 0));
        end.LocalPosition = Vector3.Normalize(new Vector3(-knee, -1, 0));
        end.LocalRotation = Rotations.AboutZ(30);
        return (upper, middle, end);
    }

    static LimbSolver Solver(Transform upper, Transform middle, Transform end, Vector3 goal)
    {
        var solver = upper.Add<LimbSolver>();
        (solver.Upper, solver.Middle, solver.End) = (upper, middle, end);
        solver.Target = new SceneObject("goal").Transform;
        solver.Target.Position = goal;
        // The goal takes over the foot's present rotation, so solving should leave its angle of 30
        // degrees as it was.
        solver.Target.Rotation = end.Rotation;
        return solver;
    }

    /// <summary>
    /// Takes the body's rotation away first, so a turned body gives the same angle as an unturned
    /// one.
    /// </summary>
    static float AngleIn(Transform body, Transform bone) => Rotations.ToAngles(Quaternion.Conjugate(body.Rotation) * bone.Rotation).Z;

    static void Near(Vector3 expected, Vector3 actual) => Assert.True(
        Vector3.Distance(expected, actual) < 0.01f, $"{actual} is not {expected}");
}
