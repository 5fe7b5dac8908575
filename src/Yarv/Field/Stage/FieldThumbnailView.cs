/*
 * Covers the area of a field that isn't ready yet with a darkened picture, a cloud plane and a
 * soft border. Setup comes first, since it sets the size that OnFrame needs to keep the turning
 * sign within the field. Cloud and border opacity both go through SetCloudAlpha, first from Setup
 * and later from the tween in Destroy. That tween ends by destroying the object, and OnDestroyed
 * then gives back the sprite and the two meshes.
 */
using System.Numerics;
using Dravik;
using Engine;

namespace Yarv;

/// <summary>
/// Stands for a field that is being built: its picture, hidden by clouds, with a turning sign where the player would come in. It clears up when
/// the field is there.
/// </summary>
public sealed class FieldThumbnailView : BehaviourBase
{
    const float PictureScale = 12.8f;
    const float BorderWidth = 3;
    const float BorderDepth = -1;
    const float CloudDepth = -10;
    const float SymbolMargin = 0.5f;
    const float DegreesPerSecond = 720;

    readonly AssetHolder<Sprite> loadSprite = new();
    /// <summary>
    /// Border and clouds have a block each because the border's also carries a texture placement,
    /// which Setup sets once and later alpha changes leave in place.
    /// </summary>
    readonly PropertyBlock border = new();
    readonly PropertyBlock clouds = new();
    Vector2 size;
    float angle;

    [Stored] public SpriteRenderer MySpriteRenderer;
    [Stored] public MeshRenderer BorderMeshRenderer;
    [Stored] public MeshRenderer PlaneMeshRenderer;

    /// <summary>Of clouds that hide all.</summary>
    [Stored] public Material PlaneOpaque;

    /// <summary>Of clouds that clear up.</summary>
    [Stored] public Material PlaneTransparent;

    [Stored] public SpriteRenderer LoadingSymbol;

    public void Setup(int fieldId, FieldData field)
    {
        size = new Vector2(field.Width, field.Height);
        // The origin is the middle of the field, which both meshes and OnFrame rely on: an offset
        // of (100, 40) and a size of 40 by 20 give (120, 50).
        Transform.LocalPosition = new Vector3(field.FieldOffset + size / 2, 0);
        LoadPicture(fieldId);

        BorderMeshRenderer.Transform.LocalPosition = new Vector3(0, 0, BorderDepth);
        BorderMeshRenderer.Mesh = CreateBorderMesh(size / 2);
        if (StageManager.I.LoadingFieldBorderMaterial != null)
            BorderMeshRenderer.SharedMaterial = StageManager.I.LoadingFieldBorderMaterial!;
        (BorderMeshRenderer.SortingLayerId, BorderMeshRenderer.Order) = (SortingLayerID.Overlay, MySpriteRenderer.Order + 1);
        border.Set(Shaders.MainTexturePlace, new Vector4(size, 0, 0));

        PlaneMeshRenderer.Transform.LocalPosition = new Vector3(0, 0, CloudDepth);
        PlaneMeshRenderer.Mesh = Mesh.Quad("planeMesh", Rect.Around(Vector2.Zero, size));
        SetCloudAlpha(1);
    }

    /// <summary>Lets the clouds clear up and then the picture fade, each in one and a half times that many seconds.</summary>
    public void Destroy(double time)
    {
        var phase = time * 1.5;
        // The sign fades together with the clouds, and the picture only after them, so a time of
        // 0.4 takes 0.6 + 0.6 = 1.2 seconds until the object goes.
        new TweenSequence()
            .Append(Tween.To(() => 1f, SetCloudAlpha, 0f, phase))
            .Join(FadeOut(LoadingSymbol, phase))
            .Append(FadeOut(MySpriteRenderer, phase))
            .On(this)
            .OnComplete(() => Destroy(Object));
    }

