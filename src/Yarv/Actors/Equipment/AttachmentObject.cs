using System;
using System.Numerics;
using Dravik;
using Engine;

namespace Yarv;

/// <summary>
/// The body of a weapon or of wings. Its parts may hang in different hands; all share one set of values, so that what happens to the
/// character's body happens to them.
/// </summary>
public sealed class AttachmentObject : BehaviourBase
{
    const float FogPower = 0.2f;

    static readonly int Fog = Shader.Id("_FogPower");
    static readonly int OutlineSize = Shader.Id("_OutlineSize");

    readonly PropertyBlock materialPropertyBlock = new();
    Color color = Color.White;
    Color? added;
    Vector3? offset;
    bool isOutline;
    bool isShown;

    public MeshRenderer[] Parts { get; private set; } = [];

    bool IsOpaque => color.A >= 1;

    /// <summary>A new one from its template.</summary>
    public static AttachmentObject Create(SceneObject template, DynamicAtlas? atlas, DynamicAtlas.MappingData? mappingInfo)
    {
        var attachment = Instantiate(template).Add<AttachmentObject>();
        attachment.Setup();
        attachment.SetSortingLayerId(SortingLayerID.Character);
        attachment.SetAtlas(atlas, mappingInfo);
        return attachment;
    }

    /// <summary>The picture that the template's first part is drawn with.</summary>
    public static Texture? TextureOf(SceneObject template)
    {
        using var renderers = TemporaryListPool<Renderer>.Get;
        template.GetAll(Scope.Children, renderers.List);
        return renderers.List is [var first, ..] ? first.SharedMaterial.Values.Texture(Shaders.MainTexture) : null;
    }

    public void Setup()
    {
        using var found = TemporaryListPool<MeshRenderer>.Get;
        Object.GetAll(Object.Get<MeshRenderer>() != null ? Scope.Self : Scope.Children, found.List);
        Parts = [.. found.List];
        isShown = false;
        if (Parts is [var first, ..] && first.SharedMaterial.Values.Texture(Shaders.MainTexture).Alive() is { } texture)
            materialPropertyBlock.Set(Shaders.MainTexture, texture);
    }

    /// <summary>Draws all parts from their place in an atlas.</summary>
    public void SetAtlas(DynamicAtlas? atlas, DynamicAtlas.MappingData? mappingInfo)
    {
        if (atlas is null || mappingInfo is null)
            return;
        materialPropertyBlock.Set(Shaders.MainTexture, atlas.RenderTexture);
        materialPropertyBlock.Set(
            Shaders.MainTexturePlace, new Vector4(mappingInfo.Size, mappingInfo.Uv.X, mappingInfo.Uv.Y - mappingInfo.Size.Y));
        ApplyMaterial();
        ApplyBlock();
    }

    /// <summary>Hangs it at the place that the bone is made for.</summary>
    public void AttachTo(Transform? parent) => Attach(Transform, parent);

    /// <summary>Hangs a single part elsewhere; without such a part, all.</summary>
    public void AttachPartTo(string partName, Transform? parent)
    {
        var part = Array.Find(Parts, part => part.Name.Contains(partName, StringComparison.Ordinal));
        Attach(part == null ? Transform : part.Transform, parent);
    }

    public void SetActive(bool isActive)
    {
        foreach (var part in Parts)
            part.Object.Active = isActive;
    }

    public void SetSortingOrder(int orderId)
    {
        foreach (var part in Parts)
            part.Order = orderId;
    }

    public void SetSortingLayerId(int sortingLayerId)
    {
        foreach (var part in Parts)
            part.SortingLayerId = LayerOf(part, sortingLayerId, IsOpaque);
    }

    public void SetLayer(int layerId)
    {
        Object.SetLayer(layerId, true);
        foreach (var part in Parts)
            part.Object.SetLayer(layerId, true);
    }

    public void SetPositionOffset(Vector3 value)
    {
        if (isShown && value == offset)
            return;
        offset = value;
        materialPropertyBlock.Set(BodyShader.PositionOffset, new Vector4(value, 0));
        ApplyBlock();
    }

    /// <param name="outlineSize">0 for none.</param>
    public void SetOutline(float outlineSize)
    {
        isOutline = outlineSize > 0;
        materialPropertyBlock.Set(Fog, isOutline ? 0 : FogPower);
        materialPropertyBlock.Set(OutlineSize, MathF.Max(outlineSize, 0));
        ApplyMaterial();
        ApplyBlock();
    }

    /// <summary>The colours show with the next offset, which the character sets right after them.</summary>
    public void SetColor(Color mul, Color add)
    {
        if (mul == color && add == added)
            return;
        var wasOpaque = IsOpaque;
        (color, added, isShown) = (mul, add, false);
        materialPropertyBlock.Set(BodyShader.Color, mul);
        materialPropertyBlock.Set(BodyShader.AddColor, add);
        if (wasOpaque == IsOpaque || Parts.Length == 0)
            return;
        ApplyMaterial();
        SetSortingLayerId(Parts[0].SortingLayerId);
    }

    /// <summary>Parts that hang elsewhere come back, to go with the object.</summary>
    public void Cleanup()
    {
        foreach (var part in Parts)
            if (part != null && part.Object != Object)
                Attach(part.Transform, Transform);
        Parts = [];
    }

    /// <summary>What blends at its edges has to be drawn after all that lies behind it.</summary>
    static int LayerOf(MeshRenderer part, int layerId, bool isOpaque) =>
        isOpaque && part.SharedMaterial.Shader.Opaque ? SortingLayerID.GetOpaqueId(layerId) : SortingLayerID.GetTransparentId(layerId);

    static void Attach(Transform part, Transform? parent)
    {
        if (parent == null)
            return;
        part.SetParent(parent, false);
        part.LocalPosition = Vector3.Zero;
        part.LocalRotation = Quaternion.Identity;
        part.LocalScale = Vector3.One;
    }

    void ApplyMaterial()
    {
        var material = AttachmentObjectManager.I.GetMaterial(isOutline, !IsOpaque);
        if (material == null)
            return;
        foreach (var part in Parts)
            part.SharedMaterial = material;
    }

    void ApplyBlock()
    {
        foreach (var part in Parts)
            part.SetBlock(materialPropertyBlock);
        isShown = true;
    }
}
