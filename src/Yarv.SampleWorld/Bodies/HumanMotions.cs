using System.Collections.Generic;
using Engine;

namespace Yarv.SampleWorld;

/// <summary>How people stand, move and fight. A weapon points forward at 0 degrees, and up at 90.</summary>
public static class HumanMotions
{
    public static IReadOnlyList<Clip> All { get; } =
    [
        Idle(), Walk(), Run(), JumpRise(), JumpFall(), Climb(), Attack(), Damaged(), Dead(),
    ];

    /// <summary>For people who face the viewer.</summary>
    public static IReadOnlyList<Clip> Front { get; } = [FrontIdle(), FrontWave()];

    static Motion New(string name, float length, bool loops = false) => new(HumanBody.SideBones, name, length, loops);

    static Clip Idle() => New("Idle", 1.8f, true)
        .Turn("j_spine1", -1, -3).Turn("j_spine2", 0, 2).Turn("j_head", 1, -1)
        .Turn("j_r_shoulder", -8, -4).Turn("j_r_arm", 24, 30).Point("Weapon_R", -38, -34)
        .Turn("j_l_shoulder", 4, 8).Turn("j_l_arm", 12, 18)
        .Turn("j_r_thigh", -5, -7).Turn("j_r_leg", -3, -7).Point("j_r_foot", 0)
        .Turn("j_l_thigh", 10, 13).Turn("j_l_leg", -8, -13).Point("j_l_foot", 0)
        .Stand([0], 0)
        .Clip;

    static Clip Walk() => New("Walk", 0.8f, true)
        .Turn("j_spine1", -4, -3, -4, -5, -4, -3, -4, -5).Turn("j_head", 3, 2, 3, 4, 3, 2, 3, 4)
        .Stride("j_*_thigh", 30, 18, 0, -16, -28, -8, 22, 36)
        .Stride("j_*_leg", -6, -16, -8, -6, -20, -56, -58, -24)
        .StridePoint("j_*_foot", 18, 0, 0, 0, -34, -56, -24, 8)
        .Turn("j_r_shoulder", -24, -18, -4, 10, 16, 10, -4, -18).Turn("j_r_arm", 16, 16, 20, 26, 30, 26, 20, 16)
        .Turn("j_l_shoulder", 34, 24, 0, -24, -34, -24, 0, 24).Turn("j_l_arm", 36, 28, 18, 12, 10, 12, 18, 28)
        .Point("Weapon_R", -30, -28, -26, -28, -30, -28, -26, -28)
        .Turn("j_r_skirt1", 3, 0, -3, 0, 3, 0, -3, 0).Stretch("j_r_skirt1", [1.1f, 1, 1.1f, 1], [1])
        .Turn("j_back_hair1", 4, 0, -4, 0, 4, 0, -4, 0)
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
        .Turn("j_back_hair1", -24, -14, -20, -30, -24, -14, -20, -30).Turn("j_back_hair2", -26, -34, -22, -14, -26, -34, -22, -14)
        .Turn("j_back_hair3", -10, -24, -30, -16, -10, -24, -30, -16)
        .Stand([4], 0, 0, 4, 13, 0, 0, 4, 13)
        .Clip;

    static Clip JumpRise() => New("JumpRise", 0.3f)
        .Turn("j_spine1", -16, -4, 2, 2).Turn("j_head", 8, 4, 4, 4)
        .Turn("j_r_shoulder", -50, -96, -124, -128).Turn("j_r_arm", 10, -6, -10, -10).Point("Weapon_R", -60, -150, -232, -250)
        .Turn("j_l_shoulder", -20, 90, 136, 140).Turn("j_l_arm", 20, 30, 20, 16)
        .Turn("j_r_thigh", 30, -10, -26, -28).Turn("j_r_leg", -70, -30, -46, -52).Point("j_r_foot", -10, -60, -84, -88)
        .Turn("j_l_thigh", 40, 44, 62, 64).Turn("j_l_leg", -80, -60, -84, -88).Point("j_l_foot", -10, -30, -24, -24)
        .Turn("j_back_hair1", 0, 16, 22, 20).Turn("j_back_hair2", 0, 14, 20, 18)
        .Clip;

    static Clip JumpFall() => New("JumpFall", 0.4f, true)
        .Turn("j_spine1", -7, -4).Turn("j_head", -2, -4)
        .Turn("j_r_shoulder", -122, -134, -120, -136).Turn("j_r_arm", -16, -8).Point("Weapon_R", 96, 104)
        .Turn("j_l_shoulder", 126, 138, 124, 140).Turn("j_l_arm", 18, 26)
        .Turn("j_r_thigh", -18, -12).Turn("j_r_leg", -30, -38).Point("j_r_foot", -50, -44)
        .Turn("j_l_thigh", 36, 42).Turn("j_l_leg", -44, -52).Point("j_l_foot", -16, -10)
        .Stretch("j_r_skirt1", [1.34f, 1.24f], [0.84f, 0.88f])
        .Turn("j_back_hair1", -46, -38).Turn("j_back_hair2", -40, -50).Turn("j_back_hair3", -20, -34)
        .Clip;

