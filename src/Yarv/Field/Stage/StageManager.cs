using System.Collections;
using Dravik;
using Engine;

namespace Yarv;

/// <summary>
/// The world outside the school: fields side by side, of which the player's is the current one, under one sky. It lives for the whole run; the
/// school uses its sky and backdrops without fields.
/// </summary>
[UpdateOrder(UpdateOrders.StageManager)]
public sealed partial class StageManager : SingletonComponent<StageManager>, IHasTaskGroup
{
    readonly TaskGroup taskGroup = new();
    readonly AssetHolder<FieldThumbnailView> thumbnailView = new();
    readonly AssetHolder<Material> loadingFieldBorder = new();

    public MapChipManager MapChipManager { get; } = new();

    public BackGroundManager BackGroundManager { get; } = new();

    /// <summary>Carries the fields and backdrops, at the origin of the world.</summary>
    public Transform FieldRoot { get; private set; } = null!;

    /// <summary>Template of what stands for a field that is being built.</summary>
    public FieldThumbnailView? FieldThumbnailView => thumbnailView.Asset;

    public Material? LoadingFieldBorderMaterial => loadingFieldBorder.Asset;

    public bool IsInitialized { get; private set; }

    /// <summary>Time and weather go on. Scenes switch it off while they are set up.</summary>
    public bool IsEnableUpdate { get; set; }

    /// <summary>What time and weather bring comes by itself: music, backdrops, effects. Otherwise only the colours change.</summary>
    public bool IsAutoUpdate { get; set; }

    public TaskGroup GetTaskGroup() => taskGroup;

    /// <summary>Steps that make the stage ready, once for the run.</summary>
    public IEnumerator Initialize()
    {
        taskGroup.Register();
        FieldRoot = new SceneObject("FieldRoot", Transform).Transform;
        collectionObjectBalloonPool.CreateHangingRootObject(Transform);
        yield return new TaskSet([
            thumbnailView.Load(AssetPath.TemplateAt("stage/fieldthumbnailview")),
            loadingFieldBorder.Load(new("stage/materials/loadingfieldborder", "loadingfieldborder.mat")),
        ]);
        yield return MapChipManager.Init(Transform);
        IsInitialized = true;
    }

    /// <summary>Leaves all fields.</summary>
    public void Cleanup()
    {
        fieldDataManager.Cleanup();
        fields.Clear();
        boundariesManager.Clear();
        moonController.Cleanup();
        if (CharacterManager.IsValid && LocalPlayer.MainChara() is { } character)
            CharacterManager.I.InvalidAllEnemy(character.TeamId, false);
        CleanupFrontWeatherObject();
        CleanupEnvironmentScreenEffect();
        SilenceSky();
        (IsField, environmentMap, isEventBGMMode) = (false, null, false);
        taskGroup.Clear();
        ResetEnvironmentNotify();
        ResetEnvironment(true);
        EngineUtility.GCCollect();
    }

    protected override void OnFrame()
    {
        if (!IsEnableUpdate)
            return;
        UpdateFieldPositionName(false);
        UpdateEnvironment();
        if (IsAutoUpdate)
            UpdateEnvDatas(false, 1);
        else
            ApplyParameter();
    }

    protected override void OnLateFrame() => MapChipManager.CleanInstantCache();

    protected override void OnDestroyed()
    {
        taskGroup.Unregister();
        (IsField, CurrentField, CurrentFieldId) = (false, null, NoField);
        BackGroundManager.CleanupBGObject();
        MapChipManager.Term();
        thumbnailView.Release();
        collectionObjectBalloon.Release();
        loadingFieldBorder.Release();
        base.OnDestroyed();
    }
}
