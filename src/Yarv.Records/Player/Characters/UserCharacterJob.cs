namespace Yarv.WebAPI.Model;

[Model]
public partial class UserCharacterJob
{
    [Key(1)] public long UserCharaId { get; set; }
    [Key(2)] public int PlayerCharacterJobId { get; set; }

    /// <summary>Above 0 for the job that the character has now.</summary>
    [Key(3)] public int IsEnabled { get; set; }

    [Key(4)] public int Level { get; set; }
}
