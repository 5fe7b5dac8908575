namespace Yarv.WebAPI.Model;

/// <summary>A member of a party.</summary>
[Model]
public partial class DeckChara
{
    /// <summary>The place in the party, from 0; the first is the leader.</summary>
    [Key(1)] public int FrameNo { get; set; }

    [Key(2)] public long UserCharaId { get; set; }
}
