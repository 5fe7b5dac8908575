/*
 * Shows what a quest asks for. SetUpIcon for a TargetParam picks the set-up by target type:
 * enemies and NPCs get a face through BeginFace, items go to the set-up by id, and the rest get a
 * fixed picture and name through SetUpThing or SetUpSign. Each of these reaches ShowPicture, which
 * drops pictures that come too late. molecule is handed through the set-ups but never shown;
 * denominator is the number on the badge.
 */
using System;
using Dravik;
using Yarv.WebAPI.Model;
using TextureCallback = System.Action<Dravik.AssetRef<Engine.Texture>?>;

namespace Yarv;

// What a quest asks for: somebody's face, an item, or a sign.
public sealed partial class IconButton
{
    const int CapsuleIcon = 40001301;
    const float FaceSize = 1;
    /// <summary>
    /// Goes into iconSizeAnyChange for enemies and NPCs; their pictures are still requested with
    /// FaceSize.
    /// </summary>
    const float TargetFaceSize = 1.1f;
    const float SignSize = 1.2f;

    /// <summary>Targets without a picture leave the icon as it is.</summary>
    public void SetUpIcon(TargetParam targetData, IconButtonMode mode, int molecule, int denominator, Action? onComplete = null)
    {
        // Counted before the switch, since targets that end in the default case never reach Begin,
        // and a late picture of the former target must not appear on them.
        setUps++;
        itemDataId = targetData.TargetValue;
        // Set back to null for all other types, so that an icon used again doesn't keep the size
        // of a face.
        iconSizeAnyChange = targetData.TargetType is TargetType.Enemy or TargetType.TalkNpc ? TargetFaceSize : null;
        switch (targetData.TargetType)
        {
            // If the row is missing the guard fails and the default case takes over, here as for
            // the NPC below.
            case TargetType.Enemy when Masters.MasterEnemys.Get(itemDataId) is { } enemy:
                SetUpIcon(enemy, mode, molecule, denominator, onComplete);
                break;
            case TargetType.TalkNpc when Masters.MasterNpcs.Get(itemDataId) is { } npc:
                SetUpIcon(npc, mode, molecule, denominator, onComplete);
                break;
            // Category and sub-category are derived from the id, as the target carries only a
            // value. The quality frame is set here because the recipe path, unlike BeginItem,
            // doesn't set it.
            case TargetType.OwnItem or TargetType.CollectItem or TargetType.DeliverItem or TargetType.EquippedTalkNpc
                or TargetType.CraftRecipe:
                SetUpQualityFrame(ItemRules.GetItemQualityGrade(itemDataId));
                SetUpIcon(
                    itemDataId, ItemRules.GetItemCategory(itemDataId), ItemRules.GetItemSubCategory(itemDataId), mode, molecule,
                    denominator, onComplete);
                break;
            // The target value isn't passed on: all capsules asked for look alike, whichever is
            // meant.
            case TargetType.GetCore or TargetType.ReleaseCore:
                SetUpCoreIcon(mode, molecule, denominator, onComplete);
                break;
            case TargetType.GetEther:
                SetUpEtherIcon(mode, molecule, denominator, onComplete);
                break;
            // These four share one picture and one name, so the icon alone doesn't tell them
            // apart.
            case TargetType.Gimmick or TargetType.ClearDungeon or TargetType.ClearDungeonGroup or TargetType.ClearWaveEvent:
                SetUpQuestTargetIcon(mode, molecule, denominator, onComplete);
                break;
            case TargetType.ClearMultiDungeon or TargetType.ClearMultiDungeonGroup:
                SetUpMultiDungeonIcon(mode, molecule, denominator, onComplete);
                break;
            case TargetType.AllEnemy:
                SetUpAllEnemyIcon(mode, molecule, denominator, onComplete);
                break;
            case TargetType.AllCollectItem:
                SetUpAllCollectionIcon(mode, molecule, denominator, onComplete);
                break;
            case TargetType.AllCraft:
                SetUpAllCraftIcon(mode, molecule, denominator, onComplete);
                break;
            case TargetType.GetRushPointTotal:
                SetUpGetRushPointTotalIcon(mode, molecule, denominator, onComplete);
                break;
            // Also reached by enemies and NPCs without a row. Only the callback runs, so that a
            // caller waiting for it can go on.
            default:
                onComplete?.Invoke();
                break;
        }
    }

    public void SetUpIcon(MasterEnemy data, IconButtonMode mode, int molecule, int denominator, Action? onComplete = null)
    {
        // The number shown is how many are to be beaten or met; 0 hides the badge.
        BeginFace(data.Name, mode, molecule, denominator);
        ShowPicture(arrived => IconManager.LoadIconCharacter(data.BaseCharaId, arrived), FaceSize, onComplete);
    }

