namespace Yarv.WebAPI.Model;

/// <summary>How an owned character is doing.</summary>
[Model]
public partial class UserCharacterStatus
{
    [Key(1)] public long UserCharaId { get; set; }

    /// <summary>-1 stands for full health.</summary>
    [Key(2)] public int Hp { get; set; }
}
