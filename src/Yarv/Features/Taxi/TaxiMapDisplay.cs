using System;
using System.Collections;
using System.Numerics;
using Dravik;
using Engine;

namespace Yarv;

/// <summary>
/// The small stage on which the taxi shows a province: sea, clouds and relief, with a camera of its own that looks down at a slant. Its owner
/// gives back what it has loaded by <see cref="Cleanup"/>.
/// </summary>
[UpdateOrder(UpdateOrders.GameCamera)]
public sealed class TaxiMapDisplay : Component
{
    public const float FirstZoomRate = 0.4f;

    const double FocusTime = 0.5;

    /// <summary>Share of the speed that is left after a frame of the usual length. A slow machine mustn't throw the map away.</summary>
    const float Inertia = 0.9f;

    const float HighestRelief = 0.8125f;
    const float Reach = 5;

    /// <summary>From what the camera looks at to the camera: it looks up the map at a slant of 30°.</summary>
    static readonly Vector3 Back = new(0, -0.5f, -0.8660254f);

    static readonly int Depth = Shader.Id("_DepthTex");

    [Stored] public Camera DisplayCamera;

    /// <summary>What the camera looks at.</summary>
    [Stored] public Transform CameraTarget;

    [Stored] public SceneObject MapRoot;
    [Stored] public MeshRenderer SeaMeshRenderer;

    /// <summary>Distance of the camera when it is nearest.</summary>
    [Stored] public float MinZ = 3;

    /// <summary>Distance when it is farthest.</summary>
    [Stored] public float MaxZ = 7.5f;

    readonly AssetHolder<SceneObject> mapObjectAsset = new();
    readonly AssetHolder<Texture> seaDepthTextureAsset = new();
    readonly AssetHolder<Texture> hdTextureAsset = new();
    readonly PropertyBlock seaValues = new();
    TaxiMap? map;
    Tween? focus;
    Vector3 velocity;
    float zoomRate;

    /// <summary>Null until the province has been loaded.</summary>
    public TaxiMap? Map => map == null ? null : map;

    public int CurrentProvinceId { get; private set; }

    /// <summary>Loads a province. It is there afterwards, but not to be seen yet; its finer picture may come later.</summary>
    public IEnumerator SetupMapRoutine(int provinceId)
    {
        CurrentProvinceId = provinceId;
        var relief = Load(mapObjectAsset, AssetPath.Taxi.Map);
        var depth = Load(seaDepthTextureAsset, AssetPath.Taxi.Depth);
        Load(hdTextureAsset, AssetPath.Taxi.HD, picture =>
        {
            if (map != null)
                map.SetTexture(picture);
        });

        yield return relief;
        if (!mapObjectAsset.HasAsset)
            yield break;
        map = Instantiate(mapObjectAsset.Asset!, MapRoot.Transform).Get<TaxiMap>()!;
        map.SetAlpha(0);
        if (hdTextureAsset.HasAsset)
            map.SetTexture(hdTextureAsset.Asset!);

        yield return depth;
        if (seaDepthTextureAsset.HasAsset)
            seaValues.Set(Depth, seaDepthTextureAsset.Asset!);
        SeaMeshRenderer.SetBlock(seaValues);
        zoomRate = FirstZoomRate;

        AssetBundleLoading Load<T>(AssetHolder<T> holder, AssetKind names, Action<T>? onComplete = null) where T : EngineObject =>
            holder.Load(names.Of(provinceId), onComplete);
    }

    /// <param name="velocity">Of the view over the map, in units a second.</param>
    public void SetVelocity(Vector3 velocity)
    {
        this.velocity = velocity;
        if (velocity != Vector3.Zero)
            focus?.Kill();
    }

    /// <param name="rate">From 0 for all of the map to 1.</param>
    public void SetZoomRate(float rate) => zoomRate = rate;

    public void SetFocusPosition(Vector3 position, bool isImmediate)
    {
        focus?.Kill();
        velocity = Vector3.Zero;
        if (isImmediate)
        {
            CameraTarget.LocalPosition = position;
            PlaceCamera();
        }
        else
            focus = CameraTarget.LocalMoveTo(position, FocusTime);
    }

    public void CleanupMap()
    {
        if (map != null)
            Destroy(map.Object);
        map = null;
        hdTextureAsset.Release();
        mapObjectAsset.Release();
        seaDepthTextureAsset.Release();
    }

    public void Cleanup()
    {
        focus?.Kill();
        CleanupMap();
    }

    protected override void OnLateFrame()
    {
        CameraTarget.LocalPosition += velocity * (float)Clock.Delta;
        KeepInside();
        velocity *= MathF.Pow(Inertia, (float)Clock.Delta * Clock.FrameRate);
        PlaceCamera();
        if (map != null)
            map.SetHightPower(zoomRate * HighestRelief);
    }

    /// <summary>The nearer the camera, the farther it may go up and down.</summary>
    void KeepInside()
    {
        var wanted = CameraTarget.LocalPosition;
        var allowed = Vector3.Clamp(
            wanted, new Vector3(-Reach, float.Lerp(-5, -7, zoomRate), wanted.Z), new Vector3(Reach, float.Lerp(4, 6, zoomRate), wanted.Z));
        if (allowed == wanted)
            return;
        CameraTarget.LocalPosition = allowed;
        velocity = new Vector3(allowed.X == wanted.X ? velocity.X : 0, allowed.Y == wanted.Y ? velocity.Y : 0, velocity.Z);
    }

    void PlaceCamera()
    {
        DisplayCamera.Transform.LocalPosition = CameraTarget.LocalPosition + float.Lerp(MaxZ, MinZ, zoomRate) * Back;
        DisplayCamera.Transform.LookAt(CameraTarget.Position, Vector3.UnitY);
    }
}
