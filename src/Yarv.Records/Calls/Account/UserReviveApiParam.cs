using System.Collections.Generic;

namespace Yarv.WebAPI.Model;

[Model]
public partial class UserReviveApiParam
{
    /// <summary>The owned characters to bring back.</summary>
    [Key(1)] public List<long> UserCharaIds { get; set; }
}
