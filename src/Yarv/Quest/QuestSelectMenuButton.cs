using System.Numerics;
using Engine;

namespace Yarv;

/// <summary>A button of a menu that grows and changes its colour while it is chosen.</summary>
public sealed class QuestSelectMenuButton : Component
{
    const double ChangeTime = 0.1;

    [Stored] public Image TargetImage;
    [Stored] public Color SelectedColor;
    [Stored] public Color DefaultColor;

    /// <summary>So much higher it is then.</summary>
    [Stored] public float SizeChangeValue = 50;

    bool isSelected;

    public void Select(bool active)
    {
        if (isSelected == active)
            return;
        isSelected = active;
        var rect = (RectTransform)Transform;
        rect.SizeTo(rect.SizeDelta + new Vector2(0, active ? SizeChangeValue : -SizeChangeValue), ChangeTime);
        TargetImage.ColourTo(active ? SelectedColor : DefaultColor, ChangeTime);
    }
}
