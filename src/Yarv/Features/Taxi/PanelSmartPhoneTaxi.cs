using System;
using Engine;

namespace Yarv;

/// <summary>Calls a taxi.</summary>
public sealed class PanelSmartPhoneTaxi : PanelSmartPhoneBase
{
    [Stored] public TaxiStops Stops;

    public override void Setup(PanelSmartPhone? panel, Transform? root, Action? onComplete)
    {
        Setup(panel, root);
        Stops.Open();
        onComplete?.Invoke();
    }
}
