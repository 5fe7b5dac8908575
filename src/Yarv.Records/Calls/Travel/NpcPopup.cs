namespace Yarv.WebAPI.Model;

/// <summary>The mark over someone.</summary>
[Model]
public partial class NpcPopup
{
    [Key(1)] public int NpcId { get; set; }
    [Key(2)] public PopupState PopupState { get; set; }
}
