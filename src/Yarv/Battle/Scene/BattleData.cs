using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using Yarv.Proto.Game2room;

namespace Yarv;

/// <summary>The map that the room has opened: its fields, its enemies, and where the player begins.</summary>
public sealed class BattleData
{
    public BattleData(EnterMapApiResponse response)
    {
        Maps = [.. response.Maps];
        Enemies = response.Enemies;
        if (response.Resume.Pos is [var x, var y, ..])
            StartPos = new Vector2(x, y);
        if (Maps.Find(map => map.ZoneId == response.Resume.ZoneId) is not { } start)
            return;
        FieldId = start.FieldId;
        if (BattleSceneManager.IsValid)
            BattleSceneManager.I.CurrentFieldId = FieldId;
    }

    public List<MapGroup> Maps { get; }

    /// <summary>Where the player begins; 0 when the room names no place.</summary>
    public int FieldId { get; }

    public List<Enemy> Enemies { get; }

    public Vector2 StartPos { get; }

    /// <summary>Takes over what a second room adds. A place that it serves anew ends what neither of the two shares.</summary>
    public void AddBattleData(EnterMapApiResponse response)
    {
        foreach (var map in response.Maps)
        {
            if (Maps.Exists(known => known.ZoneId == map.ZoneId && known.MapGroupId == map.MapGroupId))
                continue;
            if (Maps.Find(known => known.ZoneId == map.ZoneId) is { } former)
                Maps.RemoveAll(known => known.MapGroupId != former.MapGroupId && known.MapGroupId != map.MapGroupId);
            Maps.Add(map);
        }

        foreach (var enemy in response.Enemies.Where(enemy => !Enemies.Exists(known => known.EnemyId == enemy.EnemyId)))
            Enemies.Add(enemy);
    }
}
