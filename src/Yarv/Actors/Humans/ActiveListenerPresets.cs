/*
 * Turns the index lists of ActiveListenerPresetIDs into groups of parts, read through the
 * properties. Setup keeps the array and resolves the lists with a few helpers: List keeps the
 * stored order, ByPath makes a dictionary keyed by the part's path, and Pick and Pair fetch fixed
 * paths from such a dictionary, with null where the body lacks the part. It has to run before the
 * groups are read; until then they are empty or null. Reset works on the whole array rather than
 * on the groups.
 */
using System;
using System.Collections.Generic;
using System.Linq;

namespace Yarv;

/// <summary>
/// The parts of a human's body in the groups that clothes and moods switch. Some parts exist twice: the variant doesn't follow the bones.
/// </summary>
public sealed class ActiveListenerPresets
{
    /// <summary>
    /// The caller's array itself, not a copy; the stored indexes refer to it.
    /// </summary>
    ActiveListener[] all = [];

    public ActiveListener[] TwinTails { get; private set; } = [];

    /// <summary>
    /// Filled only for talks, then with two entries, f_l_twin_iw and f_r_twin_iw, null where
    /// missing.
    /// </summary>
    public ActiveListener?[] TwinTailIgnoreWeights { get; private set; } = [];

    public ActiveListener[] BackHairs { get; private set; } = [];

    public ActiveListener[] Sideburns { get; private set; } = [];

    public ActiveListener? FrontHairFrontL { get; private set; }

    public ActiveListener? FrontHairFrontR { get; private set; }

    public ActiveListener? FrontHairSide { get; private set; }

    public ActiveListener[] TopHairs { get; private set; } = [];

    public ActiveListener[] BaseHairs { get; private set; } = [];

    /// <summary>By path, as all parts of the face.</summary>
    public Dictionary<string, ActiveListener> HeadRootDic { get; private set; } = [];

    public Dictionary<string, ActiveListener> HeadDic { get; private set; } = [];

    public ActiveListener[] Ears { get; private set; } = [];

    public Dictionary<string, ActiveListener> EyeDic { get; private set; } = [];

    public Dictionary<string, ActiveListener> EyeBrowDic { get; private set; } = [];

    public Dictionary<string, ActiveListener> EyeRootDic { get; private set; } = [];

    public Dictionary<string, ActiveListener> FaceDic { get; private set; } = [];

    public Dictionary<string, ActiveListener> MouthDic { get; private set; } = [];

    public ActiveListener[] Glassies { get; private set; } = [];

    public ActiveListener[] BodySkins { get; private set; } = [];

    public ActiveListener[] NormalBodyEquips { get; private set; } = [];

    public ActiveListener[] BigBodyEquips { get; private set; } = [];

    public ActiveListener[] UpperArms { get; private set; } = [];

    public ActiveListener[] Arms { get; private set; } = [];

    public ActiveListener[] Hands { get; private set; } = [];

    /// <summary>
    /// After Setup it has two entries, f_mant and s_mant; the same index in MantIgnoreWeights is
    /// the variant.
    /// </summary>
    public ActiveListener?[] Mants { get; private set; } = [];

    public ActiveListener?[] MantIgnoreWeights { get; private set; } = [];

    /// <summary>Front, back and side, each with its variant.</summary>
    public (ActiveListener? Skart, ActiveListener? IgnoreWeight)[] Skarts { get; private set; } = [];

    public ActiveListener[] Groins { get; private set; } = [];

    public ActiveListener[] Thighs { get; private set; } = [];

    public ActiveListener[] Legs { get; private set; } = [];

    public ActiveListener[] Foots { get; private set; } = [];

