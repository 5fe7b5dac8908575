using System.Collections;
using System.Collections.Generic;
using System.Linq;
using Dravik;
using Engine;
using Yarv.Proto.Game2room;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>
/// Turns the records of fields into objects. It loads their templates, which stay as long as a field uses them, and parks what is out of view
/// for the next one who needs it.
/// </summary>
public sealed partial class PlacementObjectManager : SingletonComponent<PlacementObjectManager>
{
    /// <summary>Records of a higher version are for newer programs.</summary>
    public const int PlacementVersion = 3;

    /// <summary>Draws those sprites of things that have no material of their own.</summary>
    [Stored] public Material? DefaultMaterial;

    /// <summary>Draws the line round things that can be acted on.</summary>
    [Stored] public Material? OutlineMaterial;

    readonly Dictionary<AssetAddress, PlacementTemplate> templates = [];

    readonly Dictionary<IPlacementObjectHolder, EventSet> events = [];
    readonly Dictionary<long, StatusGimmickApiParam> cacheStatusGimmickParams = [];
    readonly List<MasterDecoGimmick> targetMasterDecoGimmicks = [];
    readonly List<SetSortingLayer> ownLayers = [];
    readonly PlacementPool pool;
    List<MasterDecoGimmick> masterDecoGimmicks = [];

    public PlacementObjectManager() => pool = new PlacementPool(Forget);

    /// <summary>Takes the objects that stand in for others at some time of the year.</summary>
    public void SetupMasterDecoGimmick(List<MasterDecoGimmick>? list) => masterDecoGimmicks = list ?? masterDecoGimmicks;

    /// <summary>Chooses those of today. What stands already stays.</summary>
    public void SetupTargetMasterDecoGimmicks()
    {
        var now = TimeManager.I.UtcNow();
        targetMasterDecoGimmicks.Clear();
        targetMasterDecoGimmicks.AddRange(masterDecoGimmicks.Where(swap => swap.StartAt <= now && now <= swap.EndAt));
    }

    /// <summary>The name of what stands in for an object at present, or its own.</summary>
    public string PlacementNameReplace(string name) =>
        targetMasterDecoGimmicks.Find(swap => swap.BeforeObject == name)?.AfterObject ?? name;

    /// <summary>Steps that place objects below a holder. Records without a template are left out.</summary>
    /// <param name="autoLatedSetup">Also takes the last step of all, which is the caller's otherwise.</param>
    public IEnumerator PopEvents(
        IPlacementObjectHolder holder, List<PlacementSaveData> eventSaveDatas, int fieldId, bool autoLatedSetup = false)
    {
        yield return eventSaveDatas.Select(data => RequestTemplate(data, fieldId)).OfType<PlacementTemplate>().ToTaskSet();

        var set = events[holder] = new EventSet();
        foreach (var data in eventSaveDatas)
        {
            if (Pop(data, holder, fieldId) is { } placed)
                set.Add(placed);
            yield return LightYield.Instance;
        }

        MarkChanged();
        foreach (var placed in set.SyncEventList.Values.OfType<PlacementObject>().ToArray())       // some of them leave at once
            RestoreStatus(placed);
        if (autoLatedSetup)
            set.LatedSetupData();
    }

    /// <summary>Places an object of a field anew. Null when its template is gone.</summary>
    public PlacementBehaviour? PopObject(PlacementSaveData data, FieldLayerPosture posture)
    {
        var placed = Pop(data, posture, posture.FieldId);
        if (placed == null)
            return null;
        posture.Events.Add(placed);
        MarkChanged();
        if (placed is BaseEvent)
            ((BaseEvent)placed).LatedSetupData();
        return placed;
    }

    /// <summary>
    /// Keeps the last state of each shared object as long as the map lasts: it may come later than its state, or leave with its field and
    /// come back.
    /// </summary>
    public void CacheStatusGimmickParam(StatusGimmickApiParam param) => cacheStatusGimmickParams[param.SyncId] = param;

    /// <summary>
    /// The player is back in his room, which has told him all that it knows. What he did last may have been lost with the line, and he couldn't do
    /// it again. The room counts each thing once.
    /// </summary>
    public void TellAgain()
    {
        foreach (var thing in GetAllEvents().PlacementObjects)
            if (thing.IsToldAgain)
                thing.SendParamater();
    }

