using System;
using System.Linq;
using Yarv.WebAPI.Model;

namespace Yarv.Network;

/// <summary>The skills of equipment, by group and level.</summary>
public sealed class EquipmentSkillGroupMaster()
    : GroupedMasterData<MasterEquipmentSkillGroup>("EquipmentSkillGroup", row => row.Id, row => row.GroupId)
{
    /// <summary>Group 0 and level 0 stand for no skill.</summary>
    public MasterEquipmentSkillGroup? Get(int groupId, int level) =>
        groupId == 0 || level == 0 ? null : Array.Find(GetList(groupId), row => row.Level == level);

    /// <summary>The highest level that so many levels of several pieces reach together.</summary>
    public MasterEquipmentSkillGroup? GetReached(int groupId, int levels) =>
        groupId == 0 ? null : GetList(groupId).Where(row => row.Level >= 1 && row.Level <= levels).MaxBy(row => row.Level);
}
