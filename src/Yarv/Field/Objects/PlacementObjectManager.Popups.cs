using System.Collections.Generic;
using Yarv.WebAPI.Model;

namespace Yarv;

// Who stands in the fields and what their boards offer, as the server says. Nobody stands there yet, so nothing is asked.
public sealed partial class PlacementObjectManager
{
    public void RequestPlacementObjectUpdate(List<int> npcUpdateIds, List<int>? questBoardIds)
    {
    }

    public void UpdateAllNpc(List<NpcPopup>? popups)
    {
    }

    public void UpdateQuestBoards(List<BoardPopup>? boardInfo)
    {
    }
}
