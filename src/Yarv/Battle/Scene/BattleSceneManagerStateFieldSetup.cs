/*
 * Turns the battle data of a joined room into a field that can be played. The first frame starts
 * Process, which creates the field, gives it to the stage and camera, places the player, fills the
 * enemy pools, and sets up navigation and the minimap. It then waits for the connection, and Begin
 * changes to the playing state. The owner must already have its panel, its camera and
 * CurrentBattleData, since Process uses them without a check. ResumeQuest is static and needs only
 * the user and the record.
 */
using System.Collections;
using System.Collections.Generic;
using System.Numerics;
using Dravik;
using Engine;
using Yarv.MMO;
using Yarv.MMO.Room.API;
using Yarv.Network;
using Yarv.Proto.Game2room;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>Builds the field, and puts the player there as the room remembers him.</summary>
public sealed class BattleSceneManagerStateFieldSetup : StateBehaviour<BattleSceneManager>
{
    /// <summary>Enemies of one kind that are built before play.</summary>
    const int MostCopies = 10;

    const int AppearingCopies = 3;

    /// <summary>Provinces up to this one have a map of their own.</summary>
    const int LastMappedProvince = 2;

    /// <summary>The player's characters as the room remembers them. Without a list they come fresh from somewhere safe.</summary>
    public static void ResumeQuest(MyUser user, ResumeData? resume)
    {
        // No record at all leaves everybody as he is; only a record whose list is null or empty
        // leads to the full recovery below.
        if (resume is null)
            return;
        if (resume.Characters is null or [])
        {
            foreach (var chara in user.Charas)
            {
                if (chara.IsDead())
                    chara.Revive(true);
                chara.FullRecover();
            }

            return;
        }

        // Records that match none of the user's humans are passed over, and a character without a
        // record keeps his state.
        foreach (var record in resume.Characters)
            if (user.FindCharacter(record.Id) is Human human && human != null)
                Resume(user, human, record);
    }

    protected override void OnFirstFrame()
    {
        UserManager.I.Cleanup();
        InfoNpc.Forget();
        // Off before the steps start, so that IsInPlay doesn't count a half-built field.
        Owner.IsPlaying = false;
        Run(Process());
        // In other room types the two stored event ids stay untouched.
        if (MmoManager.I.CurrentRoomType != RoomType.Field)
            return;
        Settings.Set("StartEventID", 0);
        Settings.Set("CompEventID", 0);
    }

    static void Resume(MyUser user, Human human, ResumeCharacter record)
    {
        // The points go in first, so that the test for death goes by the record and not by what
        // the human had before.
        SetPoints(human, record);
        if (human.IsDead())
        {
            // Only the player's main character enters the dying state here; the others are just
            // listed as dying.
            if (human == user.MainChara)
                human.SetState(CharacterStateType.Dying);
            CharacterManager.I.AddDyingCharas(human);
        }
        else
        {
            if (human.CurrentStateType == CharacterStateType.Dying)
                human.SetState(CharacterStateType.Idle);
            human.EnchantController.UpdateCurrentEnchants(record.Enchants);
            human.EnchantController.ResetScene();
            // The first call was capped by the maxima from before the enchants. If these raise
            // MaxHp from 100 to 150, a recorded 130 was cut to 100 above and is put right here.
            SetPoints(human, record);
        }

        // Hunger is taken over only if both the record and the user have an entry for this human.
        if (record.Hunger is { } hunger && user.GetHunger(human) is { } own)
            (own.Value, own.UpdateTime) = (hunger.Value, hunger.UpdateTime);
    }

    /// <summary>Negative ones stand for all that there is.</summary>
    static void SetPoints(Human human, ResumeCharacter record)
    {
        // With a MaxHp of 200, a record of -1 gives 200, 250 is cut to 200, and 0 stays 0.
        human.Hp = record.Hp < 0 ? human.MaxHp : System.Math.Min(record.Hp, human.MaxHp);
        human.Sp = record.Sp < 0 ? human.MaxSp : System.Math.Min(record.Sp, human.MaxSp);
    }

