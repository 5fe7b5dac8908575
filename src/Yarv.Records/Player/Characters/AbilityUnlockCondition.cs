namespace Yarv.WebAPI.Model;

/// <summary>Another ability that must reach a level first.</summary>
[Model]
public partial class AbilityUnlockCondition
{
    [Key(1)] public string Name { get; set; }
    [Key(2)] public int Level { get; set; }
    [Key(3)] public bool IsMet { get; set; }
}
