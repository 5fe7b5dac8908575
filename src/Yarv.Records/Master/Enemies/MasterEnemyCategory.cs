/*
 * Pairs the id of an enemy category with its name.
 */
namespace Yarv.WebAPI.Model;

[Model]
public partial class MasterEnemyCategory
{
    [Key(1)] public int Id { get; set; }
    [Key(2)] public string Name { get; set; }
}
