namespace Yarv.WebAPI.Model;

/// <summary>One value of the game's rules. A group may have several rows.</summary>
[Model]
public partial class MasterGeneralParams
{
    [Key(1)] public int Id { get; set; }

    /// <summary>A <see cref="GeneralParamsGroupId"/>.</summary>
    [Key(2)] public int GroupId { get; set; }

    [Key(3)] public int Val { get; set; }
}