    /// <param name="isTalk">The body for talks has fewer parts.</param>
    public void Setup(ActiveListener[] activeListeners, ActiveListenerPresetIDs ids, bool isTalk)
    {
        // Comes first, since List and ByPath look the parts up in it.
        all = activeListeners;
        BackHairs = List(ids.BackHairs);
        Sideburns = List(ids.Sideburns);
        // Found by path, not by place: the three parts get properties of their own, and a body
        // without one leaves null there.
        var frontHairs = ByPath(ids.FrontHairs);
        FrontHairFrontL = frontHairs.GetValueOrDefault("Skin/FrontHead/SkinHairFront/f_front_hair_L");
        FrontHairFrontR = frontHairs.GetValueOrDefault("Skin/FrontHead/SkinHairFront/f_front_hair_R");
        FrontHairSide = frontHairs.GetValueOrDefault("Skin/SideHead/SkinHairSide/s_front_hair");
        TopHairs = List(ids.TopHairs);
        BaseHairs = List(ids.BaseHairs);
        SetupTwinTails(ids, isTalk);

        HeadRootDic = ByPath(ids.HeadRoots);
        HeadDic = ByPath(ids.Heads);
        Ears = List(ids.Ears);
        EyeDic = ByPath(ids.Eyes);
        EyeBrowDic = ByPath(ids.EyeBrows);
        EyeRootDic = ByPath(ids.EyeRoots);
        FaceDic = ByPath(ids.Faces);
        MouthDic = ByPath(ids.Mouths);
        Glassies = List(ids.Glassies);

        BodySkins = List(ids.BodySkins);
        NormalBodyEquips = List(ids.NormalBodyEquips);
        BigBodyEquips = List(ids.BigBodyEquips);
        UpperArms = List(ids.UpperArms);
        Arms = List(ids.Arms);
        Hands = List(ids.Hands);
        SetupCloth(ids, isTalk);
        Groins = List(ids.Groins);
        // For talks the last three lists aren't read, so their groups keep what they held, which
        // is nothing on a new object.
        if (isTalk)
            return;
        Thighs = List(ids.Thighs);
        Legs = List(ids.Legs);
        Foots = List(ids.Foots);
    }

    /// <summary>What clothes hid shows again: the next owner of the body may wear others.</summary>
    public void Reset()
    {
        // Covers parts that are in no group too; before Setup the array is empty and nothing
        // happens.
        foreach (var part in all)
            part.ResetForcedDeactive();
    }

    void SetupTwinTails(ActiveListenerPresetIDs ids, bool isTalk)
    {
        TwinTails = List(ids.TwinTails);
        if (!isTalk)
            return;
        var byPath = ByPath(ids.TwinTails);
        // OfType drops the nulls, so a body with only f_r_twin gives one entry here, while the
        // variants below keep both places.
        TwinTails = [.. Pick(byPath, "Skin/FrontHead/SkinHairFront/f_l_twin", "Skin/FrontHead/SkinHairFront/f_r_twin").OfType<ActiveListener>()];
        TwinTailIgnoreWeights = Pick(byPath, "Skin/FrontHead/SkinHairFront/f_l_twin_iw", "Skin/FrontHead/SkinHairFront/f_r_twin_iw");
    }

    void SetupCloth(ActiveListenerPresetIDs ids, bool isTalk)
    {
        var mants = ByPath(ids.Mants);
        var skarts = ByPath(ids.Skarts);
        Mants = Pick(mants, "Skin/mant/f_mant", "Skin/mant/s_mant");
        MantIgnoreWeights = Pick(mants, "Skin/mant/f_mant_iw", "Skin/mant/s_mant_iw");
        // Three places in either case, so that an index means the same for both bodies; for talks
        // the last pair is two nulls.
        Skarts =
        [
            Pair(skarts, "Skin/Skart/FrontSkart/f_skart"),
            Pair(skarts, "Skin/Skart/FrontSkart/f_b_skart"),
            isTalk ? default : Pair(skarts, "Skin/Skart/SideSkart/sb_skart"),
        ];
    }

    /// <summary>
    /// Ids 4 and 7 give all[4] and all[7], in that order.
    /// </summary>
    ActiveListener[] List(int[] ids) => Array.ConvertAll(ids, id => all[id]);

    /// <summary>
    /// Throws when two parts of a group have the same path, so an index may not be listed twice
    /// here.
    /// </summary>
    Dictionary<string, ActiveListener> ByPath(int[] ids) => List(ids).ToDictionary(part => part.Path);

    static ActiveListener?[] Pick(Dictionary<string, ActiveListener> parts, params string[] paths) =>
        Array.ConvertAll(paths, path => parts.GetValueOrDefault(path));

    /// <summary>
    /// For a path ending in f_skart the variant is looked up under f_skart_iw; either may be null
    /// by itself.
    /// </summary>
    static (ActiveListener? Skart, ActiveListener? IgnoreWeight) Pair(Dictionary<string, ActiveListener> parts, string path) =>
        (parts.GetValueOrDefault(path), parts.GetValueOrDefault(path + "_iw"));
}
