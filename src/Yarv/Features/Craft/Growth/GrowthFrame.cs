using System.Collections.Generic;
using System.Linq;
using Yarv.Network;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>One of the frames in which a piece of equipment grows, level by level: what each level gives, and what it takes.</summary>
public sealed class GrowthFrame
{
    readonly MasterGrowEquipmentTree tree;
    readonly MasterGrowEquipmentEnchantGroup[] steps;
    readonly List<int> values = [];

    GrowthFrame(MasterEquipment equipment, MasterGrowEquipmentTree tree)
    {
        this.tree = tree;
        steps =
        [
            .. MasterDataManager.I.MasterGrowEquipmentEnchantGroups.GetListFromGroupId(tree.EnchantGroupId)
                .Where(step => step.Level <= tree.MaxLevel).OrderBy(static step => step.Level),
        ];
        var effectId = steps.Length > 0 ? steps[0].EnchantEffectId : 0;
        EnchantUtils.TryGetInfo(effectId, 0, out var name, out _, out _, out _);
        Name = name;
        ReleasesSkills = MasterDataManager.I.MasterEnchantEffects.Get(effectId) is { Type: (int)EnchantEffectType.EquipmentSkillRelease };
        RaisesStatus = MasterDataManager.I.MasterEnchantEffects.IsBaseStatusEffect(effectId, out var type, out _);
        Raised = (BaseParamType)type;
        if (!ReleasesSkills)
            EquipmentGrowth.CalcGrowEquipmentValue(equipment, effectId, [.. steps.Select(static step => step.EnchantEffectArg)], values);
    }

    /// <summary>What grows in it.</summary>
    public string Name { get; }

    /// <summary>From 1.</summary>
    public int Number => tree.EnchantFrameNum;

    /// <summary>From level 1 on.</summary>
    public IReadOnlyList<MasterGrowEquipmentEnchantGroup> Steps => steps;

    /// <summary>Each level frees one more skill of the piece.</summary>
    public bool ReleasesSkills { get; }

    /// <summary>Levels raise a value that every piece has; otherwise that of an element.</summary>
    public bool RaisesStatus { get; }

    public BaseParamType Raised { get; }

    public static List<GrowthFrame> Of(MasterEquipment equipment) =>
        [.. MasterDataManager.I.MasterGrowEquipmentTrees.GetListFromEquipmentId(equipment.Id).OrderBy(static tree => tree.EnchantFrameNum).Select(tree => new GrowthFrame(equipment, tree))];

    /// <param name="piece">Null for one that has never grown.</param>
    public int GetLevel(UserEquipment? piece) => piece is null ? 0 : EnchantUtils.GetEnchantSlotLevel(piece, Number - 1);

    /// <summary>What a level adds; 0 for skills.</summary>
    public int GetValue(int level) => values.ElementAtOrDefault(level - 1);

    /// <summary>What all levels up to that one add together.</summary>
    public int GetSum(int level) => values.Take(level).Sum();

    public int GetMoney(int from, int to) => Between(from, to).Sum(static step => step.Money);

    /// <summary>What the levels above the first and up to the second take, pieces of equipment first.</summary>
    public List<GeneralItem> GetMaterials(int from, int to)
    {
        Dictionary<int, int> amounts = [];
        foreach (var step in Between(from, to))
        {
            var material = tree is { DischargeFlg: false, GrowEnergyMaterialFirstId: > 0 }
                ? MasterDataManager.I.MasterGrowEquipmentEnergyMaterials.Get(tree.GrowEnergyMaterialFirstId + tree.GrowEnergyMaterialStepVal * (step.Level - 1))
                : null;
            if (tree.DischargeFlg || material is { MatEquipFlg: true })
                Add(tree.EquipmentId, step.EquipMaterialReqNum);
            if (material is not null && MasterDataManager.I.GetMasterDataItem(material.ItemId) is not null)
                Add(material.ItemId, material.Num);
        }

        return [.. amounts.Select(static amount => ItemIds.Amount(amount.Key, amount.Value)).OrderByDescending(static item => item.Category)];

        void Add(int id, int amount)
        {
            if (amount > 0)
                amounts[id] = amounts.GetValueOrDefault(id) + amount;
        }
    }

    IEnumerable<MasterGrowEquipmentEnchantGroup> Between(int from, int to) => steps.Where(step => step.Level > from && step.Level <= to);
}
