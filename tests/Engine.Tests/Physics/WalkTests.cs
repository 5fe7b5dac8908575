/*
 * Walks a body that is moved by hand, and checks that slopes and low steps don't slow it and that
 * a jump carries it up through a platform. The nested Walker casts rays down to find the ground,
 * sets its own height and fall in OnTick, and reshapes its box in OnFrame. The box ends above the
 * feet, so low edges pass beneath it and only the rays notice them.
 */
using System;
using System.Numerics;

/// <summary>Characters as games of this kind build them: rays find the ground, and the collider ends above the knees.</summary>
public class WalkTests : PhysicsTest
{
    [Theory]
    [InlineData(2.8f)]
    [InlineData(5)]
    [InlineData(10)]
    public void Whoever_follows_the_ground_by_rays_walks_evenly_over_slopes_and_low_steps(float speed)
    {
        Ground(0, 0, 0, 0, 1, 2, 2, 1, 0, 0, 0);
        Chip(new(9, 0), new(9, 0.2f));
        Ground(9, 0.2f, 0.2f, 0.2f, 1.2f, 1.2f, 1.2f, 0.2f, 1.2f, 1.2f, 1.2f);
        var walker = MakeWalker(new(1, 0), speed);
        while (walker.Transform.Position.X < 17)
        {
            var before = walker.Get<Body2D>()!.Position.X;
            Frame();
            var (x, y) = (walker.Get<Body2D>()!.Position.X, walker.Get<Body2D>()!.Position.Y);
            // Each frame has to bring the full speed * TickLength sideways; a collider that
            // catches on an edge would fall short of it.
            Assert.True(MathF.Abs(x - before - speed * TickLength) < 0.001f, $"held at {x} {y}");
        }
    }

    [Fact]
    public void A_jump_leads_through_a_platform_onto_it()
    {
        Ground(0, 0, 0, 0, 0, 0);
        var platform = new SceneObject("platform") { Layer = 2 };
        Chip(platform, new(1, 3), new(4, 3));
        // The walker's box on layer 1 passes through layer 2, while the ray mask 0b101 still sees
        // layers 0 and 2. So the platform carries the walker without stopping it from below.
        Physics2D.Meet(1, 2, false);
        var walker = MakeWalker(new(2.5f, 0), 0);
        Frames(5);
        // A positive Fall rises. 19 against a pull of 49 reaches about 19² / 98 = 3.7, enough to
        // clear the platform at 3.
        walker.Fall = 19;
        Frames(80);
        Near(new(2.5f, 3), walker.Get<Body2D>()!.Position);
        Physics2D.Meet(1, 2, true);
    }

    static Walker MakeWalker(Vector2 at, float speed)
    {
        var walker = Body(at, new(1, 1.4f), layer: 1).Add<Walker>();
        walker.Speed = speed;
        return walker;
    }

    sealed class Walker : Component
    {
        readonly Hit2D[] hits = new Hit2D[1];

        public float Speed { get; set; }

        public float Fall { get; set; }

        protected override void OnTick()
        {
            var body = Get<Body2D>()!;
            var goal = body.Position + new Vector2(Speed, Fall) * TickLength;
            var ground = Height(0, 0.5f);
            // While rising the ground is ignored, or a jump would end at once. Otherwise ground up
            // to 0.2 below the goal pulls the feet down, which keeps contact downhill, and the
            // ray's start at 0.5 above finds steps up to that height.
            if (Fall <= 0 && ground >= goal.Y - 0.2f)
                (goal.Y, Fall) = (ground, 0);
            else
                Fall = MathF.Max(-20, Fall - 49 * TickLength);
            body.MoveTo(goal);
        }

        /// <summary>On slopes the collider draws its feet in.</summary>
        protected override void OnFrame()
        {
            // How much higher the ground is at either side than in the middle. With 0.48 the box
            // shrinks from 1.4 to 0.92 and its centre rises to 1.338, so its lower edge goes from
            // 0.35 to 0.878 while the top moves by only 0.048.
            var rise = MathF.Max(0, MathF.Max(Height(-0.48f, 1), Height(0.48f, 1)) - Height(0, 1));
            var box = Get<BoxCollider2D>()!;
            box.Size = new(1, 1.4f - rise);
            box.Offset = new(0, 1.05f + rise * 0.6f);
        }

        float Height(float aside, float above)
        {
            var from = Get<Body2D>()!.Position + new Vector2(aside, above);
            // The mask leaves out layer 1, the walker's own. Without a hit, -9 stands for ground
            // far below, so the walker falls.
            return Physics2D.Raycast(from, -Vector2.UnitY, 9, 0b101, hits) > 0 ? hits[0].Point.Y : -9;
        }
    }
}
