using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using Dravik;
using Engine;
using Yarv.MMO.Room.API;
using Yarv.Network;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>Fires bullets and keeps the spent ones for the next shot. A shot whose looks haven't been loaded yet is lost.</summary>
public sealed class BulletManager : SingletonComponent<BulletManager>
{
    readonly CachedObjectPool<BulletBase> pool = new(1, 100);
    readonly List<BulletBase> flying = new(100);
    readonly Dictionary<int, AssetRef<SceneObject>> templates = [];
    readonly Dictionary<int, Task> loads = [];

    /// <summary>Loads a bullet's looks.</summary>
    /// <returns>Ends also if there are none.</returns>
    public Task LoadRequestBulletObj(int templateId)
    {
        if (templates.ContainsKey(templateId))
            return Task.Completed;
        if (loads.TryGetValue(templateId, out var running))
            return running;
        var load = loads[templateId] = new Task();
        AssetManager.LoadAsync<SceneObject>(
            AssetPath.Bullet.Of(templateId),
            template =>
            {
                if (loads.GetValueOrDefault(templateId) == load)
                    templates[templateId] = template;
                else
                    template.Release();
                End();
            },
            _ => End());
        return load;

        void End()
        {
            if (loads.GetValueOrDefault(templateId) == load)
                loads.Remove(templateId);
            load.Complete();
        }
    }

    /// <summary>Fires a bullet of a character.</summary>
    /// <param name="hitId">Which hit of the skill the bullet carries; without a skill, the hit itself.</param>
    /// <param name="speed">In multiples of the bullet's own.</param>
    /// <param name="rotation">In degrees, upwards.</param>
    /// <param name="startTransformName">The bone that it leaves from; the shooter itself without one.</param>
    /// <param name="lifeTime">In milliseconds; below 1, the bullet's own.</param>
    public void CreateBullet(
        BaseObject owner, MasterSkill? skill, int hitId, int bulletId, float speed, float rotation, string startTransformName,
        Vector3 positionOffset, int lifeTime)
    {
        var bone = startTransformName.Length == 0 ? null : owner.SearchTransform(startTransformName);
        var start = bone == null ? owner.Transform : bone!;
        Create(
            owner, skill, hitId, bulletId, speed, start.Point(positionOffset), Rotations.AboutZ(rotation), start,
            lifeTime < 1 ? -1 : lifeTime);
    }

    /// <summary>Fires a bullet from somewhere in the world, as one that another has left behind.</summary>
    public void CreateBullet(
        BaseObject owner, MasterSkill? skill, int hitId, int bulletId, float speed, Vector3 position, float lifeTime = -1,
        long targetSyncId = -1) =>
        Create(owner, skill, hitId, bulletId, speed, position, Quaternion.Identity, owner.Transform, lifeTime, targetSyncId);

    /// <summary>Shows what another player has shot. Its own client says whom it hurts.</summary>
    public void CreateBulletForOtherUser(
        BaseObject owner, int bulletId, int hitId, float speed, Vector3 startPos, Quaternion startRotate, bool isLeft, float lifetime,
        long targetSyncId)
    {
        if (GetModel(owner, bulletId, out var templateId) is { } model && GetHit(null, hitId) is { } hit)
            Fire(templateId, new BulletShot(
                model, owner, null, hitId, hit, speed, startPos, startRotate, isLeft, lifetime, targetSyncId));
    }

    /// <summary>Ends all that fly.</summary>
    public void DeleteBullet()
    {
        for (var i = flying.Count - 1; i >= 0; i--)
            DeleteBullet(flying[i]);
    }

    public void DeleteBullet(BulletBase bullet)
    {
        if (flying.Remove(bullet) && bullet != null)
            bullet.Cache();
    }

    /// <summary>Ends all that fly and unloads their looks.</summary>
    public void Cleanup()
    {
        DeleteBullet();
        pool.CleanupInvalidObjects();
        foreach (var template in templates.Values)
            template.Release();
        templates.Clear();
        loads.Clear();
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        pool.CreateHangingRootObject(Transform);
    }

    protected override void OnDestroyed()
    {
        Cleanup();
        base.OnDestroyed();
    }

    /// <summary>Some bullets take on the shooter's element: then the rows behind theirs count, and other looks.</summary>
    static MasterBullet? GetModel(BaseObject owner, int bulletId, out int templateId)
    {
        var bullets = MasterDataManager.I.MasterDataBullets;
        var model = bullets.Get(bulletId);
        templateId = model?.TemplateId ?? 0;
        if (model is not { ChangeElement: true })
            return model;
        templateId = owner.GetBulletTemplateId(templateId);
        return bullets.Get(bulletId + (int)owner.AttackElementType);
    }

    /// <summary>A bullet of a skill may hit nobody, and only carry the next one.</summary>
    static MasterHit? GetHit(MasterSkill? skill, int hitId) =>
        skill is null ? MasterDataManager.I.MasterDataHits.Get(hitId) : skill.Hits.ElementAtOrDefault(hitId) ?? new MasterHit();

    void Create(
        BaseObject owner, MasterSkill? skill, int hitId, int bulletId, float speed, Vector3 position, Quaternion rotation, Transform start,
        float lifeTime, long targetSyncId = -1)
    {
        if (owner.CharacterType == CharacterControlType.OtherUser || GetModel(owner, bulletId, out var templateId) is not { } model
            || GetHit(skill, hitId) is not { } hit)
            return;
        var bullet = Fire(templateId, new BulletShot(
            model, owner, skill, hitId, hit, speed, position, rotation, start.Right.X < 0, lifeTime, targetSyncId));
        if (bullet != null && owner.CharacterType == CharacterControlType.User && owner.SyncId > 0)
            AttackPc.SendBullet(bullet);
    }

    BulletBase? Fire(int templateId, in BulletShot shot)
    {
        if (!templates.TryGetValue(templateId, out var template))
        {
            LoadRequestBulletObj(templateId);
            return null;
        }

        var bullet = CacheableObject.InstantiateOrDequeue<BulletBase>(pool, template.Asset, Transform, shot.Position, shot.Rotation)!;
        flying.Add(bullet);
        bullet.Setup(shot);
        return bullet;
    }
}
