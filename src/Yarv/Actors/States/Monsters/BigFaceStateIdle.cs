namespace Yarv;

/// <summary>The face looks up and down.</summary>
public sealed class BigFaceStateIdle : BossStateWatching
{
    /// <summary>From its middle down to where it looks straight ahead, in sizes of its own.</summary>
    const float UnderMaxLine = 2;

    protected override int DirectionOf(Character target)
    {
        var height = target.Transform.Position.Y - Owner.GetCenterPosition().Y;
        return height >= 0 ? AnimationID.TargetRight : height <= -UnderMaxLine * Owner.BaseScale ? AnimationID.TargetLeft : AnimationID.Idle;
    }
}
