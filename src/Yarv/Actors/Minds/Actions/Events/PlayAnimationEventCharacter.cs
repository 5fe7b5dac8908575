using Engine;
using Yarv;

namespace Vistrel.Actions.YarvCharacter;

public sealed class PlayAnimationEventCharacter : EventCharacterStep
{
    /// <summary>The state of the body by the hash of its name, or the place of an emotion.</summary>
    [Stored] public int Animation;

    [Stored] public bool IsEmotion;

    protected override void Do(Character actor)
    {
        if (IsEmotion)
            actor.Emotion(Animation, isPlayVoice: true);
        else
            actor.PlayAnime(Animation, false);
    }
}
