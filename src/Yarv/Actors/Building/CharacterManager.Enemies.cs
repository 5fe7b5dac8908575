using System;
using System.Collections;
using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using Dravik;
using Engine;
using Yarv.MMO;
using Yarv.MMO.Room.API;
using Yarv.Network;
using Yarv.WebAPI.Model;
using Enemy = Yarv.Proto.Game2room.Enemy;

namespace Yarv;

/// <summary>Puts the enemies into the field that the room announces, one of each sync id.</summary>
public sealed partial class CharacterManager
{
    const float EnemyOutlineSize = 2;

    /// <summary>Seconds after the begin of play in which enemies appear without a show.</summary>
    const float InvalidEffectSpan = 3;

    double effectAllowTime;

    /// <summary>Goes up with every clean-up: spawns that began before it end.</summary>
    int spawnEra;

    /// <summary>Sync ids of the enemies that are on their way.</summary>
    public HashSet<long> PopEnemyIds { get; } = [];

    public void OnEnterBattle() => effectAllowTime = Clock.Time + InvalidEffectSpan;

    /// <summary>Makes the enemy that the room describes.</summary>
    /// <param name="onComplete">Gets null when the enemy can't come: its place isn't loaded, or the field was left.</param>
    public IEnumerator ConnectionSpawnEnemy(InfoNpc.Response param, Action<Character?>? onComplete = null)
    {
        if (!PopEnemyIds.Add(param.SyncId))
            yield break;

        var era = spawnEra;
        Character? enemy = null;
        try
        {
            yield return Spawn(param, era, spawned => enemy = spawned);
        }
        finally
        {
            if (era == spawnEra)
                PopEnemyIds.Remove(param.SyncId);
        }

        onComplete?.Invoke(enemy);
    }

    /// <summary>Builds an enemy, which then stands outside all lists.</summary>
    /// <param name="onInComplete">Called instead of the other when there will be none.</param>
    public IEnumerator SpawnEnemyEnumerator(
        Enemy enemyData, Vector3 spawnPosition, bool isLeft, long syncId, Action<Character>? onComplete, Action? onInComplete = null)
    {
        var era = spawnEra;
        var builder = CreateEnemyBuilder(enemyData);
        if (builder is null)
        {
            onInComplete?.Invoke();
            yield break;
        }

        yield return Build(builder);
        var enemy = builder.CharacterInstance;
        if (enemy != null)
            EnemyPopManager.Pop(enemyData.BaseCharaId, builder);
        if (enemy == null || era != spawnEra || !MmoManager.IsValid || !MmoManager.I.IsEnterFieldMain)
        {
            Park(enemy);
            builder.Cleanup();
            onInComplete?.Invoke();
            yield break;
        }

        enemy.IsLeft = isLeft;
        enemy.PositionZ = Character.DepthOfController;
        enemy.UpdatePosture();
        if (enemy is Human human)
            ArmHuman(human);
        if (enemyData.EnemyId != -1)
            enemy.SetEnemySpawnModel(enemyData, spawnPosition, isLeft);
        enemy.SyncId = syncId;
        onComplete?.Invoke(enemy);
    }

    /// <summary>Makes an enemy for an event, which takes care of it.</summary>
    public void EventSpawnEnemy(Enemy spawnModel, Vector3 spawnPosition, bool isLeft, long syncId, Action<Character>? onComplete) =>
        this.RunTask(SpawnEnemyEnumerator(spawnModel, spawnPosition, isLeft, syncId, enemy =>
        {
            CreateSpawnEffect(enemy);
            onComplete?.Invoke(enemy);
        }));

    /// <summary>Lets the enemy think for itself.</summary>
    public IEnumerator AttachBattleAIController(Character chara)
    {
        var ai = chara.AddController<BattleAIController>();
        yield return chara.RunTask(ai.SetupAI(chara.SpawnModel!)).End;
        ai.Enabled = true;
        var isStillInField = VistrelDataManager.IsValid;       // the player may have left while the graph was loading
        if (isStillInField && chara != null && ai.MyVistrel != null)
            chara.SetVistrelData(ai.MyVistrel);
    }

    /// <summary>Only near the player, and not for those that were there when play began.</summary>
    public void CreateSpawnEffect(Character enemy)
    {
        if (Clock.Time < effectAllowTime || enemy.InvisibleSpawnEffect || enemy.IsSummon() || !IsNearPlayer(enemy.GetPosition2D()))
            return;
        PlaySpawnSound(enemy);
        EffectManager.I.Create(Effects.Appears, enemy);
    }

    public void PlaySpawnSound(Character enemy)
    {
        if (enemy.SESoundSource is not null && !LocalPlayer.IsInEvent)
            PlaySound(enemy, Cues.EnemyUnfolds, true, 0);
    }

    /// <summary>Builds an enemy before play and leaves so many copies in the pool.</summary>
    /// <param name="assetRefList">Takes over what keeps its content in memory.</param>
    public Task PreInstantiateEnemyAsync(Enemy? enemyData, int num, List<AssetRef> assetRefList) => this.RunTask(PreInstantiate(enemyData, builder =>
    {
        builder.CollectAssets(assetRefList);
        CreateCache(poolCharacter, builder.Template!, num - 1);
    }));

