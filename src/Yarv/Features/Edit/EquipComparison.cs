using System;
using Engine;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>What the character wears beside what he could wear. The player decides.</summary>
public sealed class EquipComparison : Component
{
    [Stored] public EquipContent CurrentEquipContent;
    [Stored] public EquipContent NextEquipContent;

    /// <summary>Warns of a weapon that leaves the character without a super skill.</summary>
    [Stored] public SceneObject SuperSkillNotice;

    Action? onDecide;
    Action? onClose;

    public bool IsOpen => Object.Active;

    /// <param name="decide">Runs after the comparison has gone, if the player wants the piece.</param>
    /// <param name="close">Runs whenever it goes.</param>
    public void Open(PanelBase owner, CharacterDraft draft, bool isWeapon, UserEquipment? worn, UserEquipment next, Action decide, Action close)
    {
        (onDecide, onClose) = (decide, close);
        Object.Active = true;
        Show(CurrentEquipContent, worn, worn);
        Show(NextEquipContent, next, worn);
        SuperSkillNotice.Active = isWeapon && CharacterUtils.GetCurrentWeaponEquippedSuperSkill(draft.Edited) is not null
            && CharacterUtils.GetCurrentWeaponEquippedSuperSkill(draft.TryOn(EquipPositionType.Weapon, false, next)) is null;

        void Show(EquipContent content, UserEquipment? piece, UserEquipment? compared)
        {
            content.Setup(owner, isWeapon, draft.Edited.Id, piece is null ? 0 : draft.GetWearerBaseCharaId(piece), piece, compared);
            content.OnChangeFavorite = UpdateFavoriteButtons;
        }
    }

    public void HideFavoriteButtons()
    {
        CurrentEquipContent.HideFavoriteButton();
        NextEquipContent.HideFavoriteButton();
    }

    public void Close()
    {
        if (!IsOpen)
            return;
        Object.Active = false;
        onClose?.Invoke();
    }

    public void OnClickDecide()
    {
        Close();
        onDecide?.Invoke();
    }

    /// <summary>Both may show the same piece.</summary>
    void UpdateFavoriteButtons()
    {
        CurrentEquipContent.UpdateFavoriteButton();
        NextEquipContent.UpdateFavoriteButton();
    }
}
