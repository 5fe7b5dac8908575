/*
 * Makes one template object for each kind of bullet and adds it to the world under its asset path.
 * AddTo takes picture and size from the monster skill that owns the bullet, or else from Looks,
 * and picks a function that adds the component for its flight. Build then puts together body, box,
 * flight and picture.
 */
using System;
using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using Engine;
using Yarv.WebAPI.Model;

namespace Yarv.SampleWorld;

/// <summary>What is shot: a picture in a box that hits.</summary>
static class BulletContent
{
    /// <summary>Of all that no <see cref="MonsterBullet"/> tells of. The size is that of the box, in units.</summary>
    static readonly Dictionary<int, (string Picture, float Size)> Looks = new()
    {
        [Bullets.Of(WeaponType.Bow)] = ("effect/arrow", 0.6f),
        [Bullets.Of(WeaponType.Rod)] = ("effect/star", 0.6f),
        [Bullets.Staple] = ("danger/staple", 0.5f),
        [MonsterSkills.BulletOf(Beasts.Dragon, 2)] = ("effect/tape", 1),
        [MonsterSkills.BulletOf(Beasts.Bit)] = ("effect/star", 0.8f),
        [MonsterSkills.BulletOf(Beasts.Lantern)] = ("effect/flame", 0.8f),
        [MonsterSkills.BulletOf(Beasts.Bird, 2)] = ("effect/leaf", 0.6f),
    };

    /// <summary>Those that don't fly straight on.</summary>
    static readonly Dictionary<int, Action<SceneObject>> Ways = new()
    {
        [MonsterSkills.BulletOf(Beasts.Dragon, 2)] = static bullet => bullet.Add<BulletGround>(),
        [MonsterSkills.BulletOf(Beasts.Bit)] = AddSpiral,
    };

    public static void AddTo(WorldBuilder world)
    {
        var sprites = new SpriteBook(world.Cache) { Unit = GroundDrawing.Tile };
        // Rows can share a template. Only the id is used here, so it doesn't matter which of them
        // stays.
        foreach (var row in Bullets.Rows.DistinctBy(row => row.TemplateId))
        {
            // Null when no skill has this bullet or the skill describes none. Such an id needs an
            // entry in Looks, or the lookup below throws.
            var own = MonsterSkills.All.FirstOrDefault(skill => skill.BulletId == row.TemplateId)?.Bullet;
            var (picture, size) = own is null ? Looks[row.TemplateId] : (own.Picture, own.Size);
            // A beam comes before any entry in Ways; what neither covers gets a plain Bullet.
            var addWay = own is { IsBeam: true } ? AddBeam : Ways.GetValueOrDefault(row.TemplateId, static bullet => bullet.Add<Bullet>());
            world.Add(AssetPath.Bullet.Of(row.TemplateId), Build(sprites[picture], size, addWay));
        }

        sprites.ClosePages();
    }

    /// <summary>Half of its way lies below the floor, which doesn't stop it.</summary>
    static void AddSpiral(SceneObject bullet)
    {
        var star = bullet.Add<CurveBullet>();
        (star.StartRadius, star.RadiusSpeedRate, star.StageCollisionType) = (0.6f, 1.5f, BulletBase.CollisionType.Penetration);
    }

    static void AddBeam(SceneObject bullet) => bullet.Add<BulletBeam>().CharaCollisionType = BulletBase.CollisionType.Penetration;

    static SceneObject Build(Sprite picture, float size, Action<SceneObject> addWay)
    {
        var bullet = SceneObject.Template("bullet");
        bullet.Tag = "Damage";
        bullet.Add<Body2D>().Solid = false;
        var box = bullet.Add<BoxCollider2D>();
        (box.Size, box.Trigger) = (new Vector2(size), true);
        addWay(bullet);
        // The picture sits on a child, so that its scale leaves the box alone.
        var renderer = new SceneObject("picture", bullet.Transform).Add<SpriteRenderer>();
        (renderer.Sprite, renderer.SortingLayerId) = (picture, SortingLayerID.Effect3D);
        // A box of 0.6 shows the picture unscaled; a box of 1 enlarges it about 1.67 times.
        renderer.Transform.LocalScale = new Vector3(size / 0.6f, size / 0.6f, 1);
        // Has to follow addWay, which adds the component looked for. Box and picture move by half
        // the size: with size 1 the box spans 0 to 1 in y, not -0.5 to 0.5.
        if (bullet.Get<BulletGround>() != null)
            (box.Offset, renderer.Transform.LocalPosition) = (new Vector2(0, size / 2), new Vector3(0, size / 2, 0));
        return bullet;
    }
}
