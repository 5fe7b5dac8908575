using System;
using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using Dravik;
using Engine;
using Yarv.Proto.Game2room;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>The layer of the cursors that lead to places: to where quests go on, and to others that things of the field name.</summary>
public sealed partial class PanelTargetNavi : PanelBase
{
    /// <summary>Leads to things that are no target of a quest.</summary>
    const string PlaceCursor = "DungeonCursor";

    /// <summary>Cursors stay so far away from the edges of their layer.</summary>
    const float Margin = 40;

    /// <summary>Nearer ones are pushed apart.</summary>
    const float LeastDistance = 50;

    /// <summary>How far: a little more, or they might count as near once more.</summary>
    const float Separation = 51;

    /// <summary>Who walks farther finds fallen enemies sooner where he is: they come back meanwhile.</summary>
    const float LongestDetour = 100;

    /// <summary>In seconds. Before that nobody is back whom the player has seen fall.</summary>
    const double ShortestAbsence = 20;

    /// <summary>Cursors stand below it.</summary>
    [Stored] public RectTransform NaviRoot;

    readonly CachedObjectPool<NaviCursor> cursorPool = new(10, 10);
    readonly Dictionary<string, WaitedTemplate> templates = [];
    readonly List<NaviCursor> naviCursors = new(20);
    readonly List<NaviTargetObject> naviTargetObjects = [];
    readonly AssetHolder<NaviData> naviDataHolder = new();

    /// <summary>There is no navigation in dungeons, except in lessons.</summary>
    public bool IsDungeon { get; set; }

    static bool IsTutorial => EventManager.I.IsTutorial;

    /// <summary>The key is for the field below.</summary>
    public override bool CheckBackKeyReact() => false;

    /// <summary>Loads where everything is that quests may lead to.</summary>
    public IWaitable LoadNaviData(MasterZone zoneMaster, RoomType roomType)
    {
        IsDungeon = roomType != RoomType.Field;
        var (names, id) = IsDungeon
            ? (AssetPath.DungeonNaviData, zoneMaster.GroupId?.FirstOrDefault() ?? 0)
            : (AssetPath.NaviData, zoneMaster.ProvinceId);
        return naviDataHolder.Load(names.Of(id));
    }

    /// <summary>The nearest place that suits the quest; none if there is none.</summary>
    public NaviTargetObject? CreateNaviTarget(NaviType type, int id, int questId)
    {
        if (IsDungeon && !IsTutorial || LocalPlayer.MainChara() is not { } player)
            return null;
        int[]? openFields = IsTutorial ? null : [.. GlobalDataManager.I.OpenZones.Select(zone => zone.MapFieldId)];
        var place = player.Transform.Position;
        var empty = FindEmptySpots(place.AsVector2());
        var spot = Search(empty);
        for (; spot is not null && !empty.Contains(spot) && IsEmpty(At(spot), place.AsVector2()); spot = Search(empty))
            empty.Add(spot);
        if (spot is not null && At(spot).IsToFight && Vector3.Distance(spot.Position, place) > LongestDetour)
            spot = Search(null);
        return spot is null ? null : At(spot);

        NaviTargetObject At(NaviTargetObjectData found) => TargetAt(found, type, id, questId);

        NaviTargetObjectData? Search(List<NaviTargetObjectData>? passedOver) =>
            NaviTargetSearch.Search(naviDataHolder.Asset, type, id, questId, place, passedOver, openFields);
    }

    /// <param name="name">Of the cursor's template.</param>
    /// <param name="onComplete">Doesn't run if the target has gone meanwhile.</param>
    public void CreateNaviCursor(NaviTargetObject target, string name, Action<NaviCursor>? onComplete = null)
    {
        if (!templates.TryGetValue(name, out var template))
            templates[name] = template = new WaitedTemplate("NaviCursor/" + name);
        template.Get(asset =>
        {
            if (target == null)
                return;
            var cursor = CacheableObject.InstantiateOrDequeue<NaviCursor>(cursorPool, asset, NaviRoot)!;
            cursor.Transform.LocalScale = Vector3.One;
            cursor.Attach(target);
            naviCursors.Add(cursor);
            naviCursors.Sort(static (a, b) => (int)(HeightOf(b) - HeightOf(a)));
            onComplete?.Invoke(cursor);
        });
    }

    /// <summary>A cursor for something that stands in the field. Whoever asks destroys the target when it isn't needed any more.</summary>
    public NaviTargetObject CreatePlacementObjectCursor(BaseEvent placementObject, Action<NaviCursor>? onComplete = null)
    {
        var target = MakeTarget("PlacementObjectCursor", placementObject.Transform.Position);
        CreateNaviCursor(target, PlaceCursor, onComplete);
        return target;
    }

