namespace Yarv;

/// <summary>What each thing is told that does something.</summary>
public class PlacementObjectParams : BaseEventParams
{
    public PlacementObjectState State;

    protected internal override void Pass(ParamLists lists) => lists.Next(ref State).SkipFlag();
}
