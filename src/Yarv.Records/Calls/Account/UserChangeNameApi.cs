using Yarv.Network.Http.ProtoGen;

namespace Yarv.WebAPI.Model;

[Call("/user/change-name")]
public partial class UserChangeNameApi : ProtoGenApi<UserChangeNameApiResponse>;

/// <summary>Changes the name, the comment and the title of the profile. What stays is sent again.</summary>
[Model]
public partial class UserChangeNameApiParam
{
    [Key(1)] public string Name { get; set; }
    [Key(2)] public string AppealComment { get; set; }
    [Key(3)] public int HonoraryTitleId { get; set; }
}

[Model]
public partial class UserChangeNameApiResponse
{
    [Key(1)] public bool Success { get; set; }
    [Key(2)] public User User { get; set; }
}
