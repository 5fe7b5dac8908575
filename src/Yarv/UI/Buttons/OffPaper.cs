using System.Linq;
using Engine;

namespace Yarv;

/// <summary>What a disabled button stands on, with pale texts and signs. It keeps the button's own look until that comes back.</summary>
[Needs(typeof(YarvButton))]
public sealed class OffPaper : Component
{
    [Stored] public Sprite Paper;

    /// <summary>For texts and signs.</summary>
    [Stored] public Color Pale;

    [Stored] Color[] own = [];

    public void Show(bool isOff)
    {
        var button = Get<YarvButton>()!;
        (button.ButtonBg!.Sprite, Paper) = (Paper, button.ButtonBg.Sprite!);
        Graphic?[] parts = [button.ButtonIcon, button.ButtonText, button.ButtonStyledText];
        if (isOff)
            own = [.. parts.Select(part => part == null ? Pale : part.Colour)];
        for (var i = 0; i < parts.Length; i++)
            if (parts[i] != null)
                Colour(parts[i]!, isOff ? Pale : own[i], !isOff);
    }

    static void Colour(Graphic part, Color colour, bool isOutlined)
    {
        part.Colour = colour;
        if (part.Get<Outline>() is { } line)
            line.Enabled = isOutlined;
    }
}
