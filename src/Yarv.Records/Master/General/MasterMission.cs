/*
 * A goal with its title and the count it needs, listed in MasterHonoraryTitle.MasterMissions.
 */
namespace Yarv.WebAPI.Model;

[Model]
public partial class MasterMission
{
    [Key(1)] public int Id { get; set; }
    [Key(2)] public string Title { get; set; }
    [Key(3)] public int NeedNum { get; set; }
}
