/*
 * Dresses an IconButton as the target of a quest. SetUpIcon for a TargetParam chooses by the
 * target's type and hands on to a set-up for a face, to the item set-ups, or to one of the fixed
 * pictures. Faces start with BeginFace and keep both numbers; fixed pictures go through
 * SetUpThing, which shows only the denominator, and signs add SetUpSign on top. All of them end in
 * ShowPicture with the caller's callback, and targets without a row or a known type call back
 * directly.
 */
using System;
using System.Linq;
using Dravik;
using Yarv.Network;
using Yarv.WebAPI.Model;
using TextureCallback = System.Action<Dravik.AssetRef<Engine.Texture>?>;

namespace Yarv;

/// <summary>Icons of what a quest asks for: somebody's face, an item, or a sign.</summary>
public static class TargetSetUps
{
    const int CapsuleIcon = 40001301;
    const float FaceSize = 1;
    /// <summary>
    /// Goes to IconSizeAnyChange for enemies and people of a quest, whereas FaceSize is the size
    /// given to ShowPicture.
    /// </summary>
    const float TargetFaceSize = 1.1f;
    const float SignSize = 1.2f;

    static MasterDataManager Masters => MasterDataManager.I;

    extension(IconButton icon)
    {
        /// <summary>Targets without a picture leave the icon empty.</summary>
        public void SetUpIcon(TargetParam targetData, IconButtonMode mode, int molecule, int denominator, Action? onComplete = null)
        {
            var value = targetData.TargetValue;
            icon.Begin();
            icon.ItemDataId = value;
            // Written for each target, also as null, so that an icon that showed a face before
            // doesn't keep 1.1 for an item.
            icon.IconSizeAnyChange = targetData.TargetType is TargetType.Enemy or TargetType.TalkNpc ? TargetFaceSize : null;
            switch (targetData.TargetType)
            {
                // An enemy without a row fails the guard and ends in the default, which leaves the
                // icon empty and calls back.
                case TargetType.Enemy when Masters.MasterEnemys.Get(value) is { } enemy:
                    icon.SetUpIcon(enemy, mode, molecule, denominator, onComplete);
                    break;
                case TargetType.TalkNpc when Masters.MasterNpcs.Get(value) is { } npc:
                    icon.SetUpIcon(npc, mode, molecule, denominator, onComplete);
                    break;
                // For these types the value is an id that ItemRules can sort, so category and sub
                // category are worked out from it and the set-up by id does the rest.
                case TargetType.OwnItem or TargetType.CollectItem or TargetType.DeliverItem or TargetType.EquippedTalkNpc
                    or TargetType.CraftRecipe:
                    icon.SetUpIcon(
                        value, ItemRules.GetItemCategory(value), ItemRules.GetItemSubCategory(value), mode, molecule, denominator, onComplete);
                    break;
                // The value plays no part in the picture: these targets all get the same capsule.
                case TargetType.GetCore or TargetType.ReleaseCore:
                    icon.SetUpCoreIcon(mode, molecule, denominator, onComplete);
                    break;
                case TargetType.GetEther:
                    icon.SetUpEtherIcon(mode, molecule, denominator, onComplete);
                    break;
                case TargetType.Gimmick or TargetType.ClearDungeon or TargetType.ClearDungeonGroup or TargetType.ClearWaveEvent:
                    icon.SetUpQuestTargetIcon(mode, molecule, denominator, onComplete);
                    // Has to follow the set-up, which has just written the general name. Null
                    // keeps that name. For a group of dungeons the name is that of the first zone
                    // whose GroupId contains the value, and null if no zone does.
                    if (GetPlaceName(targetData) is { } place)
                        icon.SetName(place);
                    break;
                case TargetType.ClearMultiDungeon or TargetType.ClearMultiDungeonGroup:
                    icon.SetUpMultiDungeonIcon(mode, molecule, denominator, onComplete);
                    break;
                case TargetType.AllEnemy:
                    icon.SetUpAllEnemyIcon(mode, molecule, denominator, onComplete);
                    break;
                case TargetType.AllCollectItem:
                    icon.SetUpAllCollectionIcon(mode, molecule, denominator, onComplete);
                    break;
                case TargetType.AllCraft:
                    icon.SetUpAllCraftIcon(mode, molecule, denominator, onComplete);
                    break;
                case TargetType.GetRushPointTotal:
                    icon.SetUpGetRushPointTotalIcon(mode, molecule, denominator, onComplete);
                    break;
                default:
                    // Reached by types not listed and by enemies or people without a row; the
                    // callback still runs, so that nobody waits forever.
                    onComplete?.Invoke();
                    break;
            }
        }

        // The portrait is found by the id of the enemy's base character, while the name is the
        // enemy's own. Both numbers are kept: 3 and 10 reach the icon as 3 and 10.
        public void SetUpIcon(MasterEnemy data, IconButtonMode mode, int molecule, int denominator, Action? onComplete = null)
        {
            icon.BeginFace(data.Name, mode, molecule, denominator);
            icon.ShowPicture(arrived => IconManager.LoadIconCharacter(data.BaseCharaId, arrived), FaceSize, onComplete);
        }

        // For callers that have the character's row already; name and portrait both come from it.
        public void SetUpIcon(MasterBaseCharacter data, IconButtonMode mode, int molecule, int denominator, Action? onComplete = null)
        {
            icon.BeginFace(data.Name, mode, molecule, denominator);
            icon.ShowPicture(arrived => IconManager.LoadIconCharacter(data, arrived), FaceSize, onComplete);
        }

