/*
 * Brings the shopkeeper in and out, answers strokes over her, and makes the sky behind the list of
 * shops. She slides in from a hidden position once a shop has opened, and out again before the
 * list returns. Strokes add up until they pass a distance, which sends a request; goods that come
 * with the answer reach the shelf through Refresh. TakeEnvironment has to run before LoadSky,
 * since it notes the stage's environment before replacing it, and LoadSky colours the sky from
 * that note. LeaveEnvironment resets the stage when the panel is destroyed.
 */
using System.Collections;
using System.Numerics;
using Dravik;
using Engine;
using Yarv.WebAPI.Model;
using Environment = Yarv.WebAPI.Model.Environment;

namespace Yarv;

// Who keeps the shop, and the light and sky around.
public sealed partial class PanelShop
{
    const double ComingTime = 0.5;
    const double GoingTime = 0.3;

    /// <summary>Pixels that a finger has to stroke before the keeper fetches something.</summary>
    const float StrokeDistance = 10000;

    static readonly int Happy = Crc32.Of("Happy");
    static readonly int Idle = Crc32.Of("Idle");

    /// <summary>Where the keeper stands, and where she comes from.</summary>
    [Stored] public RectTransform ShowCharaPosition;
    [Stored] public RectTransform HideCharaPosition;

    /// <summary>Over the keeper.</summary>
    [Stored] public PointerDragHandler CharacterStrokeHandler;
    [Stored] public ParticleSystem CharacterHeartsParticle;

    readonly AssetHolder<SceneObject> skyTemplate = new();
    readonly AssetHolder<SceneObject> cloudTemplate = new();
    float totalStrokeDistance;
    /// <summary>
    /// Set by the first movement that counts, so motion and hearts start once per stroke and not
    /// with each event.
    /// </summary>
    bool isStroking;
    bool hasEnvironment;
    /// <summary>
    /// The stage's environment from before the change. While it is null, the sky and clouds keep
    /// the look of their templates.
    /// </summary>
    MasterEnvironment? outside;

    protected override int CharacterId =>
        EventManager.TutorialState < (int)TutorialStatus.UnlockShopClerk ? 0 : CurrentShop?.Master.BaseCharaId ?? 0;

    protected override float CharacterScale => 130;

    IEnumerator ShowCharacter()
    {
        // She is put at the hidden position first, so the move starts there and not where she last
        // stood.
        CharacterRoot!.Position = HideCharaPosition.Position;
        yield return CreateCharacter();
        // Nobody waits for this move, so Enter gives the input back while she is still coming.
        // HideCharacter does wait, because the character is destroyed right after it.
        CharacterRoot.MoveTo(ShowCharaPosition.Position, ComingTime).Ease(Ease.OutBack);
    }

    IEnumerator HideCharacter()
    {
        // Ends a running stroke while the character still exists, so the hearts stop and the
        // distance starts from zero next time.
        OnCharacterStrokeEnd();
        yield return CharacterRoot!.MoveTo(HideCharaPosition.Position, GoingTime).Ease(Ease.InBack);
        DestroyCharacter();
    }

    void OnCharacterStroke(PointerEvent e)
    {
        if (Character == null || InputLocker.IsLocked)
            return;
        if (!isStroking)
        {
            isStroking = true;
            Show(Happy, FacialExpression.Joy);
            CharacterHeartsParticle.Play();
        }

        // Adds the length of each step, whatever its direction. With steps of 50 the 200th reaches
        // exactly 10000, which isn't enough; the 201st sends the request.
        totalStrokeDistance += e.Step.Length();
        if (totalStrokeDistance <= StrokeDistance)
            return;
        totalStrokeDistance = 0;
        Run(RequestNewItem());
    }

    void OnCharacterStrokeEnd()
    {
        // Called both when the drag ends and when the keeper leaves; the second call finds nothing
        // to do.
        if (!isStroking)
            return;
        (isStroking, totalStrokeDistance) = (false, 0);
        CharacterHeartsParticle.Stop();
        if (Character != null)
            Show(Idle, FacialExpression.Normal);
    }

    void Show(int motion, FacialExpression mood)
    {
        Character!.AnimationController.PlayAnime(motion, true);
        if (Character.FacialController is not { } face)
            return;
        face.ChangeEyeExpression(mood);
        face.ChangeMouth(mood);
    }

    IEnumerator RequestNewItem()
    {
        var request = NetworkManager.Request(new ShopCharacterPopItemApi { Param = { ShopId = currentShopId } });
        yield return request;
        // A failed request or an answer without a new item ends here, with no message and the
        // shelf as it was.
        if (request.Response is not { IsShopItemAcquisition: true } response)
            yield break;
        UIManager.I.OpenDialog("店長のおすすめが入荷しました。", DialogType.Yes);
        Refresh(response.BuyShopData);
    }

    /// <summary>Behind the list of shops it is the time of day that it is outside.</summary>
    IEnumerator LoadSky()
    {
        yield return new IWaitable[] { skyTemplate.Load(AssetPath.TemplateAt("bg/skyplane")), cloudTemplate.Load(AssetPath.TemplateAt("bg/cloudplanefine")) }.ToTaskSet();
        if (!skyTemplate.HasAsset || !cloudTemplate.HasAsset)
            yield break;
        var (sky, clouds) = (Instantiate(skyTemplate.Asset!, SkyRoot).Get<SkyPlane>()!, Instantiate(cloudTemplate.Asset!, SkyRoot).Get<CloudPlane>()!);
        foreach (var plane in (CameraFollowBehaviour[])[sky, clouds])
        {
            plane.Transform.LocalScale = Vector3.One / SkyRoot.Scale;       // it measures itself by the camera, not by the canvas
            plane.SetParentCamera(UIManager.I.UICamera);
        }

        if (outside is { } environment)
        {
            var light = new EnvironmentLight(environment);
            sky.SetColor(light.Top, light.Right, light.Fog);
            sky.SetMaterial(environment.SkyTemplateName);
            clouds.SetOffset(light.CloudOffset);
            clouds.SetScale(light.CloudScale);
        }

        // Done after both planes have been created, so that it reaches them too.
        SkyRoot.Object.SetLayer(LayerID.UI, children: true);
    }

    /// <summary>The keeper stands in the light of a room, also at night.</summary>
    void TakeEnvironment()
    {
        if (!StageManager.IsValid)
            return;
        var stage = StageManager.I;
        // Must be read before the next line changes the environment.
        outside = stage.CurrentEnvironment;
        hasEnvironment = stage.ForceChangeEnvironment(Environment.CampingCar);
    }

    void LeaveEnvironment()
    {
        skyTemplate.Release();
        cloudTemplate.Release();
        if (hasEnvironment && StageManager.IsValid)
            StageManager.I.ResetEnvironment(true);
    }
}
