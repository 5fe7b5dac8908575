/*
 * Answers the marking of scenes with a single success flag.
 */
namespace Yarv.WebAPI.Model;

[Model]
public partial class QuestRegistVistrelReadApiResponse
{
    [Key(1)] public bool Success { get; set; }
}
