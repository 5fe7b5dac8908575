using System;
using System.Collections.Generic;
using Engine;

namespace Yarv;

/// <summary>How long the ether goes on to give more.</summary>
public sealed class PanelBattleEtherBonus : Component
{
    public const int TargetEnchantId = 90000000;

    [Stored] public Label TimerText;

    int shownSeconds = -1;

    public void SetActive(bool value, bool force = false)
    {
        if (force || Object.Active != value)
            Object.Active = value;
    }

    /// <param name="duration">In seconds, from <paramref name="startTime"/> on.</param>
    /// <returns>Whether the enchant goes on. Of others that is always said.</returns>
    public bool OnUpdateTimeEnchant(int enchantId, float duration, DateTime startTime)
    {
        if (enchantId != TargetEnchantId)
            return true;
        var remaining = duration - (TimeManager.I.UtcNow() - startTime).TotalSeconds;
        SetActive(remaining > 0);
        if (remaining > 0)
            Show((int)remaining);
        return remaining > 0;
    }

    public void OnRemoveEnchant(int enchantId)
    {
        if (enchantId == TargetEnchantId)
            SetActive(false);
    }

    /// <summary>Somebody else is played, with what has a hold on him.</summary>
    public void OnChangeMainChara(IReadOnlyList<EnchantEntity> entities)
    {
        var hasBonus = false;
        foreach (var entity in entities)
            hasBonus |= entity.Id == TargetEnchantId;
        SetActive(hasBonus);
    }

    public void SetAnchoredPositionY(float y)
    {
        var rect = (RectTransform)Transform;
        rect.AnchoredPosition = rect.AnchoredPosition with { Y = y };
    }

    void Show(int seconds)
    {
        if (seconds == shownSeconds)
            return;
        shownSeconds = seconds;
        TimerText.Text = $"{seconds / 60}:{seconds % 60:D2}";
    }
}
