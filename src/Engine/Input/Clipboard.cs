namespace Engine;

/// <summary>The system's clipboard; without a window a text of our own.</summary>
public static class Clipboard
{
    static string own = "";

    public static string Text
    {
        get => Platform?.Text ?? own;
        set
        {
            own = value;
            if (Platform is { } platform)
                platform.Text = value;
        }
    }

    internal static IClipboard? Platform { get; set; }

    internal interface IClipboard
    {
        string Text { get; set; }
    }
}
