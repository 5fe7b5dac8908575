/*
 * Answers FlushDataApi with a single flag for the one type asked for.
 */
namespace Yarv.Proto.Game2room;

[Model]
public partial class FlushDataApiResponse
{
    [Key(1)] public bool Done { get; set; }
}
