/*
 * Holds the moves of the human body as rows of angles, one method for each clip. A method begins a
 * Motion with New for the side skeleton, or with Face or a Motion of its own for the front one,
 * adds a row for each bone, and takes the finished Clip. HumanContent puts All and Moods into the
 * world, and HumanChores and HumanFishing borrow New and Hair. Many clips begin or end on the
 * first pose of Idle, which is written out in each of them, so these numbers have to be kept equal
 * by hand.
 */
using System;
using System.Collections.Generic;
using Engine;

namespace Yarv.SampleWorld;

/// <summary>How people stand and move. A weapon points forward at 0 degrees, and up at 90. Blows are in <see cref="HumanStrikes"/>.</summary>
public static class HumanMotions
{
    /// <summary>
    /// The clip's name is used as its slot in HumanContent.AddMoves, and HumanGraph.Build has a
    /// state for each name here, so a clip that is renamed or added needs the same change there.
    /// Exactly one may be called Idle, because AddMoves looks it up with Single. That is also why
    /// the clips of Front can't join this list: one of them is an Idle too. The clips are made
    /// once, when the class is first used, and each begins with New, so the bones of HumanBody are
    /// laid out before them.
    /// </summary>
    public static IReadOnlyList<Clip> All { get; } =
    [
        Idle(), IdlePinch(), IdlePhone(), Walk(), Run(), JumpRise(), JumpFall(), Climb(), Hang(), Damaged(), Dead(), GetUp(), Roll(), Crouch(), CrouchWalk(), Unbalance(),
        Charge(), FrameIn(), FrameOut(),
    ];

    /// <summary>What people of the field show to those who come near.</summary>
    public static IReadOnlyList<Clip> Moods { get; } = [Happy(), Surprise(), Angry()];

    /// <summary>For people who face the viewer.</summary>
    public static IReadOnlyList<Clip> Front { get; } = [FrontIdle(), FrontWave(), FrontHappy()];

    /// <summary>
    /// Values of a row are spread evenly over the length: nine values in 1.2 seconds are 0.15
    /// apart. Rows may differ in count, and a single value holds throughout. A loop runs from its
    /// last value back to its first, so the first isn't written again at the end; a clip that plays
    /// once writes out its final pose. Angles grow anticlockwise for a person who faces right: a
    /// positive thigh swings forward, a negative spine leans forward. Turn is relative to the
    /// parent bone, while Point gives the direction in the picture, whatever the parents do.
    /// </summary>
    internal static Motion New(string name, float length, bool loops = false) => new(HumanBody.SideBones, name, length, loops);

    /// <summary>
    /// The first values are where other clips meet. Damaged, GetUp, FrameIn, the three moods and
    /// HumanChores.Take end on them, and FrameOut begins there: spine -1, head 1, right arm -8 and
    /// 24, weapon -38. Some reach the same direction with Turn instead of Point. The right foot of
    /// FrameIn ends at 8, since -5 - 3 + 8 = 0, and the weapon of Roll at -54, since -1 - 8 + 24 -
    /// 54 = -39, one degree from -38. A change here must be worked through all of these, or people
    /// will twitch as they come to rest.
    /// </summary>
    static Clip Idle() => New("Idle", 1.8f, true)
        .Turn("j_spine1", -1, -3).Turn("j_spine2", 0, 2).Turn("j_head", 1, -1)
        .Turn("j_r_shoulder", -8, -4).Turn("j_r_arm", 24, 30).Point("Weapon_R", -38, -34)
        .Turn("j_l_shoulder", 4, 8).Turn("j_l_arm", 12, 18)
        .Turn("j_r_thigh", -5, -7).Turn("j_r_leg", -3, -7).Point("j_r_foot", 0)
        .Turn("j_l_thigh", 10, 13).Turn("j_l_leg", -8, -13).Point("j_l_foot", 0)
        .Stand([0], 0)
        .Clip;

