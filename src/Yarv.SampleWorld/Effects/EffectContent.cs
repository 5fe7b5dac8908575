namespace Yarv.SampleWorld;

/// <summary>The effects of the book, ready to be played by number.</summary>
static class EffectContent
{
    public static void AddTo(WorldBuilder world)
    {
        foreach (var name in EffectBook.Names)
        {
            var effect = EffectBook.Build(name);
            effect.Root.Add<EffectController>().Time = effect.Seconds;
            if (int.TryParse(name, out var id))
                world.Add(AssetPath.Effect.Of(id), effect.Root);
            else
                world.Add(AssetPath.Effect.Of(name), effect.Root);
        }
    }
}
