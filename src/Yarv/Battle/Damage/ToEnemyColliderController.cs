using System.Numerics;
using Dravik;
using Engine;

namespace Yarv;

/// <summary>
/// Keeps players and enemies from walking through each other, except while a roll, a reaction or an event lets them. Bodies that overlap
/// are never made to block, so nobody gets stuck.
/// </summary>
public sealed class ToEnemyColliderController
{
    /// <summary>Bodies have to be a little apart before they block again.</summary>
    const float Margin = 1.1f;

    static readonly Collider2D[] Found = new Collider2D[1];

    readonly Locker locker = new();
    Character? owner;
    Collider2D? body;
    int layer;
    int enemyLayerMask;

    /// <summary>The owner blocks its enemies.</summary>
    public bool Enabled { get; private set; } = true;

    bool IsUser => owner != null && owner.CharacterType == CharacterControlType.User;

    bool IsEnemy => owner != null && owner.CharacterType == CharacterControlType.Enemy;

    /// <summary>The player's characters share one switch, and the one before may have left it otherwise.</summary>
    bool IsApplied => !IsUser || Physics2D.Meet(LayerID.PlayerCharacter, LayerID.EnemyCharacter) == Enabled;

    bool IsRushBoss => IsEnemy && owner!.EnemyCharaType.IsRushBoss() && BattleSceneManager.IsRushRunning;

    /// <param name="collider">The one with which the owner stands in the field.</param>
    public void Setup(Character character, Collider2D? collider, int ownerLayer, int enemyLayer)
    {
        (owner, body, layer, enemyLayerMask) = (character, collider, ownerLayer, 1 << enemyLayer);
        if (body != null)
            SetEnabledForce(Enabled);
    }

    /// <summary>Sets it whatever is locked, and takes the locks away.</summary>
    public void SetEnabledForce(bool value)
    {
        while (locker.IsLocked)
            locker.Unlock();
        Enabled = value;
        Apply();
    }

    /// <summary>Asks for a change. False when it isn't granted, or nothing changes.</summary>
    public bool TrySetEnabled(bool value)
    {
        if (!IsGranted(ref value))
            return false;
        Enabled = value;
        Apply();
        return true;
    }

    /// <summary>An enemy overlaps another body of its layer.</summary>
    public bool TrySetEnabledEventInternal() => IsEnemy && OverLapLayer(owner!.GetPosition2D(), Margin * owner.BaseScale, 1 << layer);

    public void Lock() => locker.Lock();

    public void Unlock() => locker.Unlock();

    public bool IsOverlapEnemy(float scale) => owner != null && IsOverlapEnemy(owner!.GetPosition2D(), scale);

    public bool IsOverlapEnemy(Vector2 position, float scale) => OverLapLayer(position, scale, enemyLayerMask);

    /// <summary>An enemy is in the way of a step. One that the step leads away from isn't.</summary>
    public bool IsBlocked(Vector2 from, Vector2 to, float scale) =>
        IsOverlapEnemy(to, scale) && Vector2.Dot(Found[0].Bounds.Centre - from, to - from) > 0;

    /// <summary>An enemy is below or above the way.</summary>
    public bool IsHoverOnEnemy(Vector2 fromPos, Vector2 toPos)
    {
        if (body == null)
            return false;
        var (centre, half) = Box(1);
        return Physics2D.OverlapBox(
            Vector2.Min(fromPos, toPos) + centre - half, Vector2.Max(fromPos, toPos) + centre + half, enemyLayerMask, Found) > 0;
    }

    public void OnSetController()
    {
        if (owner != null)
            SetEnabledForce(Enabled);
    }

    /// <summary>The human crouches or stands up.</summary>
    public void OnChangeSrcCollider(Collider2D? srcCollider)
    {
        if (body is BoxCollider2D box && srcCollider is BoxCollider2D source && box != source)
            (box.Size, box.Offset) = (source.Size, source.Offset);
    }

    /// <summary>The character's layers have been set anew.</summary>
    public void OnSetLayerCharacter()
    {
        if (body != null)
            body.Object.Layer = layer;
    }

    public void Cleanup()
    {
        (owner, body) = (null, null);
        SetEnabledForce(true);
    }

    bool IsGranted(ref bool value)
    {
        if (value == Enabled && IsApplied)
            return false;
        if (body == null)
            return true;
        if (!IsUser && !IsEnemy || IsRushBoss)
        {
            value = false;
            return true;
        }

        if (locker.IsLocked || value && IsUser && IsOverlapEnemy(Margin))
            return false;
        var player = LocalPlayer.MainChara();
        if (value && IsEnemy && player != null && IsOverlapEnemy(Margin * owner!.BaseScale))
            player!.ToEnemyColliderController.TrySetEnabled(false);
        return true;
    }

    void Apply()
    {
        if (body == null)
            return;
        if (IsUser)
            Physics2D.Meet(LayerID.PlayerCharacter, LayerID.EnemyCharacter, Enabled);
        else if (owner!.CharacterType is not (CharacterControlType.None or CharacterControlType.UIActor))
            owner.Object.SetLayer(IsEnemy && Enabled ? LayerID.EnemyCharacter : LayerID.OtherCharacter, children: true);
    }

    bool OverLapLayer(Vector2 position, float scale, int layerMask)
    {
        if (body == null)
            return false;
        var (centre, half) = Box(scale);
        return Physics2D.OverlapBox(position + centre - half, position + centre + half, layerMask, Found) > 0;
    }

    /// <summary>The body's box, from the owner's place.</summary>
    (Vector2 Centre, Vector2 Half) Box(float scale)
    {
        var size = body switch
        {
            BoxCollider2D box => box.Size,
            CircleCollider2D circle => new Vector2(circle.Radius * 2),
            CapsuleCollider2D capsule => capsule.Size,
            _ => Vector2.Zero,
        };
        var ownerScale = System.MathF.Abs(owner!.Transform.LocalScale.X);
        return (body!.Offset * ownerScale, size / 2 * ownerScale * scale);
    }
}
