using System.Collections.Generic;
using System.Numerics;
using Engine;
using Yarv.WebAPI.Model;

namespace Yarv.SampleWorld;

/// <summary>What is shot: a picture in a box that hits.</summary>
static class BulletContent
{
    static readonly Dictionary<int, string> Pictures = new()
    {
        [Bullets.Of(WeaponType.Bow)] = "effect/arrow",
        [Bullets.Of(WeaponType.Rod)] = "effect/star",
    };

    public static void AddTo(WorldBuilder world)
    {
        var sprites = new SpriteBook(world.Cache) { Unit = GroundDrawing.Tile };
        foreach (var row in Bullets.Rows)
            world.Add(
                AssetPath.Bullet.GetAssetBundleName(row.TemplateId), AssetPath.Bullet.GetAssetName(row.TemplateId),
                Build(sprites[Pictures.GetValueOrDefault(row.TemplateId, "effect/glue")]));
    }

    static SceneObject Build(Sprite picture)
    {
        var bullet = SceneObject.Template("bullet");
        bullet.Tag = "Damage";
        bullet.Add<Body2D>().Solid = false;
        var box = bullet.Add<BoxCollider2D>();
        (box.Size, box.Trigger) = (new Vector2(0.6f), true);
        bullet.Add<Bullet>();
        var renderer = new SceneObject("picture", bullet.Transform).Add<SpriteRenderer>();
        (renderer.Sprite, renderer.SortingLayerId) = (picture, SortingLayerID.Effect3D);
        return bullet;
    }
}
