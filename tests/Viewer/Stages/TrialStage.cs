/*
 * Sets up as much of the game as its characters need to live on a plain floor. Open builds and
 * loads the boot scene, creates managers, fills the tables, lays the floor and starts Enter, a
 * coroutine that waits for the player's character, adds camera and pad, and calls fill last.
 * AddMonster queues an enemy, whose routine Live lasts for one life and ends by calling AddMonster
 * again. Except for Open and AimAt, the public methods lean on what Open has made, so they belong
 * in fill or later.
 */
using System;
using System.Collections;
using System.Linq;
using System.Numerics;
using Dravik;
using Yarv;
using Yarv.Proto.Game2room;
using Yarv.SampleWorld;
using Yarv.Servers;
using Yarv.WebAPI.Model;

namespace Viewer;

/// <summary>
/// A flat floor on which the game's own characters live, with its managers, pad and camera, but without field, room and servers.
/// </summary>
static class TrialStage
{
    const float HalfLength = 60;

    /// <summary>Above those of players.</summary>
    static long nextSyncId = 100;

    /// <param name="fill">Runs when the player's character stands there.</param>
    /// <param name="weapon">The player is whoever fights with it. Bows belong to nobody; ひなた tries them.</param>
    /// <param name="superSkill">In place of the weapon's special skill; 0 for none.</param>
    /// <param name="hat">0 for the pupil's own hair.</param>
    public static void Open(Stage stage, Action? fill = null, WeaponType weapon = WeaponType.Sword, int superSkill = 0, int hat = 0)
    {
        stage.Camera.Enabled = false;
        BuiltWorld.Open("actors", Build);
        var root = Scenes.Root(Scenes.HitBox());
        // Main is taken out of the root before the copy is made, so the copy comes without it. A
        // deferred destruction would be too late for that.
        EngineObject.DestroyNow(root.Get<Main>(Scope.Children)!.Object);
        EngineObject.Instantiate(root);
        SoundManager.CreateObject();
        PreloadSoundHolder.CreateObject();
        VistrelDataManager.CreateObject();
        BulletManager.CreateObject();
        new SceneObject("battle") { Active = false }.Add<BattleSceneManager>();      // blows count only in a battle; this one never begins
        SampleTables.Fill();
        AddFloor(stage.Kit);
        new SceneObject("thoughts").Add<Thoughts>();
        // Must precede Enter, which makes the user from this model.
        UserManager.I.SetUserModels(Player(weapon, superSkill, hat));
        CharacterManager.I.Run(Enter(fill));
    }

    /// <summary>An enemy as a room would describe it. It comes back some seconds after its end.</summary>
    public static void AddMonster(int id, float x, int level = 1)
    {
        // The id must be in the enemy table, as the row is used without a check.
        var kind = new ServerTables().Enemy.Find(row => row.Enemy.EnemyId == id)!;
        // Only queues the enemy: it is not there yet when this method returns, and Live starts
        // from the callback.
        CharacterManager.I.EnqueueEnemyBuild(
            new EnemyBuilder(kind.Enemy), TeamID.Enemy, built => CharacterManager.I.Run(Live(built!, kind, x, level)));
    }

    /// <summary>Both in their plain and their strong look, and on both sides.</summary>
    public static void AimAt(Stage stage) => Open(stage, static () =>
    {
        const int strong = 500;
        int[] kinds = [2010, 2007, 2009, 2001];
        // Even numbers are plain, odd ones strong: 3 gives 2007 + 500 at x = -1.1, and 4 gives
        // 2009 at 3.2. The gap between these two leaves room for the player at x = 1.
        for (var i = 0; i < 2 * kinds.Length; i++)
            AddMonster(kinds[i / 2] + i % 2 * strong, i < 4 ? 1.8f * i - 6.5f : 1.8f * i - 4);
        // Repeated every second, as the monsters arrive in their own time.
        CharacterManager.I.Every(1, 1, static () =>
        {
            foreach (var (place, enemy) in CharacterManager.I.GetAliveCharaList(TeamID.Enemy).Index())
            {
                if (((Monster)enemy).MyVistrel.Alive() is not { } mind || enemy.OutlineController is not { } outline)
                    continue;       // it is still coming
                mind.Enabled = false;
                // By place in the list, 0 and 1 look left, 2 and 3 right, and so on. Of every
                // three, the last two get an outline, so both sides are seen with and without one.
                enemy.IsLeft = place % 4 < 2;
                // The check keeps later rounds from attaching the material again.
                if (place % 3 > 0 && !enemy.IsValidOutline())
                    outline.AttachOutlineMaterial();
            }
        });
    });

