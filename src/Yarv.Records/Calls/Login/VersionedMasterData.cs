namespace Yarv.WebAPI.Model;

/// <summary>One master table as the server delivers it.</summary>
[Model]
public partial class VersionedMasterData
{
    [Key(1)] public string Name { get; set; }
    [Key(2)] public int Version { get; set; }

    /// <summary>The table file, signed, enciphered and compressed as it is stored on the device.</summary>
    [Key(3)] public byte[] Data { get; set; }
}
