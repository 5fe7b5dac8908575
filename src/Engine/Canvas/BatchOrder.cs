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

    /// <summary>More than these move together, as the rows of a list do, and would only get in each other's way with more room.</summary>
    const int Few = 8;

    Batch[] batches = new Batch[64];
    Place[] places = new Place[256];
    int[] next = new int[256];
    int[] order = new int[256];
    int batchCount;
    int placed;
    int shown;
    int shownHash;
    int moving;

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

    /// <summary>Whether an element that has changed can keep its turn. What moves gets some room at the next arrangement.</summary>
    public bool Holds(int number, in CanvasElement element)
    {
        if (!element.IsShown)
            return true;
        ref var place = ref places[number];
        var (min, max) = element.Graphic.Extent;
        if (!place.Moves && (min != place.Min || max != place.Max))
        {
            place.Moves = true;
            moving++;
        }

        return ReferenceEquals(place.Texture, element.Graphic.MainTexture) && ReferenceEquals(place.Material, element.Material)
            && min.X >= place.Min.X && min.Y >= place.Min.Y && max.X <= place.Max.X && max.Y <= place.Max.Y;
    }

    public void Arrange(ReadOnlySpan<CanvasElement> elements)
    {
        if (next.Length < elements.Length)
        {
            next = new int[Math.Max(elements.Length, next.Length * 2)];
            order = new int[next.Length];
            places = new Place[next.Length];
        }

        if (elements.Length < placed)
            Array.Clear(places, elements.Length, placed - elements.Length);      // with what they were drawn with
        placed = elements.Length;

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

        moving = 0;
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
        if (!isStep)
        {
            if (places[number].Moves && moving <= Few)
                (min, max) = (min - (max - min) / 2, max + (max - min) / 2);
            places[number] = new Place { Material = material, Texture = texture, Min = min, Max = max };
        }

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

    /// <summary>What an element may not leave without a new arrangement.</summary>
    struct Place
    {
        public Material Material;
        public Texture Texture;
        public Vector2 Min;
        public Vector2 Max;
        public bool Moves;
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
