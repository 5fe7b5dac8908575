using System.Collections.Generic;
using Sunderbow.ProtoGen;

namespace Yarv.WebAPI.Model;

[Model]
public partial class CharaChangeJobApiResponse
{
    [Key(1)] public List<UserCharacter> UserCharacters { get; set; }
}
