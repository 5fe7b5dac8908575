using System.Collections.Generic;

namespace Yarv.WebAPI.Model;

/// <summary>Enemies that come in waves.</summary>
[Model]
public partial class MasterWaveEvent
{
    [Key(1)] public int Id { get; set; }
    [Key(2)] public string Title { get; set; }
    [Key(3)] public int IconId { get; set; }
    [Key(4)] public string Flavor { get; set; }
    [Key(5)] public List<Wave> Waves { get; set; }

    /// <summary>Asks the player whether to begin. "\n" in it stands for a line break.</summary>
    [Key(6)] public string SubFlavor { get; set; }

    [Key(7)] public string NormalBgmName { get; set; }
    [Key(8)] public string BossBgmName { get; set; }
}
