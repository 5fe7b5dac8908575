using System;
using Dravik;
using Engine;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>Keeps hit boxes ready for use.</summary>
public sealed class AttackCollisionManager : SingletonComponent<AttackCollisionManager>
{
    const int ReadyBoxes = 10;

    /// <summary>Has a box trigger and a body, and the tag "Damage".</summary>
    [Stored] public SceneObject CharacterHitTemplate;

    readonly CachedObjectPool<AttackCollision> pool = new(1, 50);

    public void Setup(Action? onComplete = null)
    {
        pool.CreateHangingRootObject(Transform);
        for (var i = 0; i < ReadyBoxes; i++)
            pool.Enqueue(CacheableObject.Instantiate<AttackCollision>(CharacterHitTemplate)!);
        onComplete?.Invoke();
    }

    /// <summary>Hands out a box for the attacker's side, without place and size yet.</summary>
    public AttackCollision Create(BaseObject attacker, MasterHit? hit)
    {
        var box = CacheableObject.InstantiateOrDequeue<AttackCollision>(pool, CharacterHitTemplate, Transform)!;
        var isEnemy = hit is not null && CommonLayerMask.IsAllCharacterLayer(attacker.Object.Layer) && attacker.TeamId != TeamID.Character;
        box.Object.Layer = isEnemy ? LayerID.EnemyAction : LayerID.StageAction;
        box.Hit = hit;
        return box;
    }
}
