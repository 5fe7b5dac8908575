using Engine;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>A goal, and how long there is for it.</summary>
public sealed class DungeonGoalTime : DungeonGoalBase
{
    [Stored] public TimeDisplay LimitTime;

    public override void Setup(MasterDungeon dungeonData)
    {
        base.Setup(dungeonData);
        LimitTime.UpdateTime(dungeonData.LimitTime);
    }
}
