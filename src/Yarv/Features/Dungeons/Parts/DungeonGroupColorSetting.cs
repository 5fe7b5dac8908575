using System;
using Engine;

namespace Yarv;

/// <summary>The colour behind the names of a group's dungeons.</summary>
public sealed class DungeonGroupColorSetting : DataAsset
{
    [Stored] public ColorSetting[] ColorSettings = [];

    /// <param name="color">Black for a group that has none.</param>
    public bool TryGetColor(int dungeonGroupId, out Color color)
    {
        var setting = Array.Find(ColorSettings, setting => setting.DungeonGroupId == dungeonGroupId);
        color = setting?.Color ?? Color.Black;
        return setting is not null;
    }

    public sealed class ColorSetting
    {
        [Stored] public int DungeonGroupId;
        [Stored] public Color Color = Color.White;
    }
}
