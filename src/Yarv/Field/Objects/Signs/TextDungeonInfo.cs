using System.Globalization;
using Engine;

namespace Yarv;

/// <summary>Tells a party that waits where it is.</summary>
public sealed class TextDungeonInfo : PlacementObject
{
    [Stored] public WorldLabel DungeonNameText;
    [Stored] public WorldLabel RoomIdText;

    public void SetupText(string name, int roomId) =>
        (DungeonNameText.Text, RoomIdText.Text) = (name, roomId.ToString("D5", CultureInfo.InvariantCulture));
}
