/*
 * Shows an optional icon and a text whose visible length grows from zero; Setup prepares the line,
 * and Write returns the tween that reveals it.
 */
using System;
using Engine;

namespace Yarv;

/// <summary>A line of a <see cref="PanelBulletinBoard"/>, which is written letter by letter.</summary>
public sealed class BulletinLine : Component
{
    const float LetterTime = 0.045f;

    [Stored] public Image Icon;
    [Stored] public YarvText Desc;

    public void Setup(Sprite? icon, string text)
    {
        Object.Active = true;
        (Icon.Enabled, Icon.Sprite) = (icon != null, icon);
        (Desc.Text, Desc.LengthOfView) = (text, 0);
    }

    public Tween Write()
    {
        // Tags don't count as letters, so they cost no time: 20 visible letters take 20 * 0.045 =
        // 0.9 seconds.
        var length = Desc.GetNonTagLength();
        return Tween.To(this, static line => line.Desc.LengthOfView, static (line, letters) => line.Desc.LengthOfView = (int)MathF.Round(letters),
            (float)length, length * LetterTime).Ease(Ease.Linear);
    }
}
