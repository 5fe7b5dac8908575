using System.Collections.Generic;
using Sunderbow.ProtoGen;

namespace Yarv.WebAPI.Model;

[Model(Contained = true)]
public partial class CharaEquipApiResponse
{
    [Key(1)] public List<UserCharacter>? UserCharacters { get; set; }
}
