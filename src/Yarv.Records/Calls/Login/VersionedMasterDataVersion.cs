/*
 * Pairs a master table with its version, so versions can be compared without the data.
 */
namespace Yarv.WebAPI.Model;

[Model]
public partial class VersionedMasterDataVersion
{
    [Key(1)] public string Name { get; set; }
    [Key(2)] public int Version { get; set; }
}
