using System.Collections.Generic;
using System.Linq;
using Yarv.WebAPI.Model;

namespace Yarv.SampleWorld;

/// <summary>The texts of the game's own messages. A line break is written as "\\n"; the numbers in braces are filled in.</summary>
static class Messages
{
    static readonly IReadOnlyDictionary<MessageKey, string>[] Topics =
    [
        CommonTexts.All, BattleTexts.All, PartyTexts.All, CapsuleTexts.All, GachaTexts.All, CraftTexts.All, ShopTexts.All, RushTexts.All,
        PhoneTexts.All,
    ];

    public static IEnumerable<MasterMessage> Rows => Topics
        .SelectMany(topic => topic)
        .OrderBy(text => text.Key)
        .Select(text => new MasterMessage { Id = (int)text.Key, Japanese = text.Value });
}
