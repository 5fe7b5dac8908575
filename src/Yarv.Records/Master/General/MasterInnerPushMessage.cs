namespace Yarv.WebAPI.Model;

/// <summary>A reminder that the device shows while the game is closed.</summary>
[Model]
public partial class MasterInnerPushMessage
{
    [Key(1)] public int Id { get; set; }

    /// <summary>Negative for reminders that fit everywhere.</summary>
    [Key(2)] public int AreaId { get; set; }

    [Key(3)] public int PlayerCharaId { get; set; }
    [Key(4)] public string Message { get; set; }
}
