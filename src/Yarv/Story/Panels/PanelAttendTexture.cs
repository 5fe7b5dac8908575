/*
 * Shows one picture of a story over a dimmed background and takes it away on a tap. OpenDialog
 * puts the picture out of sight, keeps its resting place and its way out in fields, and hands on
 * the routine that loads it. The opening and closing tweens read those fields, so they must be set
 * before either is made.
 */
using System;
using System.Collections;
using System.Numerics;
using Dravik;
using Engine;

namespace Yarv;

/// <summary>A picture of a story slides in, and out again when the player taps.</summary>
[Template("PanelAttendTexture")]
public sealed class PanelAttendTexture : PanelBase
{
    const double SlideTime = 0.2;
    const float Dimmed = 0.5f;

    /// <summary>Canvas units between the picture's place and where nobody sees it.</summary>
    const float OutRange = 1000;

    [Stored] public RectTransform TextureRoot;
    [Stored] public RawImage Texture;
    [Stored] public Image Sprite;
    [Stored] public Image BgMask;

    /// <summary>
    /// Null until a load has delivered; held from then on, because the panel shows the asset until
    /// OnDestroyed releases it.
    /// </summary>
    AssetRef? picture;
    Vector2 place;
    Vector2 way;

    public enum TextureType
    {
        Texture = 0,
        Sprite = 1,
    }

    /// <param name="inDirection">In degrees, 0 for the right.</param>
    /// <param name="offset">Where the picture rests, from the middle.</param>
    public static PanelVisit<PanelAttendTexture> OpenDialog(
        TextureType type, string assetName, string assetBundleName, float inDirection = 0, float outDirection = 180, Vector2 offset = default) =>
        UIManager.I.PreparePanel<PanelAttendTexture>(panel =>
        {
            // The opening tween names only its end, so its start is set here. By default the
            // picture comes from x = 1000, rests at 0 and leaves to -1000.
            panel.TextureRoot.AnchoredPosition = offset + Towards(inDirection);
            (panel.place, panel.way) = (offset, Towards(outDirection));
            return panel.Load(type, new(assetBundleName, assetName));
        });

    public void OnTouchDisplay() => Close();

    protected override Tween CreateOpenTween() => Slide(place, Dimmed);

    protected override Tween CreateCloseTween() => Slide(place + way, 0);

    protected override void OnDestroyed()
    {
        picture?.Release();
        base.OnDestroyed();
    }

    static Vector2 Towards(float degrees)
    {
        // SinCos takes radians: 90 degrees become about (0, 1), scaled to (0, 1000).
        var (sin, cos) = MathF.SinCos(degrees * MathF.PI / 180);
        return new Vector2(cos, sin) * OutRange;
    }

    /// <summary>Without the picture there is nothing to open.</summary>
    IEnumerator Load(TextureType type, AssetAddress asset)
    {
        (Texture.Object.Active, Sprite.Object.Active) = (type == TextureType.Texture, type == TextureType.Sprite);
        if (type == TextureType.Sprite)
            yield return AssetManager.LoadAsync<Sprite>(asset, loaded =>
            {
                picture = loaded;
                Sprite.Sprite = loaded.Asset;
                Sprite.SetNativeSize();
            });
        else
            yield return AssetManager.LoadAsync<Texture>(asset, loaded =>
            {
                picture = loaded;
                Texture.Texture = loaded.Asset;
                Texture.RectTransform.SizeDelta = new Vector2(loaded.Asset.Width, loaded.Asset.Height);
            });
        // Only the two callbacks fill this, so null after the wait means that no picture came.
        if (picture is null)
            DestroyPanel();
    }

    /// <summary>
    /// Join runs the fade beside the move, so both end together.
    /// </summary>
    Tween Slide(Vector2 to, float dimmed) =>
        new TweenSequence().Append(TextureRoot.AnchorTo(to, SlideTime)).Join(BgMask.FadeTo(dimmed, SlideTime));
}
