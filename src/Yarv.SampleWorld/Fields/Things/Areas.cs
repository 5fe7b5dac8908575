using System.Linq;
using System.Numerics;
using Engine;

namespace Yarv.SampleWorld;

/// <summary>Stretches of a field in which something happens to whoever walks in, and the pots that stand about there.</summary>
static class Areas
{
    /// <summary>So high that nobody hops over a blind, from floors neither.</summary>
    const float BlindHeight = 14;

    const float PlankWidth = 3;

    /// <summary>A blind that shoots up when a fight begins. Friends still get in.</summary>
    public static readonly Thing Blind = Thing.Of<OneWayArea>(10401, blind =>
    {
        blind.TouchArea(new Vector2(8, 40), new Vector2(0, 10));
        blind.ImageObject = blind.Picture("area/blind").Object;
        blind.ColliderObject = blind.Wall(new Vector2(0.5f, BlindHeight), new Vector2(0, BlindHeight / 2));
    }, new OneWayAreaParams { State = PlacementObjectState.Active, ChaserDistance = 30 });

    /// <summary>Shuts its blinds round whoever walks in until all who come then are beaten.</summary>
    public static readonly Thing Lock = Thing.Of<LockArea>(
        10402, area => area.TargetArea = area.TouchArea(Vector2.One, Vector2.Zero),
        new LockAreaParams { Graph = LockGraphs.Fight, Size = new(4), Offset = new(0, 2) });

    /// <summary>A guard with a lamp, who must not see you.</summary>
    public static readonly Thing Patrol = Thing.Of<PatrolLockArea>(10403, patrol =>
    {
        patrol.TargetArea = patrol.TouchArea(new Vector2(3, 4), new Vector2(0, 2));
        patrol.EnemyRoot = new SceneObject("guard", patrol.Transform).Transform;
        patrol.LightRoot = new SceneObject("lamp", patrol.EnemyRoot).Transform;
        patrol.LightRoot.LocalPosition = new Vector3(0.4f, 3, 0);
        patrol.Data = new PatrolLockAreaData
        {
            Name = "guards",
            DefaultBaseCharacterId = Monsters.All.First(kind => kind.Id == Eraser.Number).BaseCharacter,
            DefaultLightEffectColor = Palette.Yuzu.ToColor(),
        };
    }, new PatrolLockAreaParams { Graph = LockGraphs.Fight, Size = new(3, 4), Speed = 1.5f, Way = [new(-2, 0), new(2, 0)], IsToAndFro = true });

    /// <summary>The view keeps to the place while one is inside.</summary>
    public static readonly Thing View = Thing.Of<LockCameraArea>(10404, area =>
    {
        var box = area.Add<BoxCollider2D>();
        (box.Size, box.Trigger, area.TouchEventMask) = (Vector2.One, true, 1 << LayerID.PlayerCharacter);
    }, new LockCameraAreaParams
    {
        LockArea = -1, Size = new(4, 8), SlideTime = 1, CameraSize = 9, Left = -8, Right = 8, HasBottom = false, HasTop = false,
    });

    /// <summary>The box of lost things wakes up, and the waves begin.</summary>
    public static readonly Thing LostBox = Thing.Of<WaveEventObject>(10405, box =>
    {
        box.Area = box.TouchArea(Vector2.One, Vector2.Zero);
        box.Picture("area/lost_box");
    }, new WaveEventObjectParams { Waves = WaveEvents.LostThings, Size = new(3, 6), Offset = new(0, 3) });

    public static readonly Thing HealPot = Pot(10406, "heal", EventPot.PotEventType.PerHeal, 30);
    public static readonly Thing SpPot = Pot(10407, "sp", EventPot.PotEventType.SpHeal, 30);

    /// <summary>Its cracks and its face tell what is in it.</summary>
    public static readonly Thing TrapPot = Pot(10408, "trap", EventPot.PotEventType.Poison, 20);

    public static readonly Thing Trigger = Thing.Of<EventTriggerGimmick>(
        10409, trigger => trigger.Area = trigger.TouchArea(Vector2.One, Vector2.Zero),
        new EventTriggerGimmickParams { Event = 0, Offset = new(0, 2), Size = new(2, 4) });

    public static readonly Thing FightEvent = Thing.Of<EventBattleData>(10410, static _ => { });

    public static readonly Thing DungeonEvents = Thing.Of<DungeonEventSetting>(10411, static _ => { });

