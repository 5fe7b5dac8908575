/*
 * Swims to the lure, claims it through TouchingFish when near, and nibbles until the timer runs
 * out and the attack begins. A fish that finds the lure taken or not eatable flees instead.
 */
using System;
using Engine;
using Random = Engine.Random;

namespace Yarv;

/// <summary>Comes to the lure and nibbles at it. Only one fish does at a time.</summary>
public sealed class FishStateWarning : FishStateBase
{
    const float NibbleDistance = 0.5f;

    float timer;

    /// <summary>Seconds from one nibble to the next.</summary>
    float pace;

    float baseX;
    int lastTouch;
    bool isTouching;

    public override void Init()
    {
        SwimToLure();
        (Owner.IsFixedPosition, isTouching) = (false, false);
    }

    public override void Update()
    {
        if (!Lure.IsEatable && Lure.TouchingFish != Owner)
        {
            Owner.SetState<FishStateRemove>();
            return;
        }

        if (isTouching)
            Nibble();
        else if (Distance < NibbleDistance)
            Begin();
    }

    void Begin()
    {
        timer = Random.Float(Owner.NibbleTime.Min, Owner.NibbleTime.Max);
        // For 2.4 seconds: 3 * 1.5 is cut to 4, plus 1 makes 5 touches, 0.48 seconds apart.
        var touches = (int)(MathF.Ceiling(timer) * 1.5f) + 1;
        (pace, lastTouch, baseX) = (timer / touches, touches, Owner.X);
        (Owner.IsFixedPosition, Lure.TouchingFish, isTouching) = (true, Owner, true);
    }

    /// <summary>Darts to the lure and back.</summary>
    void Nibble()
    {
        timer -= (float)Clock.Delta;
        var step = MathF.Max(timer, 0) / pace;
        // 0 at whole steps and 1 halfway between; the fourth power below keeps the fish near baseX
        // except for a short dart.
        var nearness = 1 - 2 * MathF.Abs(step - MathF.Floor(step) - 0.5f);
        Owner.X = float.Lerp(baseX, Lure.X, MathF.Pow(nearness, 4));
        // Changes at the half step, just when the fish reaches the lure: from 5 to 4 as step falls
        // below 4.5.
        var touch = (int)MathF.Floor(step + 0.5f);
        if (timer <= 0)
            Owner.SetState<FishStateAttack>();
        else if (touch != lastTouch)
            Lure.TouchByFish();
        lastTouch = touch;
    }
}
