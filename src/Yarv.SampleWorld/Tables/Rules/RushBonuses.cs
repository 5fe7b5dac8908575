/*
 * Turns a list of descriptions into numbered rows.
 */
using System.Collections.Generic;
using System.Linq;
using Yarv.WebAPI.Model;

namespace Yarv.SampleWorld;

/// <summary>What brings extra points in a boss rush.</summary>
static class RushBonuses
{
    /// <summary>
    /// The place in the list makes the id, so a new text belongs at the end.
    /// </summary>
    static readonly string[] All =
    [
        "コンボをつなげる", "こうげきを止める", "しあげの一げきでたおす", "ノーダメージでたおす", "弱点の属性でたおす",
    ];

    public static IEnumerable<MasterRushBonus> Rows => All.Select((text, index) => new MasterRushBonus { Id = index + 1, Desc = text });
}
