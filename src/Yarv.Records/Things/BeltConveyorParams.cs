/*
 * Describes a placed conveyor belt by its speed and direction.
 */
namespace Yarv;

public sealed class BeltConveyorParams : PlacementObjectParams
{
    /// <summary>In units a second.</summary>
    public float Speed = 1;

    public bool IsToLeft;

    protected internal override void Pass(ParamLists lists)
    {
        // The base's parameters take the first places, so this call must stay ahead of the belt's
        // own.
        base.Pass(lists);
        lists.Next(ref Speed).Next(ref IsToLeft);
    }
}
