using Engine;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>What has to be done in a dungeon.</summary>
public abstract class DungeonGoalBase : Component
{
    [Stored] public Label TargetText;

    public virtual void Setup(MasterDungeon dungeonData) => TargetText.Text = dungeonData.TargetText;
}
