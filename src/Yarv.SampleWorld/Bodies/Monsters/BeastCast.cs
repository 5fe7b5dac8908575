using System.Collections.Generic;

namespace Yarv.SampleWorld;

/// <summary>What the parcel beasts do, by the methods of their kinds.</summary>
static class BeastCast
{
    /// <summary>Where the golem's arms hang, in the order of their slots.</summary>
    public static readonly string[] Shoulders = ["Root/j_breast/Arm0", "Root/j_breast/Arm1", "Root/j_breast/Arm2", "Root/j_breast/Arm3"];

    /// <summary>Where the star's bits float: whoever strikes at the star from either side reaches them.</summary>
    public static readonly string[] Orbit = ["Root/Bit0", "Root/Bit1", "Root/Bit2"];

    public const string Hand = "Root/j_arm_1/j_arm_2/j_hand";
    public const string Tail = "Root/j_tail1/j_tail2";

    const string Root = "Root";

    /// <summary>Of the golem's chest above his feet, in sizes of his own.</summary>
    const float ChestHeight = 1.2f;

    /// <summary>Of the dragon: it comes down eight steps further on, wherever in the hall it sets out.</summary>
    const float LeapSpeed = 13;

    /// <summary>Of the dragon, in seconds: shorter than a roll protects.</summary>
    const float HornTime = 0.05f;

    static readonly int Light = MonsterSkills.BulletOf(Beasts.Golem, 2);

    public static readonly IReadOnlyList<MonsterFigure> All =
    [
        new BeastMotions(Beasts.Golem, 0, -140, "", "+tell", "all y52 w1.08 h.92", Golem,
            new("EffectPoint", 0, -170), new(Shoulders[0], 76, -196), new(Shoulders[1], -76, -196), new(Shoulders[2], 62, -222), new(Shoulders[3], -62, -222)),
        new BeastMotions(Beasts.Arm, 50, 105, "", "hand w.1 h.1; hand_fist", "arm_1 h1.5; +fist", Arm),
        new BeastMotions(Beasts.UpperArm, 105, -50, "", "hand w.1 h.1; hand_fist", "arm_1 w1.5; +fist", Arm),
        new BeastMotions(Beasts.Dragon, 150, -220, "", "+tell", "all x20 r10; neck r14", Dragon, new FigureBone("EffectPoint", 0, -120))
        {
            Bowed = "all r8; neck r85; f_head r-50; b_head r-50",
        },
        new BeastMotions(Beasts.Bow, 0, 0, "", "", "all r20", static (beast, _) => beast.Stir(1)),
        new BeastMotions(Beasts.Ribbon, 0, 0, "", "", "all r20", static (beast, _) => beast.Stir(1)),
        new BeastMotions(Beasts.Star, 0, -150, "+hurt", "+tell", "all w1.2 h1.2 r36", Star,
            new("EffectPoint", 0, -150), new(Orbit[0], 58, -60), new(Orbit[1], -58, -60), new(Orbit[2], 0, -215)),
        new BeastMotions(Beasts.Bit, 0, 0, "+hurt", "+tell", "all w1.3 h1.3", Bit, new FigureBone("EffectPoint", 0, 0)),
        new BeastMotions(Beasts.Witch, 40, -96, "+hurt", "+tell", "all y-16 w1.1 h1.1", Witch),
        new BeastMotions(Beasts.Lantern, 40, -100, "+hurt", "+tell", "all x12 r14", Lantern, new FigureBone("EffectPoint", 0, -100)),
        new BeastMotions(Beasts.Wizard, 40, -70, "+hurt", "+tell", "all x16 r20", Wizard),
        new BeastMotions(Beasts.Bird, 90, 2, "+hurt", "+tell", "all x16 w1.1", Bird),
        new BeastMotions(Beasts.Jumper, 40, -70, "+hurt", "+tell", "all w1.1 h.9", Jumper),
    ];

