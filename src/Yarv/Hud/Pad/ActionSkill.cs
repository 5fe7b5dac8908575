using Dravik;
using Engine;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>The special skill of one of the player's characters, as the ring around the finger offers it.</summary>
/// <param name="owner">Has a special skill.</param>
/// <param name="iconAsset">Its picture, which goes with it.</param>
public sealed class ActionSkill(Human owner, AssetRef<Sprite> iconAsset)
{
    readonly MasterSkill masterSkill = owner.GetSkillModel(owner.GetSpecialSkillId())!;

    /// <summary>What it costs now.</summary>
    public int UseSp { get; private set; }

    public Sprite Icon => iconAsset.Asset;

    bool IsValidOwner => owner != null && owner.Object.Active && !owner.IsDead();

    /// <returns>Whether the skill has begun.</returns>
    public bool OnSelect()
    {
        if (!IsValidOwner)
            return false;
        if (LocalPlayer.User() is { } user)
            user.ResetReservedSelectChangeCharacter();
        return owner.PlaySpecialSkill();
    }

    public ActionUsableType CheckUsable() => IsValidOwner ? owner.CheckUsableSpecialSkill() : ActionUsableType.Null;

    /// <summary>What has a hold on the owner may have changed the price.</summary>
    public void UpdateSp() => UseSp = owner.EnchantController?.ModifyUseSp(masterSkill) ?? masterSkill.Sp;

    public void Cleanup() => iconAsset.Release();
}
