using System.Collections.Generic;

namespace Yarv.WebAPI.Model;

/// <summary>A step towards the next grade, for the gauge that shows it.</summary>
[Model]
public partial class GradeUpInfo
{
    [Key(1)] public int Grade { get; set; }
    [Key(2)] public int BeforeExp { get; set; }
    [Key(3)] public int AfterExp { get; set; }
    [Key(4)] public int NeedExp { get; set; }
    [Key(5)] public List<UserCharacterAbility> NewAbilities { get; set; }
}
