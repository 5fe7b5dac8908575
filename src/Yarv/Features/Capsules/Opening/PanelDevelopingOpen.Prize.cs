/*
 * Plays a capsule's result, from the fall to the window. WaitForRequestSkip lets a tap jump to the
 * burst, ShowRarityLogo slides the rosette's base in, and ShowResultWindow stamps the rosette,
 * opens the one window that fits the result and, if money was given in exchange, explains why. The
 * steps share isRequestedSkip: the first clears it when done, and the later ones read it to
 * shorten or leave out what they show.
 */
using System.Collections;
using System.Numerics;
using Engine;
using Yarv.WebAPI.Model;

namespace Yarv;

// From the capsule's fall to the window that tells what was in it.
public sealed partial class PanelDevelopingOpen
{
    /// <summary>Where a tap leads to, in lengths of the clips: the moment at which the capsule bursts.</summary>
    const float BurstOnStage = 0.6138614f;

    /// <summary>
    /// The same moment in the capsule's own clip. Both values belong together: if one changes
    /// alone, stage and capsule no longer burst at the same time after a tap.
    /// </summary>
    const float BurstOfCapsule = 0.8794326f;

    /// <summary>Seconds in which nobody can want to skip yet.</summary>
    const double DeafTime = 0.5;

    const float RarityPlace = 120;
    const float RaritySize = 8;
    const float RarityTilt = 10;

    /// <summary>
    /// Read anew at each use, so a tap while the base slides in makes the stamp that follows land
    /// at once.
    /// </summary>
    double LogoTime => isRequestedSkip ? 0 : 0.25;

    IEnumerator WaitForRequestSkip()
    {
        yield return Wait.Seconds(DeafTime);
        // Drops taps made during the deaf time.
        isRequestedSkip = false;
        var animator = Stage.BaseAnimator;
        while (animator.State.Time <= BurstOnStage && !isRequestedSkip)
            yield return null;
        // Jumps only forwards. A tap at 0.3 moves the clip to the burst, whereas one that arrives
        // when the burst is over must not wind it back.
        if (isRequestedSkip && animator.State.Time < BurstOnStage)
        {
            animator.Play(animator.State.Id, 0, BurstOnStage);
            if (Stage.BaseCapsule!.TargetAnimator.Alive() is { } capsule)
                capsule.Play(capsule.State.Id, 0, BurstOfCapsule);
        }

        // The tap is used up here, or it would also shorten the logo and suppress the exchange
        // dialog.
        isRequestedSkip = false;
    }

    IWaitable ShowRarityLogo()
    {
        resources.PlayOneShot(SoundType.SE, Cues.LogoSlides);
        // Both images start transparent, so only StampRarity makes the rosette visible, after its
        // base has arrived.
        RarityLogo.Colour = RarityLogoAdditive.Colour = Color.White.Faded(0);
        return RarityBase.AnchorTo(Axis.X, RarityPlace, LogoTime);
    }

    /// <param name="isSkip">The prize is shown again: things have to come first.</param>
    IEnumerator ShowResultWindow(bool isSkip)
    {
        // Only the first result is shown, so the list must not be empty.
        var result = results[0];
        var isCommon = result.CoreResultRare == CoreResultRare.C;
        RarityLogo.Object.Active = RarityLogoAdditive.Object.Active = !isCommon;
        if (!isCommon)
            yield return StampRarity();

        if (isSkip && (result.Money > 0 || result.Item is not null))
            yield return Wait.Seconds(1);
        yield return ShowWindow(result);
        if (result.ExchangedMoney > 0 && !isRequestedSkip)
            yield return TellExchange(result);
    }

    /// <summary>The rosette comes down like a stamp.</summary>
    IEnumerator StampRarity()
    {
        // Rosette and flash are scaled through separate parents, so the flash can grow to 3 while
        // the rosette rests at 1.
        var (stamp, flash) = (RarityLogo.Transform.Parent!, RarityLogoAdditive.Transform.Parent!);
        stamp.LocalScale = new Vector3(RaritySize);
        stamp.LocalAngles = new Vector3(0, 0, RarityTilt);
        RarityLogo.FadeTo(1, 0.1);
        // Turn and scale share duration and ease and so land together; waiting for the scale is
        // enough. The sound and the flash come after the landing, and nobody waits for the flash
        // to fade.
        stamp.LocalTurnTo(Vector3.Zero, LogoTime).Ease(Ease.InCubic);
        yield return stamp.ScaleTo(1, LogoTime).Ease(Ease.InCubic);
        resources.PlayOneShot(SoundType.SE, Cues.LogoFlashes);
        RarityLogoAdditive.Colour = Color.White;
        RarityLogoAdditive.FadeTo(0, 0.2);
        flash.ScaleTo(3, 0.2).From(Vector3.One);
    }

    IEnumerator ShowWindow(CoreResult result)
    {
        // The first match wins, so a result that holds several things still opens one window:
        // money, item, ability, character or evolution, recipe. An ability without a Levelup is
        // passed over.
        if (result.Money > 0)
        {
            PanelCoin.Object.Active = true;
            PanelCoin.Setup(result.Money, resources);
            yield return PanelCoin.Play();
        }
        else if (result.Item is { } item)
        {
            PanelItem.Object.Active = true;
            PanelItem.Setup(item, resources);
            yield return PanelItem.Play();
        }
        else if (result.AbilityNotifyData is { Levelup: not null } gain)
        {
            PanelAbility.Object.Active = true;
            yield return PanelAbility.Setup(gain, resources);
            yield return PanelAbility.Play(isSkip: isRequestedForceSkip);
        }
        else if (result.Character is not null || result.EvolutionInfo is not null)
        {
            PanelCharacter.Object.Active = true;
            yield return result.Character is { } character ? PanelCharacter.Setup(character, resources) : PanelCharacter.Setup(result.EvolutionInfo!, resources);
            PanelCharacter.IsSkipOpenDialog = isRequestedForceSkip;
            yield return PanelCharacter.Play(isSkip: isRequestedForceSkip);
        }
        else if (result.RecipeId != 0)
        {
            PanelRecipe.Object.Active = true;
            yield return PanelRecipe.Setup(result.RecipeId, 0, resources);
            yield return PanelRecipe.Play(isNew: false);
        }
    }

    /// <summary>Who can't rise any further gets money instead.</summary>
    static IWaitable TellExchange(CoreResult result)
    {
        var messages = MessageManager.I;
        // A grade is looked for before an ability level. Names missing from the tables become
        // empty text.
        var target = result switch
        {
            { EvolutionInfo: { } grown } => Blue(Tables.MasterDataBaseCharas.Get(grown.Character.BaseCharaId)?.Name) + messages.Get(MessageKey.COREMACHINE_OFGRADE),
            { AbilityNotifyData.Levelup: { } risen } => Blue(Tables.MasterAbilities.Get(risen.Id)?.Name) + messages.Get(MessageKey.COREMACHINE_OFLEVEL),
            _ => "",
        };
        var limit = MessageManager.SetColorTag(messages.Get(MessageKey.LIMIT), "#ff8800");
        var isRead = false;
        UIManager.I.OpenDialog(
            messages.Get(MessageKey.COREMACHINE_LEVELLIMIT, target, limit) + messages.Get(MessageKey.COREMACHINE_EXCHANGEMONEY, result.ExchangedMoney),
            DialogType.Yes, () => isRead = true);
        // Waits until the dialog's callback has set the flag, so the caller goes on only after the
        // player has answered.
        return Wait.Until(() => isRead);

        static string Blue(string? name) => MessageManager.SetColorTag(name ?? "", "#0000ff");
    }
}
