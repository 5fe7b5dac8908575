using System.Collections.Generic;
using Engine;
using Yarv.WebAPI.Model;

namespace Yarv;

// How enchants show: colours and effects on the body, and the signs on the HUD and over the head.
public sealed partial class EnchantController
{
    /// <summary>Bits of what hinders the player.</summary>
    const int NarrowVisibility = 1;

    const int FlipInputX = 2;

    readonly List<int> iconIds = new(3);
    bool isPausedForTalk;

    public void GetEnchantIconIds(List<int> iconIds)
    {
        iconIds.Clear();
        foreach (var enchant in enchants)
            if (enchant is { IconId: > 0, IsEnabledEffect: true })
                iconIds.Add(enchant.IconId);
    }

    /// <summary>Shows the owner's enchants on the HUD.</summary>
    public void UpdateEnchantIcons()
    {
        if (LocalPlayer.Hud() is { } hud)
            hud.UpdateEnchantIcons(owner, enchants);
    }

    /// <summary>Shows the owner's enchants over its head.</summary>
    public void UpdateLabelNameEnchantIcons()
    {
        if (owner.LabelLevelAndName == null)
            return;
        iconIds.Clear();
        foreach (var enchant in enchants)
            if (enchant.IconId > 0 && !iconIds.Contains(enchant.IconId))
                iconIds.Add(enchant.IconId);
        owner.LabelLevelAndName.OnChangeEnchantList(iconIds);
    }

    /// <summary>In a talk the party looks as always. Its enchants go on.</summary>
    void PauseLooksForTalk()
    {
        var isTalking = owner.IsOwnCharacter && LocalPlayer.User() is { IsFadeOutForEvent: true };
        if (isTalking == isPausedForTalk)
            return;
        isPausedForTalk = isTalking;
        foreach (var enchant in enchants)
            if (isTalking)
                enchant.RemoveEffect();
            else
                enchant.CreateEffect();
        if (isTalking)
        {
            Tint(Color.White, default);
            owner.AnimationController?.Resume();
        }
        else
            OnChangeEnchantList();
    }

    /// <summary>Of several colours that of the highest priority shows.</summary>
    void ApplyBaseColor()
    {
        var (mul, add) = (Color.White, default(Color));
        var (mulPriority, addPriority) = (0, 0);
        foreach (var enchant in enchants)
        {
            if (enchant.MulColorPriority > mulPriority)
                (mul, mulPriority) = (enchant.MulColor, enchant.MulColorPriority);
            if (enchant.AddColorPriority > addPriority)
                (add, addPriority) = (enchant.AddColor, enchant.AddColorPriority);
        }

        Tint(mul, add);
    }

    /// <summary>Who is hidden stays so.</summary>
    void Tint(Color mul, Color add)
    {
        owner.ChangeBaseMulColor(mul with { A = owner.BaseMulColor.A });
        owner.BaseAddColor = add;
    }

    /// <summary>Some ailments narrow the player's view or swap left and right.</summary>
    void InvokeActivateFlag()
    {
        if (!owner.IsMainCharacter)
            return;
        var flags = 0;
        foreach (var effect in Of(EnchantEffectType.ActivateFlag))
            flags |= effect[0];
        if (LocalPlayer.Hud() is { } hud)
            hud.SetActiveNarrowVisiblityMask((flags & NarrowVisibility) != 0);
        owner.StateParam.Input.IsFlipX = (flags & FlipInputX) != 0;
    }
}
