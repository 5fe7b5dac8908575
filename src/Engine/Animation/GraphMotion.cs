namespace Engine;

/// <summary>A slot for a clip, and the parameter's value at which a blend shows it alone.</summary>
sealed class GraphMotion
{
    [Stored] readonly string slot = "";
    [Stored] readonly Clip? clip;
    [Stored] readonly float at;

    GraphMotion()
    {
    }

    public GraphMotion(string slot, Clip? clip, float at)
    {
        this.slot = slot;
        this.clip = clip;
        this.at = at;
    }

    public string Slot => slot;

    /// <summary>Plays where the table has none.</summary>
    public Clip? Clip => clip;

    public float At => at;
}