    IEnumerator Process()
    {
        var data = Owner.CurrentBattleData!;
        GlobalDataManager.I.DungeonManager.Refresh();
        PlacementObjectManager.I.SetupTargetMasterDecoGimmicks();
        Owner.Panel.SetupBattlePanel();

        // A field id that isn't among the maps, such as the initial InvalidFieldId, falls back to
        // the first map, so the list must not be empty. The id is then written back to the owner
        // to match.
        var map = StageManager.FindMapGroup(data.Maps, Owner.CurrentFieldId) ?? data.Maps[0];
        Owner.CurrentFieldId = map.FieldId;
        Field? field = null;
        yield return new WaitForCallback(done => StageManager.I.CreateAsyncField(map.FieldId, map.PlacementId, false, built =>
        {
            field = built;
            done();
        }));
        // The steps end here, so Begin isn't reached and play doesn't start.
        if (field == null)
        {
            UIManager.I.OpenTqxErrorDialog("", true);
            yield break;
        }

        SetUpStage(field!, map.FieldId);
        yield return PlacePlayer(field!, data.StartPos);
        // Runs beside the building of enemies to save time, and is waited for before the
        // navigation is set up.
        var places = Run(FetchPlaces());
        yield return BuildEnemies(field!, data);
        // Nothing waits for these copies, so the steps go on while they are made.
        EffectManager.I.PreInstantiateAsync(Effects.Appears, AppearingCopies);
        UserManager.I.MyUser.MainChara.StateParam.SyncAnimatorParams();
        yield return places;
        Owner.Panel.SetupBattlePanel();
        yield return SetUpNavigation(map.ZoneId);
        yield return SetupMinimapRoutine(field!, map.ZoneId);
        foreach (var posture in field!.Postures)
            PlacementObjectManager.I.UpdateMinimapIcon(posture);

        // Begin sends the player's parameters, so the connection has to stand first.
        while (!MmoManager.I.IsConnectionRoom(true))
            yield return null;
        Begin();
    }

    void SetUpStage(Field field, int fieldId)
    {
        var stage = StageManager.I;
        stage.SetField(field, fieldId);
        Owner.MainCamera.SetupField(field);
        // A province without master data leaves the background symbol as it was.
        if (MasterDataManager.I.MasterProvinces.Get(GlobalDataManager.I.CurrentProvinceID) is { } province)
            CameraManager.I.SetupBGSymbol(province.BgId);
        stage.SetBackGround(field);
        stage.ResetEnvironment(true);
        stage.ResetEnvironmentNotify();
        stage.ChangeEnvironmentInRoomType(fieldId, true, true);
    }

    /// <summary>The ground is there before the player falls.</summary>
    IEnumerator PlacePlayer(Field field, Vector2 place)
    {
        var user = UserManager.I.MyUser;
        var player = user.MainChara;
        // The player starts on his feet either way. ResumeQuest may put him back into the dying
        // state if the record leaves him dead.
        if (player.CurrentStateType == CharacterStateType.Dying)
            player.Revive(true);
        else
            player.SetState(CharacterStateType.Idle);
        yield return Wait.EndOfFrame;

        ResumeQuest(user, EnterMap.Params?.Resume);
        if (StageManager.I.IsRestRoom())
            Owner.Panel.OnEnterRestRoom(true);
        // Comes after ResumeQuest, so that the HUD shows the restored points.
        Owner.Panel.OnUpdateHp(true);
        Owner.Panel.OnUpdateSp();

        player.IsLeft = false;
        // Physics stays off while he is moved and the first chips are validated; otherwise he
        // could fall before there is ground.
        player.MoveController.IsEnablePhysics = false;
        player.MoveController.Velocity = Vector2.Zero;
        player.Object.Active = true;
        StatusPc.ClearSendPos();
        player.Transform.Position = new Vector3(place, 0);
        player.UpdatePositionZ();
        player.StageHitCheck.LastStandPoint = Vector2.Zero;
        // The camera has to be at the player before the chips are validated, as the field shows
        // only what is before it.
        Owner.MainCamera.MoveImmediately(player.Transform.Position);
        PartnerController.SyncPostionPartner();
        user.UpdateValidRect();
        CameraManager.I.OnSetupField(user, field);
        field.ValidateFirstPositionChips();
        // Only the main character stays active in the field, and now that the ground is there he
        // may fall.
        foreach (var chara in user.Charas)
            if (chara == player)
                chara.MoveController.IsEnablePhysics = true;
            else
                chara.Object.Active = false;
    }