    protected override void OnFrame()
    {
        if (LocalPlayer.MainChara() is not { } player)
            return;
        var symbol = LoadingSymbol.Transform;
        // With a middle of (120, 50) and a size of 40 by 20 the reach is (19.5, 9.5), so a player
        // at (150, 55) puts the sign at (139.5, 55), just inside the nearest edge.
        var (middle, reach) = (Transform.Position.AsVector2(), size / 2 - new Vector2(SymbolMargin));
        var target = player.GetCenterPosition().AsVector2();
        symbol.Position = new Vector3(Vector2.Clamp(target, middle - reach, middle + reach), symbol.Position.Z);
        angle = (angle + (float)Clock.Delta * DegreesPerSecond) % 360;
        symbol.Rotation = Rotations.FromAngles(new Vector3(0, 0, angle));
    }

    protected override void OnDestroyed()
    {
        loadSprite.Release();
        Destroy(BorderMeshRenderer.Mesh);
        Destroy(PlaneMeshRenderer.Mesh);
    }

    static Tween<float> FadeOut(SpriteRenderer renderer, double seconds) =>
        Tween.To(renderer, static r => r.Colour.A, static (r, alpha) => r.Colour = r.Colour.Faded(alpha), 0f, seconds);

    /// <summary>A frame that fades outwards.</summary>
    static Mesh CreateBorderMesh(Vector2 half)
    {
        var (w, h, b) = (half.X, half.Y, BorderWidth);
        var (u, v) = (b / w, b / h);
        var (full, none) = (Color32.White, new Color32(255, 255, 255, 0));
        // Even vertices are the opaque inner corners, odd ones the clear outer corners, in the
        // order top left, top right, bottom left, bottom right. Two triangles make up each side,
        // all wound clockwise; the middle stays empty.
        return new Mesh("borderMesh")
        {
            Vertices =
            [
                new(-w, h, 0), new(-w - b, h + b, 0), new(w, h, 0), new(w + b, h + b, 0),
                new(-w, -h, 0), new(-w - b, -h - b, 0), new(w, -h, 0), new(w + b, -h - b, 0),
            ],
            Uv = [new(0, 0), new(-u, -v), new(1, 0), new(1 + u, -v), new(0, 1), new(-u, 1 + v), new(1, 1), new(1 + u, 1 + v)],
            Colours = [full, none, full, none, full, none, full, none],
            Indices = [[0, 1, 2, 1, 3, 2, 3, 6, 2, 7, 6, 3, 4, 6, 7, 4, 7, 5, 4, 5, 0, 0, 5, 1]],
            Bounds = new Bounds(new Vector3(-w - b, -h - b, 0), new Vector3(w + b, h + b, 0)),
        };
    }

    void LoadPicture(int fieldId)
    {
        const double ShowTime = 0.2;
        MySpriteRenderer.Transform.LocalScale = new Vector3(PictureScale, PictureScale, 0);
        MySpriteRenderer.Colour = Color.Black.Faded(MySpriteRenderer.Colour.A);
        var names = AssetPath.FieldData.ExploreMap;
        loadSprite.Load(names.Of(fieldId), sprite =>
        {
            MySpriteRenderer.Sprite = sprite;
            // Only the tint goes from black to white. Alpha is read back from the renderer at each
            // step, so a fade-out running at the same time isn't undone.
            Tween.To(
                MySpriteRenderer, static r => r.Colour, static (r, colour) => r.Colour = colour.Faded(r.Colour.A), Color.White, ShowTime);
        });
    }

    void SetCloudAlpha(float alpha)
    {
        // Any alpha below 1 switches the clouds to the transparent material, the plain overlay
        // layer and the picture's own order, which leaves the border one order above them.
        var isHiding = alpha >= 1;
        PlaneMeshRenderer.SharedMaterial = isHiding ? PlaneOpaque : PlaneTransparent;
        PlaneMeshRenderer.Order = MySpriteRenderer.Order + (isHiding ? 1 : 0);
        PlaneMeshRenderer.SortingLayerId = isHiding ? SortingLayerID.GetOpaqueId(SortingLayerID.Overlay) : SortingLayerID.Overlay;
        Show(PlaneMeshRenderer, clouds, alpha);
        Show(BorderMeshRenderer, border, alpha);
    }

    static void Show(MeshRenderer renderer, PropertyBlock block, float alpha)
    {
        block.Set(GraphicsManager.I.PropertyID.Color, Color.White.Faded(alpha));
        renderer.SetBlock(block);
    }
}
