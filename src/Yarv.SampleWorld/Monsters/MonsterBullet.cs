namespace Yarv.SampleWorld;

/// <summary>What a monster's skill shoots.</summary>
/// <param name="Speed">In hundredths of a unit per second.</param>
/// <param name="Life">In milliseconds.</param>
/// <param name="Size">Of the box that hits, in units.</param>
sealed record MonsterBullet(int Speed, int Life, string Sound, string Picture, float Size = 0.6f)
{
    public int Gravity { get; init; }

    /// <summary>A ray of light, which walls don't stop. Its picture ends at its head.</summary>
    public bool IsBeam { get; init; }
}
