using System.Numerics;

namespace Yarv;

/// <summary>A monster that walks.</summary>
/// <param name="kind">Decides what it can do, and in which order it tries.</param>
public abstract class GroundMonsterBase(MonsterKind kind) : Monster
{
    /// <summary>Height above its place from which it drops into the field.</summary>
    const float DropHeight = 0.5f;

    readonly MonsterStateContext context = new(kind);

    protected override ICharacterStateContext StateContext => context;

    public override void Setup()
    {
        base.Setup();
        Transform.Position += new Vector3(0, DropHeight, 0);
    }
}
