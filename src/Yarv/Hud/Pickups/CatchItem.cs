/*
 * Carries a picked-up item to the HUD, spinning while the base class bounces it. InitForDecache
 * must run before StartCatch: it restores the bounces and the loading symbol, which the loaded
 * picture then replaces. OnEnterHud switches layer and trail for the flight, and FinalForCache
 * gives the picture back.
 */
using System;
using System.Numerics;
using Engine;
using Yarv.WebAPI.Model;
using Random = Engine.Random;

namespace Yarv;

/// <summary>An item or recipe that the player has picked up, on its way to the HUD.</summary>
public sealed class CatchItem : BouncingFlier
{
    /// <summary>Degrees a second while it bounces.</summary>
    const float Spin = 600;

    [Stored] public SpriteRenderer Renderer;

    /// <summary>Shown until its picture has been loaded.</summary>
    [Stored] public SceneObject LoadingSymbol;

    [Stored] public SceneObject NormalRecipeBg;
    [Stored] public SceneObject BlueRecipeBg;

    readonly ItemThumbnail thumbnail = new();
    TrailRenderer trail = null!;
    float rotZ;

    /// <param name="itemId">Of its icon, or of the recipe.</param>
    /// <param name="from">Where it was dropped.</param>
    public void StartCatch(int itemId, ItemCategory category, Vector3 from, Character catcher, ItemThumbnailPool thumbPool, Action? onComplete)
    {
        Transform.LocalScale = Vector3.One;
        // Up to one unit off on either axis, so items dropped at one spot spread out.
        Launch(from + new Vector3(Random.Float(-1, 1), Random.Float(-1, 1), 0), catcher, onComplete);
        (NormalRecipeBg.Active, BlueRecipeBg.Active) = RecipeBoard.Of(itemId, category);
        thumbnail.Load(thumbPool, itemId, category, sprite =>
        {
            Renderer.Sprite = sprite;
            LoadingSymbol.Active = false;
        });
    }

    public override void InitForDecache()
    {
        base.InitForDecache();
        LoadingSymbol.Active = true;
        Renderer.Sprite = null;
        SetSortingLayer("3DEffect");
        trail.Enabled = false;
    }

    public override void FinalForCache()
    {
        Renderer.Sprite = null;
        thumbnail.Release();
        base.FinalForCache();
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        trail = Get<TrailRenderer>()!;
    }

    protected override void OnDestroyed()
    {
        // Covers an item destroyed without going back to its pool first.
        thumbnail.Release();
        base.OnDestroyed();
    }

    protected override void OnFrame()
    {
        base.OnFrame();
        // At 60 frames a second this is 10 degrees a frame; on the HUD it stands upright.
        rotZ = IsOnHud ? 0 : rotZ + Spin * (float)Clock.Delta;
        Transform.LocalAngles = new Vector3(0, 0, rotZ);
    }

    protected override void OnEnterHud()
    {
        SetSortingLayer("UI");
        // The base has just moved the item from the field into the interface's world; without
        // clearing, old points could draw a streak across that jump.
        trail.Clear();
        trail.Enabled = true;
    }

    /// <summary>
    /// Null, when there is no HUD, makes the base finish the catch at once.
    /// </summary>
    protected override Vector3? FindEnd() => LocalPlayer.Hud() is { } hud ? hud.ItemCatchPosition : null;

    void SetSortingLayer(string name) => Renderer.SortingLayerId = trail.SortingLayerId = SortingLayer.Id(name);
}
