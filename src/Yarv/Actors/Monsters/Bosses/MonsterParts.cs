using System.Numerics;

namespace Yarv;

/// <summary>A part that does nothing but take blows. It stays where it sits.</summary>
public class MonsterParts : MonsterPartsBase
{
    readonly MonsterStateContext context = new(MonsterKind.Parts);

    protected override ICharacterStateContext StateContext => context;

    protected override bool InvisibleShadow => true;

    public override void Setup()
    {
        base.Setup();
        if (MySkinnedMeshRenderer != null)
            SetSortingOrder(0);
    }

    public override void OnUpdate()
    {
        base.OnUpdate();
        if (ParentBossMonster != null)
            Transform.LocalPosition = Vector3.Zero;
    }

    public override void OnLateUpdate()
    {
        // The boss shows all that is to be seen of it.
    }

    protected override void UpdateVelocity() => MoveController.FixPos = MoveController.Position;
}
