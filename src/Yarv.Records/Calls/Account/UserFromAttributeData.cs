/// <summary>Where the installation came from, as the platform reports it.</summary>
public class UserFromAttributeData
{
    public string? FromCode { get; set; }
    public string? FromParam { get; set; }
    public string? FromAffiliate { get; set; }
}
