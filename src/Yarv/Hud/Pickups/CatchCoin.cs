/*
 * Animates a coin while the base class bounces it and flies it to the counter. SetupCatch launches
 * it from the dropper's centre, and the base asks FindEnd for the goal in each frame on the HUD.
 * Without a HUD the flight ends at once, yet the completion callback still runs.
 */
using System;
using System.Numerics;
using Engine;

namespace Yarv;

/// <summary>Money that the player has picked up, on its way to the counter.</summary>
public sealed class CatchCoin : BouncingFlier
{
    const float Size = 0.7f;

    /// <summary>The turns of the spinning coin, one a frame.</summary>
    [Stored] public Sprite[] CoinSprites = [];

    SpriteRenderer mySpriteRenderer = null!;
    int spriteIndex;

    public void SetupCatch(BaseObject dropper, Character catcher, Action? onComplete = null)
    {
        // Set anew for each launch, because entering the HUD multiplies the scale.
        Transform.LocalScale = new Vector3(Size);
        Launch(dropper.GetCenterPosition(), catcher, onComplete);
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        mySpriteRenderer = Get<SpriteRenderer>()!;
    }

    protected override void OnFrame()
    {
        base.OnFrame();
        spriteIndex = (spriteIndex + 1) % CoinSprites.Length;
        mySpriteRenderer.Sprite = CoinSprites[spriteIndex];
    }

    protected override Vector3? FindEnd() => LocalPlayer.Hud() is { } hud ? hud.CoinCatchPosition : null;

    protected override void OnCatch()
    {
        // The pulse comes first, as the base then returns the coin to its pool.
        if (LocalPlayer.Hud() is { } hud)
            hud.PulseCoin();
        base.OnCatch();
    }
}
