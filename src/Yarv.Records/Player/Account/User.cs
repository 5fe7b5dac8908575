using System;

namespace Yarv.WebAPI.Model;

/// <summary>The player's account.</summary>
[Model]
public partial class User
{
    [Key(1)] public int Id { get; set; }

    /// <summary>The id that players show each other.</summary>
    [Key(2)] public string OpenId { get; set; }

    [Key(3)] public string Name { get; set; }

    /// <summary>Earned in the game, unlike gold.</summary>
    [Key(4)] public int Money { get; set; }

    /// <summary>The character that the player is playing.</summary>
    [Key(5)] public UserCharacter SelectCharacter { get; set; }

    [Key(6)] public int DeckNo { get; set; }
    [Key(7)] public DateTime LastLogin { get; set; }

    /// <summary>A growing step number: below 99 the tutorial is running, from 110 on the phone has its apps.</summary>
    [Key(8)] public int TutorialStatus { get; set; }

    [Key(9)] public string AppealComment { get; set; }

    /// <summary>The title worn with the name.</summary>
    [Key(10)] public int HonoraryTitleId { get; set; }

    [Key(11)] public int EvaluationAtk { get; set; }
    [Key(12)] public int ResumeZoneId { get; set; }
}
