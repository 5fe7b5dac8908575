using System.Collections.Generic;
using SkiaSharp;

namespace Yarv.SampleWorld;

/// <summary>Weapons and hats at the figures' size. Weapons have their anchor in the hand, hats at the neck.</summary>
static class WearPictures
{
    static readonly SKPoint neck = new(0, -194);

    public static IEnumerable<Picture> All()
    {
        foreach (string type in WeaponCutouts.Types)
        {
            yield return Part($"weapon/{type}", WeaponCutouts.Get(type), default);
            yield return Part($"weapon/{type}_master", WeaponCutouts.Get(type, true), default);
        }
        foreach (string hat in HatDrawing.Names)
            yield return Part($"hat/{hat}", HatDrawing.Get(hat), neck);
    }

    static Picture Part(string name, Cutout art, SKPoint anchor) =>
        new(name, SKRect.Inflate(art.Bounds, 4, 4), canvas => art.Draw(canvas)) { Anchor = anchor };
}
