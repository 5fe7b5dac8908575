using System.Numerics;
using Engine;

namespace Yarv;

/// <summary>
/// Lets characters pass a line in one direction only. Near the player's own character, a second wall keeps to its height, so that nobody
/// jumps over the first.
/// </summary>
public sealed class OneWayArea : PlacementObject
{
    /// <summary>Who is farther behind the line has passed it: half a body, less what bodies may dip into walls.</summary>
    const float Passed = 0.45f;

    /// <summary>Who is nearer before the line is about to pass it.</summary>
    const float Passing = -1;

    /// <summary>Nearness is measured from so far above the area.</summary>
    const float MiddleHeight = 2.5f;

    const float ChaserScale = 1.2f;
    const float ChaserDepth = 0.5f;

    [Stored] public Collider2D ColliderObject;
    [Stored] public SceneObject ImageObject;

    float chaserDistance;
    bool isLeftPermitted;
    Collider2D? chaser;

    /// <summary>The picture shows to the left, and is mirrored for the other way.</summary>
    public override void SetupSaveData(PlacementSaveData data)
    {
        base.SetupSaveData(data);
        var told = data.Read<OneWayAreaParams>();
        (chaserDistance, isLeftPermitted) = (told.ChaserDistance, told.IsToLeft);
        Transform.LocalScale = new Vector3(isLeftPermitted ? 1 : -1, 1, 1);
    }

    public override void LatedSetupData()
    {
        base.LatedSetupData();
        ChangeState(MyState, false);
    }

    public override void ChangeState(PlacementObjectState state, bool sendParams)
    {
        MyState = state;
        var isActive = state == PlacementObjectState.Active;
        ColliderObject.Object.Active = ImageObject.Active = isActive;
        if (isActive && chaser == null)
        {
            chaser = Instantiate(ColliderObject.Object, Transform).Get<Collider2D>()!;
            chaser.Transform.LocalScale = new Vector3(ChaserScale);
        }

        if (chaser != null)
            chaser!.Object.Active = false;
    }

    public override void OnLateUpdate()
    {
        base.OnLateUpdate();
        if (MyState != PlacementObjectState.Active || chaser == null || LocalPlayer.MainChara() is not { } character)
            return;
        var middle = Transform.Position + new Vector3(0, MiddleHeight, 0);
        var isNear = Vector2.Distance(middle.AsVector2(), character.GetCenterPosition().AsVector2()) < chaserDistance;
        chaser!.Object.Active = isNear;
        if (isNear)
            chaser.Transform.Position = middle with { Y = character.GetPosition2D().Y - ChaserDepth };
    }

    /// <summary>Nobody is stopped before they have passed, neither by enemies who crowd behind the line.</summary>
    protected override void OnUpdateToCharacter(Character target)
    {
        var beyond = (Transform.Position.X - target.GetPosition2D().X) * (isLeftPermitted ? 1 : -1);
        foreach (var body in target.MyColliders ?? [])
        {
            Physics2D.Ignore(ColliderObject, body, beyond < Passed);
            if (chaser != null)
                Physics2D.Ignore(chaser, body, beyond < Passed);
        }

        if (MyState == PlacementObjectState.Active && beyond is > Passing and < Passed)
            target.ToEnemyColliderController.TrySetEnabled(false);
    }
}
