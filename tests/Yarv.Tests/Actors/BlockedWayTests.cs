/*
 * Checks how far the player can run between a wall and an enemy, on both sides of the stage. The
 * constructor lands the player and lets fifty frames pass before a test sets its scene. The theory
 * runs at the wall and then at the enemy, and the fact looks at the layer switch that lets
 * characters and enemies meet.
 */
using System.Numerics;

namespace Yarv.Tests;

/// <summary>The player's character with a wall behind it and an enemy before it.</summary>
public sealed class BlockedWayTests : PlayerTest
{
    public BlockedWayTests()
    {
        Land();
        Frames(50);
    }

    [Theory]
    [InlineData(3, false, 0.02)]
    [InlineData(0.7f, true, 0.02)]      // inside of each other
    [InlineData(0.7f, true, 0.1)]
    public void An_enemy_stops_only_who_stands_apart_from_it(float distance, bool passes, double frame)
    {
        foreach (var side in (int[])[-1, 1])
        {
            var wall = 30 * side;
            new SceneObject("wall") { Layer = LayerID.Stage }.Add<PolylineCollider2D>().Points = [new(wall, 0), new(wall, 5)];
            var enemy = new SceneObject("enemy") { Layer = LayerID.EnemyCharacter };
            // The player starts 0.5 from the wall and the enemy's centre lies distance further on:
            // for side 1 and distance 3 that is 30.5 and 33.5.
            enemy.Transform.Position = new Vector3(wall + side * (0.5f + distance), 1, 0);
            enemy.Add<BoxCollider2D>().Size = new Vector2(1.5f, 1.2f);
            enemy.Add<Body2D>();
            Player.Transform.Position = new Vector3(wall + side * 0.5f, 0, 0);

            Assert.Equal(0, Run(-side), 0.05f);
            // This run starts where the one at the wall ended, so that one has to end at about 0.
            Assert.Equal(passes, Run(side) > distance);

            float Run(int way)
            {
                Player.IsLeft = way < 0;
                Player.StateParam.MoveType = CharacterMoveType.Run;
                for (var time = 0.0; time < 1; time += frame)
                    Frame(frame);
                return (Player.GetPosition2D().X - wall) * side - 0.5f;
            }
        }
    }

    [Fact]
    public void Enemies_stop_at_whoever_takes_over_from_the_fallen()
    {
        // The switch is kept per pair of layers, so one character turns it off for the whole pair
        // until the next frame.
        CreateCharacter().ToEnemyColliderController.SetEnabledForce(false);
        Assert.False(Physics2D.Meet(LayerID.PlayerCharacter, LayerID.EnemyCharacter));
        Frames(1);
        Assert.True(Physics2D.Meet(LayerID.PlayerCharacter, LayerID.EnemyCharacter));
    }
}
