using Dravik;
using Engine;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>One effect: its sign, its name and how strong it is. It clicks softly while the value rises.</summary>
public sealed class EnchantUI : Component
{
    const double LeastPause = 0.1;

    [Stored] public Image Icon;
    [Stored] public Label Label;
    [Stored] public Label UpValue;

    /// <summary>For those who fade the row.</summary>
    [Stored] public AlphaGroup ChildCanvasGroup;

    readonly AssetHolder<Sprite> iconAsset = new();
    double lastPlaySeTime;
    int currentIconId;

    /// <param name="enchantEffectArg">What the ability brings.</param>
    /// <param name="ability">Whose effect it is, if one is known.</param>
    public void Setup(int enchantEffectId, int enchantEffectArg, MasterAbility? ability = null)
    {
        EnchantUtils.TryGetInfo(enchantEffectId, enchantEffectArg, out var label, out _, out var value, out var icon, ability);
        Setup(label, value, icon);
    }

    public void Setup(string labelText, string valueText, int iconId)
    {
        (Label.Text, UpValue.Text) = (labelText, valueText);
        if (iconId == currentIconId)
            return;
        ReleaseIconAsset();
        if (iconId <= 0)
            return;
        currentIconId = iconId;
        iconAsset.Load(AssetPath.SkillInfoIcon.Of(iconId), sprite =>
        {
            if (Icon != null)
                (Icon.Sprite, Icon.Enabled) = (sprite, true);
        }, _ => currentIconId = 0);
    }

    /// <summary>Shows the value as it is now.</summary>
    public void CountUpValue(int enchantEffectId, int enchantEffectArg, MasterAbility? ability = null)
    {
        if (!EnchantUtils.TryGetInfo(enchantEffectId, enchantEffectArg, out _, out _, out var value, out _, ability) || value == UpValue.Text)
            return;
        UpValue.Text = value;
        if (Clock.RealTime - lastPlaySeTime <= LeastPause)
            return;
        SoundManager.I.PlayOnce(SoundType.SE, Cues.Tick);
        lastPlaySeTime = Clock.RealTime;
    }

    public void ReleaseIconAsset()
    {
        iconAsset.Release();
        currentIconId = 0;
        if (Icon != null)
            Icon.Enabled = false;
    }

    protected override void OnDestroyed()
    {
        ReleaseIconAsset();
        base.OnDestroyed();
    }
}
