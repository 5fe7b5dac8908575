using Engine;

namespace Yarv;

/// <summary>A number on a badge that isn't there for 0.</summary>
public sealed class NumIcon : Component
{
    [Stored] public Label NumText;

    public void SetNum(int num)
    {
        Object.Active = num != 0;
        NumText.Text = num.ToString();
    }
}
