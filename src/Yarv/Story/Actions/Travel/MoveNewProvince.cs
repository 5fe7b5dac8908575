using System.Collections;
using Engine;
using Yarv;

namespace Vistrel.Actions.YarvEvent;

/// <summary>Brings the player to a province that he hasn't seen yet.</summary>
public sealed class MoveNewProvince : EventFlow
{
    [Stored] public int TravelId;
    [Stored] public int ProvinceId;

    protected override bool CanBeSkipped => false;

    protected override IEnumerator Play() => EventManager.MoveNextProvince(TravelId, ProvinceId);
}