    /// <summary>Out of breath, a hand on the knee. Now and then the head comes up.</summary>
    static Clip IdlePinch() => New("IdlePinch", 2.4f, true)
        .Turn("j_spine1", -46, -38, -46, -38, -48, -40, -46, -38).Turn("j_spine2", -10, -4, -10, -4, -11, -5, -10, -4)
        .Turn("j_head", 6, 12, 6, 14, 38, 42, 34, 12)
        .Turn("j_r_shoulder", 26, 18, 26, 18, 26, 18, 26, 18).Turn("j_r_arm", 14, 18).Point("Weapon_R", -66, -62, -66, -62, -66, -62, -66, -62)
        .Turn("j_l_shoulder", 68, 58, 68, 58, 69, 59, 68, 58).Turn("j_l_arm", 0, 6, 0, 6, 0, 6, 0, 6)
        .Turn("j_r_thigh", 18, 14).Turn("j_r_leg", -56, -50).Point("j_r_foot", 0)
        .Turn("j_l_thigh", 60, 54).Turn("j_l_leg", -62, -56).Point("j_l_foot", 0)
        .Hair(20, 10, 20, 10, 0, -6, 4, 14)
        .Stand([0], 0)
        .Clip;

    /// <summary>Reads, taps an answer with the other hand, and taps the foot while it is under way.</summary>
    static Clip IdlePhone() => New("IdlePhone", 3.2f, true)
        .Turn("j_spine1", 2, 3, 2, 1, 1, 2, 3, 2).Turn("j_head", -14, -15, -13, -18, -19, -18, -12, -13)
        .Turn("j_r_shoulder", 34, 35, 34, 36, 36, 36, 34, 34).Turn("j_r_arm", 84, 83, 84, 82, 82, 82, 84, 84).Point("Weapon_R", 74)
        .Turn("j_l_shoulder", 8, 8, 20, 54, 48, 54, 24, 8).Turn("j_l_arm", 20, 20, 50, 66, 78, 66, 46, 20)
        .Turn("j_r_thigh", -6).Turn("j_r_leg", -3).Point("j_r_foot", 0)
        .Turn("j_l_thigh", 14).Turn("j_l_leg", -12).Point("j_l_foot", 0, 22, 0, 22, 0, 0, 0, 0)
        .Stand([0], 0)
        .Clip;

    /// <summary>
    /// HumanGraph comes here while MoveRate is between 0.25 and 0.75. Eight values in 0.8 seconds
    /// make one round of two steps, so whatever moves once for each step, such as the spine, holds
    /// the same four values twice. The head undoes the trunk: -4 + 3, -3 + 2 and -5 + 4 all give
    /// -1, which keeps the gaze still while the body bobs. The arms swing against each other: the
    /// right shoulder is at -24 when the left is at 34, and four values later they are at 16 and
    /// -34. A star in a bone's name stands for both sides.
    /// </summary>
    static Clip Walk() => New("Walk", 0.8f, true)
        .Turn("j_spine1", -4, -3, -4, -5, -4, -3, -4, -5).Turn("j_head", 3, 2, 3, 4, 3, 2, 3, 4)
        .Stride("j_*_thigh", 30, 18, 0, -16, -28, -8, 22, 36)
        .Stride("j_*_leg", -6, -16, -8, -6, -20, -56, -58, -24)
        .StridePoint("j_*_foot", 18, 0, 0, 0, -34, -56, -24, 8)
        .Turn("j_r_shoulder", -24, -18, -4, 10, 16, 10, -4, -18).Turn("j_r_arm", 16, 16, 20, 26, 30, 26, 20, 16)
        .Turn("j_l_shoulder", 34, 24, 0, -24, -34, -24, 0, 24).Turn("j_l_arm", 36, 28, 18, 12, 10, 12, 18, 28)
        .Point("Weapon_R", -30, -28, -26, -28, -30, -28, -26, -28)
        .Turn("j_r_skirt1", 3, 0, -3, 0, 3, 0, -3, 0).Stretch("j_r_skirt1", [1.1f, 1, 1.1f, 1], [1])
        .Hair(4, 0, -4, 0, 4, 0, -4, 0)
        .Stand([0], 0)
        .Clip;

