using Yarv.Network;
using Yarv.WebAPI.Model;

namespace Yarv.Tests;

/// <summary>Monsters that live without a field.</summary>
public abstract class MonsterTest : EngineTest
{
    protected MonsterTest()
    {
        MasterDataManager.CreateObject();
        ParameterEffectManager.CreateObject();
        EffectManager.CreateObject();
        VistrelDataManager.CreateObject();
        CharacterManager.CreateObject();
    }

    /// <summary>Lets a monster live among the enemies, with 100 hit points.</summary>
    protected static T Enlist<T>(T monster, MasterBaseCharacter kind) where T : Monster
    {
        monster.SyncId = monster.Id;
        monster.DataSet.Setup(kind, null);
        (monster.MaxHp, monster.Hp) = (100, 100);
        monster.AddController<BattleAIController>();
        CharacterManager.I.SetTeamId(TeamID.Enemy, monster);
        return monster;
    }
}
