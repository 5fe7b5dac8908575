/*
 * Builds the taxi map of a province and replaces it with that of another. SetupMapRoutine gathers
 * places, quest data and open stops, sets up the map, and then adds icons, region labels and quest
 * targets. Whatever Copy makes is listed in onMap, which CleanupMap destroys and empties.
 * ChangeProvince keeps the order: close the curtain, clean up, set up, open the curtain. Quest
 * buttons and clouds outlast the change, and each new map gives the buttons fresh target icons.
 */
using System.Collections;
using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using Dravik;
using Engine;
using Yarv.MMO;
using Yarv.Network;
using Yarv.WebAPI.Model;

namespace Yarv;

// What stands on the map, and the change to another province behind a curtain of clouds.
public sealed partial class PanelSmartPhoneTaxi
{
    /// <summary>Of landmarks that show before they were found.</summary>
    const string KnownIcon = "oasisu_";

    /// <summary>
    /// The curtain draws the display's MaxZ out to this, and opening it brings MaxZ back to UsualZ.
    /// </summary>
    const float FarthestZ = 10;
    const float UsualZ = 7.5f;
    const double CurtainTime = 1.5;

    /// <summary>How closed each cloud of the curtain gets in the end; less is more.</summary>
    static readonly float[] FarVolumes = [1.5f, 1.2f, 0.9f, 1.3f];

    [Stored] public Label ProvinceName;

    /// <summary>Each is copied for the places of its kind.</summary>
    [Stored] public TaxiIconOasis OasisIcon;

    [Stored] public TaxiIconLandmark LandmarkIcon;
    [Stored] public TaxiIconDungeon DungeonIcon;
    [Stored] public TaxiIconBase PlayerIcon;

    /// <summary>Marks where a quest goes on.</summary>
    [Stored] public TaxiIconBase TargetIcon;

    [Stored] public TaxiMapRegionLabelUI RegionLabel;

    /// <summary>Fades all that floats over the map.</summary>
    [Stored] public AlphaGroup IconCanvas;

    [Stored] public TaxiAreaSelectDialog AreaChangeDialog;
    [Stored] public TaxiAreaChangeCloud AreaChangeCloudObject;
    [Stored] public TaxiQuestNaviButton QuestNaviButton;
    [Stored] public QuestNaviInfomation QuestNaviInformation;

    readonly AssetHolder<MapData> mapDataAssetHolder = new();
    readonly AssetHolder<NaviData> naviDataHolder = new();
    /// <summary>
    /// Holds the copies on the present map. What is missing here is not destroyed by CleanupMap.
    /// </summary>
    readonly List<TaxiMapUIBehaviour> onMap = new(64);
    readonly List<TaxiQuestNaviButton> questNaviButtons = new(5);
    readonly List<TaxiAreaChangeCloud> areaChangeClouds = new(4);
    /// <summary>
    /// The latest zoom sequence. It is killed before another starts, or both would set the zoom
    /// rate and the map's alpha at once.
    /// </summary>
    Tween? zoom;

    public void OnClickOpenAreaSelect()
    {
        var reached = GlobalDataManager.I.ArrivalProvinces.Select(static province => MasterDataManager.I.MasterProvinces.Get(province.ProvinceId))
            .Where(static province => province.IsDisplayableTaxi());
        AreaChangeDialog.Open([.. reached!], mapDisplay!.CurrentProvinceId, OnClickArea);
    }

    public void OnClickCloseAreaSelect() => AreaChangeDialog.Close();

    /// <summary>
    /// Choosing the province that is already shown just closes the dialog.
    /// </summary>
    void OnClickArea(MasterProvince province)
    {
        AreaChangeDialog.Close();
        if (province.Id != mapDisplay!.CurrentProvinceId)
            work = Run(ChangeProvince(province.Id));
    }

    IEnumerator ChangeProvince(int provinceId)
    {
        // Held through all the waits until the routine ends. OpenCurtain isn't waited for, so
        // input returns as the clouds begin to part.
        using var input = InputLocker.Hold(this);
        yield return CloseCurtain();
        // After the curtain, so that the player doesn't see the icons vanish.
        CleanupMap();
        yield return SetupMapRoutine(provinceId);
        Log.Info($"The map shows {ProvinceName.Text}");
        OpenCurtain();
    }

