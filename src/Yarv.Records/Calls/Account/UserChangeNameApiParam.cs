namespace Yarv.WebAPI.Model;

/// <summary>Changes the name, the comment and the title of the profile. What stays is sent again.</summary>
[Model]
public partial class UserChangeNameApiParam
{
    [Key(1)] public string Name { get; set; }
    [Key(2)] public string AppealComment { get; set; }
    [Key(3)] public int HonoraryTitleId { get; set; }
}
