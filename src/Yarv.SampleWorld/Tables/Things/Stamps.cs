/*
 * Numbers the chat's stamps by their place in a list and makes a row of each, with the same number
 * for the stamp and its picture.
 */
using System.Collections.Generic;
using System.Linq;
using Yarv.WebAPI.Model;

namespace Yarv.SampleWorld;

/// <summary>Pictures for the chat, in the order in which they are drawn.</summary>
static class Stamps
{
    public const int First = 300000101;

    /// <summary>
    /// Moving an entry changes its id; the medal shop sells the tenth.
    /// </summary>
    static readonly (string Name, StampCategory Category)[] All =
    [
        ("やったね", StampCategory.Yes), ("しょんぼり", StampCategory.No), ("まかせて", StampCategory.Yes), ("ぷんぷん", StampCategory.No),
        ("……", StampCategory.None), ("ありがとう", StampCategory.Thanks), ("ひらめいた", StampCategory.Yes), ("びっくり", StampCategory.None),
        ("けしちゃうぞ", StampCategory.No), ("ピヨッ", StampCategory.Thanks), ("まって〜", StampCategory.No), ("あせあせ", StampCategory.None),
    ];

    /// <summary>
    /// Counts from 1 in steps of 100: Id(10) is 300000101 + 900 = 300001001.
    /// </summary>
    public static int Id(int number) => First + 100 * (number - 1);

    public static IEnumerable<MasterStamp> Rows => All.Select((stamp, index) => new MasterStamp
    {
        Id = Id(index + 1),
        ImgId = Id(index + 1),
        GroupId = 1,
        StampCategory = stamp.Category,
        Name = stamp.Name,
    });
}
