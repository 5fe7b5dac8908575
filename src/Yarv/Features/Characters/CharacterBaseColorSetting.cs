using System;
using Engine;

namespace Yarv;

/// <summary>The colour that stands for each character.</summary>
public sealed class CharacterBaseColorSetting : DataAsset
{
    [Stored] public BaseCharacterColorSetting[] ColorSettings = [];

    /// <summary>Leaves the graphic as it is for those who have no colour.</summary>
    public void SetColor(Graphic graphicElement, int baseCharacterId)
    {
        if (Array.Find(ColorSettings, setting => setting.BaseCharacterId == baseCharacterId) is { } found)
            graphicElement.Colour = found.Color;
    }

    public sealed class BaseCharacterColorSetting
    {
        [Stored] public int BaseCharacterId;

        /// <summary>For those who edit the list.</summary>
        [Stored] public string CharaName = "";

        [Stored] public Color Color = Color.White;
    }
}
