/*
 * Searches the placed event objects on entry, copies the last boss spawn's id and offset to the
 * graph's variables, and finishes in the same call.
 */
using System.Linq;
using System.Numerics;
using Engine;
using Yarv;

namespace Vistrel.Actions.YarvCharacter;

/// <summary>Tells which boss lives here, and where it appears.</summary>
public sealed class GetEnemyData : EventCharacterAction
{
    [Stored] public FsmInt EnemyID = new();
    [Stored] public FsmVector3 EnemyPosition = new();

    protected override void OnEnter()
    {
        // Stays 0 when no boss is found, while EnemyPosition keeps its earlier value.
        EnemyID.Value = 0;
        if (PlacementObjectManager.I.GetAllEvents().PlacementObjects.OfType<BossSpawnData>().LastOrDefault() is { } boss)
        {
            EnemyID.Value = boss.BossEnemyId;
            EnemyPosition.Value = new Vector3(boss.BossSpawnOffset, 0);
        }

        Finish();
    }
}
