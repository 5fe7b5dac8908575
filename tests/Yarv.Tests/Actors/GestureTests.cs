/*
 * Sends presses, moves and releases of one finger to a player who has landed, and checks what the
 * UserController makes of them. The constructor lands the player, lets 50 frames pass and calls
 * AddDabpadEvents, so that the controller hears of the strokes. One test follows a whole stroke
 * and gathers the states on the way; the other hands the events from one character's controller to
 * another's and back.
 */
using System.Numerics;

namespace Yarv.Tests;

/// <summary>A finger, and a person on a bare floor.</summary>
public sealed class GestureTests : PlayerTest
{
    static readonly Vector2 Start = new(200, 400);

    public GestureTests()
    {
        Land();
        Frames(50);
        ((UserController)Player.Controller!).AddDabpadEvents();
    }

    /// <summary>Centimetres, in so many frames; then the finger stays, or is raised.</summary>
    [Theory]
    [InlineData(0.5f, 0, 9, false, "Run")]
    [InlineData(-0.5f, 0, 9, false, "Run")]
    [InlineData(0.5f, 0.7f, 9, false, "Jump")]
    [InlineData(-0.8f, 0.1f, 3, true, "Roll")]
    [InlineData(0.8f, -0.1f, 3, true, "Roll")]
    [InlineData(0.1f, -1.1f, 9, false, "Crouch")]
    public void A_stroke_moves_the_person(float x, float y, int frames, bool isRaised, string expected)
    {
        // Gathers the names of the states in the order in which they are entered, as one such as a
        // jump may be over before the checks.
        var seen = "";
        var end = Start + new Vector2(x, y) * InputDetectManager.Cm2Px;
        Input.Press(0, Start);
        Turn();
        for (var i = 1; i <= frames; i++)
        {
            Input.Move(0, Vector2.Lerp(Start, end, (float)i / frames));
            Turn();
        }

        if (isRaised)
            Input.Release(0, end);
        for (var i = 0; i < 5; i++)
            Turn();

        Assert.Contains(expected, seen);
        Assert.Equal(x < 0, Player.IsLeft);
        Assert.DoesNotContain(Logged, static line => line.StartsWith("Exception"));

        void Turn()
        {
            Frame();
            if (!seen.EndsWith(Player.CurrentStateType.ToString()))
                seen += " " + Player.CurrentStateType;
        }
    }

    [Fact]
    public void A_tap_strikes_though_another_of_the_party_has_seen_the_last_stroke_end()
    {
        Input.Press(0, Start);
        Frame();
        Input.Move(0, Start + new Vector2(InputDetectManager.Cm2Px, 0));
        Frames(9);
        var first = (UserController)Player.Controller!;
        var second = (UserController)CreateCharacter().Controller!;
        // The first controller doesn't hear the release, which comes while the second one listens.
        // When it listens again, the old stroke must not linger in it, or the tap below might not
        // count as a NormalAttack.
        first.RemoveDabpadEvents();
        second.AddDabpadEvents();
        Input.Release(0, Start);
        Frames(9);
        second.RemoveDabpadEvents();
        first.AddDabpadEvents();
        Frames(9);

        Input.Press(0, Start);
        Frame();
        Input.Release(0, Start);
        Player.TargetController.SetTarget(TestCharacter.Create());
        Frame();
        Assert.True(Player.StateParam.Trigger.NormalAttack);
    }
}
