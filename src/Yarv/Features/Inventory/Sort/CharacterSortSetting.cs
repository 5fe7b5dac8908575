/*
 * Sorts the player's characters by a status worked out beforehand, by grade, by name or by id, and
 * hides none. Names become numbers in Spell, since a sort key is a long.
 */
using Yarv.Network;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>The player's characters, with all that they wear counted in.</summary>
public sealed class CharacterSortSetting() : ListSortSetting<(UserCharacter User, Status Status)>("character",
[
    new("HP", SortType.GetOrder, static item => item.Status.BaseParams.GetValue(BaseParamType.Hp)),
    new("SP", SortType.GetOrder, static item => item.Status.BaseParams.GetValue(BaseParamType.Sp)),
    new("グレード", SortType.GetOrder, static item => item.User.Grade),
    new("攻撃", SortType.GetOrder, static item => item.Status.BaseParams.GetValue(BaseParamType.Atk)),
    new("防御", SortType.GetOrder, static item => item.Status.BaseParams.GetValue(BaseParamType.Def)),
    new("名前", SortType.GetOrder, static item => Spell(MasterDataManager.I.MasterDataBaseCharas.Get(item.User.BaseCharaId)?.RubyName ?? "")),
    new("入手順", SortType.GetOrder, static item => item.User.Id),
])
{
    /// <summary>
    /// Four letters of 15 bits take 60 bits, so the number stays positive in a long; a fifth
    /// wouldn't fit. Names that differ only later are left to CompareTies.
    /// </summary>
    const int Letters = 4;

    /// <summary>A number that grows with the alphabet. Hiragana and katakana are the same.</summary>
    internal static long Spell(string name)
    {
        const int bits = 15;
        long spelled = 0;
        for (var i = 0; i < Letters; i++)
        {
            // Zero for a missing letter puts a short name before a longer one with the same start.
            var letter = i < name.Length ? name[i] : 0;
            // ア (0x30A2) becomes あ (0x3042). The remainder keeps a letter within its 15 bits, so
            // that it can't spill into the one before.
            spelled = (spelled << bits) + (letter is >= 'ァ' and <= 'ヶ' ? letter - 'ァ' + 'ぁ' : letter) % (1 << bits);
        }

        return spelled;
    }

    protected override int CompareTies((UserCharacter User, Status Status) x, (UserCharacter User, Status Status) y) =>
        x.User.Id.CompareTo(y.User.Id);
}
