using System.Collections.Generic;
using Sunderbow.ProtoGen;

namespace Yarv.WebAPI.Model;

[Model]
public partial class ShopOtherSellApiParam
{
    [Key(1)] public List<UserGeneralItem> Items { get; set; }
}
