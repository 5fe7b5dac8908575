/*
 * Defines the /chara/list call, which sends no fields and gets back the user's characters as a
 * list.
 */
using System.Collections.Generic;
using Yarv.Network.Http.ProtoGen;

namespace Yarv.WebAPI.Model;

[Call("/chara/list")]
public partial class CharaListApi : ProtoGenApi<CharaListApiResponse>;

[Model]
public partial class CharaListApiParam;

[Model]
public partial class CharaListApiResponse
{
    [Key(1)] public List<UserCharacter> UserCharacters { get; set; }
}
