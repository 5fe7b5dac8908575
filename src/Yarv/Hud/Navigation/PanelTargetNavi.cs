using System.Collections.Generic;
using Engine;
using Yarv.Proto.Game2room;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>The layer of the signs that lead to where a quest goes on. There are no quests to lead to yet.</summary>
public sealed class PanelTargetNavi : PanelBase
{
    /// <summary>Signs stand below it.</summary>
    [Stored] public RectTransform NaviRoot;

    /// <summary>The key is for the field below.</summary>
    public override bool CheckBackKeyReact() => false;

    /// <summary>Loads where everything is that quests may lead to.</summary>
    public IWaitable LoadNaviData(MasterZone zoneMaster, RoomType roomType) => Dravik.Task.Completed;

    public void SetUpQuestNavi()
    {
    }

    public void CleanupQuestNavi()
    {
    }

    public void UpdateOpenFieldIds(List<MasterZone> zones)
    {
    }

    public void RemoveNaviCursor(NaviCursor naviCursor) => naviCursor.Cache();
}
