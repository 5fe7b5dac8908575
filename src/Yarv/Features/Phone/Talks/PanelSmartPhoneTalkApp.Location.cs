/*
 * Shows the name and a picture of the zone where the player is. Setup of the app calls
 * SetUpLocation, which sets the name at once but keeps it folded flat until the picture has come.
 * The loader's callback then ends the blinking and reveals both; OnDestroyed releases
 * locationAsset.
 */
using System.Linq;
using System.Numerics;
using Dravik;
using Engine;
using Yarv.Network;

namespace Yarv;

// The place where the player is.
public sealed partial class PanelSmartPhoneTalkApp
{
    const double NameTime = 1.5;
    const double AppearTime = 0.8;

    [Stored] public RawImage LocationImage;
    [Stored] public Label LocationNameText;

    /// <summary>Blinks while the picture is on its way.</summary>
    [Stored] public Label LoadingText;

    readonly AssetHolder<Texture> locationAsset = new();

    void SetUpLocation()
    {
        LocationImage.Colour = Color.Black;
        LocationNameText.Transform.LocalScale = new Vector3(1, 0, 1);
        var blinking = LoadingText.FadeTo(0.2f, 1.6).Loops(-1, Loop.BackAndForth);
        // Without a zone nothing is loaded: the picture stays black and the loading text goes on
        // blinking.
        if (!StageManager.IsValid || StageManager.I.GetCurrentMasterZoneData() is not { } zone)
            return;
        LocationNameText.Text = MasterDataManager.I.MasterProvinces.Get(zone.ProvinceId) is { } province
            ? $"<size=18>{province.Name}:</size>{zone.Name}"
            : zone.Name;
        var picture = FindLocationPicture();
        locationAsset.LoadUI(
            AssetPath.FieldData.LocationImage.Of(picture), texture =>
            {
                // The blinking loops without end, so it has to be killed before the fade to 0
                // works on the same label.
                blinking.Kill();
                LoadingText.FadeTo(0, 0.3);
                LocationImage.Texture = texture;
                LocationImage.ColourTo(Color.White, AppearTime);
                LocationNameText.Transform.ScaleTo(1, NameTime).Ease(Ease.OutQuad);
            });
    }

    /// <summary>Scenery that was put into the field counts more than its backdrop.</summary>
    static int FindLocationPicture()
    {
        var field = BattleSceneManager.I.CurrentFieldId;
        // The last stage placed for this field decides; if its LoadStageId is 0, the backdrop's id
        // is taken.
        var stage = StageManager.I.GetPlacementObjects<CreateStage>().LastOrDefault(stage => stage.FieldId == field);
        return stage is { LoadStageId: > 0 } ? stage.LoadStageId : StageManager.I.CurrentBGID;
    }
}
