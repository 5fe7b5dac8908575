/*
 * Declares the /ability/list call, which sends the ids of several user characters and gets back
 * their abilities for display, descriptions of how abilities gain experience, and character
 * records.
 */
using System.Collections.Generic;
using Yarv.Network.Http.ProtoGen;

namespace Yarv.WebAPI.Model;

[Call("/ability/list")]
public partial class AbilityListApi : ProtoGenApi<AbilityListApiResponse>;

[Model]
public partial class AbilityListApiParam
{
    [Key(1)] public List<long> UserCharaIds { get; set; }
}

[Model]
public partial class AbilityListApiResponse
{
    [Key(1)] public List<UserCharacterAbilitiesForDisplay> UserCharacterAbilityArray { get; set; }
    [Key(2)] public List<AbilityGainExpTypeCondDesc> AbilityGainExpTypeCondDescs { get; set; }
    [Key(3)] public List<UserCharacter> UserCharacters { get; set; }
}
