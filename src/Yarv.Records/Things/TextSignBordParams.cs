namespace Yarv;

public sealed class TextSignBordParams : PlacementObjectParams
{
    public string Text = "";

    /// <summary>It also tells how far it is to the next district.</summary>
    public bool ShowsDistance;

    protected internal override void Pass(ParamLists lists)
    {
        base.Pass(lists);
        lists.Next(ref Text).Next(ref ShowsDistance);
    }
}
