using Engine;

namespace Yarv.SampleWorld;

/// <summary>The effects of the book, ready to be played.</summary>
static class EffectContent
{
    public static void AddTo(WorldBuilder world)
    {
        foreach (var number in EffectBook.Numbers)
            world.Add(AssetPath.Effect.Of(number), Playable(EffectBook.Build(number)));
        foreach (var name in EffectBook.Names)
            world.Add(AssetPath.Effect.Of(name), Playable(EffectBook.Build(name)));
    }

    static SceneObject Playable(EffectBuilder effect)
    {
        effect.Root.Add<EffectController>().Time = effect.Seconds;
        return effect.Root;
    }
}
