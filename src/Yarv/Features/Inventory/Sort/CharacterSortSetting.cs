using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>The player's characters, with all that they wear counted in.</summary>
public sealed class CharacterSortSetting() : ListSortSetting<(UserCharacter User, Status Status)>("character",
[
    new("HP", SortType.GetOrder, static item => item.Status.BaseParams.GetValue(BaseParamType.Hp)),
    new("SP", SortType.GetOrder, static item => item.Status.BaseParams.GetValue(BaseParamType.Sp)),
    new("グレード", SortType.GetOrder, static item => item.User.Grade),
])
{
    protected override int CompareTies((UserCharacter User, Status Status) x, (UserCharacter User, Status Status) y) =>
        x.User.Id.CompareTo(y.User.Id);
}
