using System.Collections.Generic;
using System.Linq;
using Dravik;
using Engine;
using Yarv.MMO;
using Yarv.Network;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>The stops that the player has found, on his phone. A touch on one calls a taxi that goes there.</summary>
public sealed class TaxiStops : BehaviourBase
{
    /// <summary>Copied for each stop.</summary>
    [Stored] public TaxiStopRow Row;

    /// <summary>Tells how stops are found.</summary>
    [Stored] public SceneObject NoneText;

    readonly List<TaxiStopRow> rows = [];

    /// <summary>Shows what is known, and then what the server knows.</summary>
    public void Open()
    {
        Object.Active = true;
        Fill();
        GlobalDataManager.I.UpdateAvailableFastTravelIds(true, () =>
        {
            if (this != null)
                Fill();
        });
    }

    void Fill()
    {
        var open = GlobalDataManager.I.AvailableFastTravelIds.Values.SelectMany(static ids => ids).ToHashSet();
        var stops = MasterDataManager.I.MasterFastTravels.Values.Where(stop => open.Contains(stop.Id))
            .OrderBy(static stop => stop.ProvinceId).ThenByDescending(static stop => stop.DisplayOrder).ToList();
        NoneText.Active = stops.Count == 0;
        while (rows.Count < stops.Count)
            rows.Add(Instantiate(Row, Row.Transform.Parent));
        for (var i = 0; i < rows.Count; i++)
        {
            rows[i].Object.Active = i < stops.Count;
            if (i < stops.Count)
                Show(rows[i], stops[i]);
        }
    }

    void Show(TaxiStopRow row, MasterFastTravel stop)
    {
        row.StopName.Text = stop.Name;
        row.Place.Text = MasterDataManager.I.MasterZones.Get(stop.ZoneId)?.Name ?? "";
        row.Button.IntParam = stop.Id;
        row.Button.OnClickIntParam = Confirm;
    }

    void Confirm(int stopId) => UIManager.I.OpenDialog(
        $"{MasterDataManager.I.MasterFastTravels.Get(stopId)!.Name}まで\n乗りますか？", DialogType.YesCancel, () => Call(stopId));

    /// <summary>The phone goes away first, or it would lie over the taxi.</summary>
    void Call(int stopId)
    {
        if (this == null || Get<PanelSmartPhone>(Scope.Parents) is not { } phone)
            return;
        phone.OnCompleteClose += Ride;
        phone.AllClose();

        void Ride()
        {
            phone.OnCompleteClose -= Ride;
            MmoManager.I.FastTravelTaxi(stopId, FastTravelEventType.Taxi);
        }
    }
}
