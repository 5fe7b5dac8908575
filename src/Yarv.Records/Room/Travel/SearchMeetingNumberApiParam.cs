/*
 * Carries the meeting number whose destination is to be looked up.
 */
namespace Yarv.Proto.Game2room;

[Model]
public partial class SearchMeetingNumberApiParam
{
    [Key(1)] public int Number { get; set; }
}
