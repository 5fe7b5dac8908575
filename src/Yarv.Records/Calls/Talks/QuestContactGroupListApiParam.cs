/*
 * Selects the phone's talks by contact group and index.
 */
namespace Yarv.WebAPI.Model;

[Model]
public partial class QuestContactGroupListApiParam
{
    [Key(1)] public int ContactGroupId { get; set; }
    [Key(2)] public int Index { get; set; }
}