    /// <summary>He shows how one seals, looks for his parcels by the light of his chest, and holds it out when he has delivered all that he had.</summary>
    static Timeline Golem(BeastMotions beast, int place) => place switch
    {
        0 => beast.Strike(beast.Stir(0.6f).Effect(0, Effects.WeakSpot, 0, 0, 2)).Effect(BeastMotions.Blow, Effects.Sealed, 0, 0.5f)
            .Hit(BeastMotions.Blow, 0.25f, 2.8f, 1.6f, 0, -1, shakes: true, bone: Root).Call(1.5f, "VisibleArm", false).Call(1.5f, "VisibleUpArm", false),
        1 => OpenChest(beast).Shoot(1.2f, 0, Light).Shoot(2.7f, 0, Light),
        2 => beast.Strike().Call(0.7f, "ShakeDisplay", (0.3f, 0.5f)).Effect(0.7f, Effects.Finale, 0, 2).Hit(BeastMotions.Blow, 0.2f, 16, 9, 0, 2, shakes: true),
        _ => OpenChest(beast).Call(0.1f, "HealBadStatus").Call(4.2f, "VisibleArm", false).Call(4.2f, "VisibleUpArm", false),
    };

    /// <summary>The only time that he can be hurt from the ground. Arms that he has lost come back meanwhile.</summary>
    static Timeline OpenChest(BeastMotions beast) => beast.Stir(4.3f)
        .Call(0.1f, "VisibleCoreObject", true).Effect(0.1f, Effects.SealHere, 0, ChestHeight).Call(4.1f, "VisibleCoreObject", false);

    /// <summary>Marks its target, flies over it, and comes down where the mark is then.</summary>
    static Timeline Arm(BeastMotions beast, int place)
    {
        var reach = beast.Stir(1.3f).Call(0, "ResetTransformPosition", false).Call(0.02f, "SetTargetMarker", Effects.WeakSpot)
            .Call(0.3f, "SetTargetMove").Call(0.6f, "SetTargetMove").Call(0.9f, "SetTargetMove").Call(1.2f, "StopTargetMarker");
        return beast.Strike(reach).Call(0.5f, "StopTargetMove").Hit(BeastMotions.Blow, 0.2f, 1.4f, 1.8f, 0, -0.6f, shakes: true, bone: Hand)
            .Call(1, "FinishTargetMarker").Call(1.5f, "ResetTransformPosition", true).Call(1.5f, "ReturnPosition");
    }

    /// <summary>
    /// When it has jumped over somebody, it lets a roll of tape run after him. Its horn also hits who stands in the midst of it, and isn't
    /// stopped any more once it comes down. Neither horn nor leap reaches farther than a roll at the red flash leads, be it quick or slow.
    /// </summary>
    static Timeline Dragon(BeastMotions beast, int place) => place switch
    {
        0 => beast.Bow(beast.Strike().Steady(0, 1).Call(0, "ChangeTargetDir")
            .Push(BeastMotions.Blow + HornTime, 9).Push(1, 0).Hit(BeastMotions.Blow, HornTime, 1.8f, 3, 0.8f, 0.8f)),
        1 => beast.Stir(1.2f, beast.Strike(beast.Stir(0.5f).Call(0, "ChangeTargetDir"))
                .Push(0.7f, LeapSpeed).Call(0.7f, "JumpStart", 15f).Call(1.3f, "JumpEnd").Push(1.35f, 0).Hit(1.3f, 0.1f, 2.6f, 2, 0, 0.8f, shakes: true))
            .Call(0.1f, "ChangeTargetDir").Shoot(0.7f, bullet: MonsterSkills.BulletOf(Beasts.Dragon, 2), ahead: 1, bone: ""),
        _ => beast.Strike().Call(0, "ChangeTargetDir").Call(0.1f, "ChangeHornSkin", true)
            .Hit(BeastMotions.Blow, HornTime, 1.8f, 4, 0.8f, 1).Call(1.5f, "ChangeHornSkin", false),
    };

    /// <summary>Its bits come back with a burst, which throws away whoever still stands there.</summary>
    static Timeline Star(BeastMotions beast, int place) => place switch
    {
        0 => beast.Strike().Call(0, "SetUpRandomTarget").Call(BeastMotions.Blow, "SendBitAction", 3),
        1 => beast.Strike().Call(0, "SetCoreColliderActive", false).Effect(0.7f, Effects.Finale, 0, 2).Hit(BeastMotions.Blow, 0.2f, 14, 9, 0, 2, shakes: true),
        _ => beast.Strike(beast.Stir(0.4f)).Call(BeastMotions.Blow, "PopChildBit").Effect(BeastMotions.Blow, Effects.Arrives, 0, 2)
            .Hit(BeastMotions.Blow, 0.2f, 6, 3, 0, 1, shakes: true),
    };

