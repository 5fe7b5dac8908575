/*
 * Names the drawable parts of a person seen from the side by slash-separated paths, ties each to
 * the sheet pieces it is drawn with, and turns a built body into the index tables that switch
 * parts on and off. All fixes the paths and the drawing order. Table takes the built parts, adds
 * every ancestor path as an entry of its own and links them by position. Groups then reads that
 * table and collects positions by name, so it has to come after Table, and its numbers hold only
 * for the table it was given.
 */
using System;
using System.Collections.Generic;
using System.IO;
using System.Linq;

namespace Yarv.SampleWorld;

/// <summary>The parts of a human's body by the names that clips, clothes and moods know, and the pieces that each is drawn with.</summary>
static class HumanParts
{
    /// <summary>
    /// The last segment matters beyond this prefix: Groups fills HeadRoots by looking for
    /// "SideHead" in it, so a new name here needs the same change there.
    /// </summary>
    const string Head = "Skin/SideHead";
    /// <summary>
    /// Holds the hands, sleeves, legs, shoes, trousers and top. The skirt hangs under
    /// "Skin/Skart/SideSkart" instead, so switching this branch does not reach it through the
    /// parent links.
    /// </summary>
    const string Body = "Skin/SideBody";

    /// <summary>
    /// Must stay above All: static initializers run in textual order, and All reads this array
    /// while it is being built. Each mood also becomes part of piece names such as "brows_joy", so
    /// a new one needs pieces of that name for eyes, brows and mouth.
    /// </summary>
    static readonly string[] Moods = ["normal", "joy", "angry", "sad", "surprise"];

    /// <summary>Back to front.</summary>
    public static IReadOnlyList<(string Path, string[] Pieces)> All { get; } =
    [
        ($"{Head}/SkinHairSide/s_tail_hair", ["hair_tail"]),
        ($"{Head}/SkinHairSide/s_back_hair", ["hair_back"]),
        ($"{Body}/s_l_hand", ["skin_arm_far"]),
        ($"{Body}/s_l_sleeve", ["top_arm_far"]),
        .. Leg('l', "far"),
        .. Leg('r', "near"),
        ("Skin/Skart/SideSkart/sb_skart", ["bottom"]),
        ($"{Body}/s_top", ["top"]),
        ($"{Head}/s_face", ["face"]),
        .. Eyes('L'),
        .. Eyes('R'),
        ($"{Head}/s_eye2", Eye("close")),
        ($"{Head}/s_eye_joy_close", Eye("joy_close")),
        .. Moods.Select(mood => ($"{Head}/SkinEyebrowSide/s_eyebrow{Ending(mood)}", (string[])[$"brows_{mood}"])),
        .. Moods.Select(mood => ($"{Head}/SkinMouthSide/s_mouth{Ending(mood)}_R", (string[])[$"mouth_{mood}"])),
        ($"{Head}/SkinMouthSide/s_mouth_joy_close", ["mouth_joy_close"]),
        ($"{Head}/SkinHairSide/s_front_hair", ["hair"]),
        ($"{Head}/s_hat", ["hat"]),
        ($"{Body}/s_r_hand", ["skin_arm_near"]),
        ($"{Body}/s_r_sleeve", ["top_arm_near"]),
    ];

    /// <summary>The parts of a built body, each after the one that it belongs to.</summary>
    public static CharacterActiveListenersData Table(IReadOnlyList<FigurePart> parts)
    {
        // Parents come from the paths themselves, and Distinct keeps one entry for an ancestor
        // that several parts share. Ordinal order puts a path before any longer path that starts
        // with it, so "Skin" precedes "Skin/SideHead", and a parent has a lower index than its
        // children.
        var names = parts.SelectMany(part => Above(part.Name)).Distinct().Order(StringComparer.Ordinal).ToList();
        // ParentId and ChildIds are positions in names, which are also positions in DataList
        // because the entries are made in that order. A top entry such as "Skin" has the parent
        // path "", which is not in the list, so IndexOf gives it -1.
        return new CharacterActiveListenersData
        {
            DataList = [.. names.Select(name =>
            {
                // Null for an ancestor that was added only to complete the tree; such an entry
                // gets start 0, count 0 and no indices, so it draws nothing itself. If two parts
                // share a name, the first one counts.
                var part = parts.FirstOrDefault(part => part.Name == name);
                return new CharacterActiveListenersData.Data
                {
                    Path = name,
                    ParentId = names.IndexOf(Parent(name)),
                    ChildIds = [.. names.Index().Where(other => Parent(other.Item) == name).Select(other => other.Index)],
                    StartIndexPosition = part?.Start ?? 0,
                    IndexCount = part?.Indices.Length ?? 0,
                    KeepIndicies = part?.Indices ?? [],
                };
            })],
        };
    }