    /// <summary>The hair streams here, because springs rest while a person runs.</summary>
    static Clip Run() => New("Run", 0.5f, true)
        .Turn("j_spine1", -14, -11, -14, -16, -14, -11, -14, -16).Turn("j_spine2", -4).Turn("j_head", 13, 11, 13, 15, 13, 11, 13, 15)
        .Stride("j_*_thigh", 44, 22, -10, -36, -44, -6, 46, 66)
        .Stride("j_*_leg", -22, -36, -22, -16, -60, -112, -108, -62)
        .StridePoint("j_*_foot", 12, 0, -10, -50, -96, -100, -46, 0)
        .Turn("j_r_shoulder", -62, -52, -28, -4, 6, -6, -30, -52).Turn("j_r_arm", 44, 46, 54, 64, 68, 62, 54, 46)
        .Turn("j_l_shoulder", 62, 40, -4, -44, -60, -42, 0, 42).Turn("j_l_arm", 98, 92, 80, 68, 62, 66, 78, 90)
        .Point("Weapon_R", -24, -18, -20, -26, -24, -18, -20, -26)
        .Turn("j_r_skirt1", -12, -4, -2, -4, -12, -4, -2, -4).Stretch("j_r_skirt1", [1.3f, 1.1f, 1.3f, 1.1f], [0.94f])
        .Hair(-24, -14, -20, -30, -24, -14, -20, -30).Turn("j_back_hair2", -26, -34, -22, -14, -26, -34, -22, -14)
        .Turn("j_back_hair3", -10, -24, -30, -16, -10, -24, -30, -16)
        .Stand([4], 0, 0, 4, 13, 0, 0, 4, 13)
        .Clip;

    /// <summary>
    /// Plays once and settles: the last two values of each row are equal or close, so the body is
    /// nearly at rest when the clip runs out before the rise does. The weapon is written past -180,
    /// down to -250, which is the same direction as 110. That keeps neighbouring values close and
    /// takes it down and round behind the body; written as 110, it would swing up in front instead.
    /// The clip has neither Stand nor Shift, so it gives the Root no movement of its own. FrameOut
    /// ends on the same arms and legs, and changes should be made in both.
    /// </summary>
    static Clip JumpRise() => New("JumpRise", 0.3f)
        .Turn("j_spine1", -16, -4, 2, 2).Turn("j_head", 8, 4, 4, 4)
        .Turn("j_r_shoulder", -50, -96, -124, -128).Turn("j_r_arm", 10, -6, -10, -10).Point("Weapon_R", -60, -150, -232, -250)
        .Turn("j_l_shoulder", -20, 90, 136, 140).Turn("j_l_arm", 20, 30, 20, 16)
        .Turn("j_r_thigh", 30, -10, -26, -28).Turn("j_r_leg", -70, -30, -46, -52).Point("j_r_foot", -10, -60, -84, -88)
        .Turn("j_l_thigh", 40, 44, 62, 64).Turn("j_l_leg", -80, -60, -84, -88).Point("j_l_foot", -10, -30, -24, -24)
        .Hair(0, 16, 22, 20).Turn("j_back_hair2", 0, 14, 20, 18)
        .Clip;

    /// <summary>
    /// Loops, because a fall has no fixed length: HumanGraph leaves it when IsGround or IsGripRope
    /// is set. The shoulders have four values and the rest of the body two, so the arms flail at
    /// 0.1 second steps while trunk and legs sway at 0.2. The skirt is stretched to 1.34 one way
    /// and pressed to 0.84 the other, as if air were caught in it. Hair gives j_back_hair1 the full
    /// -66 and j_twintail1 half of it, -33. There is no Stand here, as the feet have no ground to
    /// rest on, and both are pointed downwards.
    /// </summary>
    static Clip JumpFall() => New("JumpFall", 0.4f, true)
        .Turn("j_spine1", -7, -4).Turn("j_head", -2, -4)
        .Turn("j_r_shoulder", -122, -134, -120, -136).Turn("j_r_arm", -16, -8).Point("Weapon_R", 96, 104)
        .Turn("j_l_shoulder", 126, 138, 124, 140).Turn("j_l_arm", 18, 26)
        .Turn("j_r_thigh", -18, -12).Turn("j_r_leg", -30, -38).Point("j_r_foot", -50, -44)
        .Turn("j_l_thigh", 36, 42).Turn("j_l_leg", -44, -52).Point("j_l_foot", -16, -10)
        .Stretch("j_r_skirt1", [1.34f, 1.24f], [0.84f, 0.88f])
        .Hair(-66, -56).Turn("j_back_hair2", -18, -28).Turn("j_back_hair3", -8, -18)
        .Clip;

    /// <summary>Up a rope that hangs where the person stands. The weapon is put away.</summary>
    static Clip Climb() => New("Climb", 0.7f, true)
        .Shift("Root", [-48], [0, 5, 0, 5])
        .Turn("j_spine1", 5, 2, 5, 2).Turn("j_head", 9, 6, 9, 6)
        .Stride("j_*_shoulder", 126, 116, 74, 100).Stride("j_*_arm", -2, 4, 22, 8)
        .Stride("j_*_thigh", 34, 52, 84, 58).Stride("j_*_leg", -30, -62, -104, -66).StridePoint("j_*_foot", -14, -8, 6, -6)
        .Stretch("Weapon_R", [0], [0])
        .Clip;

