/*
 * Drives spring bones by hand, one step at a time, and measures the angle or the place of the tip.
 * Bone builds a bone with its tip below it and the same settings for all tests, which may change
 * them afterwards. Nothing runs frames here: a bone moves only when UpdateSpring is called, with
 * the squared time step, a force and the influence.
 */
using System;
using System.Numerics;
using Yarv;

public sealed class SpringBoneTests : IDisposable
{
    /// <summary>
    /// The square of a step of 0.02.
    /// </summary>
    const float SqrDt = 0.0004f;

    /// <summary>
    /// Scene objects outlive the test that made them unless the world is cleared.
    /// </summary>
    public void Dispose() => World.Clear();

    [Fact]
    public void A_bone_trails_behind_a_moving_character_within_its_limit_and_comes_back()
    {
        var bone = Bone<SpringBone>();
        for (var i = 0; i < 100; i++)
        {
            bone.UpdateSpring(SqrDt, new Vector2(-200, 0), 1);
            // Checked after each step and not just at the end, so that a swing past the limit of
            // 15 degrees is noticed too. The 0.01 allows for rounding.
            Assert.InRange(Angle(bone), -15.01f, 0.01f);
        }

        Assert.Equal(-15, Angle(bone), 2);
        for (var i = 0; i < 400; i++)
            bone.UpdateSpring(SqrDt, Vector2.Zero, 1);
        Assert.Equal(0, Angle(bone), 1);
    }

    [Fact]
    public void A_bone_that_leans_out_of_the_plane_is_drawn_back()
    {
        var bone = Bone<SpringBone>();
        var body = new SceneObject("body").Transform;
        bone.Transform.SetParent(body, false);
        // Tilted by 10 degrees, the bone's axis would have a depth of sin 10° ≈ 0.17. One step
        // must bring that to 0.
        body.LocalAngles = new Vector3(10, 0, 0);
        bone.UpdateSpring(SqrDt, Vector2.Zero, 1);
        Assert.Equal(0, Vector3.Transform(Vector3.UnitY, bone.Transform.Rotation).Z, 2);
    }

    [Fact]
    public void Influence_turns_the_bone_part_of_the_way()
    {
        var (whole, half) = (Bone<SpringBone>(), Bone<SpringBone>());
        whole.UpdateSpring(SqrDt, new Vector2(-200, 0), 1);
        // Both start from the same rest and take a single step, so only the influence can make
        // them differ.
        half.UpdateSpring(SqrDt, new Vector2(-200, 0), 0.5f);
        Assert.True(Angle(whole) < -1);
        Assert.Equal(Angle(whole) / 2, Angle(half), 2);
    }

    [Fact]
    public void A_bone_rests_without_forces_time_tip_or_while_it_is_off()
    {
        var bone = Bone<SpringBone>();
        // Without stiffness and drag nothing is left that could move the tip. The next two calls
        // do have a force, but first no time and then a bone that is off.
        bone.StiffnessForce = bone.DragForce = 0;
        var tip = bone.CurrTipPos;
        bone.UpdateSpring(SqrDt, Vector2.Zero, 1);
        Assert.Equal(tip, bone.CurrTipPos);
        bone.UpdateSpring(0, new Vector2(-200, 0), 1);
        bone.SetEnable(false);
        bone.UpdateSpring(SqrDt, new Vector2(-200, 0), 1);
        Assert.Equal((tip, 0f), (bone.CurrTipPos, Angle(bone)));

        // It has no child and so no tip. The call must pass without an exception.
        var loose = new SceneObject("loose").Add<SpringBone>();
        loose.UpdateSpring(SqrDt, Vector2.One, 1);
        Assert.False(loose.IsCompleteSetup);
    }

    [Fact]
    public void A_vertical_bone_moves_only_the_height_of_its_tip()
    {
        var bone = Bone<VerticalSpringBone>();
        bone.LimitDegree = 45;
        bone.BoneAxis = new Vector2(0.5f, 0);
        var before = bone.Child!.Position;
        for (var i = 0; i < 5; i++)
            bone.UpdateSpring(SqrDt, new Vector2(0, 100), 1);
        // The tip's height has to change noticeably, while x, z and the bone's own angle must stay
        // exactly as they were.
        Assert.True(bone.Child.Position.Y > before.Y + 0.01f);
        Assert.Equal((before.X, before.Z, 0f), (bone.Child.Position.X, bone.Child.Position.Z, Angle(bone)));
    }

    /// <summary>A bone with its tip one unit below.</summary>
    static T Bone<T>() where T : TipBone, new()
    {
        var bone = new SceneObject("hair").Add<T>();
        bone.Child = new SceneObject("tip", bone.Transform).Transform;
        bone.Child.LocalPosition = -Vector3.UnitY;
        bone.StiffnessForce = 0.01f;
        bone.DragForce = 0.05f;
        bone.LimitDegree = 15;
        // Called when the tip hangs in its place, so that the bone's rest is taken from there.
        bone.ResetParam();
        return bone;
    }

    /// <summary>
    /// Brings the angle into the range around 0: 345 becomes 525 % 360 − 180 = −15, and −15 stays
    /// −15.
    /// </summary>
    static float Angle(TipBone bone) => (bone.Transform.LocalAngles.Z + 180) % 360 - 180;
}
