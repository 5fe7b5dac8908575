/*
 * Fills one row for each skill slot of a piece of equipment and covers the slots that aren't
 * released. The number released comes from the player's piece, or from the master row if there is
 * none. Separately, a growth preview can colour single rows until ClearGrowSkillEffect makes them
 * white again.
 */
using Engine;
using Yarv.Network;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>The skills in a piece of equipment. Those that it hasn't released yet are covered.</summary>
public sealed class ItemDetailEquipmentSkills : Component
{
    static readonly Color Grown = new(0, 1, 0);

    /// <summary>The heading.</summary>
    [Stored] public Label LabelText;

    [Stored] public ItemDetailParameter[] Skills = [];

    public void Setup(UserEquipment piece)
    {
        // If the master row is unknown, the rows keep what they showed before.
        if (MasterDataManager.I.GetMasterDataEquipment(piece.EquipmentId) is { } master)
            Setup(master, EnchantUtils.GetSkillCount(piece));
    }

    /// <param name="enableSkillCount">How many are released; −1 for a piece that has never grown.</param>
    public void Setup(MasterEquipment master, int enableSkillCount = -1)
    {
        LabelText.Text = master.WeaponType > 0 ? "武器スキル" : "防具スキル";
        if (enableSkillCount < 0)
            enableSkillCount = master.DefaultEquipmentSkillGroup;
        // With 2 released and four rows, rows 0 and 1 are open and rows 2 and 3 are covered.
        for (var i = 0; i < Skills.Length; i++)
            Show(Skills[i], master, i, i < enableSkillCount);
    }

    /// <summary>Marks the skill that the next growth releases.</summary>
    public void SetGrowSkillEffect(int index)
    {
        Skills[index].LabelText.Colour = Skills[index].ValueText.Colour = Grown;
        Skills[index].SetEnable(true);
    }

    /// <summary>
    /// Resets colours only. A row that SetGrowSkillEffect uncovered stays so until Setup runs
    /// again.
    /// </summary>
    public void ClearGrowSkillEffect()
    {
        foreach (var skill in Skills)
            skill.LabelText.Colour = skill.ValueText.Colour = Color.White;
    }

    static void Show(ItemDetailParameter row, MasterEquipment master, int index, bool isReleased)
    {
        row.Clear();
        // Each lookup feeds the next: the slot gives group and level, these give the skill, and
        // its effect gives label and icon. If one fails, the row stays cleared and uncovered.
        if (!EnchantUtils.TryGetEquipmentSkill(master, index, out var groupId, out var level)
            || MasterDataManager.I.MasterEquipmentSkillGroups.Get(groupId, level) is not { } skill
            || !EnchantUtils.TryGetInfo(skill.EnchantEffectId, skill.EnchantEffectArg, out var label, out _, out _, out var icon))
            return;
        row.SetLabel(label);
        row.SetValue($"Lv {level}");
        row.SetIconAsync(AssetPath.SkillInfoIcon.Of(icon));
        row.SetEnable(isReleased);
    }
}
