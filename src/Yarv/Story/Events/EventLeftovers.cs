using System;

namespace Yarv;

/// <summary>What stays hidden after an event, because something else is to bring it back.</summary>
[Flags]
public enum EventLeftovers
{
    None = 0,
    Hud = 1,
    TargetNavi = 2,
    QuestTarget = 4,
    CharacterInformation = 8,
}
