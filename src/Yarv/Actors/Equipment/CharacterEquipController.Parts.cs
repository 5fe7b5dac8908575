/*
 * Turns the bit masks in the equipment records into forced-off flags on the body's parts.
 * UpdateDisplayAttributeFlags is the way in: it picks the head's mask, then either the defaults
 * for a bare body or the masks of the worn piece, and the Show methods spread these over the part
 * lists. The flags only force a part off or release it, and the owner is marked dirty once they
 * are set. Where a part exists in a moving and a stiff form, the mask chooses between them.
 */
using System;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>Hides the parts of the body that clothes cover, and shows those that belong to them.</summary>
public sealed partial class CharacterEquipController
{
    /// <summary>Of a head without anything on it.</summary>
    const HeadParts AllHeadParts = (HeadParts)(-1);

    /// <summary>
    /// Leaves out BigBody, BreastAnimation and StiffMant, so a bare body gets the normal cut, no
    /// breast movement and the cloak that follows the bones.
    /// </summary>
    const TopParts DefaultTopParts = TopParts.BodySkins | TopParts.UpperArms | TopParts.Arms | TopParts.Hands;
    const BottomParts DefaultBottomParts = BottomParts.Groins | BottomParts.Thighs | BottomParts.Legs | BottomParts.Foots;
    const int BigBodyStyle = 1;

    /// <summary>
    /// The values are the bits of HeadDaf in the equipment record, which is cast straight to this
    /// type; renumbering them would hide the wrong parts.
    /// </summary>
    [Flags]
    enum HeadParts
    {
        TwinTails = 1,
        BackHairs = 2,
        FrontHair = 4,
        Sideburns = 8,
        TopHairs = 16,
        BaseHairs = 32,
        Eyes = 64,
        Faces = 128,
        Glassies = 256,
        Ears = 512,
    }

    [Flags]
    enum TopParts
    {
        /// <summary>Cut for a fuller figure, where the body has one.</summary>
        BigBody = 1,

        /// <summary>The breast moves.</summary>
        BreastAnimation = 2,

        BodySkins = 4,
        UpperArms = 8,
        Arms = 16,
        Hands = 32,

        /// <summary>The cloak doesn't follow the bones.</summary>
        StiffMant = 64,
    }

    [Flags]
    enum BottomParts
    {
        Groins = 1,
        Thighs = 2,
        Legs = 4,
        Foots = 8,

        /// <summary>The skirt doesn't follow the bones; back and side follow in the next bits.</summary>
        StiffSkart = 16,
    }

    /// <summary>
    /// The same order as in BottomParts, one bit lower: there 2, 4 and 8, here 1, 2 and 4. ShowBody
    /// relies on this when it shifts.
    /// </summary>
    [Flags]
    enum LegParts
    {
        Thighs = 1,
        Legs = 2,
        Foots = 4,
    }

    /// <summary>Something on the head covers the fringe.</summary>
    public bool IsForcedDeactiveFrontHair { get; private set; }

    /// <summary>Fits the body to what is worn. Nothing shows all that can be seen of it.</summary>
    public void UpdateDisplayAttributeFlags(MasterEquipment? headMaster, MasterEquipment? bodyMaster)
    {
        if (owner is HumanBase human)
        {
            var parts = human.ActiveListenerPresets;
            ShowHead(parts, headMaster is { Head: true, TextureBaseId: not -1 } ? (HeadParts)headMaster.HeadDaf : AllHeadParts);
            // A texture base of -1 counts as wearing nothing, just as it does for the head.
            if (bodyMaster is null or { TextureBaseId: -1 })
            {
                ShowTop(human, DefaultTopParts);
                ShowBottom(parts, DefaultBottomParts);
                ShowLegs(parts, LegParts.Thighs | LegParts.Legs | LegParts.Foots);
            }
            else
                ShowBody(human, bodyMaster);
        }

        // Outside the check for a human, so it also runs for owners that have no such parts.
        owner.SetActiveDirty();
    }

    /// <summary>
    /// Lists may have gaps; null entries are skipped.
    /// </summary>
    static void Show(ActiveListener?[] parts, bool isShown)
    {
        foreach (var part in parts)
            if (part is not null)
                part.IsForcedDeactive = !isShown;
    }

    static void ShowBottom(ActiveListenerPresets parts, BottomParts flags)
    {
        for (var i = 0; i < parts.Skarts.Length; i++)
        {
            // Only a complete pair can be switched; if either form is missing, both stay as they
            // are.
            if (parts.Skarts[i] is not ({ } skart, { } stiff))
                continue;
            // Index 0 tests bit 16, index 1 bit 32, index 2 bit 64. With flags 47 (15 + 32) the
            // first skirt moves and the second is the stiff one.
            var isStiff = ((int)flags & ((int)BottomParts.StiffSkart << i)) != 0;
            skart.IsForcedDeactive = isStiff;
            stiff.IsForcedDeactive = !isStiff;
        }

        // The thigh, leg and foot bits aren't used here, because footwear also has a say in them;
        // ShowLegs gets the combined result.
        Show(parts.Groins, flags.HasFlag(BottomParts.Groins));
    }

