namespace Yarv.WebAPI.Model;

[Model]
public partial class AdvancedRegisterAccountApiResponse
{
    /// <summary>"registration" when the account is now linked, "registered" when it was already, "no_user" or "error".</summary>
    [Key(1)] public string State { get; set; }
}
