/*
 * Asks the scene manager that is valid now to move to SceneType; without one, nothing happens.
 */
using Engine;
using Yarv;

namespace Vistrel.Actions.YarvEvent;

/// <summary>Leads to one of the school's places.</summary>
public sealed class MoveToSchoolScene : EventStep
{
    [Stored] public SchoolSceneState SceneType = SchoolSceneState.Schoolyard;

    protected override void Do()
    {
        // The battle scene goes first, and alone if both are valid.
        if (BattleSceneManager.IsValid)
            BattleSceneManager.I.OnClickMove(SceneType, force: true);
        else if (SchoolSceneManager.IsValid)
            SchoolSceneManager.I.OnClickMove(SceneType);
    }
}
