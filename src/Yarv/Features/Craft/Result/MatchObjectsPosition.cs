using Engine;

namespace Yarv;

/// <summary>Keeps other objects where this one is.</summary>
[UpdateOrder(UpdateOrders.UIManager)]
public sealed class MatchObjectsPosition : Component
{
    [Stored] public Transform[] Objects = [];

    /// <summary>They take this one's place in the world as one in their parents.</summary>
    [Stored] public bool IsLocal;

    protected override void OnLateFrame()
    {
        foreach (var follower in Objects)
            if (IsLocal)
                follower.LocalPosition = Transform.Position;
            else
                follower.Position = Transform.Position;
    }
}
