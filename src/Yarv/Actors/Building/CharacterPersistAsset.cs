/*
 * Loads the assets that humans have in common, holds them, and equips humans with copies. Load has
 * to finish first: until then the template properties are null and the attach methods skip
 * whatever is missing. It starts the templates, tools and fishing clips together, then the common
 * motions, whose list must arrive before their clips can be requested. Release gives back what the
 * holders keep, so it belongs at the end of the owner's life.
 */
using System;
using System.Collections;
using System.Collections.Generic;
using Dravik;
using Engine;

namespace Yarv;

/// <summary>What all humans of players share. It stays in memory while the game runs.</summary>
public sealed class CharacterPersistAsset
{
    const int HumanTemplateId = 1;

    /// <summary>Moves that other players' humans need too come first.</summary>
    const int CommonFishingMoves = 2;

    /// <summary>
    /// The position gives the number of the clip to load, so the order matters: FishingCast at 0
    /// loads "01", FishingCatch at 4 loads "05". Humans of other players get only the first two,
    /// FishingCast and FishingIdle.
    /// </summary>
    static readonly string[] FishingMoves = ["FishingCast", "FishingIdle", "FishingRoll", "FishingAccident", "FishingCatch"];

    /// <summary>
    /// Runs parallel to toolTemplates: the same index gives a tool's type, its model and the holder
    /// of its loaded template.
    /// </summary>
    static readonly (AttachToolController.ToolType Type, int ModelId)[] Tools =
    [
        (AttachToolController.ToolType.CollectPlant, 19000004),
        (AttachToolController.ToolType.CollectMetal, 39000003),
        (AttachToolController.ToolType.CollectHighPlace, 19000003),
    ];

    readonly AssetHolder<SceneObject> userHumanTemplate = new();
    readonly AssetHolder<SceneObject> shadowTemplate = new();
    readonly AssetHolder<SceneObject> fishingRodTemplate = new();
    readonly AssetHolder<SceneObject> phoneTemplate = new();
    readonly AssetHolder<SceneObject>[] toolTemplates = Array.ConvertAll(Tools, _ => new AssetHolder<SceneObject>());
    readonly AssetHolder<ClipWithHierarchyVisible>[] fishingClips =
        Array.ConvertAll(FishingMoves, _ => new AssetHolder<ClipWithHierarchyVisible>());
    readonly AssetHolder<HumanCommonAnimationInfo> humanCommonAnimationInfo = new();
    readonly List<AssetHolder<ClipWithHierarchyVisible>> commonClips = [];

    /// <summary>Null until it is loaded, as the others.</summary>
    public SceneObject? UserHumanTemplate => userHumanTemplate.Asset;

    public SceneObject? ShadowTemplate => shadowTemplate.Asset;

    /// <summary>Loads all side by side. What can't be had is left out.</summary>
    public IEnumerator Load()
    {
        List<AssetBundleLoading> loads =
        [
            userHumanTemplate.Load(AssetPath.Character.Of(HumanTemplateId)),
            shadowTemplate.Load(AssetPath.TemplateAt("character/shadow")),
            fishingRodTemplate.Load(AssetPath.TemplateAt("stage/fishingrod")),
            phoneTemplate.Load(AssetPath.TemplateAt("stage/ombrphone")),
        ];
        for (var i = 0; i < Tools.Length; i++)
            loads.Add(toolTemplates[i].Load(AssetPath.Equip.Weapon.TemplateOf(Tools[i].ModelId)));
        for (var i = 0; i < FishingMoves.Length; i++)
            loads.Add(fishingClips[i].Load(AssetPath.FishingAnimation.Of($"{i + 1:D2}")));

        // The requests above are already under way, so waiting for them one after another takes
        // about as long as the slowest, not the sum.
        yield return LoadCommonMotion();
        foreach (var load in loads)
            yield return load;
    }

    /// <param name="isSelf">Else only the moves that others see.</param>
    public void AttachFishingRod(Human human, bool isSelf)
    {
        var template = fishingRodTemplate.Asset;
        if (template == null)
            return;
        // The human gets a copy; the template stays with its holder for the next one.
        human.AttachFishingRod(EngineObject.Instantiate(template!).Get<FishingRod>()!);
        for (var i = 0; i < (isSelf ? FishingMoves.Length : CommonFishingMoves); i++)
            human.AnimationController.AttachAnimation(FishingMoves[i], fishingClips[i].Asset, true, null);
    }

    public void AttachCollectingTools(Human owner)
    {
        for (var i = 0; i < Tools.Length; i++)
            AttachTool(owner, toolTemplates[i].Asset, Tools[i].Type);
        AttachTool(owner, phoneTemplate.Asset, AttachToolController.ToolType.Phone);
    }

    public void Release()
    {
        userHumanTemplate.Release();
        shadowTemplate.Release();
        fishingRodTemplate.Release();
        phoneTemplate.Release();
        Array.ForEach(toolTemplates, tool => tool.Release());
        Array.ForEach(fishingClips, clip => clip.Release());
        humanCommonAnimationInfo.Release();
        commonClips.ForEach(clip => clip.Release());
    }

    static void AttachTool(Human owner, SceneObject? template, AttachToolController.ToolType type)
    {
        // A tool whose template didn't load is skipped, and the others are still attached.
        if (template != null)
            owner.AttachToolController.AttachTools(EngineObject.Instantiate(template), type, owner.SearchTransform("Weapon_R"));
    }

    /// <summary>Moves that don't differ by weapon or by manner.</summary>
    IEnumerator LoadCommonMotion()
    {
        var file = HumanBase.GetCommonAnimeInfoFileName(HumanTemplateId);
        // The id is padded to eight digits, so 1 gives "00000001".
        yield return humanCommonAnimationInfo.Load(AssetPath.CommonAnimationInfo.Of($"{HumanTemplateId:D8}", file));
        var info = humanCommonAnimationInfo.Asset;
        // Without this list no common clip is requested, yet Load goes on to wait for the rest.
        if (info == null)
            yield break;
        foreach (var pair in info.Pairs)
        {
            if (pair.IsDependentWeaponType || pair.ClipName is "Sit" or "StandUp")
                continue;
            var clip = new AssetHolder<ClipWithHierarchyVisible>();
            // Only started, not waited for, so that the clips load together. The loop at the end
            // polls until each has stopped loading; it doesn't ask whether the clip arrived.
            clip.Load(pair.CommonClipOf(HumanTemplateId));
            commonClips.Add(clip);
        }

        foreach (var clip in commonClips)
            while (clip.IsLoading)
                yield return null;
    }
}
