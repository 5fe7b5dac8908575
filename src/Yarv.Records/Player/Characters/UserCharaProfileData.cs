/*
 * Gathers the profile of one owned character as separate ProfileData lines, so that each line
 * carries its own text, unlock condition and released flag and can open apart from the others.
 */
namespace Yarv.WebAPI.Model;

[Model]
public partial class UserCharaProfileData
{
    /// <summary>
    /// The owned character, not its master data.
    /// </summary>
    [Key(1)] public long UserCharaId { get; set; }

    /// <summary>The name in Latin letters.</summary>
    [Key(2)] public string RomanizationName { get; set; }

    [Key(3)] public ProfileData VoiceActor { get; set; }
    [Key(4)] public ProfileData SchoolYear { get; set; }
    [Key(5)] public ProfileData Birthday { get; set; }
    [Key(6)] public ProfileData BloodType { get; set; }
    [Key(7)] public ProfileData Affiliation { get; set; }
    [Key(8)] public ProfileData BodyHeight { get; set; }
    [Key(9)] public ProfileData Age { get; set; }
    [Key(10)] public ProfileData Hobby { get; set; }
    [Key(11)] public ProfileData Merit { get; set; }
    [Key(12)] public ProfileData Family { get; set; }
    [Key(13)] public ProfileData Dream { get; set; }
    /// <summary>
    /// Config1 to Config5 are lines like the rest, told apart only by their keys.
    /// </summary>
    [Key(14)] public ProfileData Config1 { get; set; }
    [Key(15)] public ProfileData Config2 { get; set; }
    [Key(16)] public ProfileData Config3 { get; set; }
    [Key(17)] public ProfileData Config4 { get; set; }
    [Key(18)] public ProfileData Config5 { get; set; }
}