    static void ShowLegs(ActiveListenerPresets parts, LegParts flags)
    {
        Show(parts.Thighs, flags.HasFlag(LegParts.Thighs));
        Show(parts.Legs, flags.HasFlag(LegParts.Legs));
        Show(parts.Foots, flags.HasFlag(LegParts.Foots));
    }

    void ShowBody(HumanBase human, MasterEquipment body)
    {
        var parts = human.ActiveListenerPresets;
        if (body.Top)
            ShowTop(human, (TopParts)body.TopDaf);
        // Starts with everything shown; bottom and footwear can each only take away, so a part
        // shows only if no worn piece hides it.
        var legs = LegParts.Thighs | LegParts.Legs | LegParts.Foots;
        if (body.Bottom)
        {
            ShowBottom(parts, (BottomParts)body.BottomDaf);
            // BottomDaf 11 (1 + 2 + 8) shifts to 5, thighs and feet. The groin bit drops out and
            // the skirt bits land above the mask. A LegDaf of 3 would then leave 5 & 3 = 1, the
            // thighs alone.
            legs &= (LegParts)(body.BottomDaf >> 1);        // thighs, legs and feet come in the same order
        }

        if (body.Foot)
            legs &= (LegParts)body.LegDaf;
        ShowLegs(parts, legs);
    }

    void ShowHead(ActiveListenerPresets parts, HeadParts flags)
    {
        ShowTwinTails(parts, flags.HasFlag(HeadParts.TwinTails));
        Show(parts.BackHairs, flags.HasFlag(HeadParts.BackHairs));
        // Kept for a talking human as well, whose front hair isn't switched here.
        IsForcedDeactiveFrontHair = !flags.HasFlag(HeadParts.FrontHair);
        if (owner is not TalkHumanBase)
            Show([parts.FrontHairSide], !IsForcedDeactiveFrontHair);
        Show(parts.Sideburns, flags.HasFlag(HeadParts.Sideburns));
        Show(parts.TopHairs, flags.HasFlag(HeadParts.TopHairs));
        Show(parts.BaseHairs, flags.HasFlag(HeadParts.BaseHairs));
        Show([.. parts.EyeDic.Values], flags.HasFlag(HeadParts.Eyes));
        Show([.. parts.FaceDic.Values], flags.HasFlag(HeadParts.Faces));
        Show(parts.Glassies, flags.HasFlag(HeadParts.Glassies));
        Show(parts.Ears, flags.HasFlag(HeadParts.Ears));
    }

    /// <summary>In a talk they swing only where the hair is made for it.</summary>
    void ShowTwinTails(ActiveListenerPresets parts, bool isShown)
    {
        if (owner is not TalkHumanBase)
        {
            Show(parts.TwinTails, isShown);
            return;
        }

        // Compares by order, so the position of the HairPhysics values matters: NoneTalkOn and
        // those after it swing.
        var swings = owner.DataSet.HairPhysics >= HairPhysics.NoneTalkOn;
        // At most one of the two sets is visible, and neither when the head covers the tails.
        Show(parts.TwinTails, isShown && swings);
        Show(parts.TwinTailIgnoreWeights, isShown && !swings);
    }

    void ShowTop(HumanBase human, TopParts flags)
    {
        var parts = human.ActiveListenerPresets;
        // The flag alone isn't enough: the body must be female and of style 1. Flags 3 on another
        // body give the normal cut without breast movement.
        var isBig = flags.HasFlag(TopParts.BigBody)
            && owner.DataSet.MasterBaseCharacter is { Gender: (int)Gender.Female, Style: BigBodyStyle };
        Show(parts.NormalBodyEquips, !isBig);
        Show(parts.BigBodyEquips, isBig);
        human.IsIgnoreBreastAnimation = !(isBig && flags.HasFlag(TopParts.BreastAnimation));
        Show(parts.BodySkins, flags.HasFlag(TopParts.BodySkins));
        Show(parts.UpperArms, flags.HasFlag(TopParts.UpperArms));
        Show(parts.Arms, flags.HasFlag(TopParts.Arms));
        Show(parts.Hands, flags.HasFlag(TopParts.Hands));
        // Inverted, since the bit marks the stiff cloak; just one of the two sets is released.
        Show(parts.Mants, !flags.HasFlag(TopParts.StiffMant));
        Show(parts.MantIgnoreWeights, flags.HasFlag(TopParts.StiffMant));
    }
}
