using System.Collections;
using Yarv.Proto.Game2room;

namespace Yarv;

/// <summary>What a dungeon has brought the player. There are none yet.</summary>
public static class PanelDungeonResult
{
    /// <summary>Ends when the player has seen it.</summary>
    public static IEnumerator OpenSetup(FinishDungeonApiResponse result)
    {
        yield break;
    }
}
