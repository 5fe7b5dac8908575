using System;
using Engine;
using Yarv;

namespace Vistrel.Actions.YarvEvent;

/// <summary>Leads the player with a cursor, if there is anything to lead to. A skip waits for it, so that it can go again.</summary>
public sealed class CreateNavi : EventCall
{
    /// <summary>By which <see cref="RemoveNavi"/> finds the cursor.</summary>
    [Stored] public int NaviId;

    [Stored] public NaviType Type;
    [Stored] public int NaviValue;

    public enum NaviType
    {
        Enemy = 0,
        Collection = 1,
        Goal = 2,
        NPC = 3,
    }

    protected override bool CanBeSkipped => false;

    protected override void Begin(Action onEnd)
    {
        var kind = Type switch
        {
            NaviType.Enemy => Yarv.WebAPI.Model.NaviType.Enemy,
            NaviType.Collection => Yarv.WebAPI.Model.NaviType.Collection,
            NaviType.Goal => Yarv.WebAPI.Model.NaviType.Quest,
            _ => Yarv.WebAPI.Model.NaviType.Npc,
        };
        var panel = UIManager.I.PanelTargetNavi;
        if (panel == null || panel!.CreateNaviTarget(kind, NaviValue, 0) is not { } target)
        {
            onEnd();
            return;
        }

        panel.CreateNaviCursor(target, "NPCPointCursor", cursor =>
        {
            EventManager.I.AddCursor(NaviId, cursor);
            onEnd();
        });
    }
}
