using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>Effects by name, as <see cref="Cues"/> are for sounds. Rows, timelines and talks hold their numbers.</summary>
public static class Effects
{
    // Moving.
    public const int StepDust = 2;
    public const int JumpDust = 11;
    public const int RollDust = 12;
    public const int LandingDust = 234;

    // Coming and going.
    public const int Appears = 42;
    public const int Vanishes = 10;
    public const int CharacterComes = 52;
    public const int CharacterLeaves = 53;

    /// <summary>Turns over whoever is still being loaded.</summary>
    public const int Loading = 3000;

    // Hits.
    public const int Hit = 3;
    public const int Guarded = 213;
    public const int KillerHit = 1046;

    // Charged skills, and the armour that holds until they are ready.
    public const int Gathering = 616;
    public const int Circle = 793;
    public const int Released = 617;
    public const int ArmourHolds = 670;
    public const int ArmourBreaks = 618;

    // Blows and shots.
    public const int SlashDown = 4001;
    public const int SlashUp = 4002;
    public const int GreatSlash = 4003;
    public const int Shot = 4020;

    /// <summary>A great ball bursts, or is opened at last.</summary>
    public const int Finale = 4004;
    public const int Shower = 4005;

    // About monsters.
    public const int Burning = 4006;
    public const int Barrier = 4007;
    public const int Anger = 1008;
    public const int Stunned = 2002;
    public const int WeakSpot = 535;
    public const int OpenCore = 167;
    public const int Rare = 209;
    public const int Noticed = 1026;
    public const int LampBeam = 1062;
    public const int LampSpot = 1064;

    /// <summary>The postman's chest while one may sign there, and what his own seal leaves.</summary>
    public const int SealHere = 4013;
    public const int Sealed = 4014;

    // What comes with pieces of equipment.
    public const int Leaves = 4008;
    public const int Scraps = 4009;
    public const int Wake = 4010;
    public const int Gust = 4011;
    public const int Praise = 4012;

    // What becomes of a character.
    public const int Healed = 1001;
    public const int HealTrail = 1002;
    public const int SpHealTrail = 1003;
    public const int SpHealed = 1004;
    public const int Fallen = 1010;
    public const int Revived = 1011;
    public const int Strengthened = 1038;
    public const int Weakened = 1039;
    public const int RankFalls = 652;

    // Enchants, for as long as they last.
    public const int InkClouds = 2001;
    public const int Sparks = 2003;
    public const int Drops = 2004;
    public const int Stars = 2005;
    public const int Swirls = 2006;
    public const int Blobs = 2007;

    // Rewards and screens.
    public const int Arrives = 1007;
    public const int NewAbility = 261;
    public const int Caught = 271;
    public const int RewardOpens = 664;
    public const int Dressed = 1012;
    public const int CursorPops = 1020;

    // Things.
    public const int Splinters = 116;
    public const int Smoke = 124;

    // Feelings, over a head.
    public const int QuestionMark = 435;
    public const int ExclamationMark = 436;
    public const int SmallSweat = 437;
    public const int BigSweat = 438;
    public const int AngerMark = 439;
    public const int Note = 440;
    public const int Sleep = 441;
    public const int LightBulb = 442;
    public const int Glint = 443;
    public const int Sparkle = 444;
    public const int Surprise = 445;
    public const int Heart = 446;

    public static int HitOf(ElementType element) => 1052 + (int)element;

    /// <summary>Of an element to which the target is weak.</summary>
    public static int StrongHitOf(ElementType element) => 1047 + (int)element;
}
