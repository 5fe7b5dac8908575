/*
 * Animates the bag button through a graph of four states, driven by a number of finds and a
 * switch. AddTo builds the graph, gives it to an animator on the bag and connects the controller.
 * Shaking makes the looping clips, Jump the one for a win. The clips find the bag's picture by
 * path, so the button must have its target and background first.
 */
using Engine;

namespace Yarv.SampleWorld;

/// <summary>A dungeon's bag: it shakes now and then, harder when it is full, and jumps when the party has won.</summary>
static class BagMotion
{
    const string DropChance = "DropChance";
    const string IsDirectTransition = "IsDirectTransition";

    /// <summary>Finds of the party that make the bag bulge.</summary>
    const int Many = 10;

    const float Rest = 3;

    public static void AddTo(YarvButton bag)
    {
        // Made from object names, so renaming either object later breaks the clips.
        var path = $"{bag.TargetTransform!.Name}/{bag.ButtonBg!.Name}";
        var graph = new StateGraph("bag").Number(DropChance).Switch(IsDirectTransition);
        var empty = graph.State("Empty", clip: Shaking(path, "Bag_Empty", 0, 1));
        // The half separates whole numbers: 0 stays empty, 1 goes on.
        empty.To("Some").When(IsDirectTransition).Above(DropChance, 0.5f);
        // An empty bag does not jump; it needs a find as well.
        empty.To("Won").Unless(IsDirectTransition).Above(DropChance, 0.5f);
        var some = graph.State("Some", clip: Shaking(path, "Bag_Some", 6, 1));
        some.To("Empty").Below(DropChance, 0.5f);
        // The limit is 9.5, so the tenth find fills the bag.
        some.To("Full").When(IsDirectTransition).Above(DropChance, Many - 0.5f);
        some.To("Won").Unless(IsDirectTransition);
        var full = graph.State("Full", clip: Shaking(path, "Bag_Full", 12, 1.1f));
        // A full bag does not go back to Some: with 5 finds left it still bulges.
        full.To("Empty").Below(DropChance, 0.5f);
        full.To("Won").Unless(IsDirectTransition);
        graph.State("Won", clip: Jump(path)).To("Empty").Below(DropChance, 0.5f);

        var animator = bag.Add<Animator>();
        animator.Table = new ClipTable(graph);
        bag.Add<DungeonInventoryButtonAnimationController>().Animator = animator;
    }

    static Clip Shaking(string path, string name, float angle, float size)
    {
        // Each clip sets the size even when it is 1, which takes back the 1.1 that Jump ends with.
        var still = Clip.Steps((0, size), (Rest, size));
        // The shake is over after half a second and the bag rests until 3. An angle of 12 swings
        // to 12, -12, 6 and 0; an angle of 0 keeps it still.
        return new Clip(name, Rest, loops: true).Scale(path, still, still).Turn(
            path, Clip.Smooth((0, 0), (0.08f, angle), (0.2f, -angle), (0.32f, angle / 2), (0.42f, 0), (0.5f, 0), (Rest, 0)));
    }

    /// <summary>
    /// Width and height move against each other, 1.25 by 0.75 at first, so the bag squashes and
    /// stretches before it settles at 1.1. The sound is called by method name at the first squash.
    /// </summary>
    static Clip Jump(string path) => new Clip("Bag_Won", 0.7f)
        .Scale(
            path, Clip.Smooth((0, 1), (0.1f, 1.25f), (0.25f, 0.85f), (0.4f, 1.2f), (0.55f, 1.05f), (0.7f, 1.1f)),
            Clip.Smooth((0, 1), (0.1f, 0.75f), (0.25f, 1.35f), (0.4f, 0.95f), (0.55f, 1.15f), (0.7f, 1.1f)))
        .Turn(path, Clip.Smooth((0, 0), (0.25f, -10), (0.45f, 8), (0.7f, 0)))
        .Call(0.1f, nameof(DungeonInventoryButtonAnimationController.PlaySEFromAnimator), Cues.Collected);
}
