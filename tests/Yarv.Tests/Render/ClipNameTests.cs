/*
 * Checks the bundle and file names that an AnimationPair gives for a character. The template
 * number is written with eight digits, followed by the talk suffix or the weapon where they apply.
 * Bundle names are in lower case, while file names keep that of the clip.
 */
using Yarv;
using Yarv.WebAPI.Model;
using AnimationPair = Yarv.HumanCommonAnimationInfo.AnimationPair;

/// <summary>Content is packed under these names.</summary>
public sealed class ClipNameTests
{
    [Theory]
    [InlineData(1, false, "Attack01", "Attack01", false, "animation/00000001/packing", "00000001@Attack01")]
    [InlineData(12, true, "Idle", "Talk01", false, "animation/00000012_talk/00000012_talk@talk01@0007", "00000012_talk@Talk01@0007")]
    [InlineData(1, false, "Charge", "Charge", false, "animation/00000001/charge/00000001@charge@0007", "00000001@Charge@0007")]
    [InlineData(1, false, "Sit", "Sit", false, "animation/00000001/packing", "00000001@Sit@0007")]
    [InlineData(1, false, "Run", "Run", true, "animation/00000001/weapon/sword/packing", "00000001@Sword@Run")]
    [InlineData(2, false, "Run", "Run", true,
        "animation/00000002/weapon/sword/personality/00000002@sword@run@0007", "00000002@Sword@Run@0007")]
    [InlineData(1, false, "Idle", "Stance", true,
        "animation/00000001/weapon/sword/personality/00000001@sword@wait@0007", "00000001@Sword@wait@0007")]
    public void A_clip_is_found_by_body_weapon_and_manner(
        int template, bool isTalk, string slot, string clip, bool byWeapon, string bundle, string file)
    {
        var pair = new AnimationPair { ReplaceTargetClipName = slot, ClipName = clip, IsDependentWeaponType = byWeapon };
        var data = new CharacterDataSet { TemplateId = template, WaitMotionId = 7 };
        Assert.Equal((bundle, file), (pair.GetBundleName(WeaponType.Sword, isTalk, data), pair.GetFileName(WeaponType.Sword, isTalk, data)));
    }
}
