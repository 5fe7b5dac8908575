/*
 * Compares an animator's parameter, looked up by the Crc32 of its name, with a fixed value.
 */
namespace Engine;

/// <summary>Whether a parameter lies above or below a value.</summary>
sealed class GraphCondition
{
    [Stored] readonly string parameter = "";
    [Stored] readonly float value;
    [Stored] readonly bool above;

    int id;

    GraphCondition()
    {
    }

    public GraphCondition(string parameter, float value, bool above)
    {
        this.parameter = parameter;
        this.value = value;
        this.above = above;
    }

    public int Parameter => id != 0 ? id : id = Crc32.Of(parameter);

    /// <summary>
    /// Both comparisons are strict: a parameter at exactly 0.5 is neither above nor below 0.5.
    /// </summary>
    public bool Holds(Animator animator) => above ? animator.Get(Parameter) > value : animator.Get(Parameter) < value;
}
