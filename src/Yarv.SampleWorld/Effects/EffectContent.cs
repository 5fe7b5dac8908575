/*
 * Builds the numbered and named effects of EffectBook and registers each object tree with the
 * world under the path made from its number or name. Playable turns a finished builder into such a
 * tree.
 */
using Engine;

namespace Yarv.SampleWorld;

/// <summary>The effects of the book, ready to be played.</summary>
static class EffectContent
{
    public static void AddTo(WorldBuilder world)
    {
        foreach (var number in EffectBook.Numbers)
        {
            var effect = Playable(EffectBook.Build(number));
            if (number is >= Effects.QuestionMark and <= Effects.Heart)
                MarkHeads(effect.Add<TalkEffectController>());
            world.Add(AssetPath.Effect.Of(number), effect);
        }

        foreach (var name in EffectBook.Names)
            world.Add(AssetPath.Effect.Of(name), Playable(EffectBook.Build(name)));
    }

    /// <summary>Letters and notes would be wrong in a mirror.</summary>
    static void MarkHeads(TalkEffectController mark) =>
        (mark.MyPosType, mark.NotReverseEffect) = (TalkEffectController.EffectPositionType.Front, true);

    static SceneObject Playable(EffectBuilder effect)
    {
        // Seconds is read once here, so pieces added to the builder afterwards would not lengthen
        // the time.
        effect.Root.Add<EffectController>().Time = effect.Seconds;
        return effect.Root;
    }
}
