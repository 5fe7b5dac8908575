using System.Collections;
using Engine;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>A stop with a picture of its own, which shows also before it was found.</summary>
public sealed class TaxiIconOasis : TaxiIconLandmark
{
    [Stored] public LoadAsyncImage Icon;

    public override IEnumerator SetupRoutine(PanelSmartPhoneTaxi owner, Transform target, Camera camera, MasterLandmark landmark, bool isAvailable)
    {
        var picture = Icon.LoadAsync(AssetPath.Taxi.Icon.Of(landmark.IconId));
        yield return base.SetupRoutine(owner, target, camera, landmark, isAvailable);
        yield return picture;
        Icon.Image.SetNativeSize();
    }
}
