/*
 * Holds the four base stats under keys 1 to 4, the same numbers that BaseParamType gives them.
 */
namespace Yarv.WebAPI.Model;

/// <summary>The four base stats.</summary>
[Model]
public partial class BaseParam
{
    [Key(1)] public int Hp { get; set; }
    [Key(2)] public int Sp { get; set; }
    [Key(3)] public int Atk { get; set; }
    [Key(4)] public int Def { get; set; }
}
