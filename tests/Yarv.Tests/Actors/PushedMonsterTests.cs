/*
 * Pushes a monster from the flat bottom of a valley against either slope and checks that it ends
 * on the slope's surface. The constructor builds the managers, the ground and the monster in that
 * order. The test then lets it settle, pushes it, with or without a hit stop, and lets it come to
 * rest, in short or long frames.
 */
using System;
using Yarv.Network;

namespace Yarv.Tests;

/// <summary>A monster between two slopes that lead up at half a right angle.</summary>
public sealed class PushedMonsterTests : PanelTest
{
    const float Foot = 3;

    readonly SmallMonster monster;

    public PushedMonsterTests()
    {
        MasterDataManager.CreateObject();
        ParameterEffectManager.CreateObject();
        EffectManager.CreateObject();
        UserManager.CreateObject();
        CharacterManager.CreateObject();
        new SceneObject("valley") { Layer = LayerID.Stage }.Add<PolylineCollider2D>().Points =
            [new(-Foot - 20, 20), new(-Foot, 0), new(Foot, 0), new(Foot + 20, 20)];

        var body = new SceneObject("monster");
        body.Add<SkinnedRenderer>();
        body.Add<Body2D>();
        monster = body.Add<SmallMonster>();
        (monster.MaxHp, monster.Hp) = (100, 100);
        monster.AddController<BattleAIController>();
        monster.PartsCompleteSetup();
        CharacterManager.I.SetTeamId(TeamID.Enemy, monster);
    }

    /// <summary>It fell through the ground, where nobody could see or strike it.</summary>
    [Theory]
    [InlineData(1, 14, true, 0.0167)]
    [InlineData(-1, 14, true, 0.1)]
    [InlineData(1, 30, false, 0.1)]
    [InlineData(-1, 30, false, 0.0167)]
    public void A_push_leads_up_a_slope_and_not_into_it(int side, float speed, bool holdsTime, double frame)
    {
        // It starts 0.2 before the foot of the slope, so the push meets the bend almost at once.
        monster.Transform.Position = new(side * (Foot - 0.2f), 0, 0);
        Run(0.3);
        monster.MoveSetPoint = new(side, 0);
        monster.SetForceVelocityX(speed * side);
        if (holdsTime)
            monster.StartHitStop();
        Run(0.1);
        monster.FinishHitStop();
        monster.SetForceVelocityX(0);
        Run(0.5);

        var place = monster.GetPosition2D();
        Assert.InRange(side * place.X, Foot + 0.5f, Foot + 7);
        // At this slope the height equals the way past the foot: at x = 5 it is 5 − 3 = 2.
        Assert.Equal(MathF.Abs(place.X) - Foot, place.Y, 0.05f);

        void Run(double seconds)
        {
            // A push of 0.1 seconds takes one frame of 0.1, or six of 0.0167.
            for (var time = 0.0; time < seconds; time += frame)
                Frame(frame);
        }
    }
}
