namespace Yarv.WebAPI.Model;

/// <summary>The badge on one app of the phone.</summary>
[Model]
public partial class PhoneBadgeStatus
{
    [Key(1)] public PhoneAppType AppType { get; set; }
    [Key(2)] public PhoneBadgeType BadgeType { get; set; }

    /// <summary>The number to show; 1 for a mark.</summary>
    [Key(3)] public int BadgeParam { get; set; }
}
