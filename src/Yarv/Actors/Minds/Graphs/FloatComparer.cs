/*
 * Selects the comparison in FsmUtility.CompareFloat; only Equal and NotEqual use FloatEqual.
 */
namespace Yarv;

public enum FloatComparer
{
    Less,
    Greater,
    Equal,
    NotEqual,
    LessOrEqual,
    GreaterOrEqual,
}
