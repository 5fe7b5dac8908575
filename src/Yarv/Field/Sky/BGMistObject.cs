using System.Numerics;
using Dravik;
using Engine;

namespace Yarv;

/// <summary>
/// A band of mist before a layer of a backdrop, as wide as the view. It thins out at its upper and lower edge. The layer colours and places it.
/// </summary>
public sealed class BGMistObject : BehaviourBase
{
    /// <summary>How far it reaches beyond the view on both sides.</summary>
    const float Margin = 1;

    /// <summary>Before the pictures of its layer.</summary>
    const float Depth = -0.01f;

    [Stored] public Material Material;
    [Stored] public Color BaseColor = Color.White;

    /// <summary>The upper edge goes with the view's, otherwise with the layer.</summary>
    [Stored] public bool IsAttachTop;

    /// <summary>From what the edge goes with, up.</summary>
    [Stored] public float TopY;

    /// <summary>Height of the part that thins out.</summary>
    [Stored] public float TopGradationSize;

    /// <inheritdoc cref="IsAttachTop"/>
    [Stored] public bool IsAttachBottom = true;

    /// <inheritdoc cref="TopY"/>
    [Stored] public float BottomY;

    /// <inheritdoc cref="TopGradationSize"/>
    [Stored] public float BottomGradationSize;

    Transform? top;
    Transform body = null!;
    Transform bottom = null!;

    public void Setup()
    {
        if (top != null)
            return;
        var (thick, thin) = ((Color32)BaseColor, (Color32)BaseColor.Faded(0));
        top = AddPart("top", thick, thin);
        body = AddPart("body", thick, thick);
        bottom = AddPart("bottom", thin, thick);
    }

    /// <param name="view">What the camera sees, in the world.</param>
    public void Place(Rect view)
    {
        var own = Transform.Position.Y;
        var upper = TopY + (IsAttachTop ? view.Top : own);
        var lower = BottomY + (IsAttachBottom ? view.Y : own);
        Stretch(top!, upper - TopGradationSize, upper);
        Stretch(body, lower + BottomGradationSize, upper - TopGradationSize);
        Stretch(bottom, lower, lower + BottomGradationSize);

        void Stretch(Transform part, float from, float to)
        {
            part.Position = new Vector3(view.X - Margin, from, Transform.Position.Z + Depth);
            part.LocalScale = new Vector3(view.Width + 2 * Margin, System.Math.Max(0, to - from), 1);
        }
    }

    Transform AddPart(string name, Color32 lower, Color32 upper)
    {
        var part = new SceneObject(name, Transform).Add<MeshRenderer>();
        part.Mesh = new Mesh(name)
        {
            Vertices = [new(0, 0, 0), new(1, 0, 0), new(0, 1, 0), new(1, 1, 0)],
            Uv = new Vector2[4],
            Colours = [lower, lower, upper, upper],
            Indices = [[0, 2, 1, 1, 2, 3]],
            Bounds = new Bounds(Vector3.Zero, new Vector3(1, 1, 0)),
        };
        (part.SharedMaterial, part.SortingLayerId) = (Material, SortingLayerID.BackGround);
        return part.Transform;
    }
}