    /// <summary>Rests on the rope and looks round.</summary>
    static Clip Hang() => New("Hang", 1.8f, true)
        .Shift("Root", [-48], [0, 2])
        .Turn("j_spine1", 4, 2).Turn("j_head", 9, 4)
        .Turn("j_r_shoulder", 126, 124).Turn("j_r_arm", -2, 0).Turn("j_l_shoulder", 76, 78).Turn("j_l_arm", 20, 18)
        .Turn("j_r_thigh", 36, 38).Turn("j_r_leg", -34, -38).Point("j_r_foot", -14, -12)
        .Turn("j_l_thigh", 82, 80).Turn("j_l_leg", -104, -100).Point("j_l_foot", 6, 4)
        .Stretch("Weapon_R", [0], [0])
        .Clip;

    /// <summary>
    /// The blow is felt at once: the spine goes from 0 to 24 in the first 0.1 second, and the rest
    /// of the 0.4 seconds is recovery. The head follows later and swings past, from 16 to -8,
    /// before it comes to rest. The first list of Stand moves the body back by 14 and returns it to
    /// 0, so the clip leaves no lasting offset when it ends. All last values are those that Idle
    /// begins with; if they differed, the body would have to make up the difference during the
    /// change to standing.
    /// </summary>
    static Clip Damaged() => New("Damaged", 0.4f)
        .Turn("j_spine1", 0, 24, 19, 8, -1).Turn("j_head", 0, 16, 4, -8, 1)
        .Turn("j_r_shoulder", 0, 66, 54, 24, -8).Turn("j_r_arm", 24, 44, 48, 40, 24).Point("Weapon_R", -38, 30, 20, -10, -38)
        .Turn("j_l_shoulder", 4, 86, 68, 30, 4).Turn("j_l_arm", 12, 34, 36, 30, 12)
        .Turn("j_r_thigh", -5, -26, -20, -10, -5).Turn("j_r_leg", -3, -10, -16, -14, -3).Point("j_r_foot", 0, -8, 0, 0, 0)
        .Turn("j_l_thigh", 10, 40, 28, 16, 10).Turn("j_l_leg", -8, -14, -20, -16, -8).Point("j_l_foot", 0, 34, 6, 0, 0)
        .Hair(0, 30, 6, -10, 0)
        .Stand([0, -14, -14, -8, 0], 0)
        .Clip;

    /// <summary>Falls on the back and stays there.</summary>
    static Clip Dead() => New("Dead", 0.9f)
        .Shift("Root", [0, -10, -22, -26, -26, -26, -26], [0, 8, -8, -44, -54, -49, -54])
        .Turn("Root", 0, 14, 46, 74, 80, 77, 80)
        .Turn("j_spine1", 0, 14, 6, -8, 0, -2, 0).Turn("j_head", 0, 14, -12, -18, 6, 0, 5)
        .Turn("j_r_shoulder", 0, 60, 80, 60, 10, 20, 12).Turn("j_r_arm", 24, 40, 40, 20, 4, 8, 6)
        .Point("Weapon_R", -38, 30, 60, 40, -6, 2, -4)
        .Turn("j_l_shoulder", 4, 70, 110, 130, 146, 138, 144).Turn("j_l_arm", 12, 30, 40, 30, 20, 24, 20)
        .Turn("j_r_thigh", -5, 10, 44, 50, 2, 10, 2).Turn("j_r_leg", -3, -20, -50, -40, -2, -10, -4)
        .Turn("j_l_thigh", 10, 24, 64, 76, 44, 50, 46).Turn("j_l_leg", -8, -20, -60, -84, -80, -84, -82)
        .Turn("j_r_foot", 0, 0, -20, -30, -10).Turn("j_l_foot", 0, 0, -10, -10, 0)
        .Hair(0, -10, -50, -60, 20, 0, 8)
        .Clip;

