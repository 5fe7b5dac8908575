using System;

namespace Yarv;

/// <summary>
/// A part of a body whose parts share one mesh: hair, a mouth, a skirt. It shows by writing its range of the mesh's indices. A hidden part
/// hides those below it.
/// </summary>
public sealed class ActiveListener(CharacterActiveListenersData.Data data)
{
    Character? owner;
    ICombinedSkinnedMeshHolder? targetMesh;
    ActiveListener? parent;
    ActiveListener[] childs = [];
    bool isActiveInHierarchyOld = true;

    /// <summary>Names the part, as "Skin/FrontHead/f_eye".</summary>
    public string Path => data.Path;

    public int IndexCount => data.IndexCount;

    public int[]? KeepIndicies => data.KeepIndicies;

    /// <summary>Clips leave it alone; somebody else decides.</summary>
    public bool IsIgnoreActivateAnimation { get; set; }

    /// <summary>Hidden whatever else is wished. To be applied by <see cref="Character.SetActiveDirty"/>.</summary>
    public bool IsForcedDeactive { get; set; } = data.IsForcedDeactive;

    public bool IsActiveSelf { get; private set; } = true;

    public bool IsActiveInHierarchy { get; private set; } = true;

    public void Setup(Character owner, CharacterActiveListenersData.Data data, ActiveListener[] activeListeners)
    {
        this.owner = owner;
        parent = data.ParentId == -1 ? null : activeListeners[data.ParentId];
        childs = Array.ConvertAll(data.ChildIds, id => activeListeners[id]);
    }

    public void SetTargetMesh(ICombinedSkinnedMeshHolder mesh) => targetMesh = mesh;

    /// <param name="isImmediateApply">Else the owner's next late step shows it, together with all other changes.</param>
    public void SetActive(bool isActive, bool isImmediateApply = false)
    {
        var before = IsActiveInHierarchy;
        IsActiveSelf = isActive;
        IsActiveInHierarchy = isActive && parent is not { IsActiveInHierarchy: false };
        if (IsActiveInHierarchy == before)
            return;
        if (isImmediateApply)
            ApplyActive();
        else if (owner != null)
            owner.SetActiveDirty();
    }

    /// <summary>Writes the part and all below it into the mesh.</summary>
    public void ApplyActive()
    {
        var isShown = IsActiveInHierarchy && !IsForcedDeactive;
        if (isShown != isActiveInHierarchyOld)
            Write(isShown);
        isActiveInHierarchyOld = isShown;
        foreach (var child in childs)
        {
            child.IsActiveInHierarchy = isShown && child.IsActiveSelf;
            child.ApplyActive();
        }
    }

    public void ResetForcedDeactive() => IsForcedDeactive = data.IsForcedDeactive;

    /// <summary>A range of zeros draws nothing.</summary>
    void Write(bool isShown)
    {
        if (data.KeepIndicies is not { Length: > 0 } kept || targetMesh?.Triangles is not { } triangles)
            return;
        var range = triangles.AsSpan(data.StartIndexPosition, data.IndexCount);
        if (isShown)
            kept.AsSpan(0, data.IndexCount).CopyTo(range);
        else
            range.Clear();
        targetMesh.SetMeshDirty();
    }
}