    public void SetUpIcon(MasterBaseCharacter data, IconButtonMode mode, int molecule, int denominator, Action? onComplete = null)
    {
        // Hands over the whole row, while the enemy above only knows the id of its base character.
        BeginFace(data.Name, mode, molecule, denominator);
        ShowPicture(arrived => IconManager.LoadIconCharacter(data, arrived), FaceSize, onComplete);
    }

    /// <summary>There is only one of each, so no number is shown.</summary>
    public void SetUpIcon(MasterNpc data, IconButtonMode mode, int molecule, int denominator, Action? onComplete = null)
    {
        // Zeros hide the badge, whatever the caller passes as molecule and denominator.
        BeginFace(data.Name, mode, 0, 0);
        ActivateYarvButton(false);
        // Without a base character the frame and name are already in place; only the picture is
        // left out.
        if (Masters.MasterDataBaseCharas.Get(data.BaseCharacterId) is { } character)
            ShowPicture(arrived => IconManager.LoadIconCharacter(character, arrived), FaceSize, onComplete);
        else
            onComplete?.Invoke();
    }

    public void SetUpCoreIcon(IconButtonMode mode, int molecule, int denominator, Action? onComplete = null) =>
        SetUpThing("カプセル", arrived => IconManager.LoadThumbnail(CapsuleIcon, arrived), mode, denominator, onComplete);

    /// <summary>
    /// The name comes from the message table, unlike the fixed names of the other things and signs.
    /// </summary>
    public void SetUpEtherIcon(IconButtonMode mode, int molecule, int denominator, Action? onComplete = null) =>
        SetUpThing(
            MessageManager.I.Get(MessageKey.STAR_ENERGY), IconManager.LoadQuestTargetEtherIcon, mode, denominator, onComplete);

    public void SetUpQuestTargetIcon(IconButtonMode mode, int molecule, int denominator, Action? onComplete = null) =>
        SetUpThing("ターゲット", IconManager.LoadQuestTargetObjectIcon, mode, denominator, onComplete);

    public void SetUpMultiDungeonIcon(IconButtonMode mode, int molecule, int denominator, Action? onComplete = null) =>
        SetUpSign("協力バトル", IconManager.LoadMultiDungeonIcon, mode, denominator, onComplete);

    public void SetUpAllEnemyIcon(IconButtonMode mode, int molecule, int denominator, Action? onComplete = null) =>
        SetUpSign("敵の討伐", IconManager.LoadAllEnemyIcon, mode, denominator, onComplete);

    public void SetUpAllCollectionIcon(IconButtonMode mode, int molecule, int denominator, Action? onComplete = null) =>
        SetUpSign("採集", IconManager.LoadAllCollectionIcon, mode, denominator, onComplete);

    public void SetUpAllCraftIcon(IconButtonMode mode, int molecule, int denominator, Action? onComplete = null) =>
        SetUpSign("クラフト", IconManager.LoadAllCraftIcon, mode, denominator, onComplete);

    /// <summary>
    /// Uses the same picture as the sign for all enemies; only the name differs.
    /// </summary>
    public void SetUpGetRushPointTotalIcon(IconButtonMode mode, int molecule, int denominator, Action? onComplete = null) =>
        SetUpSign("ポイント獲得", IconManager.LoadAllEnemyIcon, mode, denominator, onComplete);

    /// <summary>
    /// The face's counterpart to BeginItem, with a character frame and without quality grade. It
    /// doesn't set itemDataId, so callers that need it set it before.
    /// </summary>
    void BeginFace(string name, IconButtonMode mode, int molecule, int denominator)
    {
        Begin(mode);
        SetUpCharaFlame();
        SetName(name);
        SetIconMleculeAndDenominator(molecule, denominator);
    }

    /// <summary>
    /// Common path for pictures that don't depend on a row. load is called once by ShowPicture,
    /// with a callback that checks whether the icon still wants the result. Things keep the default
    /// size, signs pass their own.
    /// </summary>
    void SetUpThing(
        string name, Func<TextureCallback, AssetBundleLoading?> load, IconButtonMode mode, int denominator, Action? onComplete,
        float size = ItemSize)
    {
        Begin(mode);
        SetUpItemFlame(mode);
        SetName(name);
        SetIconMleculeAndDenominator(0, denominator);
        // Otherwise a sprite from an earlier set-up could stay visible together with the texture.
        HideSprite();
        ShowPicture(load, size, onComplete);
    }

    /// <summary>Signs are sheets themselves and need none below.</summary>
    void SetUpSign(string name, Func<TextureCallback, AssetBundleLoading?> load, IconButtonMode mode, int denominator, Action? onComplete)
    {
        SetUpThing(name, load, mode, denominator, onComplete, SignSize);
        // Comes after SetUpThing, because SetUpItemFlame in there sets up the frames anew for the
        // mode.
        Enable(SquareFrame, false);
    }
}
