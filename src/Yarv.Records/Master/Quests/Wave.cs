/*
 * One entry of MasterWaveEvent.Waves, telling whether the wave is a boss wave.
 */
namespace Yarv.WebAPI.Model;

[Model]
public partial class Wave
{
    [Key(1)] public bool IsBoss { get; set; }
}