    /// <summary>Builds the map of a province with everything on it.</summary>
    IEnumerator SetupMapRoutine(int provinceId)
    {
        var display = mapDisplay!;
        display.CleanupMap();
        ProvinceName.Text = MasterDataManager.I.MasterProvinces.Get(provinceId)?.Name ?? "";
        // Waited for further down, after the field request and the map itself. CreateIcons needs
        // the places and the open stops, ShowQuestTargets the quest data.
        IWaitable[] loads =
        [
            mapDataAssetHolder.Load(AssetPath.MapData.Of(provinceId)),
            naviDataHolder.Load(AssetPath.NaviData.Of(provinceId)),
            GlobalDataManager.I.UpdateAvailableFastTravelIds(true),
        ];
        // Filled by the callback of the request, and handed on to the quest buttons at the end.
        List<int> openFieldIds = [];
        yield return NetworkManager.Request(
            new QuestGetUserFieldListApi { Param = { ProvinceId = provinceId } },
            answer => openFieldIds.AddRange(answer.UserZones.Select(static zone => zone.MapFieldId)));
        yield return display.SetupMapRoutine(provinceId);
        foreach (var load in loads)
            yield return load;
        if (display.Map.Alive() is not { } map || mapDataAssetHolder.Asset.Alive() is not { } data)
            yield break;        // the player has been told that content is missing

        // Ties each point of the map to its field. A point without a zone or field in the data
        // gets null.
        foreach (var point in map.Points)
            point.MapInfo = FindField(data, provinceId, point.PositionId);
        yield return CreateIcons(data, map, provinceId);
        CreateRegionLabels(map);
        ShowQuestTargets(map, provinceId, openFieldIds);
    }

    /// <summary>
    /// Goes by way of the zone: position and province together find it, and its MapFieldId names
    /// the field. Null if either step finds nothing.
    /// </summary>
    static MapData.Map? FindField(MapData data, int provinceId, int positionId)
    {
        var zone = MasterDataManager.I.MasterZones.Values.FirstOrDefault(zone => zone.PosId == positionId && zone.ProvinceId == provinceId);
        return zone is null ? null : System.Array.Find(data.Maps, field => field.FieldId == zone.MapFieldId);
    }

    /// <summary>All get their pictures side by side. The map appears around the player, or its middle if he isn't on it.</summary>
    IEnumerator CreateIcons(MapData data, TaxiMap map, int provinceId)
    {
        var display = mapDisplay!;
        List<Routine> setups = [];
        // Landmarks are placed from their field's lower left corner, so the corner is added: in a
        // field that starts at (200, 100), (30, 40) becomes (230, 140). Those that the tables
        // don't know, or that the map makes no marker for, are left out.
        foreach (var field in data.Maps)
            foreach (var placed in field.LandMarks)
                if (MasterDataManager.I.MasterLandmarks.Get(placed.LandMarkId) is { } landmark
                    && map.CreateObject(field.FieldRect.Min + placed.Position, landmark.Name) is { } marker)
                    Place(landmark, marker);
        foreach (var setup in setups)
            yield return setup;
        // Region labels get the lowest places, as false sorts before true. The rest go from top to
        // bottom of the screen: an icon at 120 comes before one at 80. Player and quest targets
        // are copied later and aren't sorted here.
        foreach (var (place, icon) in onMap.OrderBy(static icon => icon is not TaxiMapRegionLabelUI)
                     .ThenByDescending(static icon => icon.MyRectTransform.AnchoredPosition.Y + icon.MyRectTransform.Rect.Y).Index())
            icon.Transform.SiblingIndex = place;

        if (provinceId == MyProvinceID && map.CreateObject(MyPosition, "CurrentPositionObject") is { } here)
        {
            var player = Copy(PlayerIcon);
            player.Setup(here.Transform, display.DisplayCamera);
            display.SetFocusPosition(player.TargetPosition, isImmediate: true);
        }
        else
            display.SetFocusPosition(Vector3.Zero, isImmediate: true);      // not where another province was looked at

        // The sequence left from the curtain or an earlier map would go on setting the same
        // values.
        zoom?.Kill();
        // Both start from 0 whatever the present values are. The map fades in over 0.2 while the
        // zoom takes 0.5.
        zoom = new TweenSequence()
            .Append(Tween.To(map, static _ => 0f, static (map, alpha) => map.SetAlpha(alpha), 1, 0.2))
            .Join(Tween.To(this, static _ => 0f, static (taxi, rate) => taxi.SetZoomRate(rate), TaxiMapDisplay.FirstZoomRate, 0.5));

        // Makes the icon for one landmark and begins its setup; the caller waits for all of them
        // afterwards. A landmark without a template gets no icon.
        void Place(MasterLandmark landmark, SceneObject marker)
        {
            // In a single deck room no stop counts as open. A province without a list of stops
            // gives null, which compares as not open.
            var isAvailable = !MmoManager.I.IsSingleDeckRoom()
                && GlobalDataManager.I.AvailableFastTravelIds.GetValueOrDefault(provinceId)?.Contains(landmark.FastTravelId) == true;
            if (TemplateFor(landmark, isAvailable) is not { } template)
                return;
            // Copy lists the icon before its setup begins, so CleanupMap also finds one that is
            // still being set up.
            var icon = Copy(template);
            icon.Clicked = OnClickIcon;
            setups.Add(Run(icon.SetupRoutine(this, marker.Transform, display.DisplayCamera, landmark, isAvailable)));
        }
    }

