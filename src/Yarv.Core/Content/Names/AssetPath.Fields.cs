/*
 * Gives the names of content tied to fields and stages: maps, navigation, events, talk, effects,
 * cameras and sound. Content known by one or two numbers is mostly described by static AssetKind
 * and PairAssetKind values, built from a folder, a name pattern and sometimes an extension. Where
 * a name comes from text or needs a choice, nested classes build it with methods, and most join
 * bundle name and asset name in an AssetAddress. Sound banks differ: they get one path with its
 * extension and no bundle and asset pair. Nothing here loads content or changes after
 * initialization.
 */
using System;

namespace Yarv;

/// <remarks>Fields and stages, what happens on them, and how it sounds.</remarks>
public static partial class AssetPath
{
    /// <summary>
    /// In these patterns {0:D8} pads the number with zeros to at least eight digits, so 12 becomes
    /// "stage_00000012".
    /// </summary>
    public static readonly AssetKind FieldStageData = new("stage/field/", "stage_{0:D8}", ".prefab");

    /// <summary>By field and placement.</summary>
    public static readonly PairAssetKind NewFieldObjectData = new("fieldobjectdata/", "fieldobjectdata_{0:D8}_{1:D8}", ".asset");

    /// <summary>
    /// Covers maps by number; the pieces of a map are addressed by location and text through
    /// MapChip.
    /// </summary>
    public static readonly AssetKind MapData = new("map/", "map_{0:D8}", ".asset");

    /// <summary>Where quests can lead in a province.</summary>
    public static readonly AssetKind NaviData = new("fieldnavi/", "navi_01{0:D8}", ".asset");

    /// <summary>By map group.</summary>
    public static readonly AssetKind DungeonNaviData = new("fieldnavi/", "navi_02{0:D8}", ".asset");

    /// <summary>The sign of a province in its sky.</summary>
    public static readonly AssetKind BGSymbol = new("bgsymbol/", "bgsym_{0:D4}");

    /// <summary>
    /// This kind and several below use the bare padded number as the name, so only the folder tells
    /// their content apart.
    /// </summary>
    public static readonly AssetKind ProvinceMiniMapData = new("provinceminimapdata/", "{0:D8}", ".asset");
    public static readonly AssetKind AreaFastTravelData = new("areafasttraveldata/", "{0:D8}", ".asset");
    public static readonly AssetKind PlacementObjectState = new("stage/placementobject/state/", "{0:D8}", ".asset");
    public static readonly AssetKind EventData = new("event/", "{0:D8}", ".asset");
    public static readonly AssetKind StoryTalk = new("talk/", "talk_{0:D8}", ".txt");
    public static readonly AssetKind ChatTalk = new("talk/chattalk/", "chattalk_{0:D8}", ".txt");
    public static readonly AssetKind ActionObjectTable = new("action/", "{0:D8}", ".asset");
    public static readonly AssetKind AI = new("ai/", "{0:D8}", ".asset");
    public static readonly AssetKind Bullet = new("bullet/", "{0:D8}", ".prefab");

    public static class FieldData
    {
        /// <summary>
        /// Shares the pattern "field_{0:D8}" with ExploreMap and with GetFileName below; the
        /// folders keep the three apart.
        /// </summary>
        public static readonly AssetKind MiniMap = new("fieldminimap/", "field_{0:D8}", ".png");
        public static readonly AssetKind ExploreMap = new("exploremap/", "field_{0:D8}");

        /// <summary>By location and backdrop.</summary>
        public static readonly PairAssetKind BackGround = new("bg/", "bg_{0:D4}{1:D2}", ".prefab");

        public static readonly AssetKind LocationImage = new("fieldimage/", "{0:D8}", ".png");

        /// <summary>
        /// The number overloads go through this name and then the text overloads, so both routes to
        /// a field share one folder and one extension: 12 gives "field/field_00000012" and
        /// "field_00000012.asset".
        /// </summary>
        public static string GetFileName(int id) => $"field_{id:D8}";

        public static string GetAssetBundleName(int id) => GetAssetBundleName(GetFileName(id));

        /// <summary>
        /// Uses the text as given, while the asset name is put through Lower; the case of fileName
        /// therefore matters here.
        /// </summary>
        public static string GetAssetBundleName(string fileName) => "field/" + fileName;

        public static string GetAssetName(int id) => GetAssetName(GetFileName(id));

        public static AssetAddress Of(int id) => new(GetAssetBundleName(id), GetAssetName(id));

        public static string GetAssetName(string fileName) => Lower(fileName) + ".asset";

        public static AssetAddress Of(string fileName) => new(GetAssetBundleName(fileName), GetAssetName(fileName));
    }

