/*
 * Hides the named character at once, shows one effect at his centre, waits while the HUD catches
 * the ether and then shows a second effect at the same spot. A skip keeps only the hiding. Without
 * the character or a HUD, Play does nothing.
 */
using System.Collections;
using System.Numerics;
using Dravik;

namespace Yarv;

/// <summary>Somebody turns into ether, which the player's machine takes in.</summary>
public sealed class TalkEventETHERDROP : TalkEventBase
{
    string name = "";
    float duration;

    public override IEnumerator? Play() =>
        Controller.Charas.TryGetValue(name, out var character) && character != null && LocalPlayer.Hud() is { } hud
            ? WithoutTaps(Drop(character, hud))
            : null;

    protected override void Setup(TalkLine line) => (name, duration) = (line[6], line.Float(7));

    IEnumerator Drop(Character character, PanelBattle hud)
    {
        character.FadeOut(0);
        // The player's own character has to be visible again after the talk, so his return is
        // queued before a skip can leave the method.
        if (character.IsOwnCharacter)
            Controller.OnReleaseLast += () => character.FadeIn(0);
        if (IsSkip)
            yield break;
        var centre = character.GetCenterPosition();
        EffectManager.I.Create(Effects.Vanishes, centre, Quaternion.Identity);
        yield return new WaitForCallback(done => hud.CatchExp(0, character, duration, done));
        hud.OnUpdateBraveEffect();
        EffectManager.I.Create(Effects.Arrives, centre, Quaternion.Identity);
    }
}
