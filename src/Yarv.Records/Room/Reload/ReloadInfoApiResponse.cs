/*
 * Answers ReloadInfoApi with a single flag for the whole list of types.
 */
namespace Yarv.Proto.Game2room;

[Model]
public partial class ReloadInfoApiResponse
{
    [Key(1)] public bool Done { get; set; }
}
