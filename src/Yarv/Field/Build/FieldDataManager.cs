/*
 * Keeps one entry per field id and drives its building as coroutines. CreateField registers the
 * entry first, then either runs CacheFieldProcess for it directly or queues it for Process, which
 * takes waiting entries in turn. CacheFieldProcess makes the Field object, loads field data,
 * placed objects and mini map side by side, and then joins the results and marks the entry
 * complete. DeleteCacheFieldData undoes all this at any stage, and a failed build ends there too.
 * The dictionary and LoadFieldIds must hold the same ids, so they change together.
 */
using System.Collections;
using System.Collections.Generic;
using System.Linq;
using Dravik;
using Engine;
using Yarv.Proto.Game2room;

namespace Yarv;

/// <summary>
/// Loads and builds fields and keeps them until they are deleted. The field that the player enters is built at once; neighbours take turns
/// behind it, in small steps, and show a picture of themselves meanwhile.
/// </summary>
public sealed class FieldDataManager
{
    const double ThumbnailFadeTime = 0.5;

    readonly Dictionary<int, CacheField> cacheFields = [];
    /// <summary>
    /// An entry deleted while it waits stays in here until Process takes it out and skips it.
    /// </summary>
    readonly Queue<CacheField> process = new();
    bool isProcessMoving;

    /// <summary>All that were asked for, in that order.</summary>
    public List<int> LoadFieldIds { get; } = [];

    /// <summary>Asks for a field. One that was asked for before is the same.</summary>
    public CacheField CreateField(MapGroup mapGroup, bool isPreload)
    {
        // A known entry comes back as it is, perhaps still loading or queued, and isPreload has no
        // effect on it.
        if (cacheFields.TryGetValue(mapGroup.FieldId, out var known))
            return known;
        var entry = cacheFields[mapGroup.FieldId] = new CacheField(mapGroup);
        LoadFieldIds.Add(entry.FieldId);
        if (!isPreload)
        {
            entry.Run(CacheFieldProcess(entry, false));
            return entry;
        }

        process.Enqueue(entry);
        // A running Process also picks up what is queued meanwhile, so a second one would build
        // two neighbours at a time.
        if (!isProcessMoving)
            StageManager.I.Run(Process());
        return entry;
    }

    /// <summary>
    /// Null if the field was never asked for or has been deleted; the entry found may still be
    /// unbuilt.
    /// </summary>
    public CacheField? Find(int fieldId) => cacheFields.GetValueOrDefault(fieldId);

    public bool IsFinishAllFieldLoad() => !cacheFields.Values.Any(entry => entry.Waiting);

    public void DeleteCacheFieldData(int fieldId)
    {
        // Taking the entry out first makes a repeated call for the same id return here.
        if (!cacheFields.Remove(fieldId, out var entry))
            return;
        LoadFieldIds.Remove(fieldId);
        if (FindMiniMap() is { } miniMap)
            miniMap.RemoveField(fieldId);
        if (CharacterManager.IsValid)
            CharacterManager.I.EnemyPopManager.RemoveField(fieldId);
        // A neighbour deleted while still queued has no Field object yet.
        if (entry.Field != null)
        {
            entry.Field!.Cleanup();
            foreach (var posture in entry.Field!.Postures)
                PlacementObjectManager.I.ClearObjects(posture);
        }

        if (PlacementObjectManager.IsValid)
            PlacementObjectManager.I.ReleaseObjects(fieldId);
        RemoveThumbnailView(entry);
        entry.Delete();
    }

    public void Cleanup()
    {
        // Each deletion removes its id from the list, so the loop takes the first one anew instead
        // of enumerating.
        while (LoadFieldIds.Count > 0)
            DeleteCacheFieldData(LoadFieldIds[0]);
    }

    static MiniMap? FindMiniMap() => LocalPlayer.Hud() is { } hud ? hud.MiniMap : null;

    /// <summary>
    /// Needs the field data loaded, as both the picture and the camera boundary are set up from it.
    /// </summary>
    static void CreateFieldThumbnailView(CacheField entry)
    {
        var stage = StageManager.I;
        if (stage.FieldThumbnailView == null)
            return;
        entry.LoadingThumbnailView = EngineObject.Instantiate(stage.FieldThumbnailView!, stage.Transform);
        entry.LoadingThumbnailView.Setup(entry.FieldId, entry.FieldDataAsset.Asset!);
        stage.AddCameraBoundaryFieldData(entry.FieldId, entry.FieldDataAsset.Asset!);
    }

