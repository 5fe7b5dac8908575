using System.Collections.Generic;
using Dravik;
using Engine;

namespace Yarv;

/// <summary>
/// Parks chips. They stay active, with their renderer off; those that came back in this frame keep it on, since the same frame often needs
/// them again.
/// </summary>
public sealed class MapChipCache(int capacity, MapChip template, Transform parent) : ICachedObjectPool
{
    readonly Queue<MapChip> delayCache = new(30);
    readonly Queue<MapChip> mapChipPool = new(capacity);

    public void Enqueue(CacheableObject obj) => delayCache.Enqueue((MapChip)obj);

    CacheableObject ICachedObjectPool.Dequeue(int instanceId) => Dequeue();

    public MapChip Dequeue()
    {
        if (!delayCache.TryDequeue(out var chip))
        {
            chip = mapChipPool.TryDequeue(out var idle) ? idle : Create();
            chip.MySpriteRenderer.Enabled = true;
        }

        chip.InitForDecache();
        return chip;
    }

    /// <summary>To be called once a frame.</summary>
    public void FlushDelayCache()
    {
        while (delayCache.TryDequeue(out var chip))
            Park(chip);
    }

    public void CreateCache(int cacheSize)
    {
        for (var i = 0; i < cacheSize; i++)
            Park(Create());
    }

    MapChip Create()
    {
        var chip = EngineObject.Instantiate(template, parent);
        chip.SetParentPool(this);
        return chip;
    }

    void Park(MapChip chip)
    {
        chip.MySpriteRenderer.Enabled = false;
        chip.Forget();
        mapChipPool.Enqueue(chip);
    }
}
