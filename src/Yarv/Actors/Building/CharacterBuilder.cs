using System.Collections;
using System.Collections.Generic;
using System.Numerics;
using Dravik;
using Engine;
using Yarv.Network;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>
/// Assembles a character from its content, over several frames. A build that fails leaves no character. The builder stays with the
/// character: it keeps the content, and can change what it wears.
/// </summary>
public abstract class CharacterBuilder : IHasTaskGroup
{
    /// <summary>Out of sight, until somebody gives the character a place.</summary>
    static readonly Vector3 InitialPosition = new(-10, -10, 0);

    readonly ActionObjectAsset actionObjectAsset = new();
    readonly List<Task> steps = [];
    ICachedObjectPool? characterPool;
    TaskGroup? taskGroup;
    List<int>? skillIdList;
    string commonAnimationSuffix = "";
    bool isAssembling;

    protected CharacterBuilder(UserCharacter userCharacter, bool isHD)
    {
        IsHD = isHD;
        DataSet.Setup(userCharacter);
    }

    protected CharacterBuilder(MasterBaseCharacter baseCharacter, MasterPlayerCharacterJob? job, bool isHD)
    {
        IsHD = isHD;
        DataSet.Setup(baseCharacter, job);
    }

    public CharacterDataSet DataSet { get; protected set; } = new();

    /// <summary>Null until the build is under way, and when it has failed.</summary>
    public Character? CharacterInstance { get; private set; }

    public bool IsBuilding => BuildingTask is { Ended: false };

    /// <summary>The model; null until it is loaded.</summary>
    public SceneObject? Template => CharacterAsset.Template;

    protected bool IsHD { get; set; }

    protected CharacterAsset CharacterAsset { get; } = new();

    protected WeaponBuilder WeaponBuilder { get; } = new();

    protected ArmorBuilder ArmorBuilder { get; } = new();

    protected Task? BuildingTask { get; private set; }

    protected bool ShouldProcessBodyTexture { get; set; }

    protected bool ShouldProcessCommonAnimation { get; set; }

    protected bool ShouldProcessAnimationClip { get; set; }

    protected bool ShouldProcessAction { get; set; }

    /// <summary>Bodies without moves of their own have none.</summary>
    protected bool HasMotion => DataSet.MotionType > 0;

    /// <summary>The moves should be there and couldn't be loaded.</summary>
    protected bool LacksMotion => HasMotion && ShouldProcessCommonAnimation && CharacterAsset.CommonAnimationInfo == null;

    /// <summary>Whether the character has a human's body; others are monsters.</summary>
    public static bool IsHuman(MasterBaseCharacter? character) => character is { InitializeType: 0 };

    public static MasterBaseCharacter? GetMasterBaseChara(int baseCharaId) => MasterDataManager.I.MasterDataBaseCharas.Get(baseCharaId);

    public TaskGroup GetTaskGroup() => taskGroup ?? TaskGroupManager.I.SharedGroup;

    public void SetTaskGroup(TaskGroup group) => taskGroup = group;

    /// <summary>Where the character comes from and goes back to. Without a pool it is a copy of its own.</summary>
    public void SetPool(ICachedObjectPool pool) => characterPool = pool;

    /// <summary>For people that have moves of their own.</summary>
    public CharacterBuilder CommonAnimationInfoSuffix(string suffix)
    {
        commonAnimationSuffix = suffix;
        return this;
    }

    public CharacterBuilder SkillIds(List<int>? skillIds)
    {
        skillIdList = skillIds;
        ShouldProcessAction = true;
        return this;
    }

    public abstract Task Build();

    /// <summary>Breaks off what is being built. A half-made character goes back to where it came from.</summary>
    public void Cancel()
    {
        BuildingTask?.Abort();
        BuildingTask = null;
        EndSteps();
        if (isAssembling)
            RemoveCharacter();
    }

    /// <summary>Lets all content go. The character calls it when it leaves play.</summary>
    public virtual void Cleanup()
    {
        Cancel();
        CharacterAsset.Release();
        actionObjectAsset.Release();
        WeaponBuilder.Cleanup();
        ArmorBuilder.Cleanup();
        characterPool = null;
        CharacterInstance = null;
    }

    /// <summary>Adds references of their own to the content, which stays when the builder lets go.</summary>
    public virtual void CollectAssets(List<AssetRef> assetList)
    {
        CharacterAsset.CollectAssets(assetList);
        actionObjectAsset.CollectAssets(assetList);
    }

    /// <summary>Runs a build or a change; one ends the other.</summary>
    protected Task Start(IEnumerator build)
    {
        if (IsBuilding)
            Cancel();
        return BuildingTask = this.RunTask(build);
    }

    /// <summary>Runs a part of a build beside the others.</summary>
    protected Task Step(IEnumerator step)
    {
        steps.RemoveAll(static task => task.Ended);
        var task = this.RunTask(step);
        steps.Add(task);
        return task;
    }

