using System;
using System.Linq;
using System.Numerics;
using Engine;
using Yarv.WebAPI.Model;

namespace Yarv.SampleWorld;

/// <summary>The school's places, boards and signposts.</summary>
static class Signs
{
    const int AreaId = 1;

    /// <summary>The number of a field's dungeon entrance, for its guide.</summary>
    const int EntranceId = 1;

    public static readonly Thing Shop = Place<LightingShopObject>(10301, SchoolSceneState.Shop, "sign/shop");
    public static readonly Thing Craft = Place<LightingSchoolMoveObject>(10302, SchoolSceneState.Craft, "sign/craft");

    /// <summary>The front of the school. The party's room is inside.</summary>
    public static readonly Thing SchoolDoor = Place<LobbySchoolMoveObject>(10303, SchoolSceneState.PartyEdit, "sign/school_door", door =>
    {
        door.Schoolyard = new SceneObject("schoolyard", door.Transform).Add<Schoolyard>();
        (door.Schoolyard.RightDoor, door.Schoolyard.LeftDoor) = (Wing(door, 1), Wing(door, -1));
        var clock = door.Part("clock", "sign/clock", new Vector3(0, 4.05f, -0.02f));
        door.Schoolyard.ClockHand = [Hand("hour"), Hand("minute"), Hand("second")];

        Transform Hand(string unit) => clock.Part(unit, $"sign/hand_{unit}", -0.01f * Vector3.UnitZ).Transform;
    });

    public static readonly Thing Gacha = Place<LightingSchoolMoveObject>(10304, SchoolSceneState.Gacha, "sign/gacha");
    public static readonly Thing Coop = Place<LightingCoopDungeonObject>(10305, SchoolSceneState.CoopDungeon, "prop/dungeon_door");

    public static readonly Thing QuestBoard = Place<LightingQuestSignageObject>(
        10306, SchoolSceneState.TeamQuestSerect, "prop/quest_board",
        board => board.BadgeObj = board.Picture("sign/badge", new Vector2(1.5f, 3), "badge").Object,
        new LightingQuestSignageObjectParams { Board = Quests.Board, Person = Staff.Kei, Area = AreaId });

    public static readonly Thing DungeonEntrance = Thing.Of<LightInstanceDungeonObject>(10307, door =>
    {
        door.Dress("prop/dungeon_door", "sign/medal_dungeon");
        (door.Place, door.Closed) = ("ダンジョン", "とびらは いま\n閉まっています。");
    }, Lighting(new LightInstanceDungeonObjectParams { Group = Fields.LostStore }));

    /// <summary>Shows a text, and how far it is to the next district if its switch is on.</summary>
    public static readonly Thing Text = Thing.Of<TextSignBord>(10308, sign =>
    {
        sign.Picture("sign/text");
        sign.TextMesh = sign.Lettering("text", new Vector2(0, 1.98f), 0.5f);
        sign.NextTextMesh = sign.Lettering("next", new Vector2(0, 1.44f), 0.3f);
    }, new TextSignBordParams { Text = "立て札" });

    public static readonly Thing Notice = Thing.Of<BulletinBoard>(10309, board =>
    {
        board.Picture("sign/notice");
        board.TouchArea(new Vector2(3.4f, 3), new Vector2(0, 1.5f));
        board.Balloon = board.Picture("icon/mark_talk", new Vector2(0, 3.2f), "balloon").Transform;
    }, new BulletinBoardParams { Zone = Fields.SchoolYard, Lines = ["おしらせは ありません。"], Icons = [0] });

    public static readonly Thing Events = Place<LightingEventSignageObject>(10310, SchoolSceneState.EventListBoard, "sign/events");

    /// <summary>Lockers, with a word for who puts his shoes on.</summary>
    public static readonly Thing Lockers =
        Thing.Of<LightingEntranceDoorObject>(10311, lockers =>
        {
            lockers.Dress("sign/lockers", "sign/medal_school");
            AddPortraits(lockers);
        });

    /// <summary>Where one travels to events, or back.</summary>
    public static PlacedThing EventsOf(LightingEventSignageObject.Type type, bool leadsBack = false) =>
        Events.Placed(Lighting(new LightingEventSignageObjectParams { Type = (int)type, LeadsBack = leadsBack }));

