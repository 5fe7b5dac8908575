/*
 * Sorts the player's materials by last update or by series, without filters.
 */
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>The player's materials.</summary>
public sealed class MatItemSortSetting() : ListSortSetting<(UserItem User, MasterItem Master)>("matitem",
[
    new("最新", SortType.GetOrder, static item => item.User.UpdatedAt.Ticks),
    new("シリーズ", SortType.Series, static item => item.Master.SeriesId),
])
{
    /// <summary>
    /// Of one material the larger stack comes first in both orders: 99 before 5.
    /// </summary>
    protected override int CompareTies((UserItem User, MasterItem Master) x, (UserItem User, MasterItem Master) y) =>
        x.Master.Id != y.Master.Id ? x.Master.Id.CompareTo(y.Master.Id) : y.User.Amount.CompareTo(x.User.Amount);
}
