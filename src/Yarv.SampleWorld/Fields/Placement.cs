using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using Yarv.Proto.Game2room;

namespace Yarv.SampleWorld;

/// <summary>Records of what is placed in fields. Each kind knows its parameters by their place alone.</summary>
static class Placement
{
    /// <summary>How far from a seam the neighbour is built.</summary>
    const float SeamWidth = 30;

    const float RespawnTime = 15;

    /// <summary>Those that have a body. Whoever enters a field waits for all kinds that live there, so the others stay away.</summary>
    static readonly HashSet<int> Embodied = [Monsters.Eraser, .. MonsterCast.All.Select(motions => motions.Monster)];

    /// <summary>All that the client knows by itself.</summary>
    public static PlacementSaveData[] Of(FieldPlan plan) =>
        [.. plan.Find('@').Select(Start), .. Seams(plan), .. Spawns(plan), .. Decorations(plan, plan.Props)];

    /// <summary>What the room has to know. It keeps its spawn points for itself: no layer of the client has that name.</summary>
    public static List<FieldObject> ForRoom(int fieldId) => FieldPlans.Find(fieldId) is { } plan
        ? [new() { LayerName = "Spawn", Events = [.. Spawns(plan).Select(ForRoom)] }]
        : [];

    /// <summary>Where who falls out of the field comes back.</summary>
    static PlacementSaveData Start(Vector2 place) => Make<PlayerStart>(PlacementType.PlayerStart, place + Vector2.UnitY, data =>
        data.BooleanParams = [true, true]);

    static IEnumerable<PlacementSaveData> Spawns(FieldPlan plan) =>
        from enemy in plan.Enemies
        where Embodied.Contains(enemy.Value.Enemy)
        from place in plan.Find(enemy.Key)
        select Spawn(place, enemy.Value.Enemy, enemy.Value.Level);

    static PlacementSaveData Spawn(Vector2 place, int enemy, int level) => Make<SpawnPoint>(PlacementType.SpawnPoint, place, data =>
    {
        const int ownDrop = 0, always = -1, forAll = 0, noQuest = 0, noTargets = 0;
        data.IntParams = [0, enemy, level, ownDrop, always, forAll, noQuest, noTargets];
        data.FloatParams = [RespawnTime, 14, 12, 0, 4];
    });

    /// <param name="props">Pictures by letter.</param>
    public static IEnumerable<PlacementSaveData> Decorations(FieldPlan plan, IReadOnlyDictionary<char, string> props) =>
        from prop in props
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
            Make<BackReadAreaRange>(PlacementType.BackReadAreaRange, new Vector2(x, height / 2f), data =>
            {
                data.IntParams = [neighbour.Field.Id, -1, (int)way];
                data.FloatParams = [0, 0, SeamWidth, height, 0, 0];
            });
    }

    static PlacementSaveData Make<T>(PlacementType type, Vector2 place, System.Action<PlacementSaveData> fill)
    {
        var name = typeof(T).Name;
        var data = new PlacementSaveData { Name = name, TypeName = name, EventType = type, Position = new Vector3(place, 0) };
        fill(data);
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
