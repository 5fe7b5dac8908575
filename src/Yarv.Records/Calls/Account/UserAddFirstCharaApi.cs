/*
 * Defines the /user/add-first-chara call: the request carries the id of the first character, the
 * answer the characters owned and a deck.
 */
using System.Collections.Generic;
using Yarv.Network.Http.ProtoGen;

namespace Yarv.WebAPI.Model;

[Call("/user/add-first-chara")]
public partial class UserAddFirstCharaApi : ProtoGenApi<UserAddFirstCharaApiResponse>;

[Model]
public partial class UserAddFirstCharaApiParam
{
    [Key(1)] public int InitialPlayerCharaId { get; set; }
}

[Model]
public partial class UserAddFirstCharaApiResponse
{
    /// <summary>Every character that the player now owns.</summary>
    [Key(1)] public List<UserCharacter> UserCharacters { get; set; }

    [Key(2)] public UserDeck UserDeck { get; set; }
}