    /// <summary>Null for a stop that stays secret until it was found.</summary>
    TaxiIconBase? TemplateFor(MasterLandmark landmark, bool isAvailable) =>
        landmark.FastTravelId == 0 ? DungeonIcon
        : landmark.IconId.Contains(KnownIcon) ? OasisIcon
        : isAvailable ? LandmarkIcon
        : null;

    /// <summary>
    /// The map brings its own region marks among its children; each gets a label that follows it.
    /// </summary>
    void CreateRegionLabels(TaxiMap map)
    {
        List<TaxiMapRegionLabel> regions = [];
        map.Object.GetAll(Scope.Children, regions);
        foreach (var region in regions)
            Copy(RegionLabel).Setup(this, region, mapDisplay!.DisplayCamera);
    }

    /// <summary>
    /// Puts the copy beside its template, switches it on and lists it for CleanupMap. Whatever
    /// belongs to a single map should be made through here.
    /// </summary>
    T Copy<T>(T template) where T : TaxiMapUIBehaviour
    {
        var copy = Instantiate(template, template.Transform.Parent);
        copy.Object.Active = true;
        onMap.Add(copy);
        return copy;
    }

    /// <summary>
    /// The buttons belong to the player's open quests and not to a province, so they stay out of
    /// onMap. Quests that the tables don't know are passed over. Each main quest moves to the
    /// front, so of several the last one comes first.
    /// </summary>
    void CreateQuestButtons()
    {
        var quests = GlobalDataManager.I.QuestManager;
        foreach (var quest in quests.OpenQuestModels)
        {
            if (quests.GetMasterOpenQuest(quest.QuestId) is not { } master)
                continue;
            var button = Instantiate(QuestNaviButton, QuestNaviButton.Transform.Parent);
            button.Object.Active = true;
            button.Setup(quest, master, () => Run(PlayNaviTargetEffect(button)));
            questNaviButtons.Add(button);
            if (master.QuestCategory == QuestCategory.Main)
                button.Transform.SiblingIndex = 0;
        }
    }

    /// <summary>
    /// Works on the buttons that exist, so CreateQuestButtons has to run first. Each button settles
    /// its own targets and calls back for an icon at each marker. The player's position is passed
    /// if this is the player's province and the character is there, otherwise zero.
    /// </summary>
    void ShowQuestTargets(TaxiMap map, int provinceId, List<int> openFieldIds)
    {
        var player = GlobalDataManager.I.CurrentProvinceID == provinceId && LocalPlayer.MainChara() is { } chara ? chara.Transform.Position : Vector3.Zero;
        foreach (var button in questNaviButtons)
            button.CreateIcons(naviDataHolder.Asset, map, player, openFieldIds, marker =>
            {
                var icon = Copy(TargetIcon);
                icon.Setup(marker.Transform, mapDisplay!.DisplayCamera);
                return icon;
            });
    }

