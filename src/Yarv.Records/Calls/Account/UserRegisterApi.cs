using Yarv.Network.Http.ProtoGen;

namespace Yarv.WebAPI.Model;

[Call("/user/register")]
public partial class UserRegisterApi : ProtoGenApi<UserRegisterApiResponse>;

[Model]
public partial class UserRegisterApiParam
{
    [Key(1)] public string Name { get; set; }

    /// <summary>Stays 0: the first character is chosen later.</summary>
    [Key(2)] public int InitialPlayerCharaId { get; set; }

    /// <summary>Empty when the device has none.</summary>
    [Key(3)] public string DeviceId { get; set; }

    /// <summary>Where the installation came from, if it is known.</summary>
    [Key(4)] public UserFromAttribute? Ufa { get; set; }
}

[Model]
public partial class UserRegisterApiResponse
{
    [Key(1)] public int UserId { get; set; }
    [Key(2)] public bool Success { get; set; }
}
