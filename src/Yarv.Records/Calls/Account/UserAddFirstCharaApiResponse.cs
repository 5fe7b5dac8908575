using System.Collections.Generic;

namespace Yarv.WebAPI.Model;

[Model]
public partial class UserAddFirstCharaApiResponse
{
    /// <summary>Every character that the player now owns.</summary>
    [Key(1)] public List<UserCharacter> UserCharacters { get; set; }

    [Key(2)] public UserDeck UserDeck { get; set; }
}