    /// <summary>From the back over the seat onto the feet.</summary>
    static Clip GetUp() => New("GetUp", 0.7f)
        .Shift("Root", [-26, -24, -18, -10, -4, 0, 0], [-54, -50, -46, -36, -16, -2, 0])
        .Turn("Root", 80, 70, 34, -6, -8, -2, 0)
        .Turn("j_spine1", 0, -30, -44, -30, -18, -4, -1).Turn("j_head", 5, -10, 10, 16, 10, 2, 1)
        .Turn("j_r_shoulder", 12, 40, 60, 40, 20, 0, -8).Turn("j_r_arm", 6, 20, 30, 40, 36, 30, 24)
        .Point("Weapon_R", -4, 0, -10, -30, -40, -40, -38)
        .Turn("j_l_shoulder", 144, 90, 20, -40, -20, 0, 4).Turn("j_l_arm", 20, 20, 20, 30, 24, 16, 12)
        .Turn("j_r_thigh", 2, 40, 80, 70, 34, 2, -5).Turn("j_r_leg", -4, -70, -116, -100, -50, -8, -3)
        .Point("j_r_foot", 70, 30, 0, 0, 0, 0, 0)
        .Turn("j_l_thigh", 46, 70, 90, 84, 44, 14, 10).Turn("j_l_leg", -82, -100, -110, -90, -44, -12, -8)
        .Point("j_l_foot", 40, 20, 0, 0, 0, 0, 0)
        .Hair(8, 20, -10, -20, 10, 4, 0)
        .Clip;

    /// <summary>Head first over the back, onto the feet.</summary>
    static Clip Roll() => New("Roll", 0.45f)
        .Shift("Root", [0], [-6, 9, 66, -30, -74, -74, -27, -2, 0]).Turn("Root", 0, -50, -110, -170, -235, -300, -345, -360, -360)
        .Turn("j_spine1", -20, -50, -70, -76, -74, -60, -34, -12, -1).Turn("j_head", -10, -40, -56, -60, -56, -34, -4, 4, 1)
        .Turn("j_r_shoulder", 20, 50, 70, 74, 70, 56, 30, 4, -8).Turn("j_r_arm", 40, 60, 70, 70, 70, 60, 44, 30, 24)
        .Turn("Weapon_R", -80, -100, -110, -110, -110, -100, -80, -60, -54)
        .Turn("j_l_shoulder", 30, 60, 80, 84, 80, 60, 34, 10, 4).Turn("j_l_arm", 40, 60, 70, 70, 70, 60, 40, 20, 12)
        .Turn("j_r_thigh", 30, 84, 110, 114, 110, 96, 56, 14, -5).Turn("j_r_leg", -50, -104, -124, -126, -122, -104, -60, -16, -3)
        .Turn("j_l_thigh", 50, 96, 118, 120, 118, 104, 64, 24, 10).Turn("j_l_leg", -70, -112, -128, -128, -126, -112, -66, -22, -8)
        .Hair(0, 20, 40, 50, 40, 20, -10, -6, 0)
        .Clip;

    /// <summary>
    /// Only breathing moves here, and the two spine bones share it: -26 - 6 and -28 - 4 both come
    /// to -32, so the chest shifts without the back leaning further. With the head at 24 or 22 the
    /// gaze stays 8 to 10 degrees below level. The left foot is flat, and the right one rests on
    /// its toes at -30, because that knee is folded by 106 to 110 degrees. HumanChores.Crouched has
    /// a pose of its own, so a change here doesn't reach the people who gather things.
    /// </summary>
    static Clip Crouch() => New("Crouch", 1.6f, true)
        .Turn("j_spine1", -26, -28).Turn("j_spine2", -6, -4).Turn("j_head", 24, 22)
        .Turn("j_r_shoulder", -20, -16).Turn("j_r_arm", 50, 54).Point("Weapon_R", -16, -12)
        .Turn("j_l_shoulder", 40, 44).Turn("j_l_arm", 50, 54)
        .Turn("j_r_thigh", 44, 46).Turn("j_r_leg", -106, -110).Point("j_r_foot", -30)
        .Turn("j_l_thigh", 84, 86).Turn("j_l_leg", -88, -91).Point("j_l_foot", 0)
        .Stand([0], 0)
        .Clip;

