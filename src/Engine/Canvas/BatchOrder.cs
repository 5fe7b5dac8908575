using System;
using System.Numerics;

namespace Engine;

/// <summary>
/// Puts graphics with the same texture and material next to each other, as far as none of them changes sides with one that it touches.
/// </summary>
sealed class BatchOrder
{
    /// <summary>Batches looked through for each graphic.</summary>
    const int Reach = 24;

    Batch[] batches = new Batch[64];
    int[] next = new int[256];
    int[] order = new int[256];
    int batchCount;
    int shown;
    int shownHash;

    /// <summary>Numbers of the elements to draw, in this order.</summary>
    public ReadOnlySpan<int> Order => order.AsSpan(0, shown);

    /// <summary>Whether elements have come or gone, which may happen without a change of their own.</summary>
    public bool IsOutdated(ReadOnlySpan<CanvasElement> elements)
    {
        var hash = 0;
        for (var i = 0; i < elements.Length; i++)
            if (elements[i].IsShown)
                hash = hash * 31 + i + 1;
        return hash != shownHash;
    }

    public void Arrange(ReadOnlySpan<CanvasElement> elements)
    {
        if (next.Length < elements.Length)
        {
            next = new int[Math.Max(elements.Length, next.Length * 2)];
            order = new int[next.Length];
        }

        Array.Clear(batches, 0, batchCount);
        batchCount = 0;
        shownHash = 0;
        for (var i = 0; i < elements.Length; i++)
        {
            if (!elements[i].IsShown)
                continue;
            shownHash = shownHash * 31 + i + 1;
            Add(i, elements[i]);
        }

        shown = 0;
        for (var b = 0; b < batchCount; b++)
            for (var i = batches[b].First; i >= 0; i = next[i])
                order[shown++] = i;
    }

    void Add(int number, in CanvasElement element)
    {
        next[number] = -1;
        var isStep = element.Step != StencilUse.Test;
        var (min, max) = isStep ? (new Vector2(float.MinValue), new Vector2(float.MaxValue)) : element.Graphic.Extent;
        var (material, texture) = (element.Material, element.Graphic.MainTexture);
        for (var b = batchCount - 1; b >= 0 && b >= batchCount - Reach; b--)
        {
            ref var batch = ref batches[b];
            if (ReferenceEquals(batch.Texture, texture) && ReferenceEquals(batch.Material, material)
                && ReferenceEquals(batch.Clip, element.Clip) && batch.Stencil == element.Stencil && !isStep)
            {
                next[batch.Last] = number;
                batch.Last = number;
                batch.Min = Vector2.Min(batch.Min, min);
                batch.Max = Vector2.Max(batch.Max, max);
                return;
            }

            if (min.X < batch.Max.X && max.X > batch.Min.X && min.Y < batch.Max.Y && max.Y > batch.Min.Y)
                break;
        }

        if (batchCount == batches.Length)
            Array.Resize(ref batches, batchCount * 2);
        batches[batchCount++] = new Batch
        {
            Material = material, Texture = texture, Clip = element.Clip, Stencil = element.Stencil,
            First = number, Last = number, Min = min, Max = max,
        };
    }

    struct Batch
    {
        public Material Material;
        public Texture Texture;
        public ClipRect? Clip;
        public byte Stencil;
        public int First;
        public int Last;
        public Vector2 Min;
        public Vector2 Max;
    }
}
