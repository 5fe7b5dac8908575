namespace Engine;

/// <summary>Stored data without a place in the scene: tables, presets, graphs.</summary>
public abstract class DataAsset : EngineObject
{
    protected virtual void OnDestroyed()
    {
    }

    internal override void Release() => World.Guard(OnDestroyed);
}
