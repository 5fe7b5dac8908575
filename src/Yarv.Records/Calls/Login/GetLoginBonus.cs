/*
 * Combines the kind of bonus and its target with the ids of this present and the next;
 * SchoolLoginApiResponse lists these in LoginBonusData.
 */
namespace Yarv.WebAPI.Model;

/// <summary>A bonus that this login earned.</summary>
[Model]
public partial class GetLoginBonus
{
    [Key(1)] public LoginBonusType LoginBonusType { get; set; }
    [Key(2)] public BonusTargetType TargetType { get; set; }
    [Key(3)] public int LoginBonusId { get; set; }
    [Key(4)] public int LoginBonusPresentId { get; set; }
    [Key(5)] public int NextLoginBonusPresentId { get; set; }
    [Key(6)] public int TotalLoginCount { get; set; }
}
