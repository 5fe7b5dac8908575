/*
 * Names the cuts of an outfit's top, apart from its colours.
 */
namespace Yarv.SampleWorld;

public enum TopKind
{
    Blazer,
    Hoodie,
    Apron,
    Box,
    Coat,
}
