namespace Yarv;

/// <summary>Lets the parts of a body write themselves into its one mesh.</summary>
public interface ICombinedSkinnedMeshHolder
{
    /// <summary>The indices to draw; zeros draw nothing. Null without a mesh.</summary>
    int[]? Triangles { get; }

    /// <summary>The indices have changed.</summary>
    void SetMeshDirty();
}
