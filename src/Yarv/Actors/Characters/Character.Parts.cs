using System;
using Engine;

namespace Yarv;

// The body is one mesh. Its parts are shown and hidden by its list of indices, at most once a frame.
public abstract partial class Character
{
    static readonly string[] RootParts = ["Skin", "Body", "skin", "body", "skin1"];

    ActiveListener? rootActiveListener;
    bool isActiveDirty;
    bool isMeshDirty;

    [Stored] public CharacterActiveListenersData? ActiveListenersData;

    /// <summary>One for each part, in the order of their data.</summary>
    public ActiveListener[] ActiveListeners { get; private set; } = [];

    public int[]? Triangles { get; protected set; }

    public void SetMeshDirty() => isMeshDirty = true;

    /// <summary>Parts have changed and want to be applied with the next late step.</summary>
    public void SetActiveDirty() => isActiveDirty = true;

    /// <summary>Talk characters draw themselves.</summary>
    protected virtual void OnLateUpdateMesh()
    {
        MySkinnedMeshRenderer!.Upload();
        isMeshDirty = false;
    }

    protected virtual void SetupSkinMeshSystem()
    {
        MySkinnedMeshRenderer!.SortingLayerId = SortingLayerID.Character;
        if (MySkinnedMeshRenderer.Mesh != null)
            Triangles = MySkinnedMeshRenderer.Indices;
    }

    void SetupActiveListeners()
    {
        if (ActiveListenersData == null)
            return;
        var parts = ActiveListenersData.DataList;
        ActiveListeners = Array.ConvertAll(parts, static part => new ActiveListener(part));
        for (var i = 0; i < parts.Length; i++)
        {
            ActiveListeners[i].Setup(this, parts[i], ActiveListeners);
            ActiveListeners[i].SetTargetMesh(this);
        }

        rootActiveListener = Array.Find(ActiveListeners, static part => Array.IndexOf(RootParts, part.Path) >= 0);
    }

    void ApplyActive()
    {
        rootActiveListener?.ApplyActive();
        isActiveDirty = false;
    }
}