    /// <summary>Jumps out of its box when an event says so.</summary>
    public static readonly Thing Clown = Thing.Of<EventAnimationObject>(10412, clown =>
    {
        clown.Picture("area/clown", name: "clown");
        clown.Picture("area/clown_box", name: "box").Order = 1;
        new EffectBuilder("confetti").Confetti(24, 2.5f, Palette.Yuzu, Palette.Coral, Palette.Sky).At(0, 1.6f).Root.Transform.SetParent(clown.Transform);
        var poses = new StateGraph("clown");
        poses.State("Hidden", clip: new Clip("Hidden", 1, loops: true).Move("clown", y: Clip.Smooth((0, -0.2f), (0.5f, -0.1f), (1, -0.2f))));
        poses.State("Out", clip: new Clip("Out", 1).Move("clown", y: Clip.Smooth((0, 0), (0.15f, 1.6f), (0.4f, 1), (0.6f, 1.2f), (1, 1.1f))));
        clown.Add<Animator>().Table = new ClipTable(poses);
    }, new EventAnimationObjectParams { Group = EveShow.Clown, Seating = 1, Effects = ["confetti"] });

    /// <summary>Sits beside the pupil among his parcels while a scene says so.</summary>
    public static readonly Thing Postman = Thing.Of<EventAnimationObject>(10419, postman =>
    {
        postman.Picture("area/postman", name: "postman");
        var poses = new StateGraph("postman");
        poses.State("Hidden", clip: new Clip("Hidden", 1).Scale("postman", y: Clip.Smooth((0, 0), (1, 0))));
        poses.State("Here", clip: new Clip("Here", 0.5f).Scale("postman", y: Clip.Smooth((0, 0), (0.3f, 1.08f), (0.5f, 1))));
        postman.Add<Animator>().Table = new ClipTable(poses);
    }, new EventAnimationObjectParams { Group = ParcelScenes.PostmanGroup });

    public static readonly Thing Marker = Thing.Of<EventMarkerPosition>(10413, static _ => { });

    public static readonly Thing Stage = Thing.Of<CreateStage>(10414, static _ => { }, new CreateStageParams { Stage = StagePieces.Garland });

    public static readonly Thing MapMark = Thing.Of<MiniMapViewObject>(10415, static _ => { }, new MiniMapViewObjectParams { Icon = "icon_door" });

    /// <summary>Asks the room whether one may pass.</summary>
    public static readonly Thing Gate = Thing.Of<FieldSwitchTrigger>(
        10416, gate => gate.Area = gate.TouchArea(Vector2.One, Vector2.Zero),
        new FieldSwitchTriggerParams { State = PlacementObjectState.Active, ExitX = 2, Offset = new(0, 2), Size = new(1, 4) });

    public static readonly Thing Planks = Thing.Of<FieldSwitchingObject>(10417, planks =>
    {
        var below = new Vector2(0, -0.25f);
        var (shut, open) = (planks.Picture("area/bridge_shut", below, "shut"), planks.Picture("area/bridge_open", below, "open"));
        planks.Floor(PlankWidth).Transform.SetParent(open.Transform);
        planks.StateObject = [shut.Object, open.Object];
    });

    public static readonly Thing Listener = Thing.Of<GimmickEventListeners>(10418, static _ => { });

    /// <param name="piece">One of <see cref="StagePieces"/>.</param>
    public static PlacedThing StageOf(int piece) => Stage.Placed(new CreateStageParams { Stage = piece });

    /// <summary>Wakes the waves of its field.</summary>
    public static PlacedThing Waves => LostBox.Placed();

    /// <summary>Plays an event for whoever comes by, once in his life.</summary>
    /// <param name="stand">Where the player's character stands meanwhile, from here to the right.</param>
    public static PlacedThing EventOf(int eventId, float stand) => EventOf(eventId, stand, 0);

    /// <summary>The same, but the player goes on until the event stops him, which it may leave.</summary>
    public static PlacedThing EventOf(int eventId) => EventOf(eventId, 0, lesson: 1);

    /// <summary>The same for whoever is that near, as those who come out of a door.</summary>
    public static PlacedThing EventAround(int eventId, float width) => EventOf(eventId, 0, lesson: 1, width);

    /// <summary>Plays an event for whoever comes into the field, from wherever he does, until he has seen it.</summary>
    public static PlacedThing EventAtStart(int eventId) =>
        Trigger.Placed(new EventTriggerGimmickParams { Event = eventId, IsAtStart = true, HidesOthers = false }) with { IsShared = false };

    static PlacedThing EventOf(int eventId, float stand, int lesson, float width = 2) => Trigger.Placed(new EventTriggerGimmickParams
    {
        Event = eventId, Lesson = lesson, Stand = stand, Offset = new(0, 2), Size = new(width, 4),
        IsPlayerFree = lesson > 0, HidesOthers = false,
    }) with { IsShared = false };

