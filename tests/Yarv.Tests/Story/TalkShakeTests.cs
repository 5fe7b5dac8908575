/*
 * Shakes two figures at once, one standing and one on a walk, and checks that the first is back at
 * zero and the second at his goal when the shake is over.
 */
using System.Numerics;
using Dravik;

namespace Yarv.Tests;

public sealed class TalkShakeTests : EngineTest
{
    /// <summary>Somebody else comes onto the stage, and he makes room.</summary>
    [Fact]
    public void Who_is_shaken_while_he_walks_arrives_all_the_same()
    {
        var (stands, walks) = (new SceneObject("stands").Transform, new SceneObject("walks").Transform);
        var wasShaken = false;
        walks.LocalMoveTo(new Vector3(80, 0, 0), 0.5);
        var shake = new SceneObject("stage").Add<Stage>().Run(TalkShake.Play([stands, walks], new Vector2(20, 0), 1, fades: true));
        Until(() =>
        {
            // Both final places would be right without a shake too, so some movement has to be
            // seen on the way.
            wasShaken |= stands.LocalPosition.X != 0;
            return !shake.Waiting;
        });
        Assert.Equal((true, Vector3.Zero, new Vector3(80, 0, 0)), (wasShaken, stands.LocalPosition, walks.LocalPosition));
    }

    sealed class Stage : BehaviourBase;
}
