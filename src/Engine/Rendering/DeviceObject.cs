namespace Engine;

/// <summary>Something that the graphics device keeps a copy of, made anew after each change.</summary>
public abstract class DeviceObject : EngineObject
{
    /// <summary>The device's own copy. It goes when nobody refers to this object any more, however early its owner destroys it.</summary>
    internal NativeData? Copy { get; set; }

    /// <summary>Counts changes, so that the device knows when its copy is old.</summary>
    internal int Version { get; private set; } = 1;

    /// <summary>Version that the device's copy was made from.</summary>
    internal int CopiedVersion { get; set; }

    /// <summary>Frees the device's copy at once. Only for a maker who knows that nobody else draws with it.</summary>
    internal void FreeCopy()
    {
        Copy?.Dispose();
        Copy = null;
        CopiedVersion = 0;
    }

    protected void Changed() => Version++;
}