    /// <summary>Presents a monster as the target of a quest.</summary>
    public static void FindMonster() => Present(2010, CharacterCamera.QuestTargetZoomEnumerator);

    /// <summary>Lets the king enter.</summary>
    public static void MeetKing() => Present(2901, static (camera, king) =>
        CharacterCamera.QuestTargetZoomBossEnumerator(camera, CharacterCamera.CreateCharacterClone(king), null));

    static void Present(int monster, Func<CharacterCamera, Character, IEnumerator> show)
    {
        AddMonster(monster, 6);
        CameraManager.I.Run(CameraManager.I.LoadAsyncAssetBundles());
        CharacterManager.I.Every(2, 7, () =>
        {
            // With no enemy alive, as between two lives, this round shows nothing.
            if (CharacterManager.I.GetAliveCharaList(TeamID.Enemy) is [var enemy, ..])
                CharacterManager.I.Run(show(CameraManager.I.CachedCharacterCamera!, enemy));
        });
    }

    /// <summary>The weapons that the party carries come first.</summary>
    public static void ShowTools()
    {
        var spot = new SceneObject("spot").Add<CollectionObject>();
        spot.Transform.Position = new Vector3(4, 0, 0);
        StageManager.I.InstantiateOrDequeueCollectionObjectBalloon(
            spot, static balloon => balloon.Open(WeaponType.Rod, WeaponType.Sword, WeaponType.Spear));
    }

    /// <summary>Sways from side to side: nobody here has a back.</summary>
    public static void Orbit()
    {
        var lens = new SceneObject("orbit").Add<Camera>();
        (lens.Orthographic, lens.FieldOfView, lens.Near, lens.Far) = (false, 40, 0.1f, 100);
        var camera = lens.Add<PolarCamera>();
        CameraManager.I.SetMainCamera(camera);
        lens.Background = Palette.Sky.Light.ToColor();
        // The centre is read anew each time, so the view follows the character. The last angle
        // sways between -125 and -55 degrees, and one full sway takes about 6.3 s.
        camera.Every(0, 1 / 60.0, () =>
        {
            (camera.Polar, camera.CenterPosition) =
                (new Polar(9, 90, -90 + 35 * MathF.Sin((float)Clock.Time)), UserManager.I.MyUser.MainChara.GetCenterPosition());
            camera.UpdatePosition();
        });
        camera.Every(3, 4, () => camera.Shake(new Vector3(0, 0.3f, 0), 0.6f, true));
    }

    /// <summary>
    /// Given to BuiltWorld.Open, and writes the actors and the boot scene into the folder it
    /// receives.
    /// </summary>
    static void Build(string folder)
    {
        var world = BuiltWorld.Begin();
        Contents.AddActors(world);
        world.BuildIn("Scene/Boot", SceneObject.Template("Boot"));
        world.Write(folder);
    }

    static IEnumerator Live(Character enemy, WorldEnemy kind, float x, int level)
    {
        var place = new Vector3(x, 0, 0);
        // Stays inactive until its values, mind and territory are set, so that it does not appear
        // half made.
        enemy.Object.Active = false;
        // Each life takes a new id, counting up from 100.
        enemy.SyncId = nextSyncId++;
        enemy.SetEnemySpawnModel(kind.Enemy, place, true);
        enemy.RespawnPosition = new Vector2(x, 0);
        var hp = WorldEnemy.Grown(kind.Hp, level);
        enemy.CalcStatus(kind.Enemy, new InfoNpcApiResponse
        {
            Level = level, MaxHp = hp, Hp = hp, Atk = WorldEnemy.Grown(kind.Atk, level), Def = WorldEnemy.Grown(kind.Def, level),
        });
        // Waits until the controller is attached; the state and territory that follow are set
        // after it.
        yield return CharacterManager.I.AttachBattleAIController(enemy);
        enemy.StateParam.Enabled = true;
        enemy.SetTerritory(new Vector2(x, 2), new Vector2(12, 6));
        enemy.Setup();
        enemy.SetUpFinishCulling();
        enemy.Object.Active = true;
        enemy.Transform.Position = place;
        CharacterManager.I.CreateSpawnEffect(enemy);
        // Death is noticed by looking at the health once a frame.
        while (enemy.Hp > 0)
            yield return null;
        enemy.SyncDeath();
        yield return Wait.Seconds(5);
        // Comes back as a newly built enemy with the same kind, place and level.
        AddMonster(kind.Enemy.EnemyId, x, level);
    }

