using System;
using Engine;

namespace Yarv;

/// <summary>The clothes of one body, painted piece by piece into one texture.</summary>
public sealed class ArmorAtlas
{
    /// <summary>Size that the places below are given for.</summary>
    const float BaseSize = 1024;

    /// <summary>Its pieces come in its own layout.</summary>
    const int SpecialTemplateId = 3000000;

    /// <summary>Keeps the pieces' alpha as it is.</summary>
    static readonly Material Copy = new(Shaders.Copy);

    public RenderTexture? EquipRenderTexture { get; private set; }

    /// <summary>False when it has that size already. A new texture is empty.</summary>
    public bool Resize(int size)
    {
        if (EquipRenderTexture != null && EquipRenderTexture.Width == size)
            return false;
        Release();
        EquipRenderTexture = RenderTexture.Create("EquipTexture", size, size);
        return true;
    }

    public void Release()
    {
        EngineObject.Destroy(EquipRenderTexture);
        EquipRenderTexture = null;
    }

    /// <summary>Paints a piece in place of the former one, but only inside its regions: the places overlap.</summary>
    public void Draw(int templateId, EquipArmorTextureType type, Texture texture, bool isTalk, EquipClearRect clearRect)
    {
        Erase(type, clearRect);
        var place = Scaled(PlaceOf(templateId, type, isTalk), EquipRenderTexture!.Width / BaseSize);
        foreach (var region in clearRect.Of(type))
        {
            var pixels = Scaled(region, EquipRenderTexture.Width);
            var source = new Rect(
                (pixels.X - place.X) / place.Width, 1 - (pixels.Top - place.Y) / place.Height,
                pixels.Width / place.Width, pixels.Height / place.Height);
            Engine.Draw.Texture(EquipRenderTexture, pixels, texture, source, Copy, Color.White);
        }
    }

    public void Erase(EquipArmorTextureType type, EquipClearRect clearRect)
    {
        if (EquipRenderTexture != null)
            Engine.Draw.Erase(
                EquipRenderTexture!, Array.ConvertAll(clearRect.Of(type), region => Scaled(region, EquipRenderTexture!.Width)));
    }

    /// <summary>Where a piece lies on the texture: in pixels of one that is 1024 wide, y down from the upper edge.</summary>
    public static Rect PlaceOf(int templateId, EquipArmorTextureType type, bool isTalk) => (type, isTalk) switch
    {
        _ when templateId == SpecialTemplateId => new Rect(0, 0, BaseSize, BaseSize),
        (EquipArmorTextureType.Head, false) => new Rect(522, 661, 502, 240),
        (EquipArmorTextureType.Top, false) => new Rect(444, 0, 581, 660),
        (EquipArmorTextureType.Bottom, false) => new Rect(0, 0, 512, 1024),
        (EquipArmorTextureType.Leg, false) => new Rect(175, 884, 846, 140),
        (EquipArmorTextureType.Head, true) => new Rect(0, 0, 408, 322),
        (EquipArmorTextureType.Top, true) => new Rect(438, 0, 587, 1024),
        (EquipArmorTextureType.Bottom, true) => new Rect(0, 324, 752, 699),
        _ => throw new ArgumentOutOfRangeException(nameof(type), type, "Clothes have no such piece."),
    };

    static Rect Scaled(Rect rect, float scale) => new(rect.X * scale, rect.Y * scale, rect.Width * scale, rect.Height * scale);
}
