namespace Yarv.WebAPI.Model;

/// <summary>Whether the player has agreed to the terms of use in force.</summary>
[Model]
public partial class PolicyAgreement
{
    [Key(1)] public bool Agreement { get; set; }

    /// <summary>What changed since the player last agreed.</summary>
    [Key(2)] public string Change { get; set; }
}
