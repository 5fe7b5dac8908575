using System;
using Dravik;
using Engine;

namespace Yarv;

/// <summary>
/// Stairs, and whatever else one passes before or behind: what the player's character stands on decides what it runs into, and how near to the
/// viewer people are.
/// </summary>
public sealed class StairsCollider : BehaviourBase
{
    /// <summary>From there on the character is in the air.</summary>
    const float GroundDistance = 2;

    /// <summary>How much further away other players stand.</summary>
    const float OthersDepth = 0.2f;

    /// <summary>The target blocks only who stands on the first collider.</summary>
    public sealed class ColliderSetting
    {
        [Stored] public Collider2D HitCollider;
        [Stored] public Collider2D TargetCollider;
    }

    /// <summary>A depth for who stands on one of the colliders.</summary>
    public sealed class ColliderDepthValue
    {
        [Stored] public int ZValue;
        [Stored] public Collider2D[] TargetCollider = [];

        public ColliderDepthValue() =>
            PositionZ = character => character.CharacterType == CharacterControlType.User ? ZValue : ZValue + OthersDepth;

        internal Func<Character, float> PositionZ { get; }
    }

    [Stored] public ColliderSetting[] ColliderSettings = [];
    [Stored] public ColliderDepthValue[] ColliderDepthValues = [];

    protected override void OnFrame()
    {
        if (LocalPlayer.MainChara() is { } player)
            UpdateColliderSetting(player);
        UpdateColliderDepthValues(static character => character.StageHitCheck.CenterCastHit.Collider);
    }

    /// <summary>Nobody keeps the depth of stairs that have gone.</summary>
    protected override void OnDisabled() => UpdateColliderDepthValues(static _ => null);

    void UpdateColliderSetting(Character character)
    {
        var ground = character.StageHitCheck.CenterCastHit;
        foreach (var setting in ColliderSettings)
            SetPassing(character, setting.TargetCollider, true);
        foreach (var setting in ColliderSettings)
            if (ground.Collider == setting.HitCollider && ground.Distance < GroundDistance)
                SetPassing(character, setting.TargetCollider, false);
    }

    /// <summary>Whoever steps off has his own depth again.</summary>
    void UpdateColliderDepthValues(Func<Character, Collider2D?> groundOf)
    {
        if (!UserManager.IsValid)
            return;
        foreach (var user in UserManager.I.Users)
            if (user.HasMainChara)
                foreach (var depth in ColliderDepthValues)
                    if (Array.IndexOf(depth.TargetCollider, groundOf(user.MainChara)) >= 0)
                        user.MainChara.PositionZ = depth.PositionZ;
                    else if (user.MainChara.PositionZ == depth.PositionZ)
                        user.MainChara.PositionZ = Character.DepthOfController;
    }

    static void SetPassing(Character character, Collider2D target, bool isOn)
    {
        foreach (var collider in character.MyColliders ?? [])
            Physics2D.Ignore(collider, target, isOn);
    }
}
