/*
 * Shows a super skill's name and description in a window that pops up, and runs the caller's
 * action when the player accepts. The caller supplies both through SetParam and
 * SetTouchEquipAction.
 */
using System;
using System.Numerics;
using Engine;
using Yarv.Network;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>Tells what a super skill does, and offers to equip it.</summary>
[Template("Ability/PanelSuperSkillInformation")]
public sealed class PanelSuperSkillInformation : PanelBase
{
    const double MoveTime = 0.25;

    [Stored] public RectTransform WindowRectTransform;
    [Stored] public Label NameLabel;
    [Stored] public Label IconDescription;

    Action? touchEquipAction;

    public void SetParam(UserSuperSkill skill)
    {
        // A skill without a master row still gets a placeholder name and text, so the labels are
        // never left stale.
        var row = MasterDataManager.I.MasterDataSkills.Get(skill.SuperSkillId);
        (NameLabel.Text, IconDescription.Text) = (row?.Name ?? "不明な奥義", row?.Desc ?? "不明な奥義の説明文");
    }

    /// <summary>Runs when the player agrees.</summary>
    public void SetTouchEquipAction(Action addAction) => touchEquipAction = addAction;

    public void OnTouchOkButton()
    {
        // Runs before closing begins; without an action, OK merely closes.
        touchEquipAction?.Invoke();
        Close();
    }

    public void OnTouchClose() => Close();

    /// <summary>
    /// The opening tween names no start value, so the window has to be at zero before it begins.
    /// </summary>
    protected override void OnStartOpen() => WindowRectTransform.LocalScale = Vector3.Zero;

    protected override Tween CreateOpenTween() => WindowRectTransform.ScaleTo(1, MoveTime).Ease(Ease.OutBack);

    protected override Tween CreateCloseTween() => WindowRectTransform.ScaleTo(0, MoveTime).Ease(Ease.InBack);
}
