namespace Yarv.SampleWorld;

/// <summary>
/// Sound effects that skills, bullets and things of the world name. From <see cref="Slap"/> on they are the world's own; those before are
/// the game's. Numbers from 10,000,000 fall silent while a screen lies over the field.
/// </summary>
static class Cues
{
    public const string Steps = "SE101";
    public const string Swing = "se_10000015";
    public const string Cut = "se_10000029";
    public const string Blow = "se_10000031";
    public const string Breaking = "se_10000099";

    /// <summary>Something great is coming.</summary>
    public const string Gathering = "se_10000132";

    /// <summary>Under the hit of a great blow.</summary>
    public const string Slap = "se_10000301";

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