    /// <summary>Those that will come in play wait in their pools.</summary>
    static IEnumerator BuildEnemies(Field field, BattleData data)
    {
        List<AssetRef> assets = [];
        List<IWaitable> builds = [];
        // An enemy that is placed in the field but missing from the room's data is not built.
        foreach (var (enemyId, count) in CountEnemies(field))
            if (data.Enemies.Find(enemy => enemy.EnemyId == enemyId) is { } enemy)
                builds.Add(CharacterManager.I.PreInstantiateEnemyAsync(enemy, count, assets));
        // Dungeons also prepare each enemy with a type other than 0 as a boss, whether or not it
        // has a spawn point. One that has both is in the list of builds twice.
        if (MmoManager.I.CurrentRoomType == RoomType.Dungeon)
            foreach (var enemy in data.Enemies)
                if (MasterDataManager.I.MasterEnemys.Get(enemy.EnemyId) is { EnemyType: not 0 })
                    builds.Add(CharacterManager.I.PreInstantiateBossEnemyAsync(enemy));
        yield return builds.ToTaskSet();
        // Handed over after the wait, as the builds are given this list to work with. From here
        // the field holds the assets.
        field.KeepEnemyAssets(assets);
    }

    static Dictionary<int, int> CountEnemies(Field field)
    {
        Dictionary<int, int> counts = [];
        foreach (var layer in field.ObjectData)
            foreach (var placed in layer.Events)
                if (layer.Type == FieldLayerData.LayerType.Posture && placed.EventType == PlacementType.SpawnPoint)
                {
                    var enemyId = placed.Read<SpawnPointParams>().Enemy;
                    // An unseen enemy counts from 0. With 12 spawn points the count climbs to 10
                    // and stays there, since the smaller of 11 and 10 is 10.
                    counts[enemyId] = System.Math.Min(counts.GetValueOrDefault(enemyId) + 1, MostCopies);
                }

        return counts;
    }

    static IEnumerator FetchPlaces()
    {
        var player = GlobalDataManager.I;
        List<IWaitable> calls = [player.UpdateOpenFieldIds()];
        // The arrival provinces are requested only while none are known; the open fields are
        // updated on each setup.
        if (player.ArrivalProvinces.Count == 0)
            calls.Add(player.RequestUpdateArrivalProvinces());
        yield return calls.ToTaskSet();
    }

    IEnumerator SetUpNavigation(int zoneId)
    {
        var room = MmoManager.I.CurrentRoomType;
        var navigation = UIManager.I.PanelTargetNavi!;
        // A test room or an unknown zone loads no data, but the setup below still runs.
        if (room != RoomType.Test && MasterDataManager.I.MasterZones.Get(zoneId) is { } zone)
            yield return navigation.LoadNaviData(zone, room);
        if (room == RoomType.Field)
            yield return GlobalDataManager.I.QuestManager.LoadAreaFastTravelData(GlobalDataManager.I.CurrentProvinceID);
        navigation.SetUpQuestNavi();
        Owner.Panel.SetupForFastTravel();
        Owner.Panel.NewAbilityButton.BadgeUpdate();
    }

    IEnumerator SetupMinimapRoutine(Field field, int zoneId)
    {
        // Stays null outside the open field and for zones beyond the mapped provinces: province 2
        // gets its map, province 3 doesn't. The minimap is set up either way, and a loaded map is
        // kept by the field.
        ProvinceMiniMapData? province = null;
        if (MmoManager.I.CurrentRoomType == RoomType.Field
            && MasterDataManager.I.MasterZones.Get(zoneId) is { ProvinceId: > 0 and <= LastMappedProvince and var id })
            yield return AssetManager.LoadAsync<ProvinceMiniMapData>(
                AssetPath.ProvinceMiniMapData.Of(id), asset => province = field.Keep(asset));
        Owner.Panel.MiniMap.Setup(UserManager.I.MyUser.MainChara, field.FieldName, province);
        Owner.Panel.SetFieldName(field.FieldName);
        StageManager.I.UpdateFieldPositionName(true);
    }

    void Begin()
    {
        SetState<BattleSceneManagerStatePlaying>();
        GlobalDataManager.I.QuestManager.UpdateTargetIcon();
        InfoPc.SendMainCharaParam(UserManager.I.MyUser.MainChara);
        // Switched on last, after the state has changed and the player's parameters were sent.
        StageManager.I.IsEnableUpdate = true;
    }
}