    /// <summary>
    /// The thighs stay between 14 and 84, so unlike in Walk, where they go back to -28, the legs
    /// don't swing behind the hips, and the knees are never bent by less than 60 degrees. That
    /// keeps the body low all the way round. The trunk nods once for each step and the head makes
    /// up for it: -30 + 26 and -27 + 23 both give -4. Once MoveRate falls below 0.25, HumanGraph
    /// leads back to Crouch, whose trunk and right arm start within a few degrees of the first
    /// values here.
    /// </summary>
    static Clip CrouchWalk() => New("CrouchWalk", 0.9f, true)
        .Turn("j_spine1", -30, -27, -30, -27).Turn("j_head", 26, 23, 26, 23)
        .Stride("j_*_thigh", 76, 64, 44, 24, 14, 40, 70, 84).Stride("j_*_leg", -60, -66, -66, -62, -66, -100, -108, -84)
        .StridePoint("j_*_foot", 8, 0, 0, -8, -30, -40, -20, 0)
        .Turn("j_r_shoulder", -20, -10, 0, -10).Turn("j_r_arm", 50).Point("Weapon_R", -14, -10, -14, -10)
        .Turn("j_l_shoulder", 44, 34, 24, 34).Turn("j_l_arm", 54)
        .Hair(4, 0, -4, 0)
        .Stand([0], 0)
        .Clip;

    /// <summary>On tiptoe over the edge, rowing with both arms.</summary>
    static Clip Unbalance() => New("Unbalance", 0.6f, true)
        .Turn("j_spine1", -16, -4, 8, -4).Turn("j_head", 8, 2, -8, 0)
        .Turn("j_r_shoulder", 60, 150, 240, 330).Turn("j_r_arm", 10).Point("Weapon_R", 30, 60, 90, 40)
        .Turn("j_l_shoulder", 250, 340, 430, 520).Turn("j_l_arm", 10)
        .Turn("j_r_thigh", -12, -6, 2, -6).Turn("j_r_leg", -4, -6, -10, -6).Point("j_r_foot", -20, -10, 0, -10)
        .Turn("j_l_thigh", 20, 30, 44, 30).Turn("j_l_leg", -30, -40, -50, -40).Point("j_l_foot", 0)
        .Hair(10, 0, -14, 0)
        .Stand([6, 2, -4, 2], 0)
        .Clip;

    /// <summary>Gathers strength, the weapon upright before the face.</summary>
    static Clip Charge() => New("Charge", 0.8f, true)
        .Turn("j_spine1", -6, -9).Turn("j_head", 4, 7)
        .Turn("j_r_shoulder", 50, 54).Turn("j_r_arm", 70, 72).Point("Weapon_R", 92, 88)
        .Turn("j_l_shoulder", 56, 60).Turn("j_l_arm", 62, 64)
        .Turn("j_r_thigh", -22, -24).Turn("j_r_leg", -14, -17).Point("j_r_foot", -10)
        .Turn("j_l_thigh", 34, 36).Turn("j_l_leg", -38, -42).Point("j_l_foot", 0)
        .Hair(10, 16, 8, 14)
        .Stand([0], 0)
        .Clip;

    /// <summary>Lands out of the air, onto the spot.</summary>
    static Clip FrameIn() => New("FrameIn", 0.5f)
        .Shift("Root", [0], [190, 120, 40, -22, -18, -6, 0])
        .Turn("j_spine1", -4, -4, -6, -30, -22, -8, -1).Turn("j_head", -4, -4, 0, 20, 14, 4, 1)
        .Turn("j_r_shoulder", -120, -124, -110, -50, -34, -16, -8).Turn("j_r_arm", -10, -8, 0, 20, 24, 24, 24)
        .Point("Weapon_R", 100, 96, 60, -10, -30, -36, -38)
        .Turn("j_l_shoulder", 130, 134, 110, 40, 24, 10, 4).Turn("j_l_arm", 20, 24, 20, 20, 18, 14, 12)
        .Turn("j_r_thigh", -14, -12, 0, 40, 30, 8, -5).Turn("j_r_leg", -34, -36, -30, -84, -64, -20, -3)
        .Turn("j_r_foot", 0, 0, 0, 40, 30, 10, 8)
        .Turn("j_l_thigh", 40, 42, 40, 70, 52, 20, 10).Turn("j_l_leg", -48, -50, -44, -84, -62, -24, -8)
        .Turn("j_l_foot", 0, 0, 0, 16, 12, 4, -2)
        .Hair(-40, -44, -40, 20, 10, 0, 0)
        .Clip;

