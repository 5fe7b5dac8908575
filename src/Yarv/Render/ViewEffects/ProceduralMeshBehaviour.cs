using Dravik;
using Engine;

namespace Yarv;

/// <summary>A shape made by code that goes with the camera.</summary>
public abstract class ProceduralMeshBehaviour : CameraFollowBehaviour
{
    /// <summary>The object that shows the shape.</summary>
    [Stored] public SceneObject MeshObj;

    protected Mesh MyMesh { get; private set; } = null!;

    protected MeshRenderer MyMeshRenderer { get; private set; } = null!;

    /// <summary>What the material is told; goes to the renderer with <see cref="ApplyBlock"/>.</summary>
    public PropertyBlock MyMaterialPropertyBlock { get; } = new();

    protected abstract Mesh CreateMesh();

    protected void ApplyBlock() => MyMeshRenderer.SetBlock(MyMaterialPropertyBlock);

    protected override void OnCreated()
    {
        base.OnCreated();
        MyMesh = CreateMesh();
        MyMeshRenderer = EngineUtility.AddMeshRenderer(MeshObj);
        MyMeshRenderer.Mesh = MyMesh;
    }

    protected override void OnDestroyed()
    {
        Destroy(MyMesh);
        base.OnDestroyed();
    }
}
