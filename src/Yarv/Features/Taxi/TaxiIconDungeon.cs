using System.Collections;
using Engine;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>The entrance of a dungeon, where no taxi goes. A tap shows its name, another one hides it.</summary>
public sealed class TaxiIconDungeon : TaxiIconBase
{
    [Stored] public LoadAsyncImage Icon;
    [Stored] public RectTransform LabelRoot;
    [Stored] public Label Label;

    public override IEnumerator SetupRoutine(PanelSmartPhoneTaxi owner, Transform target, Camera camera, MasterLandmark landmark, bool isAvailable)
    {
        (Label.Text, LabelRoot.Object.Active) = (landmark.Name, false);
        var picture = Icon.LoadAsync(AssetPath.Taxi.Icon.Of(landmark.IconId));
        yield return base.SetupRoutine(owner, target, camera, landmark, isAvailable);
        yield return picture;
        Icon.Image.SetNativeSize();
    }

    public override void OnClick()
    {
        base.OnClick();
        LabelRoot.Object.Active = !LabelRoot.Object.Active;
    }
}
