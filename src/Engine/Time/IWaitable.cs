namespace Engine;

/// <summary>Something that a routine can wait for. It is asked once a frame.</summary>
public interface IWaitable
{
    bool Waiting { get; }
}
