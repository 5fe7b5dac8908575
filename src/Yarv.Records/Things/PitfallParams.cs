/*
 * Passes one float after the base fields, by the same call for reading and writing.
 */
namespace Yarv;

public sealed class PitfallParams : PlacementObjectParams
{
    /// <summary>Seconds for which it holds.</summary>
    public float FallTime;

    protected internal override void Pass(ParamLists lists)
    {
        base.Pass(lists);
        lists.Next(ref FallTime);
    }
}
