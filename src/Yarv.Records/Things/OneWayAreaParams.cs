namespace Yarv;

public sealed class OneWayAreaParams : PlacementObjectParams
{
    /// <summary>As near as that, the wall follows the player's character up and down.</summary>
    public float ChaserDistance = 8;

    /// <summary>People pass to the left; otherwise to the right.</summary>
    public bool IsToLeft;

    protected internal override void Pass(ParamLists lists)
    {
        base.Pass(lists);
        lists.Next(ref ChaserDistance).Next(ref IsToLeft);
    }
}
