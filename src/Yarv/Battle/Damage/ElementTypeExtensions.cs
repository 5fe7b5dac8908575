/*
 * Gives the Japanese character for each element, None included; a value without a case gives an
 * empty string.
 */
using Yarv.WebAPI.Model;

namespace Yarv;

public static class ElementTypeExtensions
{
    public static string ToJapanese(this ElementType type) => type switch
    {
        ElementType.None => "無",
        ElementType.Fire => "火",
        ElementType.Water => "水",
        ElementType.Wood => "木",
        ElementType.Light => "光",
        ElementType.Dark => "闇",
        _ => "",
    };
}
