/*
 * Supplies the names and icons that effect rows look up through InfoId. Ids 1 to 15 are written by
 * hand; the element rows are built from EnchantEffects.Elements, first attack, then protection,
 * and reuse the ids of the effects themselves. A new number on either side must be matched on the
 * other.
 */
using System.Collections.Generic;
using System.Linq;
using Yarv.WebAPI.Model;

namespace Yarv.SampleWorld;

/// <summary>The names under which effects are listed.</summary>
static class EnchantEffectInfos
{
    /// <summary>
    /// Ids 1 to 4 have to agree with the numbers of BaseParamType, since stat effects use the
    /// stat's number as InfoId.
    /// </summary>
    public static IReadOnlyList<MasterEnchantEffectInfo> Rows =>
    [
        new() { Id = 1, Name = "HP", IconId = 1 },
        new() { Id = 2, Name = "SP", IconId = 2 },
        new() { Id = 3, Name = "こうげき", IconId = 3 },
        new() { Id = 4, Name = "まもり", IconId = 4 },
        new() { Id = 5, Name = "コンボ", IconId = 5 },
        new() { Id = 6, Name = "カプセルエネルギー", IconId = 6 },
        new() { Id = 7, Name = "さいしゅうの早さ", IconId = 7 },
        new() { Id = 8, Name = "わざのSPカット", IconId = 2 },
        new() { Id = 9, Name = "会心の一げき", IconId = 3 },
        new() { Id = 10, Name = "ダメージ", IconId = 5 },
        new() { Id = 11, Name = "スキル", IconId = 2 },
        new() { Id = 12, Name = "ふんばり", IconId = 1 },
        new() { Id = 13, Name = "ごはんの回復", IconId = 1 },
        new() { Id = 14, Name = "ほり出す早さ", IconId = 7 },
        new() { Id = 15, Name = "つりの早さ", IconId = 7 },
        .. EnchantEffects.Elements.Select(static element => Element(EnchantEffects.Strike(element), element, "属性攻撃")),
        .. EnchantEffects.Elements.Select(static element => Element(EnchantEffects.Against(element), element, "属性カット")),
    ];

    /// <summary>Of its picture.</summary>
    public static int IconOf(ElementType element) => 10 + (int)element;

    /// <summary>
    /// The id is that of the effect, because element effects name themselves as InfoId. Attack and
    /// protection of one element share an icon.
    /// </summary>
    static MasterEnchantEffectInfo Element(int id, ElementType element, string what) => new() { Id = id, Name = element.ToJapanese() + what, IconId = IconOf(element) };
}