    public static class MapChip
    {
        /// <summary>
        /// Depends on the location alone, so the chips of one location share a bundle: location 12
        /// gives "mapchip/data/0012", and the chip only picks the asset inside it.
        /// </summary>
        public static string GetAssetBundleName(int locationId) => $"mapchip/data/{locationId:D4}";

        public static string GetAssetName(string chip) => $"chip_{chip}.asset";

        public static AssetAddress Of(int locationId, string chip) => new(GetAssetBundleName(locationId), GetAssetName(chip));
    }

    public static class StageEvent
    {
        /// <summary>
        /// Both names here use the whole of fileName, without the Stem step that action tables and
        /// cameras have.
        /// </summary>
        public static string GetAssetBundleName(string fileName) => "stage/event/" + Lower(fileName);

        public static string GetAssetName(string fileName) => Lower(fileName) + ".prefab";
    }

    /// <summary>Effects over the whole screen.</summary>
    public static class Environment
    {
        /// <summary>
        /// Only the bundle name is built here; Of hands it to TemplateAt, which supplies the
        /// address.
        /// </summary>
        public static string GetAssetBundleName(string fileName) => "environment/screen/" + Lower(fileName);

        public static AssetAddress Of(string fileName) => TemplateAt(GetAssetBundleName(fileName));
    }

    public static class ActionHDObjectTable
    {
        /// <summary>
        /// Keeps the whole of fileName, whereas the asset name is cut by Stem first.
        /// </summary>
        public static string GetAssetBundleName(string fileName) => "action/" + Lower(fileName);

        public static string GetAssetName(string fileName) => Lower(Stem(fileName)) + ".asset";

        public static AssetAddress Of(string fileName) => new(GetAssetBundleName(fileName), GetAssetName(fileName));
    }

    public static class Effect
    {
        /// <summary>
        /// Effects can be named by number or by text in the same folder; number 12 gives
        /// "effect/00000012" and the asset "00000012.prefab".
        /// </summary>
        public static string GetAssetBundleName(int id) => $"effect/{id:D8}";

        public static string GetAssetBundleName(string fileName) => "effect/" + Lower(fileName);

        public static string GetAssetName(int id) => $"{id:D8}.prefab";

        public static AssetAddress Of(int id) => new(GetAssetBundleName(id), GetAssetName(id));

        /// <summary>
        /// Keeps the case of fileName, although the bundle name is put through Lower.
        /// </summary>
        public static string GetAssetName(string fileName) => fileName + ".prefab";

        public static AssetAddress Of(string fileName) => new(GetAssetBundleName(fileName), GetAssetName(fileName));
    }

    public static class Camera
    {
        public static string GetAssetBundleName(string fileName) => "camera/" + Lower(fileName);

        /// <summary>
        /// Stem is applied before the extension is added, so the ".prefab" here is not affected by
        /// it.
        /// </summary>
        public static string GetAssetName(string fileName) => Lower(Stem(fileName)) + ".prefab";

        public static AssetAddress Of(string fileName) => new(GetAssetBundleName(fileName), GetAssetName(fileName));
    }

    public static class Sound
    {
        const string CueSheetExtension = ".bank";

        /// <summary>
        /// Returns the member name as written in the enum; the lowering happens later, in
        /// GetCueSheetFileName. The check matters because ToString on an undefined value gives its
        /// number, which would otherwise become a folder name.
        /// </summary>
        public static string GetDirectoryNameLow(SoundType soundType) =>
            Enum.IsDefined(soundType) ? soundType.ToString() : throw new InvalidOperationException("invalid type");

        /// <summary>Sound effects and jingles have one sheet each, whatever the name.</summary>
        public static string GetCueSheetFileName(SoundType soundType, string fileName) => Lower(soundType switch
        {
            SoundType.SE or SoundType.Jingle => $"sound/{soundType}/{soundType}",
            SoundType.PlacementSE => $"sound/environmentsound/{fileName}/{fileName}",
            SoundType.Environment => $"sound/environmentsound/{fileName}",
            _ => $"sound/{GetDirectoryNameLow(soundType)}/{fileName}",
        }) + CueSheetExtension;

        /// <summary>
        /// There is one voice list for the whole game, so its names are fixed and take no
        /// arguments.
        /// </summary>
        public static string GetVoiceDataListAssetBundleName() => "sound/voicedatalist";

        public static string GetVoiceDataListAssetName() => "voicedatalist.asset";

        public static AssetAddress VoiceDataList => new(GetVoiceDataListAssetBundleName(), GetVoiceDataListAssetName());
    }

    public static class EnvironmentLoadSoundList
    {
        public static string GetAssetBundleName() => "sound/environmentsoundlist";

        public static string GetAssetName() => "environmentsoundlist.asset";

        /// <summary>
        /// Builds a new address from the two fixed names on each read.
        /// </summary>
        public static AssetAddress Address => new(GetAssetBundleName(), GetAssetName());
    }
}
