/*
 * Gives frame measurements a running game and ways to crowd it. The fillers add monsters, placed
 * things, hit boxes, bullets or damage numbers around the main character, who must already stand
 * in a field. Some of them run frames themselves until their objects are ready, so they belong
 * before the measurement. Pass then runs frames at a steady pace and returns the time of each with
 * the bytes allocated by the calling thread.
 */
using System;
using System.Collections;
using System.Collections.Generic;
using System.Diagnostics;
using System.Linq;
using System.Numerics;
using System.Threading;
using Engine;
using Yarv;
using Yarv.Network;
using Yarv.Proto.Game2room;
using Yarv.SampleWorld;
using Yarv.Servers;
using Yarv.Tests;
using Yarv.WebAPI.Model;

namespace Benchmarks;

/// <summary>The running game, with much of a kind around the player, who can't be hurt.</summary>
public abstract class CrowdedGame : GameTest
{
    protected const double FrameTime = 1 / 60.0;

    /// <summary>
    /// A lifetime far beyond any measurement, so hit boxes and bullets do not run out midway.
    /// </summary>
    const int Ever = 1_000_000;

    /// <summary>
    /// Each id must have a row in the server's enemy table. The ids are taken in turn, so 60
    /// monsters make six of each kind.
    /// </summary>
    static readonly int[] Kinds = [2001, 2002, 2003, 2004, 2005, 2006, 2007, 2008, 2009, 2010];

    static Character Player => UserManager.I.MyUser.MainChara;

    /// <summary>
    /// Building is asynchronous: each finished build starts Live, which adds the monster to the
    /// list as its last step. The method runs frames until the list is full, so it returns only
    /// when all are set up, and would wait on if one never arrived.
    /// </summary>
    protected static List<Character> Monsters(int count)
    {
        Player.DefenseStateController.SetStateTimer(DefenseState.NoHit, float.MaxValue);
        var rows = new ServerTables().Enemy;
        var monsters = new List<Character>();
        for (var i = 0; i < count; i++)
        {
            var row = rows.Find(row => row.Enemy.EnemyId == Kinds[i % Kinds.Length])!;
            // Spreads them 0.4 apart around the player: for 60, from -12 to 11.6.
            var place = Player.Transform.Position + new Vector3((i - count / 2) * 0.4f, 1, 0);
            var number = 900_000 + i;
            CharacterManager.I.EnqueueEnemyBuild(
                new EnemyBuilder(row.Enemy), TeamID.Enemy, built => CharacterManager.I.Run(Live(built!, row, place, number, monsters)));
        }

        while (monsters.Count < count)
            Frame();
        return monsters;
    }

    /// <summary>Places all that stands in the field again and again, each time in a row above the last.</summary>
    protected static void Things(int count)
    {
        const float rowHeight = 14;
        var field = StageManager.CurrentField!;
        // Ends only when count records have been placed, so the field needs at least one
        // synchronized record.
        for (var (number, row) = (0L, 1); number < count; row++)
        {
            // Each round hangs a new posture on the field's first one, 14 units above the last, so
            // that repeated things do not overlap.
            var posture = new SceneObject($"row{row}", field.Postures[0].Transform).Add<FieldLayerPosture>();
            posture.SetData(field.ObjectData[0], field.FieldId);
            posture.Transform.LocalPosition = new Vector3(0, row * rowHeight, 0);
            foreach (var layer in field.ObjectData)
                foreach (var record in FieldLayerPosture.GetRecords(
                             layer, field.CacheField.MapGroup.FieldObjects.Find(added => added.LayerName == layer.LayerName)))
                    if (record.IsSync && number < count)
                    {
                        // A fresh number each time, as the same records come round again in each
                        // row and would otherwise share their ids.
                        record.SyncId = 900_000 + number++;
                        PlacementObjectManager.I.PopObject(record, posture);
                    }
        }
    }

    protected static void HitBoxes(int count)
    {
        // Rows of 20: box 45 stands 5 to the left and 2 up.
        for (var i = 0; i < count; i++)
            AttackCollision.CreateAttackBoxCollision(
                Player, new MasterHit { Target = AttackTarget.Enemy }, Ever, false, "", new Vector3(i % 20 - 10, i / 20, 0), Vector3.One);
    }

    protected static void Bullets(int count)
    {
        var model = MasterDataManager.I.MasterDataBullets.Values.First(static bullet => bullet.TemplateId > 0);
        var load = BulletManager.I.LoadRequestBulletObj(model.TemplateId);
        // The template must be loaded before bullets can be made from it, and loading needs frames
        // to go on.
        while (load.Waiting)
            Frame();
        for (var i = 0; i < count; i++)
            BulletManager.I.CreateBullet(
                Player, null, MasterDataManager.I.MasterDataHits.Values[0].Id, model.Id, 0.01f,
                Player.Transform.Position + new Vector3(i % 20 - 10, 6 + i / 20, 0), Ever);
    }

    /// <summary>They rise and fade within a second, so new ones come.</summary>
    protected static void Numbers(int count)
    {
        CharacterManager.I.Run(Rain());

        IEnumerator Rain()
        {
            // Never ends by itself; the yield hands control back to the frame after each batch.
            while (true)
            {
                for (var i = 0; i < count; i++)
                    UIManager.I.InstantiateLabelDamage(Player, static label => label.Setup(123, HitEfficacy.Normal, ParameterEffectData.ColorType.ToEnemyDamage));
                yield return Yielders.Get(1);
            }
        }
    }

    /// <summary>In real time, as the servers and the others do.</summary>
    protected static (double[] Times, long Allocated) Pass(int frames)
    {
        var times = new double[frames];
        // Taken after the array is made, so the array is not counted; neither is what other
        // threads allocate.
        var allocated = GC.GetAllocatedBytesForCurrentThread();
        var next = Stopwatch.GetTimestamp();
        for (var i = 0; i < frames; i++)
        {
            var start = Stopwatch.GetTimestamp();
            Frame(FrameTime);
            times[i] = Stopwatch.GetElapsedTime(start).TotalMilliseconds;
            // The due time moves on by a fixed step, not from now. After a frame of 40 ms the next
            // ones start without sleep until the schedule of 16.7 ms is met again.
            next += (long)(FrameTime * Stopwatch.Frequency);
            var rest = Stopwatch.GetElapsedTime(Stopwatch.GetTimestamp(), next);
            if (rest > TimeSpan.Zero)
                Thread.Sleep(rest);
        }

        return (times, GC.GetAllocatedBytesForCurrentThread() - allocated);
    }

    /// <summary>
    /// Identity, spawn data and status are set before the AI is attached, which may take several
    /// frames; only then is the enemy enabled and set up. Adding it to the list comes last, because
    /// Monsters takes that as the sign that it is ready.
    /// </summary>
    static IEnumerator Live(Character enemy, WorldEnemy row, Vector3 place, int number, List<Character> into)
    {
        enemy.SyncId = number;
        enemy.SetEnemySpawnModel(row.Enemy, place, true);
        enemy.RespawnPosition = place.AsVector2();
        enemy.CalcStatus(row.Enemy, new InfoNpcApiResponse { Level = 1, MaxHp = row.Hp, Hp = row.Hp, Atk = row.Atk, Def = row.Def });
        yield return CharacterManager.I.AttachBattleAIController(enemy);
        enemy.StateParam.Enabled = true;
        enemy.SetTerritory(place.AsVector2(), new Vector2(20, 10));
        enemy.Setup();
        enemy.SetUpFinishCulling();
        into.Add(enemy);
    }
}
