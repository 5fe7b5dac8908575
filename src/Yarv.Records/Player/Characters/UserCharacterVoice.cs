namespace Yarv.WebAPI.Model;

/// <summary>A voice line of a character, and how it is unlocked.</summary>
[Model]
public partial class UserCharacterVoice
{
    [Key(1)] public int BaseCharaId { get; set; }
    [Key(2)] public int CharaVoiceId { get; set; }
    [Key(3)] public int VoiceId { get; set; }
    [Key(4)] public string VoiceName { get; set; }
    [Key(5)] public ProfileReleaseCond CondType { get; set; }

    /// <summary>The grade asked for by <see cref="ProfileReleaseCond.CharacterGrade"/>.</summary>
    [Key(6)] public int CondVal { get; set; }

    /// <summary>The quest asked for by <see cref="ProfileReleaseCond.ClearQuestId"/>.</summary>
    [Key(7)] public string CondName { get; set; }

    [Key(8)] public bool IsRelease { get; set; }
}