    /// <summary>Tells of a quest, and moves the map to where it goes on.</summary>
    IEnumerator PlayNaviTargetEffect(TaxiQuestNaviButton button)
    {
        var model = QuestManager.Navigation() is { } navigation
            ? navigation.QuestNavis.FirstOrDefault(model => model.Quest.QuestId == button.UserOpenQuest.QuestId)
            : null;
        // Told only when the map shows no target and the quest's navigation confirms that it can't
        // be found.
        var isNotFound = button.Icons.Count == 0 && model is not null && QuestHints.IsNotFoundQuestTarget(model);
        QuestNaviInformation.Open(button.UserOpenQuest, isNotFound, naviDataHolder.Asset);
        // Without a target the information opens, but the map stays where it is.
        if (button.Icons.Count == 0)
            yield break;

        // Of several targets the one nearest to the present middle of the view is chosen. Squared
        // distances are enough to compare.
        var middle = mapDisplay!.CameraTarget.Position;
        mapDisplay.SetFocusPosition(
            button.Icons.Select(static icon => icon.TargetPosition).MinBy(place => Vector3.DistanceSquared(place, middle)), isImmediate: false);
        button.PlayEffect();
        SoundManager.I.PlayOnce(SoundType.SE, Cues.CursorPops);
    }

    void CreateClouds()
    {
        foreach (var (index, volume) in FarVolumes.Index())
        {
            var cloud = Instantiate(AreaChangeCloudObject, AreaChangeCloudObject.Transform.Parent);
            // Neighbouring clouds drift in opposite directions, each faster than the last: 2, −3,
            // 4, −5. Each is also a little darker, from 1 down to 0.85.
            var speed = index % 2 == 0 ? index + 2 : -index - 2;
            cloud.Setup(index, new Vector2(speed, 0.5f), new Color(1 - 0.05f * index, 1 - 0.05f * index, 1 - 0.05f * index), volume);
            areaChangeClouds.Add(cloud);
        }
    }

    IEnumerator CloseCurtain()
    {
        zoom?.Kill();
        // Spread into a list at once, so that the clouds start together with the zoom; a lazy
        // query would start them only when they are waited for below. Their first figures are 0.5,
        // 1, 1.5 and 2.
        List<Tween> clouds = [.. areaChangeClouds.Select(static (cloud, index) => cloud.FadeOut(0.5 + 0.5 * index, 0.3))];
        // Zoom, distance and icons move together for up to 1.5; after that the map fades for 0.5,
        // which makes 2 in all.
        yield return zoom = new TweenSequence()
            .Append(Tween.To(this, static taxi => taxi.ZoomRate, static (taxi, rate) => taxi.SetZoomRate(rate), 0, CurtainTime))
            .Join(DistanceTo(FarthestZ))
            .Join(IconCanvas.FadeTo(0, 1))
            .Append(Tween.To(mapDisplay!, static _ => 1f, static (display, alpha) =>
            {
                // Looked up at every step, as there may be no map, for instance after a setup that
                // broke off.
                if (display.Map != null)
                    display.Map.SetAlpha(alpha);
            }, 0, 0.5));
        foreach (var cloud in clouds)
            yield return cloud;
    }

    /// <summary>The player may act before the last cloud has gone.</summary>
    void OpenCurtain()
    {
        // The reverse of closing: the last cloud gets 0.5 and the first 2, so they part in the
        // opposite order.
        foreach (var (index, cloud) in areaChangeClouds.Index())
            cloud.FadeIn(0.5 + 0.5 * (areaChangeClouds.Count - 1 - index));
        DistanceTo(UsualZ);
        IconCanvas.FadeTo(1, CurtainTime);
    }

    /// <summary>
    /// Starts from the present MaxZ, so it works both for drawing away and for coming back.
    /// </summary>
    Tween DistanceTo(float z) => Tween.To(mapDisplay!, static display => display.MaxZ, static (display, z) => display.MaxZ = z, z, CurtainTime);

    void CleanupMap()
    {
        // The target icons are known to their buttons and to onMap alike. The buttons deal with
        // theirs before the objects are destroyed below.
        foreach (var button in questNaviButtons)
            button.CleanupTargetIcon();
        foreach (var element in onMap)
            Destroy(element.Object);
        // Emptied, so that the next cleanup doesn't reach for objects that are gone.
        onMap.Clear();
        mapDataAssetHolder.Release();
    }
}
