/*
 * What /core/open sends: the id of the one capsule to open.
 */
namespace Yarv.WebAPI.Model;

[Model]
public partial class CoreOpenApiParam
{
    [Key(1)] public long UserCoreId { get; set; }
}
