using Engine;

namespace Yarv;

/// <summary>Something that was said, with who said it. The player's own words stand on the right.</summary>
public sealed class ChatRow : Component
{
    const string SystemName = "システム";

    [Stored] public Label UserName;

    /// <summary>Rows of stamps have none.</summary>
    [Stored] public Label? Text;

    [Stored] public LoadAsyncImage? Stamp;
    [Stored] public ColumnLayout Layout;
    [Stored] public Color SystemNameColor;

    public void Setup(string userName, string text, int stampId, bool isOwn)
    {
        UserName.Markup = false;
        UserName.Text = userName;
        if (userName == SystemName)
            UserName.Colour = SystemNameColor;
        UserName.Alignment = isOwn ? TextAlignment.MiddleRight : TextAlignment.MiddleLeft;
        Layout.Alignment = isOwn ? TextAlignment.UpperRight : TextAlignment.UpperLeft;
        if (Text != null)
            (Text.Markup, Text.Text, Text.Alignment) = (false, text, isOwn ? TextAlignment.UpperRight : TextAlignment.UpperLeft);
        if (Stamp != null)
            Stamp.LoadAsync(AssetPath.Stamp.Of(stampId));
    }
}
