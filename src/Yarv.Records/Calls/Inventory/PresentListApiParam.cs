/*
 * Carries the number of the page of presents that is wanted.
 */
namespace Yarv.WebAPI.Model;

[Model]
public partial class PresentListApiParam
{
    [Key(1)] public int Page { get; set; }
}
