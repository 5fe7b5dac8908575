namespace Yarv;

/// <summary>The golem looks to both sides.</summary>
public sealed class GolemStateIdle : BossStateWatching
{
    /// <summary>To each side, in sizes of its own.</summary>
    const float CenterMaxNum = 2;

    protected override int DirectionOf(Character target)
    {
        var way = target.Transform.Position.X - Owner.Transform.Position.X;
        var ahead = CenterMaxNum * Owner.BaseScale;
        return way <= -ahead ? AnimationID.TargetRight : way >= ahead ? AnimationID.TargetLeft : AnimationID.Idle;
    }
}
