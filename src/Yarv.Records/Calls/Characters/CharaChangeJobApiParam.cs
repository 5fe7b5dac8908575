namespace Yarv.WebAPI.Model;

[Model]
public partial class CharaChangeJobApiParam
{
    [Key(1)] public long UserCharaId { get; set; }
    [Key(2)] public int PlayerCharacterJobId { get; set; }

    /// <summary>False only asks what the change would bring.</summary>
    [Key(3)] public bool ExeFlg { get; set; }
}
