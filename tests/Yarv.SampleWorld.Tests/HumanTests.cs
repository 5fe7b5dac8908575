/*
 * Tests the built human body in two ways: which state its animator reaches from a given pose, and
 * which parts of the face can be seen for a mood. Both tests use the one Body, built with the
 * clips that Moves collects. The first instantiates its template and lets frames pass; the second
 * sets up listeners for its parts and reads which are active, without running an animator.
 */
using System.Linq;
using Yarv.WebAPI.Model;

namespace Yarv.SampleWorld.Tests;

/// <summary>The body of people, as the game's own rules move it and make its faces.</summary>
public sealed class HumanTests : EngineTest
{
    /// <summary>
    /// Built once for all cases. A test that changes an animator works on its own instance of the
    /// template.
    /// </summary>
    static readonly Figure Body = HumanBody.Build(Cast.Hinata, Moves());

    /// <summary>What a character is doing, after something that the game started by name and half a second more.</summary>
    [Theory]
    [InlineData("Idle", "", "Idle")]
    [InlineData("Idle", "MoveRate", "Run")]
    [InlineData("Idle", "IsCrouching", "Crouch")]
    [InlineData("CrouchWalk", "IsCrouching", "Crouch")]
    [InlineData("Run", "is weak", "IdlePinch")]
    [InlineData("IdlePhone", "is weak", "IdlePinch")]
    [InlineData("IdlePinch", "", "Idle")]
    [InlineData("IdlePinch", "MoveRate", "Run")]
    [InlineData("Run", "IsGripRope", "Hang")]
    [InlineData("Run", "falls", "JumpFall")]
    [InlineData("JumpRise", "falls", "JumpFall")]
    [InlineData("JumpFall", "MoveRate", "Run")]
    [InlineData("Action", "acts", "Action")]
    [InlineData("Action", "", "Idle")]
    [InlineData("Damaged", "", "Idle")]
    [InlineData("Roll", "MoveRate", "Run")]
    [InlineData("Dead", "", "Dead")]
    [InlineData("Unbalance", "acts", "Unbalance")]
    public void Nobody_is_left_in_a_pose_that_is_over(string begun, string told, string shown)
    {
        var animator = EngineObject.Instantiate(Body.Template).Get<Animator>()!;
        Frame();
        // The word "told" is either a situation or the name of a switch. The usual state is
        // standing on the ground with no action going on, so these two are true unless told
        // otherwise. "falls" takes the ground away and sets a downward speed of -9 as well.
        animator.Set(Crc32.Of("IsGround"), told != "falls");
        animator.Set(Crc32.Of("IsEndAction"), told != "acts");
        animator.Set(Crc32.Of("VelocityY"), told == "falls" ? -9f : 0);
        animator.Set(Crc32.Of("MoveRate"), told == "MoveRate" ? 1f : 0);
        animator.Set(Crc32.Of("StayType"), told == "is weak" ? 1f : 0);
        // IsCrouching and IsGripRope are parameters themselves and are switched on by name. "is
        // weak" begins with a small letter and doesn't match; it works through StayType.
        if (told.StartsWith("Is"))
            animator.Set(Crc32.Of(told), true);
        // The parameters are set before the pose begins, so its first step already sees them.
        animator.Play(Crc32.Of(begun));
        Frames(30);
        Assert.Equal(Crc32.Of(shown), animator.State.Id);
        Assert.Empty(Logged);
    }

    [Theory]
    [InlineData(FacialExpression.Normal, CharacterEyeState.Open, CharacterMouthState.Close, "s_eye_R s_mouth_R")]
    [InlineData(FacialExpression.Joy, CharacterEyeState.Open, CharacterMouthState.Open, "s_eye_joy_R s_mouth_joy_R")]
    [InlineData(FacialExpression.Joy, CharacterEyeState.Close, CharacterMouthState.Close, "s_eye_joy_close s_mouth_joy_close")]
    [InlineData(FacialExpression.Angry, CharacterEyeState.Close, CharacterMouthState.Close, "s_eye2 s_mouth_R")]
    [InlineData(FacialExpression.Surprise, CharacterEyeState.Open, CharacterMouthState.Open, "s_eye_surprise_R s_mouth_surprise_R")]
    public void A_face_has_one_look_at_a_time(FacialExpression mood, CharacterEyeState eyes, CharacterMouthState mouth, string shown)
    {
        var table = HumanParts.Table(Body.Parts);
        var parts = table.DataList.Select(part => new ActiveListener(part)).ToArray();
        // A second loop is needed because Setup gets the whole array, which must be filled by
        // then.
        for (var i = 0; i < parts.Length; i++)
            parts[i].Setup(null!, table.DataList[i], parts);
        var groups = new ActiveListenerPresets();
        groups.Setup(parts, HumanParts.Groups(table).PresetIDs, isTalk: false);

        // The mood goes in twice, once with the eyes and once with the mouth. The parts change
        // only with ApplyActive below, so what is seen must be read after that.
        new CharacterHeadObjects(groups, "Side", 's').Show(false, mood, eyes, mood, mouth, isForced: true);
        foreach (var part in parts)
            part.ApplyActive();
        // Counts only parts that have something to draw and whose parents are active, too. Brows
        // are left out because their names also begin with s_eye.
        var seen = parts.Where(part => part.IndexCount > 0 && part.IsActiveInHierarchy).Select(part => part.Path.Split('/')[^1])
            .Where(name => name.StartsWith("s_eye") && !name.Contains("brow") || name.StartsWith("s_mouth"));
        // Sorting puts the eyes before the mouth whatever the order of the parts. A second look
        // left on would add a name and fail the comparison.
        Assert.Equal(shown, string.Join(' ', seen.Order()));
    }

    static ClipTable Moves()
    {
        // ActionBase gets the first strike as its clip; the other clips go in under their own
        // names.
        var table = new ClipTable(HumanGraph.Build()) { ["ActionBase"] = HumanStrikes.All[0] };
        foreach (var clip in HumanMotions.All)
            table[clip.Name] = clip;
        return table;
    }
}
