namespace Yarv.WebAPI.Model;

/// <summary>One line of a character's profile, and how it is unlocked.</summary>
[Model]
public partial class ProfileData
{
    [Key(1)] public string ItemValue { get; set; }
    [Key(2)] public ProfileReleaseCond CondType { get; set; }

    /// <summary>The grade asked for by <see cref="ProfileReleaseCond.CharacterGrade"/>.</summary>
    [Key(3)] public int CondVal { get; set; }

    /// <summary>The quest asked for by <see cref="ProfileReleaseCond.ClearQuestId"/>.</summary>
    [Key(4)] public string CondName { get; set; }

    [Key(5)] public bool IsRelease { get; set; }
}
