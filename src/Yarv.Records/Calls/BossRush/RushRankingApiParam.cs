/*
 * What /rush/ranking sends: the rush and season that select a ranking.
 */
namespace Yarv.WebAPI.Model;

[Model]
public partial class RushRankingApiParam
{
    [Key(1)] public int RushId { get; set; }
    [Key(2)] public int Season { get; set; }
}
