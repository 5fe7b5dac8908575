using System;
using Dravik;
using Engine;

namespace Yarv.Asset;

/// <summary>Lets only so many loads go on at once. The others wait by priority, then in the order of their arrival.</summary>
sealed class LoadGate(int limit)
{
    readonly LAFixedPriorityQueue<Pass> waiting = new(Enum.GetValues<AssetLoadPriority>().Length);
    int inside;

    /// <summary>A lower limit sends nobody away who is inside.</summary>
    public int Limit
    {
        get;
        set
        {
            field = value;
            Admit();
        }
    } = limit;

    /// <summary>To be waited for, and to be disposed on the way out.</summary>
    public Pass Enter(AssetLoadPriority priority)
    {
        var pass = new Pass(this);
        waiting.Enqueue(pass, (int)priority);
        Admit();
        return pass;
    }

    void Admit()
    {
        while (inside < Limit && waiting.Dequeue() is { } next)
        {
            next.Waiting = false;
            inside++;
        }
    }

    public sealed class Pass(LoadGate gate) : IWaitable, IDisposable
    {
        public bool Waiting { get; set; } = true;

        public void Dispose()
        {
            if (!Waiting)
                gate.inside--;
            else
                gate.waiting.Remove(this);
            gate.Admit();
        }
    }
}
