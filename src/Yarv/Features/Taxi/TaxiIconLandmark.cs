/*
 * Keeps whether the player can ride to the stop, which decides both the name shown and whether a
 * tap leads to an offer.
 */
using System.Collections;
using Engine;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>A stop. Who hasn't been there doesn't learn its name.</summary>
public class TaxiIconLandmark : TaxiIconBase
{
    [Stored] public Label NameLabel;

    bool isAvailable;

    /// <summary>
    /// False before SetupRoutine has set Master, and for a landmark with a negative FastTravelId.
    /// </summary>
    public bool IsAvailableFastTravel => isAvailable && Master is { FastTravelId: >= 0 };

    public override IEnumerator SetupRoutine(PanelSmartPhoneTaxi owner, Transform target, Camera camera, MasterLandmark landmark, bool isAvailable)
    {
        this.isAvailable = isAvailable;
        NameLabel.Text = isAvailable ? landmark.Name : "？？？";
        return base.SetupRoutine(owner, target, camera, landmark, isAvailable);
    }
}