    /// <summary>Does nothing for one that has been removed.</summary>
    public void RemoveNaviCursor(NaviCursor naviCursor)
    {
        if (naviCursors.Remove(naviCursor))
            naviCursor.Cache();
    }

    /// <summary>All that point there.</summary>
    public void RemoveNaviCursorALL(BaseEvent target)
    {
        for (var i = target.NaviCursor.Count - 1; i >= 0; i--)
            RemoveNaviCursor(target.NaviCursor[i]);
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        cursorPool.CreateHangingRootObject(Transform);
    }

    protected override void OnDestroyed()
    {
        foreach (var template in templates.Values)
            template.Release();
        naviDataHolder.Release();
        base.OnDestroyed();
    }

    /// <summary>Runs after the cameras have moved.</summary>
    protected override void OnLateFrame()
    {
        if (LocalPlayer.MainChara() is not { } player)
            return;
        UpdateQuests(player.GetPosition2D());
        if (naviCursors.Count == 0)
            return;
        var (screen, room) = (UIManager.I.MainCanvasTransform.Rect, NaviRoot.Rect);
        room = new Rect(room.X + Margin, room.Y + Margin, room.Width - 2 * Margin, room.Height - 2 * Margin);
        foreach (var cursor in naviCursors)
            if (IsOpen(cursor))
            {
                cursor.UpdateCursor();
                cursor.UpdateCursorRect(screen, room);
            }

        Separate();
    }

    static bool IsOpen(NaviCursor cursor) => cursor is not QuestCursor { IsView: false };

    static float HeightOf(NaviCursor cursor) => cursor.Target == null ? 0 : cursor.Target.Transform.Position.Y;

    /// <summary>Later ones give way towards the middle, until they are clear of all before them.</summary>
    void Separate()
    {
        for (var i = 1; i < naviCursors.Count; i++)
        {
            var moved = naviCursors[i].Transform;
            var step = moved.LocalPosition.Y > 0 ? -Separation : Separation;
            while (moved.Object.Active && FindNear(moved, i) is { } other)
                moved.LocalPosition = moved.LocalPosition with { Y = other.LocalPosition.Y + step };
        }
    }

    Transform? FindNear(Transform moved, int before)
    {
        for (var i = 0; i < before; i++)
        {
            var other = naviCursors[i].Transform;
            if (other.Object.Active
                && Vector2.DistanceSquared(moved.LocalPosition.AsVector2(), other.LocalPosition.AsVector2()) < LeastDistance * LeastDistance)
                return other;
        }

        return null;
    }

    NaviTargetObject TargetAt(NaviTargetObjectData spot, NaviType type, int id, int questId)
    {
        var known = naviTargetObjects.Find(target =>
            target.NaviType == type && target.NaviTargetId == id && ReferenceEquals(target.NaviTargetObjectData, spot));
        if (known != null)
        {
            known.SearchOriginal();
            return known;
        }

        var made = MakeTarget($"NaviTargetObject{type}{id}", spot.Position);
        made.Setup(type, id, spot);
        made.EnemyIds = type switch
        {
            NaviType.Enemy => [id],
            NaviType.EnemyDropItem => QuestManager.GetItemIdToDropEnemyIds(id, questId),
            _ => null,
        };
        naviTargetObjects.Add(made);
        return made;
    }

    NaviTargetObject MakeTarget(string name, Vector3 position)
    {
        var target = new SceneObject(name, Transform).Add<NaviTargetObject>();
        target.Transform.Position = position;
        return target;
    }

    /// <summary>Where there is nothing left to collect or to fight at present.</summary>
    List<NaviTargetObjectData> FindEmptySpots(Vector2 player) =>
    [
        .. from target in naviTargetObjects
           where IsEmpty(target, player)
           select target.NaviTargetObjectData,
    ];

    static bool IsEmpty(NaviTargetObject target, Vector2 player) =>
        (target.Original as CollectionObjectBase).Alive() is { IsActiveState: false } || IsDeserted(target, player);

    /// <summary>The player stands there or was there a moment ago, and whom he seeks has fallen.</summary>
    static bool IsDeserted(NaviTargetObject target, Vector2 player)
    {
        if (!target.IsToFight)
            return false;
        if (Vector2.Distance(target.GetPosition2D(), player) <= NaviTargetObject.Around)
            target.DesertedAt = target.FindEnemy(player) != null ? double.NegativeInfinity : Clock.Time;
        return Clock.Time - target.DesertedAt < ShortestAbsence;
    }
}
