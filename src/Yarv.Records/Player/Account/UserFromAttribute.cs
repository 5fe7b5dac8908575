namespace Yarv.WebAPI.Model;

/// <summary>Where the installation came from, as the install referrer tells it.</summary>
[Model]
public partial class UserFromAttribute
{
    [Key(1)] public string FromCode { get; set; }
    [Key(2)] public string FromParam { get; set; }
    [Key(3)] public string FromAffiliate { get; set; }
}
