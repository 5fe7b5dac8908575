using Dravik;
using Engine;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>The sign of a piece that does more during the present event. It goes with the event, which may end at any time.</summary>
sealed class EventBonusIcon
{
    readonly AssetHolder<Sprite> sprite = new();
    Image? icon;

    /// <summary>Shows the sign in that image if the piece has one.</summary>
    public void Show(MasterEquipment piece, Image image)
    {
        Hide();
        if (piece.EventId != GlobalDataManager.I.GetBonusEventId() || EnchantUtils.FindEventBonus(piece) is not var (_, iconId))
            return;
        icon = image;
        sprite.Load(AssetPath.SkillInfoIcon.Of(iconId), loaded => (image.Sprite, image.Object.Active) = (loaded, true));
        GlobalDataManager.I.ExpireBonusAction += Hide;
    }

    public void Hide()
    {
        sprite.Release();
        if (icon != null)
            icon.Object.Active = false;
        icon = null;
        if (GlobalDataManager.IsValid)
            GlobalDataManager.I.ExpireBonusAction -= Hide;
    }
}
