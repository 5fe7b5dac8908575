using Engine;

namespace Yarv;

/// <summary>One page of help.</summary>
public sealed class HelpFileData
{
    [Stored] public string SubTitleName = "";
    [Stored] public HelpPageType PageType;

    /// <summary>The text itself, or the name of the picture or movie.</summary>
    [Stored] public string HelpValue = "";

    /// <summary>Caption of a picture or movie.</summary>
    [Stored] public string HelpSubText = "";
}
