using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>The player's food.</summary>
public sealed class FoodSortSetting() : ListSortSetting<(UserFood User, MasterFood Master)>("food",
[
    new("最新", SortType.GetOrder, static item => item.User.UpdatedAt.Ticks),
    new("回復量", SortType.Recovery, static item => Strength(item.Master, item.Master.RecoverHpVal)),
])
{
    /// <summary>More than any food gives that doesn't count in percent.</summary>
    const int Rate = 10000;

    /// <summary>Percentages come after all fixed amounts, if the food gives anything at all.</summary>
    internal static long Strength(MasterFood food, int value) => food.IsRecoveryRate && value > 0 ? value + Rate : value;

    protected override int CompareTies((UserFood User, MasterFood Master) x, (UserFood User, MasterFood Master) y) =>
        x.Master.Id != y.Master.Id ? x.Master.Id.CompareTo(y.Master.Id) : y.User.Amount.CompareTo(x.User.Amount);
}
