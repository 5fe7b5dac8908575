/*
 * Queues the asset bundles of the enemies that a layer's spawn points name. Start goes from record
 * to enemy row to body row, and BundlesOf lists what the body needs. Nothing is returned to wait
 * for.
 */
using System.Collections.Generic;
using System.Linq;
using Dravik;
using Yarv.Network;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>Gets onto this device what the enemies of a field are made of, before the room sends the first of them.</summary>
static class EnemyDownload
{
    public static void Start(IEnumerable<PlacementSaveData> records)
    {
        var masters = MasterDataManager.I;
        using var download = AssetManager.BulkDownload();
        // Three spawn points with the same enemy count once.
        var enemyIds = records.Where(static record => record.EventType == PlacementType.SpawnPoint)
            .Select(static record => record.Read<SpawnPointParams>().Enemy).Distinct();
        // An enemy without its own row or a body row is passed over, as are bundles that the asset
        // manager doesn't have.
        foreach (var id in enemyIds)
            if (masters.MasterEnemys.Get(id) is { } enemy && masters.MasterDataBaseCharas.Get(enemy.BaseCharaId) is { } body)
                foreach (var bundle in BundlesOf(body).Append(AssetPath.AI.GetAssetBundleName(enemy.Ai)).Where(AssetManager.Has))
                    download.Add(bundle);
    }

    static IEnumerable<string> BundlesOf(MasterBaseCharacter body)
    {
        yield return AssetPath.Character.GetAssetBundleName(body.TemplateId, false);
        yield return AssetPath.Character.BodyTexture.GetAssetBundleName(body.TemplateId, body.TextureId);
        yield return AssetPath.Character.MaskTexture.GetAssetBundleName(body.TemplateId, body.TextureId);
        // Only bodies that aren't human add a monster animation bundle.
        if (!CharacterBuilder.IsHuman(body))
            yield return AssetPath.CommonAnimationInfo.GetAssetBundleMonsterName(body);
    }
}
