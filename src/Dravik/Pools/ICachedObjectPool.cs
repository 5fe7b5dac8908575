namespace Dravik;

public interface ICachedObjectPool
{
    void Enqueue(CacheableObject obj);

    /// <summary>A parked copy of the template with that id, or null.</summary>
    CacheableObject? Dequeue(int instanceId);
}