    /// <summary>Leaps out of the picture.</summary>
    static Clip FrameOut() => New("FrameOut", 0.5f)
        .Shift("Root", [0], [0, -24, -28, 20, 120, 240, 380])
        .Turn("j_spine1", -1, -28, -32, -8, 2, 2, 2).Turn("j_head", 1, 18, 22, 6, 4, 4, 4)
        .Turn("j_r_shoulder", -8, -60, -70, -110, -126, -128, -128).Turn("j_r_arm", 24, 10, 6, -6, -10, -10, -10)
        .Point("Weapon_R", -38, -60, -70, -180, -240, -250, -250)
        .Turn("j_l_shoulder", 4, -30, -40, 80, 134, 140, 140).Turn("j_l_arm", 12, 20, 20, 26, 18, 16, 16)
        .Turn("j_r_thigh", -5, 40, 46, -8, -26, -28, -28).Turn("j_r_leg", -3, -84, -92, -30, -46, -52, -52)
        .Turn("j_r_foot", 8, 40, 44, -30, -20, -10, -10)
        .Turn("j_l_thigh", 10, 70, 76, 40, 60, 64, 64).Turn("j_l_leg", -8, -84, -90, -60, -84, -88, -88)
        .Turn("j_l_foot", -2, 16, 16, 0, 0, 0, 0)
        .Hair(0, 16, 20, -10, -20, -16, -16)
        .Clip;

    /// <summary>Waves, rising on tiptoe.</summary>
    static Clip Happy() => New("Happy", 1.2f)
        .Turn("j_spine1", -1, 4, 5, 4, 5, 3, -1).Turn("j_head", 1, -6, -8, -4, -8, -4, 1)
        .Turn("j_r_shoulder", -8, 96, 112, 100, 112, 60, -8).Turn("j_r_arm", 24, 50, 16, 56, 16, 40, 24).Point("Weapon_R", -38, -38, -38, -38, -38, -38, -38)
        .Turn("j_l_shoulder", 4, -14, -16, -14, -16, -8, 4).Turn("j_l_arm", 12, 30, 34, 30, 34, 20, 12)
        .Turn("j_r_thigh", -5, -6, -5, -6, -5).Turn("j_r_leg", -3, -4, -3, -4, -3).Point("j_r_foot", 0, -12, -2, -12, 0)
        .Turn("j_l_thigh", 10, 9, 10, 9, 10).Turn("j_l_leg", -8, -7, -8, -7, -8).Point("j_l_foot", 0, -12, -2, -12, 0)
        .Hair(0, 10, -6, 8, -6, 4, 0)
        .Stand([0], 0)
        .Clip;

    /// <summary>Starts back with both hands up.</summary>
    static Clip Surprise() => New("Surprise", 0.8f)
        .Turn("j_spine1", -1, 12, 10, 8, -1).Turn("j_head", 1, 8, 4, 0, 1)
        .Turn("j_r_shoulder", -8, 70, 66, 50, -8).Turn("j_r_arm", 24, 74, 70, 60, 24).Point("Weapon_R", -38)
        .Turn("j_l_shoulder", 4, 84, 80, 60, 4).Turn("j_l_arm", 12, 66, 62, 50, 12)
        .Turn("j_r_thigh", -5, -14, -12, -8, -5).Turn("j_r_leg", -3, -8, -8, -6, -3).Point("j_r_foot", 0)
        .Turn("j_l_thigh", 10, 20, 18, 12, 10).Turn("j_l_leg", -8, -14, -14, -10, -8).Point("j_l_foot", 0)
        .Hair(0, 20, 4, -6, 0)
        .Stand([0], 0)
        .Clip;

    /// <summary>Leans forward, fists at the sides.</summary>
    static Clip Angry() => New("Angry", 1)
        .Turn("j_spine1", -1, -16, -14, -16, -1).Turn("j_head", 1, 8, 4, 8, 1)
        .Turn("j_r_shoulder", -8, -40, -36, -40, -8).Turn("j_r_arm", 24, 70, 64, 70, 24).Point("Weapon_R", -38)
        .Turn("j_l_shoulder", 4, -30, -26, -30, 4).Turn("j_l_arm", 12, 60, 54, 60, 12)
        .Turn("j_r_thigh", -5, -12, -12, -12, -5).Turn("j_r_leg", -3, -2, -2, -2, -3).Point("j_r_foot", 0)
        .Turn("j_l_thigh", 10, 20, 20, 20, 10).Turn("j_l_leg", -8, -18, -18, -18, -8).Point("j_l_foot", 0)
        .Hair(0, -10, 4, -8, 0)
        .Stand([0], 0)
        .Clip;

