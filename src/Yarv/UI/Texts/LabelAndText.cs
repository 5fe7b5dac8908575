using Dravik;
using Engine;

namespace Yarv;

/// <summary>A caption with a description.</summary>
public sealed class LabelAndText : BehaviourBase
{
    [Stored] public Label Label;
    [Stored] public Label Desc;

    /// <summary>Shows the caption alone.</summary>
    public void SetCharasPram(string category)
    {
        Label.Text = category;
        Desc.Object.Active = false;
        Object.Active = true;
    }

    /// <summary>A text that is null stays as it was. Without a description, a hidden pair stays hidden.</summary>
    public void SetCharasPram(string? category, string? descText)
    {
        if (category is not null)
            Label.Text = category;
        if (descText is null)
            return;
        Desc.Text = descText.Replace("\\n", "\n");
        Desc.Object.Active = true;
        Object.Active = true;
    }
}
