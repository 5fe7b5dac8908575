/*
 * Builds a spring out of three pictures, a trigger area and an animator, and places it with a jump
 * height. One shared state graph moves the parts: it stays in Rest until IsActive is triggered,
 * plays Bounce once and returns. The clips find the parts by the names given to the pictures, so
 * "coil" and "cap" must match in both places.
 */
using System.Numerics;
using Engine;

namespace Yarv.SampleWorld;

/// <summary>What throws one into the air.</summary>
static class Springs
{
    /// <summary>The cap above the foot, at rest.</summary>
    const float Height = 0.72f;

    const float CoilHeight = 0.2f;

    static readonly StateGraph Graph = BuildGraph();

    public static readonly Thing Spring = Thing.Of<Trampoline>(10010, spring =>
    {
        spring.Picture("gimmick/spring_coil", new Vector2(0, CoilHeight), "coil");
        spring.Picture("gimmick/spring_foot", name: "foot");
        spring.Picture("gimmick/spring_cap", new Vector2(0, Height), "cap");
        // A mask with only the bit of the player layer set, so other layers don't count as
        // touching.
        spring.TouchEventMask = 1 << LayerID.PlayerCharacter;
        var area = spring.Add<BoxCollider2D>();
        (area.Size, area.Offset, area.Trigger) = (new Vector2(0.9f, 0.9f), new Vector2(0, 0.45f), true);
        spring.Animator = spring.Add<Animator>();
        spring.Animator.Table = new ClipTable(Graph);
    });

    /// <param name="height">Of the jump, above the ground.</param>
    public static PlacedThing Throwing(float height) =>
        Spring.Placed(new TrampolineParams { State = PlacementObjectState.Active, Height = height }) with { IsShared = false };

    static StateGraph BuildGraph()
    {
        // Coil and cap share their key times, so that they move together: squashed at 0, highest
        // at 0.08, then swinging out. Both end in the pose of the rest clip, scale 1 and Height,
        // or the spring would jump on its return.
        var bounce = new Clip("bounce", 0.6f)
            .Scale("coil", y: Clip.Smooth((0, 0.5f), (0.08f, 2.4f), (0.2f, 0.8f), (0.32f, 1.3f), (0.45f, 0.95f), (0.6f, 1)))
            .Move("cap", y: Clip.Smooth((0, 0.45f), (0.08f, 1.55f), (0.2f, 0.6f), (0.32f, 0.92f), (0.45f, 0.68f), (0.6f, Height)));
        var rest = new Clip("rest", 1).Scale("coil", y: Clip.Smooth((0, 1), (1, 1))).Move("cap", y: Clip.Smooth((0, Height), (1, Height)));
        var graph = new StateGraph("spring").Trigger("IsActive");
        graph.State("Rest", clip: rest).To("Bounce").When("IsActive");
        graph.State("Bounce", clip: bounce).To("Rest").After(1);
        return graph;
    }
}