    /// <summary>
    /// Face supplies breath, the sway of the head and the loop, so only arms and weapon are added.
    /// Its rows span the whole clip, so the length also sets the pace: FrontHappy, at 0.9 seconds,
    /// sways more than twice as fast as this. Seen from the front the arms mirror each other, hence
    /// the opposite signs, and each forearm undoes its shoulder (-5 + 5 = 0) and so hangs straight.
    /// Straight down would be 270; 256 lets the weapon lean 14 degrees away from the body, to the
    /// left of the picture, where the right hand is. FrontWave and FrontHappy hold it in the same
    /// way.
    /// </summary>
    static Clip FrontIdle() => Face("Idle", 2)
        .Turn("j_r_shoulder", -2, -5).Turn("j_r_arm", 2, 5).Turn("j_l_shoulder", 2, 5).Turn("j_l_arm", -2, -5).Point("Weapon_R", 256, 252)
        .Clip;

    /// <summary>Greets with the free hand.</summary>
    static Clip FrontWave() => Face("Wave", 1)
        .Turn("j_r_shoulder", -4, -7).Turn("j_r_arm", 4, 8).Point("Weapon_R", 256, 252)
        .Turn("j_l_shoulder", 112, 118, 112, 118).Turn("j_l_arm", 22, 62, 22, 62)
        .Clip;

    /// <summary>Sways with closed arms.</summary>
    static Clip FrontHappy() => Face("Happy", 0.9f)
        .Turn("j_spine1", 0, 5, 0, -5).Turn("j_r_shoulder", -14, -20).Turn("j_r_arm", 26, 34).Turn("j_l_shoulder", 14, 20).Turn("j_l_arm", -26, -34)
        .Point("Weapon_R", 256, 252)
        .Clip;

    /// <summary>Starts back with both hands up.</summary>
    internal static Clip FrontStart() => new Motion(HumanBody.FrontBones, "FrontStart", 0.7f)
        .Shift("Root", [0], [0, 26, 6, 0, 0, 0]).Turn("j_spine1", 0, 9, 8, 6, 3, 0).Turn("j_head", 2, 8, 6, 4, 2, 2)
        .Turn("j_r_shoulder", -2, -70, -64, -60, -30, -2).Turn("j_r_arm", 2, -60, -56, -50, -20, 2)
        .Turn("j_l_shoulder", 2, 70, 64, 60, 30, 2).Turn("j_l_arm", -2, 60, 56, 50, 20, -2)
        .Hair(-2, 14, -8, 4, 0, -2)
        .Clip;

    /// <summary>Hops twice, the hands up.</summary>
    internal static Clip FrontHop() => new Motion(HumanBody.FrontBones, "FrontHop", 0.9f)
        .Shift("Root", [0], [0, 34, 0, 0, 34, 0, 0]).Stretch("j_spine1", [1, 0.98f, 1.03f, 1.02f, 0.98f, 1.03f, 1], [1, 1.03f, 0.96f, 0.98f, 1.03f, 0.96f, 1])
        .Turn("j_r_shoulder", -2, -110, -100, -104, -112, -60, -2).Turn("j_r_arm", 2, -20, -30, -24, -20, -10, 2)
        .Turn("j_l_shoulder", 2, 110, 100, 104, 112, 60, 2).Turn("j_l_arm", -2, 20, 30, 24, 20, 10, -2)
        .Hair(-2, -10, 12, 4, -10, 12, -2)
        .Clip;

    /// <summary>Breathes, and leans the head from side to side. The game makes one leg longer, which is meant for the view from the side.</summary>
    static Motion Face(string name, float length) => new Motion(HumanBody.FrontBones, name, length, true)
        .Stretch("j_spine1", [1, 1.015f], [1, 0.985f]).Turn("j_head", 2, 0, -2, 0).Hair(-2, 3, 2, -3)
        .Stretch("j_r_thigh", [1], [1]).Stretch("j_l_thigh", [1], [1]);

    /// <summary>A tail, and half as much what hangs behind the head.</summary>
    internal static Motion Hair(this Motion motion, params float[] angles) =>
        motion.Turn("j_back_hair1", angles).Turn("j_twintail1", Array.ConvertAll(angles, angle => angle / 2));
}