    /// <summary>What clothes, hats and moods switch together.</summary>
    public static CharacterActiveListenerPresetIDsData Groups(CharacterActiveListenersData table)
    {
        // No path in All contains the "Front" spellings of the head and eyes or "f_skart", so for
        // those parts the side spellings and "b_skart" do the matching. "_eye_" takes in "s_eye_L"
        // and "s_eye_joy_close" but not "s_eyebrow", whereas "s_eye2" has to be named separately.
        return new CharacterActiveListenerPresetIDsData
        {
            PresetIDs = new ActiveListenerPresetIDs
            {
                BackHairs = Of("_tail_hair", "_back_hair"), FrontHairs = Of("_front_hair"), Faces = Of("_face"), HeadRoots = Of("SideHead", "FrontHead"),
                Heads = Of("SkinHeadSide_", "SkinHeadFront_"), EyeRoots = Of("SkinEyeSide_", "SkinEyeFront_"),
                Eyes = Of("_eye_", "s_eye2"), EyeBrows = Of("_eyebrow"),
                Mouths = Of("_mouth"), Hands = Of("_hand"), Legs = Of("_leg"), Skarts = Of("b_skart", "f_skart"),
            },
        };

        // Compares only the last segment, case-sensitively and anywhere within it. Thus "_hand"
        // finds "Skin/SideBody/s_l_hand", and a match on a parent does not bring in its children.
        // A group without a match becomes an empty array.
        int[] Of(params string[] names) =>
            [.. table.DataList.Index().Where(part => names.Any(Path.GetFileName(part.Item.Path).Contains)).Select(part => part.Index)];
    }

    /// <summary>
    /// Skin comes first, then shoe, then trouser, so that each covers the one before it. The first
    /// word of a piece name also decides its kind of clothes in HumanSheet.TypeOf: "bottom_leg_far"
    /// counts as Bottom, while "skin_leg_far" counts as none.
    /// </summary>
    static IEnumerable<(string, string[])> Leg(char side, string piece) =>
    [
        ($"{Body}/s_{side}_leg", [$"skin_leg_{piece}"]), ($"{Body}/s_{side}_shoe", [$"shoes_leg_{piece}"]),
        ($"{Body}/s_{side}_trouser", [$"bottom_leg_{piece}"]),
    ];

    /// <summary>Each side has eyes of its own to show, though they look alike.</summary>
    static IEnumerable<(string, string[])> Eyes(char side) =>
        Moods.Select(mood => ($"{Head}/SkinHeadSide_{side}/SkinEyeSide_{side}/s_eye{Ending(mood)}_{side}", Eye(mood)));

    /// <summary>
    /// One part carries both eyes, so a single switch shows or hides the pair.
    /// </summary>
    static string[] Eye(string kind) => [$"eye_left_{kind}", $"eye_right_{kind}"];

    /// <summary>
    /// The normal mood has no suffix in part paths, giving "s_eye_L" beside "s_eye_joy_L", though
    /// its pieces do spell it out, as in "brows_normal".
    /// </summary>
    static string Ending(string mood) => mood == "normal" ? "" : $"_{mood}";

    /// <summary>
    /// A path without a slash, or with its only slash at the very start, has the parent "". That
    /// empty result is what ends the loop in Above.
    /// </summary>
    static string Parent(string path) => path.LastIndexOf('/') is > 0 and var end ? path[..end] : "";

    /// <summary>
    /// Yields the path itself first and then its ancestors, nearest first; an empty path yields
    /// nothing.
    /// </summary>
    static IEnumerable<string> Above(string path)
    {
        // "Skin/SideHead/s_face" gives itself, then "Skin/SideHead", then "Skin", and stops when
        // Parent returns "".
        for (; path.Length > 0; path = Parent(path))
            yield return path;
    }
}
