using System.Numerics;
using Dravik;
using Engine;

namespace Yarv;

/// <summary>Lets a picture go round and breathe. Its material does the work.</summary>
public sealed class DecorationPartCircleMove : BehaviourBase
{
    static readonly int MoveParams = Shader.Id("_MoveParams");

    /// <summary>How far it goes to each side, in units.</summary>
    [Stored] public Vector2 MoveSize;

    /// <summary>How much wider and higher it becomes, as a share.</summary>
    [Stored] public Vector2 ScaleSize;

    protected override void OnCreated()
    {
        var renderer = Get<SpriteRenderer>()!;
        var block = new PropertyBlock();
        renderer.GetBlock(block);
        block.Set(MoveParams, new Vector4(MoveSize, ScaleSize.X, ScaleSize.Y));
        renderer.SetBlock(block);
    }
}
