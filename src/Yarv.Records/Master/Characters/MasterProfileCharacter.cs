/*
 * Holds the profile of a base character as lines of text, followed by a pair of numbers, Cond and
 * Val, for each line that has a condition. The pairs stand in the same order as the texts, from
 * VoiceActor to Config5. For a text with key k, its Cond has key 2k + 12 and its Val the key after
 * that: Birthday is 6, so its pair is 24 and 25.
 */
namespace Yarv.WebAPI.Model;

/// <summary>The profile of a base character. Each line has its own condition.</summary>
[Model]
public partial class MasterProfileCharacter
{
    [Key(1)] public int Id { get; set; }
    [Key(2)] public int BaseCharaId { get; set; }
    /// <summary>
    /// The one text without a Cond and Val pair.
    /// </summary>
    [Key(3)] public string RomanizationName { get; set; }
    [Key(4)] public string VoiceActor { get; set; }
    [Key(5)] public string SchoolYear { get; set; }
    [Key(6)] public string Birthday { get; set; }
    [Key(7)] public string BloodType { get; set; }
    [Key(8)] public string Affiliation { get; set; }
    /// <summary>
    /// Text, like Age and Birthday, so it can't be compared or sorted as a number without parsing.
    /// </summary>
    [Key(9)] public string BodyHeight { get; set; }
    [Key(10)] public string Age { get; set; }
    [Key(11)] public string Hobby { get; set; }
    [Key(12)] public string Merit { get; set; }
    [Key(13)] public string Family { get; set; }
    [Key(14)] public string Dream { get; set; }
    /// <summary>
    /// The five Config lines have no fixed subject in their names, but each has its own condition
    /// like the other lines.
    /// </summary>
    [Key(15)] public string Config1 { get; set; }
    [Key(16)] public string Config2 { get; set; }
    [Key(17)] public string Config3 { get; set; }
    [Key(18)] public string Config4 { get; set; }
    [Key(19)] public string Config5 { get; set; }
    /// <summary>
    /// The first pair: VoiceActor has key 4, which gives 20 here and 21 for the value.
    /// </summary>
    [Key(20)] public int VoiceActorCond { get; set; }
    [Key(21)] public int VoiceActorVal { get; set; }
    [Key(22)] public int SchoolYearCond { get; set; }
    [Key(23)] public int SchoolYearVal { get; set; }
    [Key(24)] public int BirthdayCond { get; set; }
    [Key(25)] public int BirthdayVal { get; set; }
    [Key(26)] public int BloodTypeCond { get; set; }
    [Key(27)] public int BloodTypeVal { get; set; }
    [Key(28)] public int AffiliationCond { get; set; }
    [Key(29)] public int AffiliationVal { get; set; }
    [Key(30)] public int BodyHeightCond { get; set; }
    [Key(31)] public int BodyHeightVal { get; set; }
    [Key(32)] public int AgeCond { get; set; }
    [Key(33)] public int AgeVal { get; set; }
    [Key(34)] public int HobbyCond { get; set; }
    [Key(35)] public int HobbyVal { get; set; }
    [Key(36)] public int MeritCond { get; set; }
    [Key(37)] public int MeritVal { get; set; }
    [Key(38)] public int FamilyCond { get; set; }
    [Key(39)] public int FamilyVal { get; set; }
    [Key(40)] public int DreamCond { get; set; }
    [Key(41)] public int DreamVal { get; set; }
    /// <summary>
    /// From here on the keys spell out a name that starts in lower case. It is a separate string,
    /// so renaming the property doesn't change it.
    /// </summary>
    [Key(42, Name = "config1Cond")] public int Config1Cond { get; set; }
    [Key(43, Name = "config1Val")] public int Config1Val { get; set; }
    [Key(44, Name = "config2Cond")] public int Config2Cond { get; set; }
    [Key(45, Name = "config2Val")] public int Config2Val { get; set; }
    [Key(46, Name = "config3Cond")] public int Config3Cond { get; set; }
    [Key(47, Name = "config3Val")] public int Config3Val { get; set; }
    [Key(48, Name = "config4Cond")] public int Config4Cond { get; set; }
    [Key(49, Name = "config4Val")] public int Config4Val { get; set; }
    [Key(50, Name = "config5Cond")] public int Config5Cond { get; set; }
    [Key(51, Name = "config5Val")] public int Config5Val { get; set; }
}
