/*
 * Names an area and ties it to a province through ProvinceId.
 */
namespace Yarv.WebAPI.Model;

[Model]
public partial class MasterArea
{
    [Key(1)] public int Id { get; set; }
    [Key(2)] public string Name { get; set; }
    [Key(3, Name = "provinceId")] public int ProvinceId { get; set; }
}
