/*
 * Plays the sound, effect and number of a healing without changing any health. During a skip, or
 * without a living character, nothing appears.
 */
using Engine;
using Yarv;

namespace Vistrel.Actions.YarvEvent;

/// <summary>Looks as if a character were healed.</summary>
public sealed class ShowHealEffect : EventStep
{
    [Stored] public FsmCharacter Character = new();
    [Stored] public int Damage;

    protected override void Do()
    {
        if (EventManager.I.IsSkip || Character.Value.Alive() is not { } actor)
            return;
        PreloadSoundHolder.I.Play(Cues.Healed);
        EffectManager.I.Create(Effects.Healed, actor);
        // Damage is only the number on the label.
        UIManager.I.InstantiateLabelDamage(actor, label => label.Setup(Damage, default, ParameterEffectData.ColorType.Heal));
    }
}