    static void AddFloor(Kit kit)
    {
        var floor = new SceneObject("floor") { Layer = LayerID.Stage };
        // An open line: the ground at height 0 between two walls 20 high, which keep characters
        // from walking off the ends.
        floor.Add<PolylineCollider2D>().Points =
            [new(-HalfLength, 20), new(-HalfLength, 0), new(HalfLength, 0), new(HalfLength, 20)];
        for (var x = -HalfLength; x < HalfLength; x++)
            for (var y = 0; y < 12; y++)
            {
                var tile = new SceneObject("tile", floor.Transform) { Layer = LayerID.Stage }.Add<SpriteRenderer>();
                // The top row has its own picture. Below, the number rises every two rows and
                // stops at 4: row 1 takes 0, rows 2 and 3 take 1, and rows 8 to 11 take 4.
                tile.Sprite = kit.Sprites[y == 0 ? "chip/plain_top" : $"chip/plain_inside_{System.Math.Min(y / 2, 4)}"];
                (tile.Transform.LocalPosition, tile.Transform.LocalScale) = (new Vector3(x + 0.5f, -y - 0.5f, 0), new Vector3(100f / 52));
                tile.SortingLayerId = SortingLayerID.BackStage;
            }
    }

    static User Player(WeaponType weapon, int superSkill, int hat)
    {
        var tables = new MasterTables();
        // A weapon that belongs to nobody falls to the first pupil in the table, who still carries
        // the chosen weapon.
        var pupil = tables.PlayerCharacter.Find(row => row.WeaponType == (int)weapon) ?? tables.PlayerCharacter[0];
        var body = tables.BaseCharacter.Find(row => row.Id == pupil.BaseCharaId)!;
        // The equipment table must hold a swappable piece for the weapon, as its row is used
        // unchecked. A given superSkill stands before the learned skills; 0 adds nothing.
        var character = new UserCharacter
        {
            Id = 1, PlayerCharaId = pupil.Id, BaseCharaId = pupil.BaseCharaId, IsActivate = 1, Grade = 1, BaseParams = pupil.BaseParams,
            Weapon = new UserEquipment
            {
                Id = 1, EquipmentId = tables.Equipment.Find(row => row.WeaponType == (int)weapon && row.IsSwap)!.Id,
            },
            Body = new UserEquipment { Id = 2, EquipmentId = body.DefaultBodyId },
            Head = hat == 0 ? null : new UserEquipment { Id = 3, EquipmentId = hat },
            SkillIds =
            [
                .. superSkill == 0 ? (int[])[] : [superSkill],
                .. tables.LearnSkill.Where(skill => skill.GroupId == (int)weapon || skill.GroupId > 1000).Select(skill => skill.SkillId),
            ],
            EquippedSuperSkills = [], SuperSkills = [], Jobs = [],
            Abilities = [.. new ServerTables().Ability.Where(talent => talent.PlayerCharaId == pupil.Id && talent.Grade == 1)
                .Select(talent => new UserCharacterAbility { UserCharaId = 1, AbilityId = talent.AbilityId, AbilityLevel = 1 })],
        };
        return new User { Id = 1, Name = "ひなた", TutorialStatus = 255, SelectCharacter = character };
    }

    static IEnumerator Enter(Action? fill)
    {
        var (ui, users) = (UIManager.I, UserManager.I);
        yield return ui.CreateDabpad();
        yield return CharacterManager.I.InitialLoadAsync();
        users.MyUser = users.AddUser<MyUser>(users.MyUserModel!);
        // MainChara is used right below, so the setup has to be complete first.
        while (!users.MyUser.IsCompleteSetup)
            yield return null;

        var player = users.MyUser.MainChara;
        player.Transform.Position = new Vector3(1, 0, 0);       // nobody can be sent to x = 0
        player.OnBattleSceneSetup();
        player.MoveController.IsEnablePhysics = true;
        // Waiting here gives fill a main camera that already follows the player.
        yield return AssetManager.LoadAsync<SceneObject>(
            AssetPath.Camera.Of("MainCamera"), asset =>
            {
                var camera = EngineObject.Instantiate(asset.Asset).Get<CharacterCamera>()!;
                CameraManager.I.SetMainCamera(camera);
                camera.Setup(player);
                camera.MyCamera.Background = Palette.Sky.Light.ToColor();
            });
        var pad = ui.PanelDabpad!;
        pad.Object.Active = true;
        pad.Init();
        // Last, so that fill finds player, camera and pad ready.
        fill?.Invoke();
    }
}
