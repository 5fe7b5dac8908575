using Engine;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>What lies behind the face of who gives a quest: a colour for each kind.</summary>
public sealed class QuestCharaIconBackColorSetting : DataAsset
{
    /// <summary>By <see cref="QuestLooks"/>.</summary>
    [Stored] public Color[] ColorSettings = [];

    public void SetColor(Graphic characterIconBack, QuestCategory category) => characterIconBack.Colour = ColorSettings[category.Look];
}