        /// <summary>There is only one of each, so no number is shown.</summary>
        public void SetUpIcon(MasterNpc data, IconButtonMode mode, int molecule, int denominator, Action? onComplete = null)
        {
            icon.BeginFace(data.Name, mode, 0, 0);
            // Comes after BeginFace, which sets the mode, so that the icon can't be pressed
            // whatever the mode is.
            icon.ActivateYarvButton(false);
            // The portrait needs a second row, that of the base character. If it is missing, name
            // and frame stay and only the picture is left out.
            if (Masters.MasterDataBaseCharas.Get(data.BaseCharacterId) is { } character)
                icon.ShowPicture(arrived => IconManager.LoadIconCharacter(character, arrived), FaceSize, onComplete);
            else
                onComplete?.Invoke();
        }

        // The lambda binds the fixed id, so that LoadThumbnail fits the shape of loader that
        // SetUpThing expects.
        public void SetUpCoreIcon(IconButtonMode mode, int molecule, int denominator, Action? onComplete = null) =>
            icon.SetUpThing("カプセル", arrived => IconManager.LoadThumbnail(CapsuleIcon, arrived), mode, denominator, onComplete);

        // The name is looked up at each call, unlike the fixed names of the other targets.
        public void SetUpEtherIcon(IconButtonMode mode, int molecule, int denominator, Action? onComplete = null) =>
            icon.SetUpThing(
                MessageManager.I.Get(MessageKey.STAR_ENERGY), IconManager.LoadQuestTargetEtherIcon, mode, denominator, onComplete);

        // Gives a general name only; for places, the set-up for a TargetParam puts a more telling
        // one over it.
        public void SetUpQuestTargetIcon(IconButtonMode mode, int molecule, int denominator, Action? onComplete = null) =>
            icon.SetUpThing("ターゲット", IconManager.LoadQuestTargetObjectIcon, mode, denominator, onComplete);

        public void SetUpMultiDungeonIcon(IconButtonMode mode, int molecule, int denominator, Action? onComplete = null) =>
            icon.SetUpSign("協力バトル", IconManager.LoadMultiDungeonIcon, mode, denominator, onComplete);

        public void SetUpAllEnemyIcon(IconButtonMode mode, int molecule, int denominator, Action? onComplete = null) =>
            icon.SetUpSign("敵の討伐", IconManager.LoadAllEnemyIcon, mode, denominator, onComplete);

        public void SetUpAllCollectionIcon(IconButtonMode mode, int molecule, int denominator, Action? onComplete = null) =>
            icon.SetUpSign("採集", IconManager.LoadAllCollectionIcon, mode, denominator, onComplete);

        public void SetUpAllCraftIcon(IconButtonMode mode, int molecule, int denominator, Action? onComplete = null) =>
            icon.SetUpSign("クラフト", IconManager.LoadAllCraftIcon, mode, denominator, onComplete);

        // Uses the same loader as the sign for all enemies, so only the name tells the two apart,
        // and a change to that loader changes both.
        public void SetUpGetRushPointTotalIcon(IconButtonMode mode, int molecule, int denominator, Action? onComplete = null) =>
            icon.SetUpSign("ポイント獲得", IconManager.LoadAllEnemyIcon, mode, denominator, onComplete);

        // Begins the icon itself instead of through BeginInFrame, because faces get the frame for
        // characters, not the one for items.
        void BeginFace(string name, IconButtonMode mode, int molecule, int denominator)
        {
            icon.Begin();
            icon.SetUpIcon(mode);
            icon.SetUpCharaFlame();
            icon.SetName(name);
            icon.SetIconMleculeAndDenominator(molecule, denominator);
        }

        // Common path of all fixed pictures. The loader is passed on uncalled, so that ShowPicture
        // decides when it runs. Without a size the picture is as large as an item's; signs pass
        // 1.2.
        void SetUpThing(
            string name, Func<TextureCallback, AssetBundleLoading?> load, IconButtonMode mode, int denominator, Action? onComplete,
            float size = IconButton.ItemSize)
        {
            icon.BeginInFrame(mode);
            icon.SetName(name);
            // The molecule is fixed at 0, so progress such as 3 of 10 shows the 10 alone.
            icon.SetIconMleculeAndDenominator(0, denominator);
            icon.HideSprite();
            icon.ShowPicture(load, size, onComplete);
        }

        /// <summary>Signs are sheets themselves and need none below.</summary>
        void SetUpSign(string name, Func<TextureCallback, AssetBundleLoading?> load, IconButtonMode mode, int denominator, Action? onComplete)
        {
            icon.SetUpThing(name, load, mode, denominator, onComplete, SignSize);
            // Only after SetUpThing, which sets up the frame anew.
            icon.HideSheet();
        }
    }

    /// <summary>These have the same picture, and a quest may ask for several of them.</summary>
    static string? GetPlaceName(TargetParam target) => target.TargetType switch
    {
        TargetType.Gimmick => "目的地",
        TargetType.ClearDungeon => "ダンジョン",
        TargetType.ClearDungeonGroup => Masters.MasterZones.Values.FirstOrDefault(zone => zone.GroupId.Contains(target.TargetValue))?.Name,
        _ => null,
    };
}
