/*
 * Pairs the id of a bonus with the text that describes it.
 */
namespace Yarv.WebAPI.Model;

[Model]
public partial class MasterRushBonus
{
    [Key(1)] public int Id { get; set; }
    [Key(2)] public string Desc { get; set; }
}
