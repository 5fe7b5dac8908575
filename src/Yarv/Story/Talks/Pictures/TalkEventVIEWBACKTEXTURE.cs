/*
 * Loads a texture during setup and then shows it at its own size in the panel's ViewTexture, where
 * it grows from nothing to its scale. Release hides the picture again and lets the texture go.
 */
using System.Numerics;
using Dravik;
using Engine;

namespace Yarv;

/// <summary>Puts a picture behind the people until the script takes it away.</summary>
public sealed class TalkEventVIEWBACKTEXTURE : TalkStep
{
    const double GrowTime = 0.3;

    readonly AssetHolder<Texture> texture = new();
    Vector2 place;
    float scale = 1;
    /// <summary>
    /// Set by Do, so that a step that has shown nothing leaves the shared ViewTexture alone on
    /// release.
    /// </summary>
    bool isShown;

    public override bool IsSetupEnd => !texture.IsLoading;

    public override void Release()
    {
        if (isShown && Panel != null)
            Panel.ViewTexture.Object.Active = false;
        texture.Release();
    }

    protected override void Setup(TalkLine line)
    {
        if (line.Holds(8))
            place.X = line.Float(8);
        if (line.Holds(9))
            place.Y = line.Float(9);
        if (line.Holds(10))
            scale = line.Float(10, 1);
        texture.Load(new("event/texture/" + line[7], line[7] + ".png"));
    }

    protected override void Do()
    {
        if (!texture.HasAsset)
            return;
        isShown = true;
        var picture = Panel.ViewTexture;
        // A shrinking begun by TalkEventBACKTEXTUREDELETE may still run, and its end would switch
        // the new picture off.
        Tween.Kill(picture);
        Panel.ViewTextureBG.Object.Active = false;
        (picture.Texture, picture.Colour, picture.Object.Active) = (texture.Asset, Color.White, true);
        var rect = picture.RectTransform;
        (rect.SizeDelta, rect.LocalPosition, rect.LocalScale) = (new Vector2(texture.Asset!.Width, texture.Asset.Height), new Vector3(place, 0), Vector3.Zero);
        rect.SiblingIndex = Panel.Ground.Transform.SiblingIndex + 1;
        rect.ScaleTo(scale, GrowTime).On(picture);
    }
}
