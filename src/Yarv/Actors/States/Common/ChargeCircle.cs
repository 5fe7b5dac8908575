using System.Collections.Generic;
using Engine;

namespace Yarv;

/// <summary>The circle round an enemy that charges. It lasts as long as the charge, and gets redder the more armour is left.</summary>
sealed class ChargeCircle
{
    readonly List<ParticleSystem> systems = [];
    readonly PropertyBlock look = new();
    readonly TextureHolder? textures;

    /// <param name="duration">In seconds.</param>
    public ChargeCircle(EffectController effect, float duration)
    {
        Effect = effect;
        effect.GetAll(Scope.Children, systems);
        textures = effect.Get<TextureHolder>(Scope.Children);
        foreach (var system in systems)
        {
            system.Stop(children: false);
            system.Clear(children: false);
            system.Duration = duration;
            system.Lifetime = duration;
            system.Play(children: false);
        }

        Show(0, Color.White);
    }

    public EffectController Effect { get; }

    /// <param name="left">Share of the armour that is left.</param>
    public void ShowArmor(float left) =>
        Show(left < 0.25f ? 2 : left < 0.5f ? 1 : 0, Color.Lerp(Color.White, new Color(1, 0, 0), left));

    void Show(int picture, Color colour)
    {
        look.Set(GraphicsManager.I.PropertyID.Color, colour);
        if (textures != null && textures.Get(picture) is { } texture)
            look.Set(GraphicsManager.I.PropertyID.MainTex, texture);
        foreach (var system in systems)
            system.SetBlock(look);
    }
}
