using System;
using System.Numerics;
using Engine;

namespace Yarv.SampleWorld;

/// <summary>The house of boxes as it stands in the world, with its workshops.</summary>
static class CraftStage
{
    /// <summary>Units of the drawing in one of the world: the camera over the room sees all of it.</summary>
    const float Unit = 92.5f;

    /// <summary>Height of the room's middle in the world.</summary>
    const float Middle = 10;

    /// <summary>How far the work moves for people of another size, as a share of what the workshops say.</summary>
    const float Reach = 0.3f;

    public static SceneObject Build()
    {
        var template = SceneObject.Template("craftroom");
        var room = template.Add<CraftRoom>();
        AddSprite(template, "house", "craft/room", new(288, CraftPictures.RoomHeight / 2), 0);
        room.MainTarget = Point(template, "middle", new(288, 512)).Object;
        room.CraftTopWorkShop = WorkShop<WorkShop>(template, "Top", new(288, 256), 21, new(212, 284), new(490, 284));
        room.WeaponWorkShop = Below<WeaponWorkShop>(template, "Weapon", new(155, 423));
        Fit(room.WeaponWorkShop, "craft/work", new(210, 389), new(-3.21f, -2.454f, -1.83f));
        room.ArmorWorkShop = Below<ArmorWorkShop>(template, "Armor", new(421, 423));
        Fit(room.ArmorWorkShop, "icon/button_small", new(344, 436), new(2.69f, -2.458f, 0.13f));
        room.CookingWorkShop = Below<CookingWorkShop>(template, "Cooking", new(155, 653));
        Fit(room.CookingWorkShop, "icon/onigiri_small", new(252, 640), new(4.363f, 4.954f, 3));
        room.CookingWorkShop.Zundo = AddSprite(room.CookingWorkShop.Object, "pot", "craft/boiler", new(168, 661), 2).Object;
        room.CookingWorkShop.Zundo.Active = false;
        room.ItemWorkShop = Below<ItemWorkShop>(template, "Item", new(421, 653));
        room.ItemWorkShop.PotAnimator = Flower(room.ItemWorkShop.Object);
        return template;
    }

    /// <summary>The camera looks at it over a sheet that covers the lower half, and not beyond the room's walls.</summary>
    static T Below<T>(SceneObject room, string name, Vector2 place) where T : WorkShop, new()
    {
        const float view = 312, width = 576;
        var target = new Vector2(Math.Clamp(place.X + 11, view / 2, width - view / 2), place.Y + 59);
        return WorkShop<T>(room, name, target, 16.4f, place + new Vector2(-90, 124), place + new Vector2(111, 124));
    }

    static T WorkShop<T>(SceneObject room, string name, Vector2 target, float fov, Vector2 npc, Vector2 crafter) where T : WorkShop, new()
    {
        var workShop = new SceneObject(name, room.Transform).Add<T>();
        workShop.CameraTarget = Point(workShop.Object, "target", target).Object;
        (workShop.TargetFov, workShop.ZoomTargetFov, workShop.ZoomObliquiness) = (fov, fov, -0.35f);
        (workShop.NpcRoot, workShop.CrafterRoot) = (Point(workShop.Object, "helper", npc), Point(workShop.Object, "crafter", crafter));
        return workShop;
    }

    /// <param name="usual">Where the workshop puts the work for most people; it lies at the place then.</param>
    static void Fit(FittedWorkShop workShop, string picture, Vector2 place, Vector3 usual)
    {
        var bench = Point(workShop.Object, "bench", place);
        bench.LocalScale = new Vector3(Reach);
        bench.LocalPosition -= usual * Reach;
        var work = new SceneObject("work", bench).Add<SpriteRenderer>();
        (work.Sprite, work.SortingLayerId, work.Order) = (SpriteBook.Single(PictureBook.Get(picture), Unit * Reach), SortingLayerID.BackStage, 1);
        work.Transform.LocalPosition = usual;
        workShop.PlayObject = work.Object;
    }

    static Animator Flower(SceneObject workShop)
    {
        var pot = AddSprite(workShop, "flower", "icon/paper_flower", new(452, 640), 1);
        var graph = new StateGraph("pot").Trigger("isActive");
        var waiting = new Clip("Pot_Wait", 1, loops: true);
        var active = new Clip("Pot_Work", 0.5f, loops: true);
        waiting.Turn("", Sway.Curve(1, 0, 0, 1));
        active.Turn("", Sway.Curve(0.5f, 0, 14, 1));
        graph.State(waiting.Name, clip: waiting).To(active.Name).When("isActive");
        graph.State(active.Name, clip: active);
        var animator = pot.Add<Animator>();
        animator.Table = new ClipTable(graph);
        return animator;
    }

    static SpriteRenderer AddSprite(SceneObject parent, string name, string picture, Vector2 place, int order)
    {
        var sprite = Point(parent, name, place).Add<SpriteRenderer>();
        (sprite.Sprite, sprite.SortingLayerId, sprite.Order) = (SpriteBook.Single(PictureBook.Get(picture), Unit), SortingLayerID.BackStage, order);
        return sprite;
    }

    static Transform Point(SceneObject parent, string name, Vector2 place)
    {
        var point = new SceneObject(name, parent.Transform);
        point.Transform.LocalPosition = new Vector3((place.X - 288) / Unit, Middle + (512 - place.Y) / Unit, 0);
        return point.Transform;
    }
}
