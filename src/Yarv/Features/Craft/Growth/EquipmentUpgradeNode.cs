/*
 * Draws one level in the growth tree and passes a tap on to the action given in Setup. A reached
 * level shows its flower and can't be tapped; for a newly reached one PlayUpgradeAnimation brings
 * the flower out.
 */
using System;
using System.Collections;
using System.Numerics;
using Engine;

namespace Yarv;

/// <summary>A level that a piece has reached or could reach.</summary>
public sealed class EquipmentUpgradeNode : Component
{
    const double FlashTime = 0.2;

    [Stored] public YarvButton ButtonComponent;

    /// <summary>The open flower of a level that was reached.</summary>
    [Stored] public SceneObject FillImage;
    [Stored] public LoadAsyncImage EnchantImage;
    [Stored] public Label EnchantText;
    [Stored] public RectTransform UpgradeEffect;

    ISoundSource? upgradeSe;
    Action? onTouchAction;

    public void Setup(bool isActive, int iconId, string valueText, Action touchAction)
    {
        onTouchAction = touchAction;
        FillImage.Active = isActive;
        ButtonComponent.Enabled = !isActive;
        EnchantText.Text = valueText;
        UpgradeEffect.Object.Active = false;
        // With 0 no picture is loaded and the present one stays.
        if (iconId > 0)
            EnchantImage.LoadAsync(AssetPath.SkillInfoIcon.Of(iconId));
    }

    public void SetButtonDisable() => ButtonComponent.Enabled = false;

    public void OnTouchAction() => onTouchAction?.Invoke();

    /// <summary>
    /// Leaves the button as it is; SetButtonDisable is what stops further taps.
    /// </summary>
    public IEnumerator PlayUpgradeAnimation()
    {
        // Loaded at the first growth and kept for later ones until the node is destroyed.
        upgradeSe ??= SoundManager.I.Load(SoundType.SE, Cues.NodeGrows);
        upgradeSe.Play();
        UpgradeEffect.Object.Active = true;
        yield return UpgradeEffect.ScaleTo(1, FlashTime).From(Vector3.Zero).Ease(Ease.OutBack);
        // The flower appears once the effect has reached full size, just before that is hidden.
        FillImage.Active = true;
        UpgradeEffect.Object.Active = false;
    }

    protected override void OnDestroyed()
    {
        upgradeSe.SafeRelease();
        base.OnDestroyed();
    }
}
