/*
 * Each row is one node: ParentId links it to another node, TreeGroupId gathers nodes into a tree,
 * and the rest says what it grants, where it is drawn and what it requires.
 */
namespace Yarv.WebAPI.Model;

/// <summary>A node of a skill tree.</summary>
[Model]
public partial class MasterSkillTree
{
    [Key(1)] public int Id { get; set; }
    [Key(2)] public int TreeGroupId { get; set; }
    [Key(3)] public string Name { get; set; }
    [Key(4)] public SkillNodeType NodeType { get; set; }
    /// <summary>
    /// Read it together with NodeType, since the same int serves the stat nodes and SkillUnlock.
    /// </summary>
    [Key(5)] public int NodeValue { get; set; }
    [Key(6)] public int IconId { get; set; }
    [Key(7)] public int ParentId { get; set; }
    [Key(8)] public int DispLevel { get; set; }
    [Key(9)] public int PosX { get; set; }
    [Key(10)] public int PosY { get; set; }
    [Key(11)] public int ReqLevel { get; set; }
    [Key(12)] public int ReqMoney { get; set; }
    /// <summary>
    /// Type and number go in pairs, so a node can require at most three types of heart.
    /// </summary>
    [Key(13)] public int ReqHeartType1 { get; set; }
    [Key(14)] public int ReqHeartNum1 { get; set; }
    [Key(15)] public int ReqHeartType2 { get; set; }
    [Key(16)] public int ReqHeartNum2 { get; set; }
    [Key(17)] public int ReqHeartType3 { get; set; }
    [Key(18)] public int ReqHeartNum3 { get; set; }
    [Key(19)] public int UnlockGold { get; set; }
}
