namespace Yarv;

public static class EffectUtils
{
    /// <summary>Raises dust once, when a character that was thrown comes down.</summary>
    public sealed class LandEffect
    {
        Character? owner;
        float createNormalizeTime;

        /// <param name="normalizeTime">The share of the character's motion before which there is no dust.</param>
        public void Init(Character character, float normalizeTime)
        {
            (owner, createNormalizeTime) = (character, normalizeTime);
            EffectManager.I.PreInstantiateAsync(Effects.LandingDust, 0);      // only loads it in time
        }

        public void OnUpdate()
        {
            if (owner == null || !owner!.IsGround || !(NormalizeTime(owner) > createNormalizeTime))
                return;
            EffectManager.I.Create(Effects.LandingDust, owner);
            owner = null;
        }

        static float NormalizeTime(Character character) => character.AnimationController?.MyCharacterAnimator?.State.Time ?? 0;
    }
}
