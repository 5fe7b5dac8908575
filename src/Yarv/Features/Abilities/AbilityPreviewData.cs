namespace Yarv;

/// <summary>How far an ability has come, and how far the player knows.</summary>
/// <param name="prevLevel">0 if the player hasn't seen the ability yet.</param>
public sealed class AbilityPreviewData(int id, int level, int prevLevel)
{
    public int Id { get; set; } = id;

    public int Level { get; set; } = level;

    public int PrevLevel { get; set; } = prevLevel;

    /// <summary>No level ever sinks.</summary>
    public void Add(int level, int prevLevel) => (Level, PrevLevel) = (System.Math.Max(Level, level), System.Math.Max(PrevLevel, prevLevel));
}
