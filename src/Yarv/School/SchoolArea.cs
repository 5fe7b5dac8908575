using System.Numerics;
using Engine;

namespace Yarv;

/// <summary>A spot of the schoolyard. While the player's character stands there, it is lit and a button floats over it.</summary>
public abstract class SchoolArea : PlacementObject
{
    [Stored] public Schoolyard Schoolyard;

    /// <summary>From the spot to its button, in the world of the interface.</summary>
    [Stored] public Vector3 Offset;

    readonly AreaButton openButton;

    protected SchoolArea() => openButton = new AreaButton(OnClick);

    public override void OnLateUpdate()
    {
        base.OnLateUpdate();
        openButton.MoveTo(PositionUI + Offset);
    }

    /// <summary>Where the button leads to.</summary>
    protected abstract SchoolSceneState Next { get; }

    protected abstract void Light(bool isOn);

    protected override bool IsTouchEvent(Collider2D coll) => base.IsTouchEvent(coll) && !openButton.IsShown && coll.OwnCharacter() != null;

    protected override void OnTouchEvent(Collider2D coll)
    {
        base.OnTouchEvent(coll);
        Light(true);
        openButton.Show();
    }

    protected override bool IsExitEvent(Collider2D coll) => base.IsExitEvent(coll) && coll.OwnCharacter() != null;

    protected override void OnExitEvent(Collider2D coll)
    {
        base.OnExitEvent(coll);
        Light(false);
        openButton.Dispose();
    }

    protected override void OnDestroyed()
    {
        openButton.Dispose();
        base.OnDestroyed();
    }

    void OnClick()
    {
        openButton.Dispose();
        IBattleScene.Running?.OnClickMove(Next);
    }
}
