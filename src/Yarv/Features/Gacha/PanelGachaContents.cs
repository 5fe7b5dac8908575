/*
 * Lists a machine's prizes under one tab for each rarity it holds. Setup loads the banner, hides
 * the tabs without prizes and fills the list for the first of the others; a tap on a tab runs
 * SetActiveTab again. That routine throws away the old rows and makes new ones from gachaModel
 * while the list is faded out. Tapping a row opens the prize's details.
 */
using System.Collections;
using System.Collections.Generic;
using Dravik;
using Engine;

namespace Yarv;

/// <summary>All that a machine holds, a rarity at a time.</summary>
[Template("Gacha/PanelGachaContents")]
public sealed class PanelGachaContents : FadingPanel
{
    const double TurnTime = 0.1;

    /// <summary>The machine's banner.</summary>
    [Stored] public Image TitleBackground;

    /// <summary>Is copied for each prize.</summary>
    [Stored] public GachaContentItem ItemBase;

    /// <summary>Pupils stand apart from things.</summary>
    [Stored] public RectTransform JobsRoot;

    [Stored] public SceneObject JobPartition;
    [Stored] public RectTransform EquipmentsRoot;
    [Stored] public AlphaGroup ScrollCanvasGroup;
    [Stored] public GachaContentTab[] GachaTabs = [];

    readonly PrizePictures pictures = new();
    readonly List<GachaContentTab> activeTabs = [];
    readonly List<GachaContentItem> activeItems = [];
    SchoolSceneManagerStateGacha state = null!;
    ModelGacha gachaModel;

    protected override double FadeTime => 0.25;

    /// <summary>Ends when the first prizes can be seen.</summary>
    public IEnumerator Setup(ModelGacha gacha, SchoolSceneManagerStateGacha owner)
    {
        (gachaModel, state) = (gacha, owner);
        yield return pictures.LoadHeaderImage(gacha.HeaderImgId, sprite => TitleBackground.Sprite = sprite);
        foreach (var tab in GachaTabs)
        {
            // Only tabs with a prize join activeTabs, in the order of GachaTabs. If just the
            // second and third have prizes, Setup opens the second.
            tab.Object.Active = gacha.ItemList.Exists(prize => prize.Rarity == tab.Rarity);
            if (!tab.Object.Active)
                continue;
            tab.OnClick = () => Run(SetActiveTab(tab));
            activeTabs.Add(tab);
        }

        // A machine without a matching prize has no tab to open, and the list stays empty.
        if (activeTabs.Count > 0)
            yield return SetActiveTab(activeTabs[0]);
    }

    public void OnClickBanner() => state.OnClickBanner(gachaModel);

    public void OnClickClose() => OnPressBackKey();

    public override void OnPressBackKey()
    {
        // Keeps the panel from closing while SetActiveTab holds the input.
        if (!InputLocker.IsLocked)
            base.OnPressBackKey();
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        ItemBase.Object.Active = false;
    }

    protected override void OnDestroyed()
    {
        pictures.CleanupResources();
        base.OnDestroyed();
    }

    IEnumerator SetActiveTab(GachaContentTab activeTab)
    {
        // Held to the end of the routine, through both fades and the loading.
        using var input = InputLocker.Hold(this);
        yield return ScrollCanvasGroup.FadeTo(0, TurnTime);
        foreach (var tab in activeTabs)
            tab.SetActiveTab(tab == activeTab);
        // Only the copies are destroyed; ItemBase isn't in activeItems and stays as the pattern
        // for the next rows.
        foreach (var old in activeItems)
            Destroy(old.Object);
        activeItems.Clear();
        (JobPartition.Active, JobsRoot.Object.Active) = (false, true);
        List<IWaitable> loads = [];
        foreach (var prize in gachaModel.ItemList.FindAll(prize => prize.Rarity == activeTab.Rarity))
        {
            var isPupil = prize.IsTypeEqual(WebAPI.Model.GachaItemType.Chara);
            // One pupil is enough to show the partition, and later prizes of other types don't
            // hide it again.
            JobPartition.Active |= isPupil;
            var row = Instantiate(ItemBase, isPupil ? JobsRoot : EquipmentsRoot);
            row.OnClickItem = () => PrizeDetails.Open(this, prize.Item, prize.Job);
            activeItems.Add(row);
            loads.Add(Run(row.Setup(prize)));
        }

        // JobsRoot was on while rows were put below it; it goes off again if no pupil was among
        // them.
        JobsRoot.Object.Active = JobPartition.Active;
        // The rows load side by side, and the list stays faded out until the slowest is done.
        yield return loads.ToTaskSet();
        yield return ScrollCanvasGroup.FadeTo(1, TurnTime);
    }
}
