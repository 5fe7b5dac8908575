namespace Yarv.SampleWorld;

/// <summary>What makes a face its own.</summary>
public enum FaceMark
{
    None,
    Clip,
    Plaster,
    Glasses,
    Moustache,
    Beard,
    Stubble,
    PaperCrane,

    /// <summary>Stuck in the hair.</summary>
    Brush,
}
