using System;
using System.Collections;
using System.Collections.Generic;
using System.Numerics;
using Dravik;
using Engine;

namespace Yarv;

// What is behind, before and over the people: scenery, pictures, effects and films.
public sealed partial class PanelTalk
{
    const double BlurTime = 0.1;
    const double PictureTime = 0.5;
    const float EffectScale = 512;
    const int MainPlaces = 5;

    /// <summary>Of bundles with pictures that come before the stage.</summary>
    public const string CutInFolder = "talk/cutin/";

    static readonly Vector2 DefaultBgSize = new(1038, 804);
    static readonly Vector2 DefaultBgPosition = new(0, 256);
    static readonly Vector2 DefaultFgSize = new(624, 544);

    /// <summary>The field, standing still.</summary>
    [Stored] public BlurredStage Ground;

    [Stored] public RawImage ScreenBg;

    /// <summary>Of scenery that takes the light of the field.</summary>
    [Stored] public Material ScreenBgMaterial;
    [Stored] public RawImage ScreenFg;
    [Stored] public AlphaGroup ScreenFgRoot;

    /// <summary>Pictures that the talk shows for a while; the first one can also lie behind the stage.</summary>
    [Stored] public RawImage[] ViewTextures = [];

    /// <summary>Darkens everything behind them.</summary>
    [Stored] public Image ViewTextureBG;

    readonly AssetHolder<Texture> background = new();
    readonly AssetHolder<Texture> foreground = new();
    PanelVisit<PanelMovie>? film;
    Routine? blurring;
    bool isBlurred;

    public RawImage ViewTexture => ViewTextures[0];

    /// <summary>Null if no film plays.</summary>
    public PanelMovie? PanelMovie => film?.Panel.Alive();

    /// <summary>Lets the field stand still behind the stage, or go on.</summary>
    public Routine BlurScreen(bool isStart)
    {
        isBlurred = isStart;
        blurring?.Stop();
        return blurring = Run(Blur(isStart));
    }

    /// <summary>Ends when the picture is there, or can't be had.</summary>
    /// <param name="textureName">Empty for none.</param>
    /// <param name="isSetEnvironment">It takes the light of the field.</param>
    public IEnumerator SetBackGroundTexture(string textureName, bool isSetEnvironment)
    {
        if (textureName.Length > 0)
            yield return background.Load(PictureAt("talk/location/", textureName), picture =>
            {
                ScreenBg.Material = isSetEnvironment ? ScreenBgMaterial : null;
                Show(ScreenBg, picture, DefaultBgSize, DefaultBgPosition);
            });
        else
            RemoveBackGroundTexture();
    }

    public void RemoveBackGroundTexture()
    {
        background.Release();
        if (ScreenBg != null)
            ScreenBg.Object.Active = false;
    }

    /// <summary>Ends when the picture is there, or can't be had.</summary>
    /// <param name="textureName">Empty for none.</param>
    public IEnumerator SetForeGroundTexture(string textureName, Vector2 start)
    {
        if (textureName.Length == 0)
        {
            yield return ScreenFgRoot.FadeTo(0, PictureTime);
            ScreenFgRoot.Object.Active = false;
            foreground.Release();
            yield break;
        }

        yield return foreground.Load(
            PictureAt(CutInFolder, textureName), picture => Show(ScreenFg, picture, DefaultFgSize, start));
        if (!foreground.HasAsset)
            yield break;
        (ScreenFgRoot.Object.Active, ScreenFgRoot.Alpha) = (true, 0);
        yield return ScreenFgRoot.FadeTo(1, PictureTime);
    }

    /// <summary>Moves one of these two pictures.</summary>
    public Tween MoveTexture(bool isBg, Vector2 from, Vector2 to, float duration)
    {
        var picture = (isBg ? ScreenBg : ScreenFg).RectTransform;
        picture.AnchoredPosition = from;
        return picture.AnchorTo(to, duration);
    }

    /// <summary>Plays an effect on those of the five main places that are named.</summary>
    /// <param name="onComplete">Gets the effects that could be had.</param>
    public IEnumerator PlayEffect(int id, TargetPositionFlag places, float scale, Action<List<EffectController>> onComplete)
    {
        var effects = new List<EffectController>();
        for (var place = 0; place < MainPlaces; place++)
            if (((int)places & 1 << place) != 0)
            {
                var at = GetPosition((TargetPosition)place);
                yield return new WaitForCallback(done => EffectManager.I.Create(id, at, Quaternion.Identity, effect =>
                {
                    if (effect != null)
                    {
                        effect.ParentTransform = CharacterRoot;
                        effect.ShowOnScreen(TalkEffectController.OrderOnStage);
                        effect.LocalScale = new Vector3(EffectScale * scale);
                        effects.Add(effect);
                    }

                    done();
                }));
            }

        onComplete(effects);
    }

    /// <summary>Null if all of them show something.</summary>
    public RawImage? FindNoUseViewTexture() => Array.Find(ViewTextures, static picture => !picture.Object.Active);

    /// <summary>Ends when the film's first picture shows, or there is none.</summary>
    public IEnumerator PlayMovie(string movieName)
    {
        StopMovie();
        PreDownload.Pause();        // the film needs the line and the disk
        var isStarted = false;
        var visit = film = UIManager.I.ShowPanel<PanelMovie>(panel =>
            panel.PlayMovie(movieName, () => isStarted = true, panel.Leave), this).OnEnded(PreDownload.Resume);
        while (!isStarted && visit.Waiting && !controller.IsSkip)
            yield return null;
    }

    public void StopMovie()
    {
        film?.Cancel();
        film = null;
    }

    static AssetAddress PictureAt(string folder, string name) => new(folder + name.ToLowerInvariant(), name.ToLowerInvariant() + ".png");

    static void Show(RawImage image, Texture picture, Vector2 size, Vector2 place)
    {
        (image.Texture, image.Object.Active) = (picture, true);
        (image.RectTransform.SizeDelta, image.RectTransform.AnchoredPosition) = (size, place);
    }

    void SetUpPictures()
    {
        Ground.Picture.Colour = Color.White.Faded(0);
        ScreenBg.Object.Active = ScreenFgRoot.Object.Active = ViewTextureBG.Object.Active = false;
        foreach (var picture in ViewTextures)
            picture.Object.Active = false;
    }

    IEnumerator Blur(bool isStart)
    {
        if (isStart)
        {
            yield return Ground.Capture();
            yield return Ground.Picture.FadeTo(1, BlurTime);
            CameraManager.I.SetMainCameraEnable(false);
            yield break;
        }

        CameraManager.I.SetMainCameraEnable(true);
        yield return Ground.Picture.FadeTo(0, BlurTime);
    }

    void EndBlur()
    {
        if (CameraManager.IsValid)
            CameraManager.I.SetMainCameraEnable(true);
        background.Release();
        foreground.Release();
    }
}
