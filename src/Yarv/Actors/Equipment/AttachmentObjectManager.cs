using Dravik;
using Engine;

namespace Yarv;

/// <summary>All weapons draw from one texture with the same few materials, and so do all wings.</summary>
public sealed class AttachmentObjectManager : SingletonComponent<AttachmentObjectManager>
{
    const int AtlasSize = 1024;

    [Stored] public Material? BaseMaterial;
    [Stored] public Material? OutlineMaterial;
    [Stored] public Material? TransparentMaterial;

    /// <summary>Null before the first weapon.</summary>
    public DynamicAtlas? WeaponAtlas { get; private set; }

    /// <summary>Null before the first wings.</summary>
    public DynamicAtlas? WingAtlas { get; private set; }

    public Material? GetMaterial(bool isOutline, bool isTransparent) =>
        isTransparent ? TransparentMaterial : isOutline ? OutlineMaterial : BaseMaterial;

    /// <summary>Null when there is no texture or no room: the object then keeps its own.</summary>
    public DynamicAtlas.MappingData? RegisterWeaponTexture(Texture? tex, int width, int height) =>
        (WeaponAtlas ??= new DynamicAtlas("WeaponDynamicAtlas", AtlasSize, AtlasSize)).DrawTexAutoMapping(tex, width, height);

    public void UnregisterWeaponTexture(DynamicAtlas.MappingData mappingData) => WeaponAtlas?.RemoveMapping(mappingData);

    /// <inheritdoc cref="RegisterWeaponTexture"/>
    public DynamicAtlas.MappingData? RegisterWingTexture(Texture? tex, int width, int height) =>
        (WingAtlas ??= new DynamicAtlas("WingDynamicAtlas", AtlasSize, AtlasSize)).DrawTexAutoMapping(tex, width, height);

    public void UnregisterWingTexture(DynamicAtlas.MappingData mappingData) => WingAtlas?.RemoveMapping(mappingData);

    protected override void OnDestroyed()
    {
        WeaponAtlas?.Cleanup();
        WingAtlas?.Cleanup();
        base.OnDestroyed();
    }
}
