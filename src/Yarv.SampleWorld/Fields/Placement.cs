using System;
using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using Yarv.Proto.Game2room;
using Yarv.Servers;
using Yarv.WebAPI.Model;

namespace Yarv.SampleWorld;

/// <summary>Records of what is placed in fields.</summary>
static class Placement
{
    /// <summary>How far from a seam the neighbour is built.</summary>
    const float SeamWidth = 30;

    /// <summary>So far from a seam enemies keep: whoever comes over it would run into them before he sees them.</summary>
    const float Threshold = 9;

    const float RespawnTime = 30;

    /// <summary>For who fights a boss, or comes back to him.</summary>
    const float PartRespawnTime = 35;

    /// <inheritdoc cref="PartRespawnTime"/>
    const float BossRespawnTime = 120;

    /// <summary>All that the client knows by itself.</summary>
    public static PlacementSaveData[] Of(FieldPlan plan) =>
        [.. plan.Find('@').Select(Start), .. Seams(plan), .. Spawns(plan), .. People(plan), .. Decorations(plan)];

    /// <summary>
    /// What the room has to know: the things, which it tells its clients, and the spawn points, which it keeps for itself, as no layer of
    /// the client has that name.
    /// </summary>
    public static List<FieldObject> ForRoom(int fieldId) => FieldPlans.Find(fieldId) is { } plan
        ?
        [
            new() { LayerName = FieldContent.Things, Events = [.. Things(plan).Concat(Crowds(plan)).Select(ForRoom)] },
            new() { LayerName = "Spawn", Events = [.. Spawns(plan).Select(ForRoom)] },
        ]
        : [];

    static IEnumerable<PlacementSaveData> Things(FieldPlan plan) =>
        (from thing in plan.Things
         from place in plan.Find(thing.Key)
         select (Thing: thing.Value, Place: place))
        .Concat(
            from thing in Story.All.SelectMany(static story => story.Scenery)
            where thing.Field == plan.Field.Id
            select (Thing: thing.Thing, Place: plan.PlaceAt(thing.X)))
        .Select((entry, index) => Thing(entry.Thing, entry.Place, plan.Field.Id * 1000 + index));

    static PlacementSaveData Thing(PlacedThing thing, Vector2 place, int syncId)
    {
        var data = new PlacementSaveData
        {
            Name = thing.Kind.Name,
            TypeName = thing.Kind.Type.Name,
            EventType = PlacementType.PlacementObject,
            Position = new Vector3(place + thing.Offset, 0),
            SyncId = thing.IsShared ? syncId : -1,
            EventId = thing.EventId,
            IntParams = [0],
            BooleanParams = [thing.IsShared],
        };
        thing.Fill?.Invoke(data);
        return data;
    }

    /// <summary>The door before which a party waits, by its number in the room; 0 without one.</summary>
    public static int PartyDoor(FieldPlan plan) =>
        (int)(Things(plan).FirstOrDefault(thing => thing.TypeName == ThingKind.Door && thing.EventId == Switches.PartyDoor.EventId)?.SyncId ?? 0);

    /// <summary>Each crowd is a wave, in the order of their numbers. The last has the boss where the fight's row says so.</summary>
    public static List<WorldWave> Waves(FieldPlan plan, MasterWaveEvent waves) =>
        [.. Crowds(plan).GroupBy(point => point.EventId, point => point.SyncId).OrderBy(wave => wave.Key)
            .Zip(waves.Waves, (points, wave) => new WorldWave { SpawnPoints = [.. points], IsBoss = wave.IsBoss })];

    /// <summary>Clients know these points, too: lock areas wait for them. Nobody leaves the hall that is shut for him.</summary>
    static IEnumerable<PlacementSaveData> Crowds(FieldPlan plan)
    {
        const int firstNumber = 500;
        var halls = Things(plan).Where(thing => thing.TypeName == ThingKind.LockArea)
            .Select(hall => (hall.Position, Told: hall.Read<LockAreaParams>())).ToDictionary(hall => hall.Told.Enemies);
        return (from crowd in plan.Crowds
                from place in plan.Find(crowd.Key)
                select (crowd.Value, Place: place)).Select((entry, index) =>
        {
            var told = Home(plan, entry.Place, entry.Value.Enemy, entry.Value.Level);
            told.Comebacks = 0;
            if (halls.TryGetValue(entry.Value.Call, out var hall))
                (told.Pause, told.Territory, told.Centre) = (0, new(hall.Told.Size.X, 12), new(hall.Position.X - entry.Place.X, 4));
            var point = Spawn(entry.Place, told);
            (point.SyncId, point.EventId) = (plan.Field.Id * 1000 + firstNumber + index, entry.Value.Call);
            return point;
        });
    }

    /// <summary>Where who falls out of the field comes back.</summary>
    static PlacementSaveData Start(Vector2 place) =>
        Make<PlayerStart>(PlacementType.PlayerStart, place + Vector2.UnitY, new PlayerStartParams());

