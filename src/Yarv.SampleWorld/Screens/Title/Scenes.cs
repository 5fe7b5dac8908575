/*
 * Builds the templates of the root, of three scenes and of the box for hits. The root gets one
 * child object for each manager, made by Put, while a scene is a bare object with its manager on
 * it. AddInterface and AddField add the managers that need more setup, such as canvases, materials
 * and the hit box. Whoever builds the root makes the hit box first and passes it in.
 */
using System.Numerics;
using Dravik;
using Engine;
using Sunderbow;
using Yarv.MMO;
using Yarv.Network;

namespace Yarv.SampleWorld;

/// <summary>The root of the game with all that outlives the scenes, and the scenes below it.</summary>
public static class Scenes
{
    /// <param name="hitBox">Template of the boxes in which attacks hit.</param>
    public static SceneObject Root(SceneObject hitBox)
    {
        var root = SceneObject.Template("Root");
        Put<ExceptionReporter>(root);
        Put<TaskGroupManager>(root);
        Put<RoutineHost>(root);
        Put<TimeManager>(root);
        Put<NetworkManager>(root);
        Put<NativeReceiver>(root);
        Put<GlobalDataManager>(root);
        Put<MasterDataManager>(root);
        Put<MessageManager>(root);
        Put<UserManager>(root);
        AddInterface(root);
        AddField(root, hitBox);
        Put<SceneManager>(root);
        // The stage's clearing camera sits on the same object as Main.
        ClearStage(Put<Main>(root));
        return root;
    }

    public static SceneObject Boot() => Scene<BootSceneManager>("Boot");

    public static SceneObject School() => Scene<SchoolSceneManager>("School");

    public static SceneObject Battle() => Scene<BattleSceneManager>("Battle");

    public static SceneObject HitBox()
    {
        var box = SceneObject.Template("CharacterHit");
        box.Tag = "Damage";
        // Not solid, and with a collider that is a trigger: the box is there to notice what it
        // overlaps, not to push it away.
        box.Add<Body2D>().Solid = false;
        var collider = box.Add<BoxCollider2D>();
        (collider.Size, collider.Trigger) = (new Vector2(0.5f), true);
        box.Add<AttackCollision>();
        return box;
    }

    /// <summary>
    /// The name is that of the template, while the type decides which manager runs the scene.
    /// </summary>
    static SceneObject Scene<T>(string name) where T : Component, new()
    {
        var scene = SceneObject.Template(name);
        scene.Add<T>();
        return scene;
    }

    /// <summary>
    /// The object is named after its component's type and hangs directly below the root. The
    /// component is returned so that callers can go on setting it up.
    /// </summary>
    static T Put<T>(SceneObject root) where T : Component, new() => new SceneObject(typeof(T).Name, root.Transform).Add<T>();

    /// <summary>One camera for two canvases, in front of which the panels stand.</summary>
    static void AddInterface(SceneObject root)
    {
        Put<InputManager>(root);
        Put<ScreenTransitionManager>(root);
        var manager = Put<UIManager>(root);
        // Must be set before the canvases are made, because Canvas reads it from the manager. The
        // camera itself hangs below the root, not below the manager.
        var camera = manager.UICamera = Put<Camera>(root);
        // Put has named the object "Camera" after its type.
        camera.Name = "UICamera";
        camera.Add<UICamera>();
        camera.Object.Tag = "MainCamera";
        camera.Transform.LocalPosition = new Vector3(0, 0, -10);
        (camera.Orthographic, camera.Size, camera.Near, camera.Far) = (true, 1, 0.1f, 100);
        (camera.Mask, camera.Clear, camera.Depth) = (1 << LayerID.UI, ClearMode.Depth, 10);
        manager.MainCanvas = Canvas(manager, "MainCanvas", "UI");
        manager.SystemCanvas = Canvas(manager, "SystemCanvas", "SystemUI");
    }

    static Canvas Canvas(UIManager manager, string name, string layer)
    {
        // The layer has to be the one in the camera's mask, a single bit for LayerID.UI, or the
        // camera would pass the canvas over. The sorting layer is a separate matter and tells the
        // two canvases apart.
        var canvas = new SceneObject(name, manager.Transform) { Layer = LayerID.UI }.Add<Canvas>();
        (canvas.Camera, canvas.SortingLayerId) = (manager.UICamera, SortingLayer.Id(layer));
        canvas.Add<LimitedScreenScaler>();
        return canvas;
    }

    /// <summary>The player's party lives on in the school, and so does all that it needs.</summary>
    static void AddField(SceneObject root, SceneObject hitBox)
    {
        Put<MmoManager>(root);
        Put<EventManager>(root);
        Put<StageManager>(root);
        var things = Put<PlacementObjectManager>(root);
        (things.DefaultMaterial, things.OutlineMaterial) = (StageContent.ClearMaterial, StageContent.OutlineMaterial);
        Put<CameraManager>(root);
        Put<EffectManager>(root);
        Put<ParameterEffectManager>(root);
        // The same object that is passed in, not a second box, so changes to the template reach
        // the manager too.
        Put<AttackCollisionManager>(root).CharacterHitTemplate = hitBox;
        Put<BulletManager>(root);
        Put<AttachmentObjectManager>(root);
        var characters = Put<CharacterManager>(root);
        // One material serves all four fields, so a change made through one of them shows in the
        // others.
        characters.HumanMyselfMaterial = characters.HumanOtherMaterial = characters.HumanNpcMaterial = characters.HumanPartyTopMaterial =
            FigureShader.Material(FigureShader.Human, "Human", HumanSheet.Field.Plan.Size);
        characters.HumanCaptureMaterial = FigureShader.Material(FigureShader.Portrait, "Portrait", HumanSheet.Field.Plan.Size);
        // Takes its size from the Talk sheet, unlike the two materials above, which use the Field
        // sheet. A material with the wrong sheet's size would measure its pixels wrongly.
        characters.HumanTalkOutlineMaterial = FigureShader.Material(FigureShader.TalkOutline, "Talk outline", HumanSheet.Talk.Plan.Size);
        // Each monster brings its own sheet.
        characters.MonsterOutlineMaterial = characters.MonsterPartFlashOutlineMaterial =
            FigureShader.Material(FigureShader.ChosenMonster, "Chosen monster", Vector2.One);
        characters.MonsterPartFlashDefaultMaterial = FigureShader.Material(FigureShader.Monster, "Monster", Vector2.One);
    }

    /// <summary>Wipes the stage before all other cameras, which only add to it.</summary>
    static void ClearStage(Main main)
    {
        // With an empty mask it draws no objects. Depth -100 puts it ahead of the interface
        // camera, which has depth 10.
        var camera = main.Add<Camera>();
        (camera.Mask, camera.Depth) = (0, -100);
    }
}
