using System;

namespace Engine;

/// <summary>Something that the graphics device keeps a copy of, made anew after each change.</summary>
public abstract class DeviceObject : EngineObject
{
    /// <summary>The device's own copy; it belongs to the device.</summary>
    internal IDisposable? Copy { get; set; }

    /// <summary>Counts changes, so that the device knows when its copy is old.</summary>
    internal int Version { get; private set; } = 1;

    /// <summary>Version that the device's copy was made from.</summary>
    internal int CopiedVersion { get; set; }

    protected void Changed() => Version++;

    internal override void Release()
    {
        if (Copy is { } copy)
            GraphicsDevice.Discard(copy);
        Copy = null;
    }
}