    /// <summary>Up a rope that hangs where the person stands. The weapon is put away.</summary>
    static Clip Climb() => New("Climb", 0.7f, true)
        .Shift("Root", [-48], [0, 5, 0, 5])
        .Turn("j_spine1", 5, 2, 5, 2).Turn("j_head", 9, 6, 9, 6)
        .Stride("j_*_shoulder", 126, 116, 74, 100).Stride("j_*_arm", -2, 4, 22, 8)
        .Stride("j_*_thigh", 34, 52, 84, 58).Stride("j_*_leg", -30, -62, -104, -66).StridePoint("j_*_foot", -14, -8, 6, -6)
        .Stretch("Weapon_R", [0], [0])
        .Clip;

    /// <summary>Lifts the weapon, cuts between 0.1 and 0.2 s, and comes back to rest.</summary>
    static Clip Attack() => New("Attack", 0.5f)
        .Turn("j_spine1", 6, 12, -4, -18, -21, -20, -19, -16, -12, -6, -1).Turn("j_head", -4, -8, 2, 15, 18, 17, 16, 13, 9, 4, 1)
        .Turn("j_r_shoulder", -90, -150, -224, -272, -288, -294, -298, -306, -324, -350, -368)
        .Turn("j_r_arm", 0, -20, 6, 2, 0, 2, 4, 8, 14, 20, 24)
        .Point("Weapon_R", 210, 172, 92, 14, -14, -22, -26, -28, -30, -34, -38)
        .Turn("j_l_shoulder", 40, 54, 10, -44, -60, -60, -56, -46, -30, -10, 4).Turn("j_l_arm", 50, 60, 50, 40, 36, 36, 34, 30, 24, 18, 12)
        .Turn("j_r_thigh", -10, -16, -26, -38, -42, -42, -40, -34, -22, -10, -5)
        .Turn("j_r_leg", -6, -4, -6, -10, -10, -10, -10, -10, -8, -5, -3).Point("j_r_foot", 0, 0, -10, -26, -30, -30, -28, -18, -4, 0, 0)
        .Turn("j_l_thigh", 20, 40, 56, 54, 54, 54, 52, 46, 34, 20, 10).Turn("j_l_leg", -20, -44, -46, -52, -54, -54, -52, -46, -32, -18, -8)
        .Point("j_l_foot", 0, 14, 12, 0, 0, 0, 0, 0, 0, 0, 0)
        .Stretch("j_r_skirt1", [1, 1.1f, 1.3f, 1.3f, 1.1f, 1], [1])
        .Turn("j_back_hair1", 0, 8, -20, -30, -10, 8, 4, 0)
        .Stand([-4, -8, 8, 20, 23, 23, 22, 19, 12, 5, 0], 0)
        .Clip;

    static Clip Damaged() => New("Damaged", 0.4f)
        .Turn("j_spine1", 0, 24, 19, 8, -1).Turn("j_head", 0, 16, 4, -8, 1)
        .Turn("j_r_shoulder", 0, 66, 54, 24, -8).Turn("j_r_arm", 24, 44, 48, 40, 24).Point("Weapon_R", -38, 30, 20, -10, -38)
        .Turn("j_l_shoulder", 4, 86, 68, 30, 4).Turn("j_l_arm", 12, 34, 36, 30, 12)
        .Turn("j_r_thigh", -5, -26, -20, -10, -5).Turn("j_r_leg", -3, -10, -16, -14, -3).Point("j_r_foot", 0, -8, 0, 0, 0)
        .Turn("j_l_thigh", 10, 40, 28, 16, 10).Turn("j_l_leg", -8, -14, -20, -16, -8).Point("j_l_foot", 0, 34, 6, 0, 0)
        .Turn("j_back_hair1", 0, 30, 6, -10, 0)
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
        .Turn("j_back_hair1", 0, -10, -50, -60, 20, 0, 8)
        .Clip;

    static Clip FrontIdle() => Face("Idle", 2)
        .Turn("j_r_shoulder", -2, -5).Turn("j_r_arm", 2, 5).Turn("j_l_shoulder", 2, 5).Turn("j_l_arm", -2, -5).Point("Weapon_R", 256, 252)
        .Clip;

    /// <summary>Greets with the free hand.</summary>
    static Clip FrontWave() => Face("Wave", 1)
        .Turn("j_r_shoulder", -4, -7).Turn("j_r_arm", 4, 8).Point("Weapon_R", 256, 252)
        .Turn("j_l_shoulder", 112, 118, 112, 118).Turn("j_l_arm", 22, 62, 22, 62)
        .Clip;

    /// <summary>Breathes, and leans the head from side to side.</summary>
    static Motion Face(string name, float length) => new Motion(HumanBody.FrontBones, name, length, true)
        .Stretch("j_spine1", [1, 1.015f], [1, 0.985f]).Turn("j_head", 2, 0, -2, 0).Turn("j_back_hair1", -2, 3, 2, -3);
}
