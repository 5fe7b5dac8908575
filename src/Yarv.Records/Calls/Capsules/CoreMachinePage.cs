using System.Collections.Generic;

namespace Yarv.WebAPI.Model;

/// <summary>A page of capsule machines.</summary>
[Model]
public partial class CoreMachinePage
{
    /// <summary>One for each machine, in order.</summary>
    [Key(1)] public List<UserCore> UserCores { get; set; }
}
