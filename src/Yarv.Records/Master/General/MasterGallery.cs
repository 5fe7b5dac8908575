namespace Yarv.WebAPI.Model;

[Model]
public partial class MasterGallery
{
    [Key(1)] public int Id { get; set; }

    /// <summary>1 film, 2 illustration, 3 music, 5 voice.</summary>
    [Key(2)] public int Type { get; set; }

    [Key(3)] public string Title { get; set; }

    /// <summary>An asset, a piece of music or, for a voice, its number.</summary>
    [Key(4)] public string FileName { get; set; }

    /// <summary>The pages of an illustration.</summary>
    [Key(5)] public int SheetNum { get; set; }

    /// <summary>Shown on the entry, and the order of the gallery.</summary>
    [Key(6)] public int SerialNumber { get; set; }

    /// <summary>For a voice.</summary>
    [Key(7)] public int CueSheetId { get; set; }

    /// <summary>For a voice: the character whose own list leaves it out.</summary>
    [Key(8)] public int WithoutBaseCaharaId { get; set; }
}