    static void RemoveThumbnailView(CacheField entry)
    {
        // Both a finished build and a deletion come here, and fields built at once have no
        // picture, so finding none is normal.
        if (entry.LoadingThumbnailView == null)
            return;
        entry.LoadingThumbnailView.Destroy(ThumbnailFadeTime);
        entry.LoadingThumbnailView = null;
        StageManager.I.RemoveCameraBoundaryFieldData(entry.FieldId, true);
    }

    static IEnumerator MiniMapSetup(CacheField entry) => Load(entry.MiniMapAsset, AssetPath.FieldData.MiniMap.Of(entry.FieldId));

    static IEnumerator Load<T>(AssetHolder<T> holder, AssetAddress asset) where T : EngineObject
    {
        yield return holder.Load(asset);
    }

    /// <summary>Builds the neighbours one after the other.</summary>
    IEnumerator Process()
    {
        isProcessMoving = true;
        try
        {
            while (process.TryDequeue(out var entry))
                if (!entry.IsDeleted)
                {
                    entry.Run(CacheFieldProcess(entry, true));
                    yield return entry;
                }
        }
        finally
        {
            // Reset even when the loop is left by an exception, or no later request would start
            // Process again.
            isProcessMoving = false;
        }
    }

    IEnumerator CacheFieldProcess(CacheField entry, bool isPreLoad)
    {
        var field = new SceneObject(entry.FieldId.ToString(), StageManager.I.FieldRoot).Add<Field>();
        field.SetupCacheField(entry, isPreLoad);
        // Set before anything loads, so that a deletion halfway finds the object to clean up.
        entry.Field = field;
        yield return new TaskSet([
            entry.Run(FieldDataSetup(entry, field, isPreLoad)),
            entry.Run(FieldObjectDataSetup(entry, field, isPreLoad)),
            entry.Run(MiniMapSetup(entry)),
        ]);

        // Only the field data and the placed objects set this flag. Without a mini map the field
        // is still built, and just isn't entered there.
        if (entry.IsFailed)
        {
            Log.Error($"Field {entry.FieldId} can't be built: its data or those of placement {entry.MapGroup.PlacementId} are missing.");
            DeleteCacheFieldData(entry.FieldId);
            yield break;
        }

        field.FieldObjectLateSetup();
        field.RequestPlacementObjectState();
        if (FindMiniMap() is { } miniMap && entry.MiniMapAsset.Asset != null)
            miniMap.EntryField(entry.FieldId, entry.MiniMapAsset.Asset, field.GetRect());
        StageManager.I.OnFieldBuilt(field);
        // The picture goes only after the stage has been told of the built field.
        RemoveThumbnailView(entry);
        entry.Complete();
    }

    static IEnumerator FieldDataSetup(CacheField entry, Field field, bool isPreLoad)
    {
        yield return entry.FieldDataAsset.Load(AssetPath.FieldData.Of(entry.FieldId));
        if (entry.FieldDataAsset.Asset == null)
        {
            // Only marks the failure; CacheFieldProcess logs it and deletes the entry once the
            // parallel steps are through.
            entry.IsFailed = true;
            yield break;
        }

        if (isPreLoad)
        {
            yield return LightYield.Instance;
            CreateFieldThumbnailView(entry);
            yield return LightYield.Instance;
        }

        yield return field.FieldDataSetup(entry.FieldDataAsset.Asset);
    }

    static IEnumerator FieldObjectDataSetup(CacheField entry, Field field, bool isPreLoad)
    {
        var (names, id, placement) = (AssetPath.NewFieldObjectData, entry.FieldId, entry.MapGroup.PlacementId);
        yield return entry.FieldObjectDataAsset.Load(names.Of(id, placement));
        if (entry.FieldObjectDataAsset.Asset == null)
        {
            entry.IsFailed = true;
            yield break;
        }

        if (isPreLoad)
            yield return LightYield.Instance;
        // Joins the placement asset, chosen by field and placement id, with the objects that came
        // in the map group.
        yield return field.FieldObjectDataSetup(entry.FieldObjectDataAsset.Asset, entry.MapGroup.FieldObjects);
    }
}