    /// <summary>Nothing to be seen: it leads to one thing while another is in a certain state.</summary>
    public static readonly Thing Guide = Thing.Of<LocalNaviCreateObject>(10312, _ => { });

    /// <summary>Nothing to be seen either: a place on the way to the workshop. Quests mark it.</summary>
    public static readonly Thing Landmark = Thing.Of<NaviDataObject>(10313, _ => { }, new NaviDataObjectParams { Type = NaviType.Craft });

    /// <summary>Closes a way until a quest opens it.</summary>
    public static readonly Thing Wall = Thing.Of<QuestOpenWall>(10314, wall =>
    {
        wall.DisableEffect = wall.Picture("sign/barrier").Object;
        wall.Front = wall.TouchArea(Vector2.One, default);
        wall.Body = new SceneObject("body", wall.Transform).Add<BoxCollider2D>();
        wall.Body.Object.Layer = LayerID.GimmickHitCharaOnly;
    }, new QuestOpenWallParams { Quest = 1, Size = new(0.8f, 4), Offset = new(0, 2) });

    /// <summary>Higher than anybody jumps.</summary>
    public static PlacedThing WallUntil(int quest) => Wall.Placed(new QuestOpenWallParams { Quest = quest, Size = new(0.8f, 12), Offset = new(0, 6) });

    /// <summary>A spot that a quest asks for.</summary>
    public static readonly Thing Clue = Thing.Of<QuestTargetObject>(10315, spot =>
    {
        spot.TouchArea(Vector2.One, default);
        spot.TargetSpriteRendrer = spot.Picture("sign/marker", new Vector2(0, 2.6f), "marker");
        spot.EffectSpriteRendrer = spot.Picture("sign/ring", new Vector2(0, 0.1f), "ring");
    }, new QuestTargetObjectParams { State = PlacementObjectState.Active, Quest = 1, Offset = new(0, 1.5f), Size = new(2.4f, 3), HasButton = true });

    /// <summary>Tells a party where it waits.</summary>
    public static readonly Thing PartyInfo = Thing.Of<TextDungeonInfo>(10316, sign =>
    {
        sign.Picture("sign/party");
        sign.DungeonNameText = sign.Lettering("name", new Vector2(0, 2.72f), 0.52f);
        sign.RoomIdText = sign.Lettering("number", new Vector2(0, 1.94f), 0.66f);
        sign.RoomIdText.Colour = Palette.Yuzu.ToColor();
    });

    /// <summary>The poster of the boss rush.</summary>
    public static readonly Thing Rush = Place<LightingBossRushObject>(10330, SchoolSceneState.BossRush, "sign/rush");

    /// <summary>The door to the king's encore, which is there only on the days of the show.</summary>
    public static readonly Thing Encore = Thing.Of<LightEventDungeonObject>(10331, door =>
    {
        door.Dress("prop/dungeon_door", "sign/medal_dungeon");
        (door.Place, door.Closed) = ("アンコール公演", "今日の公演は\n終わりました。");
    }, OnDaysOf(Dungeons.Encore));

    /// <summary>A door behind which there is another room each day. Several share one spot, and each is there on its own days.</summary>
    public static readonly Thing DailyDoor = Thing.Of<LightEventDungeonObject>(10332, door =>
    {
        door.Dress("prop/dungeon_door", "sign/medal_dungeon");
        (door.Place, door.Closed) = ("日がわりの へや", "この へやは、\nかたづけ中です。");
    }, OnDaysOf(Dungeons.Gift));

    /// <summary>One that has nothing to share: it is there only while somebody is near.</summary>
    public static PlacedThing Standing(this Thing sign) => sign.Placed() with { IsShared = false };

    /// <summary>On a locker's door, the face of who has come to school.</summary>
    static void AddPortraits(PlacementObject lockers)
    {
        lockers.Add<UserConditionDrawObject>().Settings =
        [
            .. from pupil in Pupils.All
               let portrait = Portrait(pupil.Picture)
               from isHim in new[] { true, false }
               select new UserConditionDrawObjectSetting
               {
                   UserMainCharacterBaseId = pupil.BaseCharacter, IsEqual = isHim, IsDrawAgreement = isHim, InfluenceObject = portrait,
               },
        ];

        SceneObject Portrait(string pupil)
        {
            var face = lockers.Picture($"face/{pupil}", new Vector2(0, 0.7f), pupil);
            face.Transform.LocalPosition += new Vector3(0, 0, -0.01f);
            face.Transform.LocalScale = new Vector3(0.36f, 0.36f, 1);
            face.Object.Active = false;
            return face.Object;
        }
    }

