using System.Collections;
using Engine;
using Yarv;

namespace Vistrel.Actions.YarvEvent;

/// <summary>The player knows a province from now on.</summary>
public sealed class AddArrivalProvince : EventFlow
{
    [Stored] public int ProvinceId;

    protected override bool CanBeSkipped => false;

    protected override IEnumerator Play() => EventManager.AddArrivalProvince(ProvinceId);
}