    public Task PreInstantiateBossEnemyAsync(Enemy? enemyData) =>
        this.RunTask(PreInstantiate(enemyData, builder => EnemyPopManager.PopDungeonBoss(enemyData!.EnemyId, builder)));

    /// <summary>Destroys the parked copies of a template.</summary>
    public void DestroyEnemyCache(int instanceId) => poolCharacter.DestroyAllInvalidatedObject(instanceId);

    static void CreateCache<T>(CachedObjectPool<T> pool, SceneObject template, int num) where T : CacheableObject
    {
        for (var i = 0; i < num; i++)
            CacheableObject.InstantiateSceneObject<T>(pool, template).Cache();
    }

    static bool IsNearPlayer(Vector2 point) =>
        LocalPlayer.User() is { } user && user.ValidateRect.Contains(point);

    static void Park(Character? character)
    {
        if (character != null && character.Initialized)
            character.Cache();
    }

    /// <summary>Null for a kind that the tables don't know.</summary>
    CharacterBuilder? CreateEnemyBuilder(Enemy? enemyData)
    {
        if (enemyData is null || MasterDataManager.I.MasterDataBaseCharas.Get(enemyData.BaseCharaId) is not { } baseCharacter)
            return null;
        CharacterBuilder builder = CharacterBuilder.IsHuman(baseCharacter)
            ? new HumanBuilder(baseCharacter, isLoadVoice: true).SkillIds(enemyData.AtkSkillIds)
            : new EnemyBuilder(enemyData);
        builder.SetPool(poolCharacter);
        return builder;
    }

    /// <summary>Outside the queue: enemies don't wait for people. Without a character it has failed.</summary>
    IEnumerator Build(CharacterBuilder builder)
    {
        buildingList.Add(builder);
        try
        {
            var build = builder.Build();
            yield return build.End;
            if (build.Waiting)
                builder.Cancel();
        }
        finally
        {
            buildingList.Remove(builder);
        }
    }

    IEnumerator Spawn(InfoNpc.Response param, int era, Action<Character> onComplete)
    {
        while (!StageManager.I.IsFinishAllFieldLoad())
        {
            yield return null;
            if (era != spawnEra)
                yield break;
        }

        var data = BattleSceneManager.IsValid && StageManager.I.ContainsFields(param.Position)
            ? BattleSceneManager.I.CurrentBattleData?.Enemies.FirstOrDefault(enemy => enemy.EnemyId == param.EnemyId)
            : null;
        if (data is null)
            yield break;

        Character? enemy = null;
        yield return SpawnEnemyEnumerator(
            data, new Vector3(param.BasePosition, 0), param.IsDirLeft, param.SyncId, spawned => enemy = spawned);
        if (enemy == null)
            yield break;

        enemy.Object.Active = false;
        enemy.IsSync = true;
        enemy.RespawnPosition = param.BasePosition;
        enemy.CalcStatus(data, param);
        enemy.UpdatePosture();
        yield return AttachBattleAIController(enemy);
        if (era != spawnEra || FindCharacterFromSyncID(param.SyncId, TeamID.Enemy, out _))
        {
            Park(enemy);
            yield break;
        }

        Join(enemy, param.Position);
        onComplete(enemy);
    }

    void Join(Character enemy, Vector2 position)
    {
        enemy.StateParam.Enabled = true;
        enemy.SetState(CharacterStateType.Idle);
        SetTeamId(TeamID.Enemy, enemy);
        GlobalDataManager.I.QuestManager.OnInitEnemySpawn(enemy);
        enemy.Setup();
        if (enemy.MySkinnedMeshRenderer != null)
            enemy.SetUpFinishCulling();
        enemy.ToEnemyColliderController.SetEnabledForce(false);
        UIManager.I.CreateLabelLevelAndName(enemy, false);
        if (BattleSceneManager.I.Panel != null)
            BattleSceneManager.I.Panel.MiniMap.CreateIcon(enemy);
        enemy.Object.Active = true;
        if (LocalPlayer.User() is { IsEvent: true, IsFadeOutForEvent: true })
            enemy.FadeForEvent(false, 0);
        CreateSpawnEffect(enemy);
        enemy.SetupHPGauge(false);
        enemy.Transform.Position = new Vector3(position, 0);
    }

    void ArmHuman(Human human)
    {
        human.SetupCollision(true);
        human.SetupOutline(EnemyOutlineSize);
        if (HumanMyselfMaterial != null && human.MySkinnedMeshRenderer != null)
            human.MySkinnedMeshRenderer.SharedMaterial = HumanMyselfMaterial;
        human.SetupTargetSight();
    }

    IEnumerator PreInstantiate(Enemy? enemyData, Action<CharacterBuilder> keep)
    {
        var era = spawnEra;
        if (CreateEnemyBuilder(enemyData) is not { } builder)
            yield break;
        yield return Build(builder);
        if (builder.CharacterInstance.Alive() is { } enemy && BattleSceneManager.IsValid && era == spawnEra)
            keep(builder);
        Park(builder.CharacterInstance);
        builder.Cleanup();
    }

    void EndSpawns()
    {
        spawnEra++;
        PopEnemyIds.Clear();
    }
}
