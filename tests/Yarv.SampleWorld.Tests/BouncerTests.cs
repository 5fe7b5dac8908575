/*
 * Lets the rabbit run on its state machine in a closed room and checks how far it gets. The
 * constructor sets up the managers and the walls; the test puts the rabbit together by hand,
 * starts it at the node Rise and advances it frame by frame. The extremes of its path show whether
 * it reached both sides and the height.
 */
using System.Numerics;
using Vistrel;
using Yarv.Network;
using Yarv.WebAPI.Model;

namespace Yarv.SampleWorld.Tests;

/// <summary>The rabbit that is a ball, in a room 10 wide and 8 high.</summary>
public sealed class BouncerTests : EngineTest
{
    public BouncerTests()
    {
        MasterDataManager.CreateObject();
        ParameterEffectManager.CreateObject();
        EffectManager.CreateObject();
        VistrelDataManager.CreateObject();
        CharacterManager.CreateObject();
        EventManager.CreateObject();
        var room = new SceneObject("room") { Layer = LayerID.Stage };
        // The last point repeats the first, which closes the line into floor, walls and ceiling.
        room.Add<PolylineCollider2D>().Points = [new(-5, 0), new(5, 0), new(5, 8), new(-5, 8), new(-5, 0)];
    }

    [Fact]
    public void It_bounces_all_over_the_room_and_comes_down_again()
    {
        var body = new SceneObject("rabbit");
        body.Transform.Position = new Vector3(0, 0.1f, 0);
        body.Add<SkinnedRenderer>();
        body.Add<Body2D>();
        // The capsule's middle is 0.75 above the body's position and it is 0.9 high, so it spans
        // 0.3 to 1.2.
        var solid = body.Add<CapsuleCollider2D>();
        (solid.Size, solid.Offset) = (new(0.8f, 0.9f), new(0, 0.75f));
        var rabbit = body.Add<RabbitMonster>();
        rabbit.SyncId = rabbit.Id;
        rabbit.DataSet.Setup(new MasterBaseCharacter(), null);
        (rabbit.MaxHp, rabbit.Hp) = (100, 100);
        rabbit.AddController<BattleAIController>();
        CharacterManager.I.SetTeamId(TeamID.Enemy, rabbit);
        rabbit.PartsCompleteSetup();
        rabbit.SetVistrelData(FsmUtility.AddBehaviour(body, (StateMachine)Mind.Bouncer("bouncer").Root));
        rabbit.MyVistrel!.SetNode("Rise");

        var (least, most) = (Vector2.Zero, Vector2.Zero);
        // Ends as soon as the rabbit is dizzy, or after 4000 frames if it never is.
        for (var frame = 0; frame < 4000 && rabbit.MyVistrel.ActiveNode!.Name != "Dizzy"; frame++)
        {
            Frame();
            (least, most) = (Vector2.Min(least, rabbit.GetPosition2D()), Vector2.Max(most, rabbit.GetPosition2D()));
        }

        Assert.True(least.X < -3 && most.X > 3 && most.Y > 4, $"It only came from {least} to {most}.");
        // Gives it 120 frames to fall from wherever the loop left it.
        Frames(120);
        Assert.True(rabbit.GetPosition2D().Y < 0.3f);
    }
}