    /// <summary>The way into a dungeon.</summary>
    /// <param name="talk">Told before the first visit to those who do the quest.</param>
    public static PlacedThing EntranceOf(int dungeon, int talk, int quest) =>
        DungeonEntrance.Placed(Lighting(new LightInstanceDungeonObjectParams { Group = dungeon, Talk = talk, TalkQuest = quest })) with
        {
            EventId = EntranceId,
        };

    /// <summary>The way to the floors of a dungeon: 1 leads down, 2 up.</summary>
    /// <param name="talk">Told before the first visit.</param>
    public static PlacedThing FloorsOf(int group, int kind, int talk) =>
        DungeonEntrance.Placed(Lighting(new LightInstanceDungeonObjectParams { Group = group, List = kind, Talk = talk }));

    /// <summary>The way into a group of dungeons on its days.</summary>
    public static PlacedThing DailyDoorOf(int group) => DailyDoor.Placed(OnDaysOf(group));

    /// <summary>Leads everybody in the field to its dungeon.</summary>
    public static PlacedThing GuideToEntrance() =>
        Guide.Placed(new LocalNaviCreateObjectParams { Watched = EntranceId, Trigger = PlacementObjectState.Active, Target = EntranceId });

    /// <summary>Leads out of a dungeon once the fight in a hall is won.</summary>
    /// <param name="hall">Its number.</param>
    public static PlacedThing GuideToExit(int hall) =>
        Guide.Placed(new LocalNaviCreateObjectParams { Watched = hall + 2, Trigger = PlacementObjectState.Completed, Target = Switches.ExitId });

    /// <summary>A spot that a quest asks for. Nobody can pass it by: it is as high as a hall, and takes no press of a button.</summary>
    public static PlacedThing SpotOf(int quest) =>
        Clue.Placed(new QuestTargetObjectParams { State = PlacementObjectState.Active, Quest = quest, Offset = new(0, 2), Size = new(2, 16) });

    /// <summary>A signpost with that text.</summary>
    public static PlacedThing Reading(string text) => Text.Placed(new TextSignBordParams { Text = text });

    /// <summary>A board with notices of a field.</summary>
    public static PlacedThing Noticed(int field, params (PanelBulletinBoard.IconType Icon, string Text)[] lines) =>
        Notice.Placed(new BulletinBoardParams
        {
            Zone = field, Lines = [.. lines.Select(static line => line.Text)], Icons = [.. lines.Select(static line => (int)line.Icon)],
        });

    /// <summary>A sign for a place of the school, with the place's own words.</summary>
    static Thing Place<T>(
        int number, SchoolSceneState state, string picture, Action<T>? dress = null, LightingSchoolMoveObjectParams? told = null)
        where T : LightingSchoolMoveObject, new() => Thing.Of<T>(number, sign =>
    {
        var place = SchoolPlaces.Get(state);
        (sign.Next, sign.Place, sign.Closed) = (state, place.Name, place.Closed ?? sign.Closed);
        sign.Dress(picture, $"sign/medal_{place.Icon}");
        dress?.Invoke(sign);
    }, Lighting(told ?? new()));

    /// <summary>There only while the group of dungeons is open.</summary>
    static PlacementObjectParams OnDaysOf(int group) => Lighting(new LightEventDungeonObjectParams { Group = group, IsTimeLimited = true });

    /// <summary>Whoever stands before the sign finds its buttons.</summary>
    static PlacementObjectParams Lighting(LightingSchoolMoveObjectParams told)
    {
        told.State = PlacementObjectState.Active;
        (told.Size, told.Offset) = (new(2 * SignParts.Reach, SignParts.Height), new(0, SignParts.Height / 2));
        return told;
    }

    /// <param name="side">1 for the right one.</param>
    static Transform Wing(PlacementObject door, int side)
    {
        var wing = door.Part("wing", "sign/door_wing", new Vector3(side * 0.96f, 0, -0.01f)).Transform;
        wing.LocalScale = new Vector3(-side, 1, 1);
        return wing;
    }
}
