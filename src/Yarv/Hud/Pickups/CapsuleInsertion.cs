using System.Collections.Generic;
using System.Numerics;
using Dravik;
using Engine;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>Lets capsules pop up where they were won, and carries them to the HUD one at a time: into the box that the machine lowers.</summary>
/// <param name="box">Hidden while nothing comes.</param>
sealed class CapsuleInsertion(RectTransform box)
{
    const float LoweredY = -80;
    const double MoveTime = 0.25;
    const double FlyTime = 0.5;

    /// <summary>Before the HUD, and behind what lies over it.</summary>
    const float Depth = 0.18f;

    readonly FlierPool<CatchCard> pool = new("catchcapsule");
    readonly List<CatchCard> popping = [];
    readonly Queue<CatchCard> waiting = [];
    readonly float restingY = box.AnchoredPosition.Y;
    CatchCard? carried;

    /// <summary>Something still pops up, waits or flies.</summary>
    public bool IsBusy => popping.Count > 0 || waiting.Count > 0 || carried != null;

    public AssetBundleLoading Load() => pool.Load();

    public void Pop(int coreId, int index, int count, CoreRare rare, Vector3 place)
    {
        if (pool.Take(BattleSceneManager.I.Transform) is not { } card)
            return;
        card.Transform.Position = place;
        popping.Add(card);
        card.SetupCatch(coreId, index, count, rare, seen =>
        {
            popping.Remove(seen);
            waiting.Enqueue(seen);
        });
    }

    /// <param name="bag">Where capsules go in a dungeon; null for the machine.</param>
    public void OnFrame(RectTransform? bag)
    {
        if (carried == null && waiting.TryDequeue(out var next))
            Carry(next, bag);
    }

    void Carry(CatchCard next, RectTransform? bag)
    {
        carried = next;
        SoundManager.I.PlayOnce(SoundType.SE, Cues.CoinInserted);
        if (bag != null)
        {
            Fly(next, bag);
            return;
        }

        box.Object.Active = true;
        box.AnchorTo(Axis.Y, LoweredY, MoveTime).Ease(Ease.OutQuad).OnComplete(() => Fly(next, box));
    }

    /// <summary>The HUD closes: what hasn't set out yet stays away.</summary>
    public void Drop()
    {
        foreach (var card in popping)
            card.Cache();
        foreach (var card in waiting)
            card.Cache();
        popping.Clear();
        waiting.Clear();
    }

    public void Release()
    {
        Drop();
        if (carried != null)
            carried.Cache();
        carried = null;
        pool.Release();
    }

    /// <summary>A point beside the way, on the side of the screen's diagonal from which the card comes.</summary>
    static Vector3 Bend(Vector3 start, Vector3 end)
    {
        var canvas = UIManager.I.MainCanvasTransform;
        var corner = canvas.Point(new Vector3(canvas.Rect.X, canvas.Rect.Top, 0));
        var diagonal = canvas.Point(new Vector3(canvas.Rect.Right, canvas.Rect.Y, 0)) - corner;
        var from = start - corner;
        var way = end - start;
        var side = from.X * diagonal.Y - from.Y * diagonal.X < 0 ? new Vector3(-way.Y, way.X, 0) : new Vector3(way.Y, -way.X, 0);
        return start + 0.25f * way + side * (0.5f * 0.577f);       // the tangent of 30 degrees
    }

    void Fly(CatchCard card, RectTransform goal)
    {
        if (card != carried)
            return;
        var start = FieldToHud.Point(card.Transform.Position) with { Z = Depth };
        card.OnStartMoveToMachine();
        card.Transform.Position = start;
        var end = goal.Position with { Z = Depth };
        new TweenSequence()
            .Append(card.Transform.Path([Bend(start, end), end], FlyTime).Ease(Ease.InQuad))
            .Join(card.Transform.ScaleTo(card.Transform.LocalScale * 0.8f, FlyTime).Ease(Ease.Linear))
            .On(card.Transform)
            .OnComplete(() => Swallow(card, goal));
    }

    void Swallow(CatchCard card, RectTransform goal)
    {
        card.OnArriveAtMachine();
        SoundManager.I.PlayOnce(SoundType.SE, Cues.OneMore);
        var steps = new TweenSequence()
            .Append(goal.ScaleTo(0.8f, 0.1).Ease(Ease.OutQuad).Loops(2, Loop.BackAndForth))
            .Callback(() => SoundManager.I.PlayOnce(SoundType.SE, Cues.CoinInserted))
            .Append(card.Transform.ScaleTo(0, MoveTime).Ease(Ease.InQuad));
        if (goal == box)
            steps.Join(box.AnchorTo(Axis.Y, restingY, MoveTime).Ease(Ease.InQuad));
        steps.On(card.Transform).OnComplete(() =>
        {
            if (goal == box)
                box.Object.Active = false;
            card.Cache();
            carried = null;
        });
    }
}
