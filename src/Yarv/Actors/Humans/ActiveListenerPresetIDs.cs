/*
 * Stores index lists that ActiveListenerPresets.Setup resolves against the array of parts it is
 * given. The numbers hold only for the array order they were made for: reordering the parts makes
 * the groups point at others, and an index outside the array throws.
 */
using Engine;

namespace Yarv;

/// <summary>Which parts of a body belong together, by their places in its list of parts.</summary>
public sealed class ActiveListenerPresetIDs
{
    [Stored] public int[] TwinTails = [];
    [Stored] public int[] BackHairs = [];
    [Stored] public int[] Sideburns = [];
    [Stored] public int[] FrontHairs = [];
    [Stored] public int[] TopHairs = [];
    [Stored] public int[] BaseHairs = [];
    [Stored] public int[] HeadRoots = [];
    [Stored] public int[] Heads = [];
    [Stored] public int[] Ears = [];
    [Stored] public int[] Eyes = [];
    [Stored] public int[] EyeBrows = [];
    [Stored] public int[] EyeRoots = [];
    [Stored] public int[] Faces = [];
    [Stored] public int[] Mouths = [];
    [Stored] public int[] Glassies = [];
    [Stored] public int[] BodySkins = [];
    [Stored] public int[] NormalBodyEquips = [];
    [Stored] public int[] BigBodyEquips = [];
    [Stored] public int[] UpperArms = [];
    [Stored] public int[] Arms = [];
    [Stored] public int[] Hands = [];
    /// <summary>
    /// Variants belong here too; Setup tells them apart by path, not by order.
    /// </summary>
    [Stored] public int[] Mants = [];
    [Stored] public int[] Skarts = [];
    [Stored] public int[] Groins = [];
    [Stored] public int[] Thighs = [];
    [Stored] public int[] Legs = [];
    [Stored] public int[] Foots = [];
}
