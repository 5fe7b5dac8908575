namespace Yarv.WebAPI.Model;

[Model]
public partial class UserChangeTutorialStatusApiParam
{
    /// <summary>The tutorial step reached; 99 ends the tutorial.</summary>
    [Key(1)] public int Status { get; set; }
}
