/*
 * Holds one item for a medal event, under key 12 rather than 1.
 */
namespace Yarv.WebAPI.Model;

[Model]
public partial class MedalEventInfo
{
    [Key(12)] public GeneralItem Item { get; set; }
}
