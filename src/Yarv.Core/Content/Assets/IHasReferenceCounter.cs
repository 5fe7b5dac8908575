namespace Dravik;

/// <summary>Lives as long as somebody holds a reference to it.</summary>
public interface IHasReferenceCounter
{
    /// <summary>There is one more reference.</summary>
    void Touch();

    /// <summary>One reference was given back.</summary>
    void Release();
}