    /// <summary>Puts the shared objects of a holder back. The others go with it.</summary>
    public void ClearObjects(IPlacementObjectHolder holder)
    {
        if (!events.Remove(holder, out var set))
            return;
        MarkChanged();
        Cache(set.PlayerStarts);
        Cache(set.SpawnPoints);
        Cache(set.SpawnGroups);
        Cache(set.BackReadAreaRanges);
        Cache(set.EnemyTerritories);
        Cache(set.NPCPoints);
        Cache(set.SyncEventList.Values);
    }

    /// <summary>A field is gone: templates and parked objects go too as far as no other needs them.</summary>
    public void ReleaseObjects(int fieldId)
    {
        foreach (var (address, template) in templates.ToArray())
        {
            template.RemoveReference(fieldId);
            if (template.Asset != null)
                pool.DestroyInvalidateObject(
                    template.Asset.Id, pool.GetInvalidateObjectCount(template.Asset.Id) - template.AllFieldRefCount);
            if (template.IsReferenced)
                continue;
            template.Unload();
            templates.Remove(address);
        }
    }

    /// <summary>The map is left.</summary>
    public void Cleanup()
    {
        foreach (var template in templates.Values)
            template.Unload();
        templates.Clear();
        events.Clear();
        MarkChanged();
        pool.CleanupInvalidObjects();
        cacheStatusGimmickParams.Clear();
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        pool.CreateHangingRootObject(Transform);
    }

    static void Cache<T>(IEnumerable<T> placed) where T : PlacementBehaviour
    {
        foreach (var one in placed)
            if (one != null && one.Initialized)
                one.Cache();
    }

    /// <summary>Null for records that name none.</summary>
    PlacementTemplate? RequestTemplate(PlacementSaveData data, int fieldId)
    {
        if (!PlacementTemplate.TryGetAddress(data, out var address))
        {
            Log.Warning($"The placed object '{data.Name}' ({data.EventType}) has no template.");
            return null;
        }

        if (!templates.TryGetValue(address, out var template))
            templates[address] = template = new PlacementTemplate(address);
        template.AddReference(fieldId);
        return template;
    }

    PlacementBehaviour? Pop(PlacementSaveData data, IPlacementObjectHolder holder, int fieldId)
    {
        if (!PlacementTemplate.TryGetAddress(data, out var address)
            || !templates.TryGetValue(address, out var template)
            || CacheableObject.InstantiateOrDequeue<PlacementBehaviour>(pool, template.Asset, holder.MyTransform) is not { } placed)
            return null;

        placed.Name = EngineUtility.GetNameWithoutLastIndexes(EngineUtility.GetNameWithoutClone(placed.Name));
        if (holder is FieldLayerPosture posture)
            posture.ApplySorting(placed);
        SetFieldId(placed, fieldId);
        placed.SetupSaveData(data);

        // They know their depth only now that the object stands in its place.
        ownLayers.Clear();
        placed.GetAll(Scope.Children, ownLayers);
        foreach (var layer in ownLayers)
            layer.ResetSortingLayer();
        if (placed is PlacementObject thing)
            Introduce(thing);
        return placed;
    }

    void Introduce(PlacementObject thing)
    {
        if (DefaultMaterial != null)
            thing.SetMaterial(DefaultMaterial);
        if (BattleSceneManager.IsValid)
            GlobalDataManager.I.QuestManager.OnInitPlacementObject(thing);
    }

    /// <summary>What is parked, whoever has done it, stands nowhere any more.</summary>
    void Forget(PlacementBehaviour parked)
    {
        foreach (var set in events.Values)
            if (set.Remove(parked))
            {
                MarkChanged();
                return;
            }
    }

    static void SetFieldId(PlacementBehaviour placed, int fieldId)
    {
        if (placed is PlacementObject thing && BattleSceneManager.IsValid)
            thing.FieldId = fieldId;
        else if (placed is PlayerStart start)
            start.FieldId = fieldId;
    }

    void RestoreStatus(PlacementObject placed)
    {
        if (cacheStatusGimmickParams.TryGetValue(placed.SyncId, out var param))
            placed.ParseParameters(param);
    }
}
