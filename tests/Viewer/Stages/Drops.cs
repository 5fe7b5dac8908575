using System.Collections;
using System.Numerics;
using Dravik;
using Yarv;
using Yarv.SampleWorld;
using Yarv.WebAPI.Model;

namespace Viewer;

/// <summary>Capsules jump out of the ground beside the player's character, who opens them by a touch or a blow.</summary>
static class Drops
{
    static readonly CachedObjectPool<DropCoreBox> Pool = new(1, 5);
    static readonly AssetHolder<SceneObject> Template = new();

    public static void Begin() => CharacterManager.I.Run(Drop());

    static IEnumerator Drop()
    {
        yield return Template.Load(new("item/drop", "dropcorebox.prefab"));
        var kinds = new MasterTables().Core;
        for (var i = 0; ; i++)
        {
            var player = UserManager.I.MyUser.MainChara;
            var box = CacheableObject.InstantiateOrDequeue<DropCoreBox>(Pool, Template.Asset, null)!;
            box.SetupDrop(kinds[i % kinds.Count].Id, CoreRare.C, player.Transform.Position + new Vector3(3, 1, 0), player);
            yield return Wait.Seconds(3);
        }
    }
}