    /// <summary>Lets two stars go round it, farther and farther, from where its element begins.</summary>
    static Timeline Bit(BeastMotions beast, int place) => beast.Strike()
        .Shoot(BeastMotions.Blow, 60 * place, MonsterSkills.BulletOf(Beasts.Bit)).Shoot(BeastMotions.Blow, 60 * place + 180, MonsterSkills.BulletOf(Beasts.Bit));

    /// <summary>Takes a second to be over its target, and falls on it.</summary>
    static Timeline Jumper(BeastMotions beast, int place) => beast.Strike(beast.Stir(0.5f))
        .Call(0.1f, "SetPosition").Call(0.1f, "AddForce", 22f).Call(1.1f, "Landing").Hit(1.15f, 0.4f, 2.4f, 2.2f, 0, 0.6f, shakes: true);

    /// <summary>Once she has begun, nobody stops her: else a quick blade would never see her spells.</summary>
    static Timeline Witch(BeastMotions beast, int place) => place switch
    {
        0 => beast.Strike(beast.Stir(0.8f).Steady(0, 2.4f).Call(0.6f, "HyadesWarpAction").Effect(0.6f, Effects.Appears, 0, 0)).Hit(BeastMotions.Blow, 0.2f, 4, 3, 0, 1),
        1 => beast.Stir(1.4f).Steady(0, 1.4f).Call(0.7f, "HyadesSummon", Effects.Appears),
        _ => beast.Strike(beast.Stir(0.8f).Steady(0, 2.4f).Call(0.6f, "HyadesWarpCenterPoint").Effect(0.6f, Effects.Appears, 0, 0)).Hit(BeastMotions.Blow, 0.2f, 4, 3, 0, 1),
    };

    static Timeline Lantern(BeastMotions beast, int place) => place switch
    {
        0 => beast.Strike().Call(0, "SetActionTargetDirection").Shoot(BeastMotions.Blow, -15, MonsterSkills.BulletOf(Beasts.Lantern)),
        _ => beast.Stir(1.2f).Call(0.2f, "VisibleBackGroundEffect", false).Call(0.5f, "WarpPosition", 0).Call(0.9f, "VisibleBackGroundEffect", true),
    };

    /// <summary>Rises, flies a loop, and is somewhere else: a trick.</summary>
    static Timeline Wizard(BeastMotions beast, int place) => beast.Stir(0.9f, beast.Stir(1.3f).Call(0, "SetActionTargetDirection").Call(0, "SetFloatGroundRange", (2.5f, 0.6f)))
        .Call(0, "SetTurnAction", (true, 5f, 0f)).Hit(0.1f, 0.7f, 1.6f, 1.6f, 0, 0, bone: Root).Call(0.8f, "SetTurnAction", (false, 0f, 0f)).Call(0.85f, "ResetFloatGroundRange")
        .Effect(0.86f, Effects.Appears, 0, 0).Vanish(0.87f, 4);

    /// <summary>Pecks as far as its neck reaches, and draws back into its hole.</summary>
    static Timeline Bird(BeastMotions beast, int place)
    {
        if (place == 1)
            return beast.Stir(1.4f).Call(0.7f, "AllHoleShot", (MonsterSkills.BulletOf(Beasts.Bird, 2), 0, 1f, 0f));
        var start = beast.Stir(0.1f, beast.Stir(0.7f).Call(0, "TargetNeckSearch", true))
            .Push(0, 8).Call(0, "SetAttackTargetPosition").Hit(0.05f, 1.1f, 1.6f, 1.4f, 0, 0, bone: Root);
        var peck = beast.Until(0.1f, 11, start).Call(0, "CheckNeckLongerFinish");
        return beast.Stir(0.2f, beast.Until(0.1f, 30, peck).Push(0, 8).Call(0, "BackHoleHome")).Push(0, 0).Call(0, "TargetPositionNull");
    }
}
