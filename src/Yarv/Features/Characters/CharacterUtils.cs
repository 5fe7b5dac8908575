using Dravik;
using Engine;
using Yarv.Network;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>What screens show of a character without having it before them.</summary>
public static class CharacterUtils
{
    /// <summary>The sign of a character's strength. Each call loads it into an image and returns its number, for the next call.</summary>
    public static class RankIcon
    {
        const int LowestIcon = 1;

        public static int LoadAsync(AssetHolder<Sprite> holder, Image? iconImage, Character chara, int prevRankIconId)
        {
            var status = new Status(false);
            if (chara.DataSet.UserCharacter is { } model)
                Status.GetDisplayStatus(model, out status);
            return LoadAsync(holder, iconImage, status, prevRankIconId);
        }

        public static int LoadAsync(AssetHolder<Sprite> holder, Image? iconImage, Status status, int prevRankIconId)
        {
            var strength = status.BaseParams.GetValue(BaseParamType.Atk) + 2 * status.GetTotalAtkElement();
            var icon = MasterDataManager.I.MasterCharacterRanks.Get(strength)?.IconId ?? LowestIcon;
            return LoadAsyncIconId(holder, iconImage, icon, prevRankIconId);
        }

        public static int LoadAsyncIconId(AssetHolder<Sprite> holder, Image? iconImage, int rankIconId, int prevRankIconId)
        {
            if (iconImage == null)
                return rankIconId;
            if (rankIconId > 0 && rankIconId == prevRankIconId)
            {
                iconImage!.Enabled = true;
                return rankIconId;
            }

            iconImage!.Enabled = false;
            holder.Release();
            holder.Load(AssetPath.RankIcon.GetAssetBundleName(rankIconId), AssetPath.RankIcon.GetAssetName(rankIconId), sprite =>
            {
                if (iconImage == null)
                    return;
                iconImage!.Sprite = sprite;
                iconImage.Enabled = true;
            });
            return rankIconId;
        }
    }
}
