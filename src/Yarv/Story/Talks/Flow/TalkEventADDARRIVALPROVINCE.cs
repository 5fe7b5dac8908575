namespace Yarv;

/// <summary>The player knows a province from now on. Nobody waits for the server.</summary>
public sealed class TalkEventADDARRIVALPROVINCE : TalkStep
{
    int provinceId;

    protected override void Setup(TalkLine line) => provinceId = line.Int(TalkLine.Value);

    protected override void Do() => EventManager.I.Run(EventManager.AddArrivalProvince(provinceId));
}
