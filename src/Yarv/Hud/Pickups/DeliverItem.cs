/*
 * Moves an item's picture along an arc between two characters within a given time. StartDeliver
 * fixes both ends and asks for the picture, while OnFrame counts the timer down and places the
 * item. When time is up or the catcher is gone, OnDeliver plays sound and effect, caches the
 * object and then runs the callback.
 */
using System;
using System.Numerics;
using Dravik;
using Engine;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>An item that goes from one character to another in an arc.</summary>
public sealed class DeliverItem : CacheableObject
{
    const float Height = 2.5f;

    /// <summary>Longer flights begin with a rest.</summary>
    const float FlyTime = 0.5f;

    [Stored] public SpriteRenderer Renderer;
    [Stored] public SceneObject LoadingSymbol;

    AssetRef<Texture>? thumbnail;

    /// <summary>Goes up with each one: a picture that comes late belongs to none.</summary>
    int flight;

    BaseObject? catcher;
    Action? onComplete;
    Vector3 start;
    /// <summary>
    /// Taken once at the start, so a catcher who walks on isn't followed.
    /// </summary>
    Vector3 end;
    float timer;

    public void StartDeliver(ConsumeItem item, BaseObject from, BaseObject to, float duration, Action? argOnComplete)
    {
        (catcher, onComplete, timer) = (to, argOnComplete, duration);
        (start, end) = (from.Transform.Position + Vector3.UnitY, to.Transform.Position + Vector3.UnitY);
        (Transform.Position, Transform.LocalScale) = (start, Vector3.One);
        var asked = flight;
        IconManager.LoadThumbnailImage(item, texture => Show(texture, asked));
    }

    public override void InitForDecache()
    {
        base.InitForDecache();
        LoadingSymbol.Active = true;
        Object.SetLayer(LayerID.Default, children: true);
    }

    public override void FinalForCache()
    {
        // Show creates this sprite itself, so it is destroyed here, before the texture under it is
        // released.
        Destroy(Renderer.Sprite);
        Renderer.Sprite = null;
        thumbnail?.Release();
        thumbnail = null;
        flight++;
        base.FinalForCache();
    }

    protected override void OnFrame()
    {
        timer -= (float)Clock.Delta;
        if (catcher == null || timer <= 0)
        {
            OnDeliver();
            return;
        }

        // Only the last half second moves: a duration of 0.8 rests for 0.3. With 0.25 left, the
        // share is 0.5 squared, or 0.25, so it starts slowly and speeds up.
        var share = MathF.Pow(1 - System.Math.Clamp(timer / FlyTime, 0, 1), 2);
        var top = Vector3.Lerp(start, end, 0.5f) + new Vector3(0, Height, 0);
        // Blending the two blends gives a quadratic curve. It bends towards top without reaching
        // it: between level ends it rises 1.25, half of Height.
        Transform.Position = Vector3.Lerp(Vector3.Lerp(start, top, share), Vector3.Lerp(top, end, share), share);
    }

    void Show(AssetRef<Texture>? texture, int asked)
    {
        // Without a picture the loading symbol stays for the whole flight.
        if (texture is null)
            return;
        if (this == null || asked != flight)
        {
            texture.Release();
            return;
        }

        thumbnail = texture;
        Renderer.Sprite = new Sprite(texture.Asset, texture.Asset.Width);
        LoadingSymbol.Active = false;
    }

    void OnDeliver()
    {
        PreloadSoundHolder.I.Play(Cues.CoinCaught);
        EffectManager.I.Create(Effects.Arrives, Transform.Position, Quaternion.Identity);
        // Cleared before the call, so the callback can't run twice for one delivery.
        var told = onComplete;
        onComplete = null;
        Cache();
        told?.Invoke();
    }
}
