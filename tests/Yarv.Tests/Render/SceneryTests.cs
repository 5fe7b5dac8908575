/*
 * Checks three helpers that act by themselves in each frame: a round shadow, a limit on the
 * turning of bones and a slower update of particles. The tests set up objects, let frames run and
 * read the transforms or particles.
 */
using System.Numerics;

namespace Yarv.Tests;

public sealed class SceneryTests : EngineTest
{
    [Fact]
    public void A_shadow_lies_on_the_ground_below_its_owner_and_only_there()
    {
        // The ground lies at height 2 and reaches from 0 to 10. Its layer is the one on which
        // stages lie.
        new SceneObject("ground") { Layer = LayerID.Stage }.Add<PolylineCollider2D>().Points = [new(0, 2), new(10, 2)];
        var owner = new SceneObject("ball").Transform;
        var shadow = new SceneObject("shadow", owner);
        var picture = shadow.Add<SpriteRenderer>();
        shadow.Add<CircleShadow>().Parent = owner;

        owner.Position = new Vector3(4, 9, 1);
        Frames(2);
        Assert.True(picture.Enabled);
        // The shadow lies 0.05 above the ground and keeps the owner's depth, although it is a
        // child of an owner 7 units higher.
        Assert.Equal(0, Vector3.Distance(new Vector3(4, 2.05f, 1), shadow.Transform.Position), 0.001f);

        // At 14 the owner is past the end of the ground, so there is nothing for a shadow to lie
        // on.
        owner.Position = new Vector3(14, 9, 1);
        Frames(2);
        Assert.False(picture.Enabled);
    }

    [Fact]
    public void Limited_bones_turn_only_in_the_plane_of_the_picture()
    {
        var arm = new SceneObject("arm").Add<AnimationRotateLimitter>().Transform;
        var hand = new SceneObject("hand", arm).Add<AnimationRotateLimitter>().Transform;
        arm.LocalAngles = new Vector3(0, 40, 30);
        hand.LocalAngles = new Vector3(25, 0, 0);
        Frame();
        // Right and Up are directions in the world. Without a share in Z they lie in the picture,
        // for the hand in spite of its parent's turn.
        foreach (var bone in (Transform[])[arm, hand])
            Assert.Equal((0, 0), (float.Round(bone.Right.Z, 4), float.Round(bone.Up.Z, 4)));
        var before = arm.Rotation;
        Frame();
        // A second frame must change nothing, or the correction would turn the arm further each
        // time.
        Assert.Equal(before, arm.Rotation);
    }

    [Fact]
    public void Particles_move_in_steps_until_the_player_wants_them_at_their_best()
    {
        SettingManager.Current = new SettingManager { ParticleUpdateLevel = GraphicsLevel.Low };
        try
        {
            var rain = new SceneObject("rain").Add<ParticleSystem>();
            (rain.RateOverTime, rain.Lifetime, rain.LaunchSpeed) = (0, 100, 1);
            rain.Add<ParticleSystemIntervalUpdate>().IntervalTime = 0.1f;
            rain.Emit(1);
            var drop = new Particle[1];
            // Fifty frames are about a second, so steps of 0.1 seconds give about ten moves.
            Assert.InRange(CountMoves(), 9, 11);

            SettingManager.Current.ParticleUpdateLevel = GraphicsLevel.High;
            // At High the interval no longer counts and the particle moves with nearly every
            // frame.
            Assert.InRange(CountMoves(), 49, 50);

            int CountMoves()
            {
                var moves = 0;
                for (var i = 0; i < 50; i++)
                {
                    rain.Read(drop);
                    var before = drop[0].Position;
                    Frame();
                    rain.Read(drop);
                    moves += drop[0].Position == before ? 0 : 1;
                }

                return moves;
            }
        }
        finally
        {
            SettingManager.Current.ParticleUpdateLevel = GraphicsLevel.High;
            // Current is static and would otherwise reach the tests that follow, so it is cleared
            // even when an assertion fails.
            SettingManager.Current = null;
        }
    }
}
