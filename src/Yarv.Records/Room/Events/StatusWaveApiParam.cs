/*
 * Carries a wave's id and a remaining count, both of which WaveNotifyApiParam has too.
 */
namespace Yarv.Proto.Game2room;

[Model]
public partial class StatusWaveApiParam
{
    [Key(1)] public int WaveId { get; set; }
    [Key(2)] public int RemainNum { get; set; }
}