    /// <summary>Planks that the bell lays out. They are level with the ground beside them.</summary>
    public static PlacedThing Counter => Planks.Placed() with { EventId = SwitchGraphs.Counter };

    /// <summary>A guard who walks three units to each side. He and his friends call those of the next number for whom he sees.</summary>
    /// <param name="offset">By which he is ahead of others.</param>
    public static PlacedThing GuardOf(int number, float offset) => Patrol.Placed(new PatrolLockAreaParams
    {
        Graph = LockGraphs.Fight, Doors = number, Enemies = number + 1,
        Size = new(3, 4), Speed = 1.5f, Offset = offset, Way = [new(-3, 0), new(3, 0)], IsToAndFro = true,
    }) with { EventId = number + 2 };

    /// <summary>What a dungeon plays at its great moments for those who are on a quest. 0 is nothing.</summary>
    /// <param name="start">At its entrance.</param>
    /// <param name="bossStart">At the entrance of a boss's field.</param>
    /// <param name="end">When the boss is beaten.</param>
    /// <param name="halls">When they shut.</param>
    public static PlacedThing ScenesOf(int quest, int start, int bossStart = 0, int end = 0, params (int Number, int Event)[] halls) =>
        DungeonEvents.Placed(new DungeonEventSettingParams
        {
            EnteredDungeon = start, EnteredBossRoom = bossStart, KnockDownBoss = end, Quests = [quest],
            LockAreas = [.. halls.Select(static hall => new DungeonEventSettingParams.LockAreaEvents { LockArea = hall.Number, Entered = hall.Event })],
        });

    /// <summary>Plays an event for those who are on a quest when a hall opens again.</summary>
    public static PlacedThing SceneBehind(int hall, int eventId, int quest) => DungeonEvents.Placed(
        new DungeonEventSettingParams { Quests = [quest], LockAreas = [new DungeonEventSettingParams.LockAreaEvents { LockArea = hall, Exited = eventId }] });

    /// <summary>Plays an event of a quest when an enemy has lost half of its hit points.</summary>
    public static PlacedThing SceneAtHalf(int eventId, int quest, int enemy) =>
        FightEvent.Placed(new EventBattleDataParams { Event = eventId, Quest = quest, Enemy = enemy, EnemyLifePercent = 50 });

    /// <summary>Plays an event of a quest so many seconds after the player has come.</summary>
    public static PlacedThing SceneAfter(int eventId, int quest, float seconds) =>
        FightEvent.Placed(new EventBattleDataParams { Event = eventId, Quest = quest, Time = seconds });

    /// <summary>A hall that is shut while its crowd is there.</summary>
    /// <param name="number">Of its blinds. The crowd has the next number.</param>
    public static PlacedThing Hall(int number, float width, int graph = LockGraphs.Fight) => Lock.Placed(new LockAreaParams
    {
        Graph = graph, Doors = number, Enemies = number + 1, Size = new(width, 12), Offset = new(0, 6),
    }) with { EventId = number + 2 };

    /// <param name="letsLeft">Who is inside can't get out; this is the way in.</param>
    public static PlacedThing BlindOf(int number, bool letsLeft) =>
        Blind.Placed(new OneWayAreaParams { ChaserDistance = 30, IsToLeft = letsLeft }) with { EventId = number };

    /// <summary>Keeps a ledge for those who have beaten the waves of a dungeon, and offers these to all others.</summary>
    public static PlacedThing GateOf(int dungeon, int waves) => Gate.Placed(new FieldSwitchTriggerParams
    {
        State = PlacementObjectState.Active,
        Conditions = [new() { Type = FieldSwitchTriggerParams.ConditionType.WaveEvent, Value = dungeon }],
        Waves = waves,
        Offset = new(0.5f, 3),
        Size = new(4, 4),
    });

    /// <summary>Shows a hall, until its fight is won.</summary>
    public static PlacedThing ViewOf(int number, float width, float left, float right) => View.Placed(new LockCameraAreaParams
    {
        LockArea = number + 2, Size = new(width, 24), SlideTime = 1.5f, CameraSize = 10.5f,
        Left = left, Right = right, HasBottom = false, HasTop = false,
    });

    static Thing Pot(int number, string picture, EventPot.PotEventType content, int amount) => Thing.Of<EventPot>(number, pot =>
    {
        pot.TouchArea(new Vector2(1.2f, 1.5f), new Vector2(0, 0.75f));
        pot.Picture($"area/pot_{picture}");
        (pot.BreakEffectId, pot.BreakSEName, pot.IsTargetable) = (Effects.Smoke, Cues.Breaking, true);
    }, new EventPotParams { Content = (int)content, Amount = amount });
}
