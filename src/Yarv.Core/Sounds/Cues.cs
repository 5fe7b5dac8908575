/*
 * Names effects for SoundManager's Load and PlayOnce, which look a cue up by its text alone. The
 * text also decides what mutes it: unless the caller passes a group of its own, SoundGroup.GetId
 * splits the name at the underscores and reads the second part as a number. From 10,000,000 up to
 * 19,999,999 that gives Battle, other numbers give OutGame, and a name without such a part gives
 * Default. The headings below only sort the names by use, so a cue's group has to be read from its
 * number.
 */
namespace Yarv;

/// <summary>Sound effects by name. Numbers from 10,000,000 fall silent while a screen lies over the field.</summary>
public static class Cues
{
    // Buttons, also of the title.
    public const string Click = "se_00000001";
    /// <summary>
    /// With Click and Cancel one of the effects in SoundManager's preset bank, so it can sound
    /// before anything was downloaded. Load then ignores the target and group it is given.
    /// </summary>
    public const string Decide = "se_00000005";
    /// <summary>
    /// Also reached through the alias SE_CANCEL and through PlaySystemSE.
    /// </summary>
    public const string Cancel = "se_00000006";

    // Screens.
    public const string MessageSent = "se_00000003";
    public const string PhoneLights = "se_00000022";
    public const string PhoneRings = "se_00000021";
    public const string Unfolding = "se_00000042";
    public const string RowSlides = "se_00000044";
    /// <summary>
    /// Number 10,000,022 puts this in the Battle group although it belongs to a screen, while
    /// LogoFlashes with number 53 is in OutGame.
    /// </summary>
    public const string LogoSlides = "se_10000022";
    public const string LogoFlashes = "se_00000053";
    public const string Line = "se_00000047";
    public const string HerPencil = "se_00000054";
    public const string HisPencil = "se_00000055";
    public const string CursorPops = "se_10000129";
    /// <summary>
    /// In the Battle group like CursorPops, so muting that group silences it too unless the caller
    /// passes another group.
    /// </summary>
    public const string Accepted = "se_10000076";

    // Points, coins and rewards.
    public const string CoinHops = "se_00000016";
    public const string CoinCaught = "se_10000006";
    public const string Paid = "se_00000062";
    public const string OneMore = "se_00000017";
    public const string PointsCount = "se_00000018";
    public const string Tick = "se_00000045";
    public const string Total = "se_00000138";
    public const string ItemGot = "se_00000041";
    public const string Reward = "se_00000063";
    public const string PointGoal = "se_00000049";
    public const string Friend = "se_00000050";
    public const string Ability = "se_00000059";
    public const string Dressed = "se_00000019";
    /// <summary>
    /// The leading zeros count for nothing: 00010105 is read as 10,105, far below the battle's
    /// range, so this is OutGame.
    /// </summary>
    public const string NodeGrows = "se_00010105";
    public const string LevelUp = "se_10000128";
    public const string LimitRises = "se_00000141";
    public const string Collected = "se_10000005";
    public const string TicketShows = "se_00000028";
    public const string CardTurns = "se_00000030";
    public const string RecipeShines = "se_00000035";
    /// <summary>
    /// Only the part between the underscores is read, here 10,201. The ending _2 makes it another
    /// cue but leaves the group alone.
    /// </summary>
    public const string BreaksOut = "se_00010201_2";
    public const string LastSeconds = "se_00000130";
    public const string Go = "se_00000132";
    public const string BelowTheBest = "se_10000040";

    // Capsules and their machines.
    public const string CoinInserted = "se_00000031";
    public const string CrankTurns = "se_00000029";
    public const string DrumTurns = "se_00000139";
    public const string BallFalls = "se_00000140";
    public const string CapsuleLights = "se_00000052";
    public const string CapsuleBreaks = "se_00000056";
    public const string Bursts = "se_00000043";
    public const string CapsuleLands = "se_00010107";
    /// <summary>
    /// A cue of its own beside CapsuleLands; both read as 10,107 and so share the OutGame group.
    /// </summary>
    public const string HeavyCapsuleLands = "se_00010107_2";
    public const string CharacterLands = "se_10000090";

    // People and things of the fields.
    public const string Steps = "SE101";
    /// <summary>
    /// GetStepSeName returns this for sound type 2. Its number puts it in OutGame, whereas Steps
    /// has no underscore and falls to Default, so a group's volume can affect one kind of step and
    /// not the other.
    /// </summary>
    public const string SoftSteps = "se_00000048";
    /// <summary>
    /// Without an underscore there is no number to read, so GetId returns Default, as for Steps,
    /// Leaves and BoxLands.
    /// </summary>
    public const string Jump = "SE105";
    public const string Leaves = "SE116";
    public const string BoxLands = "SE202";
    public const string BoxOpens = "se_00000024";
    public const string Trampoline = "se_10000057";
    public const string Wading = "se_10000096";
    public const string Reel = "se_10000133";
    public const string KeyTurns = "se_10000135";
    public const string GoodNews = "se_10000136";
    public const string News = "se_10000137";
    public const string BadNews = "se_10000138";

    // Fights.
    public const string Swing = "se_10000015";
    public const string Cut = "se_10000029";
    public const string Blow = "se_10000031";
    public const string ArrowSticks = "se_10000098";
    public const string MagicHits = "se_10000032";
    public const string Guarded = "se_10000035";
    public const string Hurts = "se_10000134";
    public const string PlayerHit = "se_10000044";
    /// <summary>
    /// Number 106 makes this OutGame in the midst of the fights, as with EnemyUnfolds and Noticed.
    /// Muting only the Battle group doesn't reach these three.
    /// </summary>
    public const string ArmourBreaks = "se_00000106";
    public const string Breaking = "se_10000099";
    public const string Gathering = "se_10000132";
    public const string Vanishes = "se_10000042";
    public const string Felled = "se_10000011";
    public const string EnemyUnfolds = "se_00000136";
    public const string Noticed = "se_00000117";
    public const string Healed = "se_10000126";
    public const string CircleAppears = "se_10000089";

    // What skills, bullets and things of the world name.

    /// <summary>Under the hit of a great blow.</summary>
    public const string Slap = "se_10000301";

    /// <summary>
    /// Read as 10,000,302 and so in the Battle group, like its neighbours up to Drum.
    /// </summary>
    public const string Bowstring = "se_10000302";
    public const string Wand = "se_10000303";
    public const string Staple = "se_10000304";
    public const string Splash = "se_10000305";

    /// <summary>Balls of paper, and what else monsters throw.</summary>
    public const string Toss = "se_10000306";

    /// <summary>A shot ends at a wall.</summary>
    public const string Patter = "se_10000307";

    // Monsters draw back before they strike. Each sounds like what it is made of.
    public const string Rattle = "se_10000311";
    public const string Bristles = "se_10000312";
    public const string Squeak = "se_10000313";
    public const string Stretch = "se_10000314";
    public const string Peel = "se_10000315";
    public const string Fold = "se_10000316";
    public const string Unroll = "se_10000317";
    public const string Gurgle = "se_10000318";
    public const string Crank = "se_10000319";
    public const string Rub = "se_10000320";
    public const string Creak = "se_10000321";
    public const string Crackle = "se_10000322";
    public const string Roar = "se_10000323";

    // The taxi and the bus: a stroke of the tail, and what they say while they wait.
    public const string Fin = "se_10000331";
    public const string Dolphin = "se_10000332";
    public const string Fluke = "se_10000333";
    public const string Whale = "se_10000334";

    /// <summary>The festival's.</summary>
    public const string Drum = "se_10000341";
}
