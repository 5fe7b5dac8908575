using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>What a character's page shows.</summary>
public sealed record ProfileDataContent(UserCharacter UserCharacter, MasterBaseCharacter MasterBaseCharacter, UserCharaProfileData UserCharaProfile);
