using System.Numerics;
using Engine;
using Yarv.Network;
using Yarv.Proto.Game2room;
using Yarv.WebAPI.Model;

namespace Yarv;

// What the room and the tables say of an enemy, and the values that it and all others fight with.
public abstract partial class Character
{
    /// <summary>Enemies fall into their place.</summary>
    const float SpawnHeight = 0.5f;

    /// <summary>An enemy appears.</summary>
    public void SetEnemySpawnModel(Enemy enemy, Vector3 spawnPosition, bool argIsLeft)
    {
        SetSkills([.. enemy.AtkSkillIds.ConvertAll(GetSkillModel)]);
        Level = 1;
        SpawnModel = enemy;
        SetMasterEnemy(MasterDataManager.I.MasterEnemys[enemy.EnemyId]);

        Transform.LocalPosition = spawnPosition;
        MoveController.FixPos = GetPosition2D();
        Transform.LocalPosition += new Vector3(0, SpawnHeight, 0);
        isLeft = argIsLeft;
        if (MoveController.IsEnablePhysics)
            MoveController.Velocity = Vector2.Zero;
        BaseScale = enemy.Scale / 100f;
    }

    public void SetMasterEnemy(MasterEnemy? enemy) => MasterEnemy = enemy;

    /// <summary>Takes the numbers of an enemy that the room knows.</summary>
    public void CalcStatus(Enemy enemy, InfoNpcApiResponse param)
    {
        BaseStatus = new Status(enemy, param);
        MaxHp = param.MaxHp;
        Hp = param.MaxHp;
        Level = param.Level;
        CalcCurrentStatus();
    }

    /// <summary>The values of another player's character come from the room.</summary>
    public virtual void CalcCurrentStatus()
    {
        if (CharacterType == CharacterControlType.OtherUser)
            return;
        CurrentStatus.Clear();
        CurrentStatus.Add(BaseStatus);
        if (EnchantController is null)
            return;
        CalcBuffStatus();
        CurrentStatus.Add(EnchantController.BuffStatus);
    }

    /// <summary>Called by a boss, and no boss itself.</summary>
    public bool IsSummon() => MasterEnemy is { SummonsType: > 0 } && !EnemyCharaType.IsBoss();

    public virtual void SetTerritory(Vector2 center, Vector2 size) => SetTerritory(Rect.Around(center, size));

    /// <summary>An empty rectangle ends the territory.</summary>
    public void SetTerritory(Rect rect)
    {
        Territory = rect;
        HasTerritory = rect is { Width: > 0, Height: > 0 };
    }

    /// <summary>Lets the room share what the character's graph decides.</summary>
    public virtual void SetVistrelData(VistrelBehaviour vistrel)
    {
        var shared = vistrel.StateMachine.Variables.FindAll(VistrelDataManager.CheckVistrelParams);
        VistrelDataManager.I.AddObjectVariable(SyncId, [.. shared]);
    }

    protected virtual void CalcBuffStatus() => EnchantController.CalcBuffStatus(WeaponType.None);
}
