using System.Collections.Generic;
using System.Numerics;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>A place to which the player is led, and who or what stands there.</summary>
public sealed class NaviTargetObject : BaseEvent
{
    /// <summary>Who stands farther away is somebody else.</summary>
    const float Near = 1;

    /// <summary>How far enemies stray from their spot. What is nearer to the player he sees himself.</summary>
    public const float Around = 9;

    public NaviType NaviType { get; private set; }

    public int NaviTargetId { get; private set; }

    /// <summary>The spot that it stands for; none for a place that isn't in the data.</summary>
    public NaviTargetObjectData? NaviTargetObjectData { get; private set; }

    /// <summary>Who or what stands there; none before it was found.</summary>
    public BaseObject? Original { get; private set; }

    /// <summary>When the player last found nobody there to fight.</summary>
    public double DesertedAt { get; set; } = double.NegativeInfinity;

    /// <summary>The kinds of enemy that the player is led here for; null if any will do.</summary>
    public List<int>? EnemyIds { private get; set; }

    public bool IsToFight => NaviType is NaviType.Enemy or NaviType.EnemyAll or NaviType.EnemyDropItem;

    public void Setup(NaviType type, int id, NaviTargetObjectData objectData)
    {
        (NaviType, NaviTargetId, NaviTargetObjectData) = (type, id, objectData);
        SearchOriginal();
    }

    /// <summary>Looks for it among all that stands in the fields. It may have gone, or somebody else may have come.</summary>
    public void SearchOriginal()
    {
        var events = PlacementObjectManager.I.GetAllEvents();
        Original = NaviType switch
        {
            NaviType.Npc => events.NPCPoints.Find(point => point.NpcId == NaviTargetId && IsHere(point)) is { } point ? point.AttachCharacter : null,
            NaviType.Collection => events.PlacementObjects.Find(placed => placed is CollectionObjectBase or FishingArea && IsHere(placed)),
            _ => null,
        };
    }

    /// <summary>Of the enemies around here that a quest wants, the one nearest to a place.</summary>
    public Character? FindEnemy(Vector2 from)
    {
        var (nearest, least) = ((Character?)null, float.PositiveInfinity);
        foreach (var enemy in CharacterManager.I.GetAliveCharaList(TeamID.Enemy))
            if (IsSought(enemy) && Vector2.Distance(GetPosition2D(), enemy.GetPosition2D()) < Around
                && Vector2.DistanceSquared(from, enemy.GetPosition2D()) is var distance && distance < least)
                (nearest, least) = (enemy, distance);
        return nearest;
    }

    bool IsSought(Character enemy) => enemy.QuestTargetCursor != null && (EnemyIds?.Contains(enemy.SpawnModel?.EnemyId ?? 0) ?? true);

    bool IsHere(BaseEvent other) => Vector2.DistanceSquared(GetPosition2D(), other.GetPosition2D()) < Near * Near;
}