    static IEnumerable<PlacementSaveData> Spawns(FieldPlan plan) =>
        (from enemy in plan.Enemies
         from place in plan.Find(enemy.Key)
         select Spawn(place, Home(plan, place, enemy.Value.Enemy, enemy.Value.Level)))
        .Concat(Quests.PreyIn(plan.Field.Id).Select(wanted => Prey(plan, wanted.Prey, wanted.Quest)));

    /// <summary>It comes only while somebody has the quest under way.</summary>
    static PlacementSaveData Prey(FieldPlan plan, StoryQuest.Quarry prey, int quest)
    {
        var place = plan.PlaceAt(prey.X);
        var told = Home(plan, place, prey.Enemy, prey.Level);
        told.Quest = quest;
        return Spawn(place, told);
    }

    static PlacementSaveData Spawn(Vector2 place, SpawnPointParams told) =>
        Make<SpawnPoint>(PlacementType.SpawnPoint, place, told);

    static SpawnPointParams Home(FieldPlan plan, Vector2 place, int enemy, int level)
    {
        var type = Monsters.All.First(monster => monster.Id == enemy).Type;
        var (territory, centre) = type is EnemyType.Boss or EnemyType.MidBoss or EnemyType.Parts ? (new(40, 20), new(0, 8)) : Territory(plan, place);
        return new()
        {
            Enemy = enemy,
            Level = level,
            Comebacks = SpawnPointParams.Always,
            Pause = type switch
            {
                EnemyType.Boss => plan.Comebacks?.Bosses ?? BossRespawnTime,
                EnemyType.Parts => plan.Comebacks?.Bosses ?? PartRespawnTime,
                _ => plan.Comebacks?.Enemies ?? RespawnTime,
            },
            Territory = territory,
            Centre = centre,
        };
    }

    /// <summary>The middle is as seen from the place. Who lives on a floor stays up there, and nobody stands about at a seam.</summary>
    static (Vector2 Size, Vector2 Centre) Territory(FieldPlan plan, Vector2 place)
    {
        var (left, right) = plan.FloorAt(place) ?? (place.X - plan.Roaming / 2, place.X + plan.Roaming / 2);
        left = plan.Left is null ? left : MathF.Max(left, Threshold);
        right = plan.Right is null ? right : MathF.Min(right, plan.Field.Width - Threshold);
        return (new(right - left, 12), new((left + right) / 2 - place.X, 4));
    }

    static IEnumerable<PlacementSaveData> People(FieldPlan plan) =>
        from person in plan.People
        from place in plan.Find(person.Key)
        select Make<NPCPoint>(PlacementType.NPCPoint, place, person.Value.Told);

    static IEnumerable<PlacementSaveData> Decorations(FieldPlan plan) =>
        from prop in plan.Props
        from place in plan.Find(prop.Key)
        select new PlacementSaveData
        {
            Name = DecorationContent.NameOf(plan.Field, prop.Value),
            TypeName = nameof(DecorationObject),
            EventType = PlacementType.Decoration,
            Position = new Vector3(place, 0),
        };

    static IEnumerable<PlacementSaveData> Seams(FieldPlan plan)
    {
        var (width, height) = (plan.Field.Width, plan.Field.Height);
        if (plan.Left is { } left)
            yield return Seam(left, BackReadAreaRange.ConnectionDir.Left, SeamWidth / 2);
        if (plan.Right is { } right)
            yield return Seam(right, BackReadAreaRange.ConnectionDir.Right, width - SeamWidth / 2);

        PlacementSaveData Seam(FieldPlan neighbour, BackReadAreaRange.ConnectionDir way, float x) =>
            Make<BackReadAreaRange>(PlacementType.BackReadAreaRange, new Vector2(x, height / 2f), new BackReadAreaRangeParams
            {
                Field = neighbour.Field.Id, Direction = (int)way, Size = new(SeamWidth, height),
            });
    }

    static PlacementSaveData Make<T>(PlacementType type, Vector2 place, BaseEventParams told)
    {
        var name = typeof(T).Name;
        var data = new PlacementSaveData { Name = name, TypeName = name, EventType = type, Position = new Vector3(place, 0) };
        data.Write(told);
        return data;
    }

    static FieldObjectEvent ForRoom(PlacementSaveData data) => new()
    {
        Name = data.Name,
        EventType = (int)data.EventType,
        TypeName = data.TypeName,
        Pos = [data.Position.X, data.Position.Y, data.Position.Z],
        Rot = [data.Rotation.X, data.Rotation.Y, data.Rotation.Z, data.Rotation.W],
        Scale = [data.Scale.X, data.Scale.Y, data.Scale.Z],
        SyncId = data.SyncId,
        EventId = data.EventId,
        LandmarkId = data.LandmarkId,
        IntParams = data.IntParams,
        FloatParams = data.FloatParams,
        StringParams = data.StringParams,
        BoolParams = new([.. data.BooleanParams]),
        Vector2Params = [.. data.Vector2Params.Select(point => new TqxVector2 { X = point.X, Y = point.Y })],
        VersionId = data.VersionId,
    };
}
