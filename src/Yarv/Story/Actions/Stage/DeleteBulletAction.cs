using Yarv;

namespace Vistrel.Actions.YarvEvent;

/// <summary>Nothing flies through the air any more.</summary>
public sealed class DeleteBulletAction : EventStep
{
    protected override void Do() => BulletManager.I.DeleteBullet();
}
