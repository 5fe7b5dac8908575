/*
 * What /core/list sends: a flag for the free rental tutorial.
 */
namespace Yarv.WebAPI.Model;

[Model]
public partial class CoreListApiParam
{
    [Key(1)] public bool IsFreeRentalTutorial { get; set; }
}
