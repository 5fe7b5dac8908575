namespace Yarv.WebAPI.Model;

/// <summary>How far the player is with a dungeon.</summary>
[Model]
public partial class UserDungeon
{
    [Key(1)] public int DungeonId { get; set; }
    [Key(2)] public bool IsNew { get; set; }
    [Key(3)] public bool IsCleared { get; set; }

    /// <summary>Tells the player how to open the dungeon.</summary>
    [Key(4)] public string UnlockInfo { get; set; }
}
