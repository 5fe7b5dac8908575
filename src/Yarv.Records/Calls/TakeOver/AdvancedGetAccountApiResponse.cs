namespace Yarv.WebAPI.Model;

[Model]
public partial class AdvancedGetAccountApiResponse
{
    /// <summary>"migration" or "registered" when there is an account, "no_register" when nothing is linked, or "error".</summary>
    [Key(1)] public string State { get; set; }

    [Key(2, Name = "tokenOrigin")] public string TokenOrigin { get; set; }

    /// <summary>The user id of the account taken over.</summary>
    [Key(3, Name = "advancedUserId")] public int AdvancedUserId { get; set; }

    /// <summary>Logs the device in as that user.</summary>
    [Key(4, Name = "ptCookie", Secret = true)] public string PtCookie { get; set; }

    /// <summary>In seconds.</summary>
    [Key(5, Name = "playTime")] public int PlayTime { get; set; }
}
