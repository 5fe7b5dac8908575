using System;

namespace Yarv.WebAPI.Model;

[Model]
public partial class UserSetting
{
    [Key(1)] public DateTime Birthday { get; set; }
    [Key(2)] public bool CanMessage { get; set; }

    /// <summary>The player has asked to be stopped from spending too much.</summary>
    [Key(3)] public bool StopperFlag { get; set; }

    /// <summary>Buying gold asks for the parental password.</summary>
    [Key(4)] public bool ParentalFlag { get; set; }
}
