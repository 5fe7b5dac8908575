/*
 * Declares the /follow/get-user-profile call, which sends a user id and gets back what that user's
 * profile shows: name, comment, last login, honorary titles and characters.
 */
using System;
using System.Collections.Generic;
using Yarv.Network.Http.ProtoGen;

namespace Yarv.WebAPI.Model;

[Call("/follow/get-user-profile")]
public partial class FollowGetUserProfileApi : ProtoGenApi<FollowGetUserProfileApiResponse>;

[Model]
public partial class FollowGetUserProfileApiParam
{
    [Key(1)] public int UserId { get; set; }
}

[Model]
public partial class FollowGetUserProfileApiResponse
{
    [Key(1)] public string OpenId { get; set; }
    [Key(2)] public string Name { get; set; }
    [Key(3)] public long SelectUserCharaId { get; set; }
    /// <summary>
    /// One title by id, while HonoraryTitles under key 7 carries a list of title records.
    /// </summary>
    [Key(4)] public int HonoraryTitleId { get; set; }
    [Key(5)] public string AppealComment { get; set; }
    [Key(6)] public DateTime LastLogin { get; set; }
    [Key(7)] public List<HonoraryTitleData> HonoraryTitles { get; set; }
    [Key(8)] public List<UserCharacter> ProfileCharacters { get; set; }
}
