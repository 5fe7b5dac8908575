/*
 * Holds a number for each of the five elements under the key that equals its ElementType number,
 * such as 3 for Wood. ElementType.None has no value here.
 */
namespace Yarv.WebAPI.Model;

/// <summary>One value for each element.</summary>
[Model]
public partial class ElementValues
{
    [Key(1)] public int Fire { get; set; }
    [Key(2)] public int Water { get; set; }
    [Key(3)] public int Wood { get; set; }
    [Key(4)] public int Light { get; set; }
    [Key(5)] public int Dark { get; set; }
}
