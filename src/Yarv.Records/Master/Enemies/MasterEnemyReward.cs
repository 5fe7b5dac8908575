/*
 * Ties an enemy and a range of its levels to what it gives: a range of brave, a range of money and
 * a reward group.
 */
namespace Yarv.WebAPI.Model;

/// <summary>What an enemy drops by its level.</summary>
[Model]
public partial class MasterEnemyReward
{
    [Key(1)] public int Id { get; set; }
    [Key(2)] public int EnemyId { get; set; }
    /// <summary>
    /// The row has an id apart from EnemyId, so one enemy can have several rows for different
    /// ranges of levels.
    /// </summary>
    [Key(3)] public int LevelMin { get; set; }
    [Key(4)] public int LevelMax { get; set; }
    [Key(5)] public int GrowPattern { get; set; }
    [Key(6)] public int BraveMin { get; set; }
    [Key(7)] public int BraveMax { get; set; }
    [Key(8)] public int MoneyMin { get; set; }
    [Key(9)] public int MoneyMax { get; set; }
    [Key(10)] public int RewardGroupId { get; set; }
    [Key(11)] public int QuestId { get; set; }
}
