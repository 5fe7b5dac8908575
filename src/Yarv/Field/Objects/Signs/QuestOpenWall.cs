/*
 * Blocks the player's own character at a wall until the state change that opens it. While the
 * character touches the wall, each contact update stores it and sets its movement lock by the way
 * it faces, and the frame update shows a message above the wall. Exit, opening and disabling all
 * end in the same release, which lifts the lock and forgets the character. State changes and the
 * player's blows are sent on through SendParamater.
 */
using System;
using System.Numerics;
using Engine;

namespace Yarv;

/// <summary>
/// A barrier that closes a way until a quest opens it. Only the room decides that. Who runs into it sees that nobody passes, and can always
/// turn round.
/// </summary>
public sealed class QuestOpenWall : PlacementObject
{
    const float MessageHeight = 4;

    /// <summary>How far before the wall somebody counts as touching it.</summary>
    static readonly Vector2 Reach = new(0.6f, 0);

    static readonly Vector2 MessageSize = new(512, 96);

    /// <summary>Stands in the way.</summary>
    [Stored] public BoxCollider2D Body;

    /// <summary>Who is in it touches the wall.</summary>
    [Stored] public BoxCollider2D Front;

    /// <summary>Shown while the wall is closed.</summary>
    [Stored] public SceneObject DisableEffect;

    [Stored] public ParticleSystem[] DisableParticles = [];

    readonly FloatingPanel<PanelTextMessage> message = new("PanelTextMessage");
    Spread[] lifetimes = [];
    Character? contactCharacter;

    public override void SetupSaveData(PlacementSaveData data)
    {
        base.SetupSaveData(data);
        // The front reaches 0.6 past the body on both sides, so a body 1 wide gets a front 2.2
        // wide; the height stays the same.
        var told = data.Read<QuestOpenWallParams>();
        (Body.Size, Body.Offset) = (told.Size, told.Offset);
        (Front.Size, Front.Offset) = (Body.Size + 2 * Reach, Body.Offset);
        // Scales from the lifetimes kept at creation, not the current ones, so a repeated setup
        // doesn't multiply twice: 1 to 2 at magnification 1.5 gives 1.5 to 3 each time.
        for (var i = 0; i < DisableParticles.Length; i++)
            DisableParticles[i].Lifetime = new Spread(lifetimes[i].From * told.Magnification, lifetimes[i].To * told.Magnification);
        DisableEffect.Active = MyState != PlacementObjectState.Active;
    }

    /// <summary>
    /// Active means that the way is open, so it is stored as Completed and the whole object is
    /// switched off. Any other state leaves the wall standing.
    /// </summary>
    public override void ChangeState(PlacementObjectState state, bool sendParams)
    {
        MyState = state == PlacementObjectState.Active ? PlacementObjectState.Completed : state;
        if (MyState == PlacementObjectState.Completed)
            LetGo();
        DisableEffect.Active = true;
        Object.Active = MyState != PlacementObjectState.Completed;
        if (sendParams)
            SendParamater();
    }

    /// <summary>The player's blows don't harm it, but the room is told of them.</summary>
    public override bool Damage(DamageData damage)
    {
        if (damage.Attacker.Alive() is not Character { IsOwnCharacter: true })
            return false;
        SendParamater();
        return true;
    }

    public override void OnUpdate()
    {
        base.OnUpdate();
        if (contactCharacter == null || CommonEventAction.IsPlayingEventOrTalk() || !UIManager.I.BlockWallMessageVisibility)
            message.Close();
        else
            message.Open(static panel =>
            {
                panel.MyRectTransform.SizeDelta = MessageSize;
                panel.Get<Label>()!.Text = "今は通れません";
            });
    }

    public override void OnCameraLateUpdate(CameraManager cameraManager)
    {
        base.OnCameraLateUpdate(cameraManager);
        message.Follow(cameraManager, Transform.Position + new Vector3(0, MessageHeight, 0));
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        lifetimes = Array.ConvertAll(DisableParticles, static particles => particles.Lifetime);
    }

    /// <summary>
    /// Another character that leaves must not free the one still held here.
    /// </summary>
    protected override bool IsExitEvent(Collider2D coll) =>
        base.IsExitEvent(coll) && contactCharacter != null && ReferenceEquals(coll.Get<Character>(), contactCharacter);

    protected override void OnExitEvent(Collider2D coll)
    {
        base.OnExitEvent(coll);
        LetGo();
    }

    /// <summary>Nobody walks on against the wall.</summary>
    protected override void OnUpdateToCharacter(Character target)
    {
        base.OnUpdateToCharacter(target);
        if (!target.IsOwnCharacter)
            return;
        contactCharacter = target;
        var isRight = target.Transform.Position.X > Transform.Position.X;
        // Locked only while facing the wall: with the wall at X 10, a character at 10.5 is locked
        // when looking left and free once it turns right.
        target.CharacterGimmickValue.GimmickMovingDisable = isRight == target.IsLeft;
    }

    protected override void OnDisabled()
    {
        LetGo();
        base.OnDisabled();
    }

    protected override void OnDestroyed()
    {
        message.Release();
        base.OnDestroyed();
    }

    /// <summary>
    /// The lock is lifted before the reference is dropped, since afterwards nothing here could
    /// reach that character. Calling it again without a contact only closes the message.
    /// </summary>
    void LetGo()
    {
        if (contactCharacter != null)
            contactCharacter.CharacterGimmickValue.GimmickMovingDisable = false;
        contactCharacter = null;
        message.Close();
    }
}
