/*
 * Builds the address of a clip from the slot, body model, weapon, talk flag and the character's
 * waiting manner. An address has two halves, bundle and file, made by separate methods that each
 * choose their own cases, so a case changed in one must be matched in the other. ClipOf joins the
 * halves for a slot in general, IdleClipOf for the stance, and CommonClipOf for what depends on
 * the body alone. Bundle names have weapon and clip in lower case, file names keep their case.
 */
using Engine;
using Yarv.WebAPI.Model;

namespace Yarv;

public sealed partial class HumanCommonAnimationInfo
{
    /// <summary>A slot of the shared states, and the name of the clip that goes into it. The clip's file depends on the character.</summary>
    public sealed class AnimationPair
    {
        /// <summary>Body model whose people all move alike, but for how they wait.</summary>
        const int CommonTemplateId = 1;

        /// <summary>Number of the first way to hold one.</summary>
        const int LargeSwordWaits = 9000;

        /// <summary>
        /// Compared exactly, case included, both when a slot is looked up and when the names below
        /// are chosen.
        /// </summary>
        [Stored] public string ReplaceTargetClipName = "";
        [Stored] public string ClipName = "";
        [Stored] public bool IsDependentWeaponType;

        public AssetAddress ClipOf(WeaponType weaponType, bool isTalk, CharacterDataSet data) =>
            Clip(GetBundleName(weaponType, isTalk, data), GetFileName(weaponType, isTalk, data));

        /// <inheritdoc cref="GetBundleName(WeaponType, bool, CharacterDataSet, int)"/>
        public AssetAddress ClipOf(WeaponType weaponType, bool isTalk, CharacterDataSet data, int equipmentMotion) =>
            Clip(GetBundleName(weaponType, isTalk, data, equipmentMotion), GetFileName(weaponType, isTalk, data, equipmentMotion));

        /// <inheritdoc cref="GetIdleBundleName"/>
        public AssetAddress IdleClipOf(WeaponType weaponType, CharacterDataSet data) =>
            Clip(GetIdleBundleName(weaponType, data), GetIdleFileName(weaponType, data));

        /// <summary>The same for everybody with that body.</summary>
        public AssetAddress CommonClipOf(int templateId) => Clip(GetBundleNameCommon(templateId), GetFileNameCommon(templateId));

        public string GetBundleName(WeaponType weaponType, bool isTalk, CharacterDataSet data)
        {
            // Tested first, so a stance ignores the talk flag and IsDependentWeaponType. Its clip
            // is called "wait" in the names, and GetFileName makes the same test.
            if (ClipName == "Stance")
                return GetIdleBundleName(weaponType, data);
            var bone = Bone(data.TemplateId, isTalk);
            var clip = ClipName.ToLowerInvariant();
            // Slot "Idle" with clip "Wait", template 1, LargeSword and WaitMotionId 12 gives
            // animation/00000001/weapon/largesword/personality/00000001@largesword@wait@0012. A
            // slot other than "Idle" with the same body gives
            // animation/00000001/weapon/largesword/packing, where clips of that weapon lie
            // together.
            if (IsDependentWeaponType)
                return UsePersonality(data)
                    ? Personality(bone, weaponType, clip, data.WaitMotionId)
                    : $"animation/{bone}/weapon/{Lower(weaponType)}/packing";
            // In talk the clip's name is part of the bundle's, and only "Idle" also differs by
            // manner.
            if (isTalk)
                return $"animation/{bone}/{bone}@{clip}" + (ReplaceTargetClipName == "Idle" ? Wait(data) : "");
            // "Charge" has a bundle for each manner. "Sit" and "StandUp" stay in the body's common
            // bundle, where only the file name tells the manners apart.
            return ReplaceTargetClipName == "Charge" ? $"animation/{bone}/charge/{bone}@{clip}{Wait(data)}" : GetBundleNameCommon(data.TemplateId);
        }

        public string GetFileName(WeaponType weaponType, bool isTalk, CharacterDataSet data)
        {
            if (ClipName == "Stance")
                return GetIdleFileName(weaponType, data);
            var bone = Bone(data.TemplateId, isTalk);
            if (IsDependentWeaponType)
                return $"{bone}@{weaponType}@{ClipName}" + (UsePersonality(data) ? Wait(data) : "");
            var differs = isTalk ? ReplaceTargetClipName == "Idle" : ReplaceTargetClipName is "Charge" or "Sit" or "StandUp";
            return $"{bone}@{ClipName}" + (differs ? Wait(data) : "");
        }

        /// <param name="equipmentMotion">Large swords are held in several ways.</param>
        public string GetBundleName(WeaponType weaponType, bool isTalk, CharacterDataSet data, int equipmentMotion) =>
            weaponType == WeaponType.LargeSword
                ? Personality(Bone(CommonTemplateId, false), weaponType, "wait", LargeSwordWaits + equipmentMotion)
                : GetBundleName(weaponType, isTalk, data);

        /// <inheritdoc cref="GetBundleName(WeaponType, bool, CharacterDataSet, int)"/>
        public string GetFileName(WeaponType weaponType, bool isTalk, CharacterDataSet data, int equipmentMotion) =>
            weaponType == WeaponType.LargeSword
                ? $"{Bone(CommonTemplateId, false)}@{weaponType}@wait@{LargeSwordWaits + equipmentMotion}"
                : GetFileName(weaponType, isTalk, data);

        /// <summary>How the character waits with the weapon in hand.</summary>
        public string GetIdleBundleName(WeaponType weaponType, CharacterDataSet data) =>
            Personality(Bone(data.TemplateId, false), weaponType, "wait", data.WaitMotionId);

        public string GetIdleFileName(WeaponType weaponType, CharacterDataSet data) =>
            $"{Bone(data.TemplateId, false)}@{weaponType}@wait{Wait(data)}";

        public string GetBundleNameCommon(int templateId) => $"animation/{Bone(templateId, false)}/packing";

        public string GetFileNameCommon(int templateId) => $"{Bone(templateId, false)}@{ClipName}";

        static AssetAddress Clip(string bundle, string file) => new(bundle, AssetPath.AnimationClip.GetAssetName(file));

        static string Personality(string bone, WeaponType weaponType, string clip, int waitMotionId) =>
            $"animation/{bone}/weapon/{Lower(weaponType)}/personality/{bone}@{Lower(weaponType)}@{clip}@{waitMotionId:D4}";

        /// <summary>
        /// Template 1 gives 00000001, or 00000001_talk in talk.
        /// </summary>
        static string Bone(int templateId, bool isTalk) => $"{templateId:D8}{(isTalk ? "_talk" : "")}";

        static string Wait(CharacterDataSet data) => $"@{data.WaitMotionId:D4}";

        static string Lower(WeaponType weaponType) => weaponType.ToString().ToLowerInvariant();

        /// <summary>
        /// Both halves of the address ask this, so that they agree. Template 1 has clips by manner
        /// only for "Idle", other bodies for each slot that depends on the weapon.
        /// </summary>
        bool UsePersonality(CharacterDataSet data) => ReplaceTargetClipName == "Idle" || data.TemplateId != CommonTemplateId;
    }
}
