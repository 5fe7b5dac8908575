/*
 * Looks up the enemy by its ID, has the event manager bring a character with that enemy's body,
 * and makes it the Actor in the callback. The action ends there, or at once if the table has no
 * such enemy.
 */
using Engine;
using Yarv;
using Yarv.Network;
using Yarv.WebAPI.Model;

namespace Vistrel.Actions.YarvCharacter;

/// <summary>Brings an enemy, as an actor.</summary>
public sealed class PopBaseCharacterID : EventCharacterAction
{
    [Stored] public FsmVector3 PopPostion = new();

    /// <summary>In the table of enemies.</summary>
    [Stored] public FsmInt CharacterID = new();

    [Stored] public bool IsLeft;

    /// <summary>It shows itself later.</summary>
    [Stored] public bool IsInvisible;

    protected override void OnEnter()
    {
        if (MasterDataManager.I.MasterEnemys.Get(CharacterID.Value) is not { } enemy)
        {
            Finish();
            return;
        }

        var model = NpcRecords.Describe(enemy.BaseCharaId, []);
        EventManager.I.PopNewCharacter(PopPostion.Value, model, enemy.BaseCharaId, null, isHD: false, character =>
        {
            if (character != null)
                Place(character!, enemy);
            // Also reached when no character came, as the action would otherwise stay open.
            Finish();
        });
    }

    void Place(Character character, MasterEnemy enemy)
    {
        Actor = character;
        character.SetMasterEnemy(enemy);
        character.IsIgnoreCulling = character.IsInvisible = IsInvisible;
        // X and Y come from the stored place, while the character keeps its own depth.
        character.Transform.Position = PopPostion.Value with { Z = character.Transform.Position.Z };
        character.IsLeft = IsLeft;
        // The table holds a percentage: 150 gives 1.5.
        character.BaseScale = enemy.Scale / 100f;
        character.UpdatePosture();
    }
}