    /// <summary>Null when there is no model.</summary>
    protected Character? InstantiateCharacter()
    {
        var character = characterPool is null
            ? CacheableObject.Instantiate<Character>(Template)
            : CacheableObject.InstantiateOrDequeue<Character>(characterPool, Template, CharacterManager.I.Transform);
        if (character == null)
            return null;
        isAssembling = true;
        CharacterInstance = character;
        if (!character.Initialized)
            character.InitForDecache();
        character.SetupCharacterDataSet(DataSet);
        character.IsLeft = false;
        character.UpdatePosture();
        character.Transform.LocalPosition = InitialPosition;
        character.Invisible.Lock();
        return character;
    }

    /// <summary>The character is whole and shows itself.</summary>
    protected void Complete(Character character)
    {
        isAssembling = false;
        character.SetBuilder(this);
        character.Object.Active = true;
        character.Invisible.Unlock();
    }

    /// <summary>There will be no character.</summary>
    protected void GiveUp()
    {
        EndSteps();
        RemoveCharacter();
    }

    protected virtual AssetBundleLoading LoadTemplate() => CharacterAsset.LoadTemplate(DataSet.TemplateId, false);

    protected virtual IEnumerator LoadBodyTexture() => LoadBodyTexture(false);

    /// <summary>A texture that can't be had leaves the body as it is.</summary>
    protected IEnumerator LoadBodyTexture(bool isTalk)
    {
        if (DataSet.TextureId == 0)
            yield break;
        var body = CharacterAsset.LoadBodyTexture(DataSet.TemplateId, DataSet.TextureId, isTalk, IsHD);
        if (!IsHD && !isTalk)
            yield return CharacterAsset.LoadBodyMaskTexture(DataSet.TemplateId, DataSet.TextureId);
        yield return body;
    }

    /// <summary>Null for characters whose clips come with their moves.</summary>
    protected virtual IEnumerator? LoadAllClips() => null;

    protected IEnumerator ProcessBodyTexture()
    {
        if (!ShouldProcessBodyTexture)
            yield break;
        yield return LoadBodyTexture();
        while (CharacterInstance == null)
            yield return null;
        CharacterInstance.SetBodyTexture(CharacterAsset);
    }

    /// <summary>Gives the body its moves, then the actions that go with its skills.</summary>
    protected IEnumerator ProcessMotion(Character character)
    {
        var actions = ShouldProcessAction ? Step(LoadActions(character)) : null;
        if (HasMotion && (ShouldProcessCommonAnimation || ShouldProcessAnimationClip))
            yield return ProcessAnimation(character);
        if (actions is null)
            yield break;
        yield return actions.End;
        yield return character.SetActions(actionObjectAsset);
    }

    /// <summary>Puts the loaded clips into the body's states, a few each frame.</summary>
    protected IEnumerator AttachAnimation(Character character)
    {
        var info = CharacterAsset.CommonAnimationInfo;
        if (character.AnimationController?.MyCharacterAnimator is not { } animator || info == null)
            yield break;
        animator.SetBaseControllerAsset(info.Controller);
        if (character.CharacterType != CharacterControlType.None)
            character.StateParam.Animator = animator;

        var cache = new HierarchyActivatorTargetCache(character.Transform, character.ActiveListeners);
        foreach (var pair in CharacterAsset.ReplaceNameAndAnimationPairs)
        {
            if (character == null || character.AnimationController is null)
                yield break;
            if (pair.ReplaceName.Length == 0)
                continue;
            character.AnimationController.AttachAnimation(pair.ReplaceName, pair.Clip, true, cache);
            yield return LightYield.Instance;
        }

        animator.OverrideCommon();
    }

    /// <param name="isLoad">Else its voices are loaded when they are needed.</param>
    protected IEnumerator LoadVoice(Character character, bool isLoad)
    {
        character.VoiceController = new CharacterVoiceController(DataSet.MasterBaseCharacter!.VoiceId, character.Object);
        if (isLoad)
            yield return character.VoiceController.Load();
    }

    /// <summary>The old moves go, and what was loaded takes their place.</summary>
    protected IEnumerator RenewAnimation(Character character)
    {
        character.AnimationController?.Cleanup();
        character.AnimationController = new CharacterAnimationController(character);
        character.AnimationController.Setup();
        yield return AttachAnimation(character);
        character.AnimationController?.StartClipSync();
    }

    void EndSteps()
    {
        foreach (var step in steps)
            step.Abort();
        steps.Clear();
        WeaponBuilder.Cancel();
        ArmorBuilder.Cancel();
    }

    void RemoveCharacter()
    {
        isAssembling = false;
        var character = CharacterInstance;
        CharacterInstance = null;
        if (character == null)
            return;
        if (character.ParentPool is not null)
            character.Cache();
        else
            EngineObject.Destroy(character.Object);
    }

    IEnumerator ProcessAnimation(Character character)
    {
        if (ShouldProcessCommonAnimation)
            yield return CharacterAsset.LoadCommonAnimation(character, commonAnimationSuffix);
        if (ShouldProcessAnimationClip)
            yield return LoadAllClips();
        yield return RenewAnimation(character);
    }

    IEnumerator LoadActions(Character character)
    {
        using var loading = actionObjectAsset.Load(MasterDataManager.I.GetMasterSkillDatas(skillIdList), character);
        while (loading.IsLoading)
            yield return null;
    }
}
