using Engine;

namespace Yarv;

/// <summary>One stop in <see cref="TaxiStops"/>.</summary>
public sealed class TaxiStopRow : Component
{
    [Stored] public YarvParamButton Button;
    [Stored] public Label StopName;
    [Stored] public Label Place;
}
