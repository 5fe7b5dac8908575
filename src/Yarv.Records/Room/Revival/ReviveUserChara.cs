/*
 * Pairs an owned character with its hit points, for the list in ExecuteReviveApiParam.
 */
namespace Yarv.Proto.Game2room;

[Model]
public partial class ReviveUserChara
{
    [Key(1)] public long UserCharaId { get; set; }
    [Key(2)] public int Hp { get; set; }
}
