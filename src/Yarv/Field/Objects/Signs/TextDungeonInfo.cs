using Engine;

namespace Yarv;

/// <summary>Tells a party that waits where it is. Whoever plays alone doesn't see it.</summary>
public sealed class TextDungeonInfo : PlacementObject
{
    [Stored] public WorldLabel DungeonNameText;
    [Stored] public WorldLabel RoomIdText;

    public override void SetupSaveData(PlacementSaveData data)
    {
        base.SetupSaveData(data);
        Show(false);
    }

    public void SetupText(string name, int roomId)
    {
        (DungeonNameText.Text, RoomIdText.Text) = (name, roomId.ToString("D5"));
        Show(true);
    }

    void Show(bool isShown)
    {
        foreach (var part in Transform.Children)
            part.Object.Active = isShown;
    }
}
