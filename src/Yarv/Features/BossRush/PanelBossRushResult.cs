/*
 * Presents the end of a season to the player and hands over to a closing dialog. Setup hides all
 * parts, loads the title and, for a ranked player, the emblem, its light and one row per reward.
 * The opening tween then fades the panel in, and its end starts one of the two shows, which reveal
 * the parts step by step. Input is locked from the start of opening until the show completes, and
 * again while the panel closes. The music changes on opening and goes back at the end.
 */
using System.Collections;
using System.Collections.Generic;
using System.Numerics;
using Dravik;
using Engine;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>How a season has ended for the player, and what his rank brings. It can't be skipped.</summary>
[Template("BossRush/PanelBossRushResult")]
public sealed partial class PanelBossRushResult : PanelBase
{
    const float MusicFadeTime = 0.5f;
    const int EffectScale = 110;

    /// <summary>The emblem's light lies over the paper and under the emblem.</summary>
    public const int LightOrder = 1;

    /// <summary>Icons whose number ends in 0 have no light.</summary>
    const int Lights = 10;

    [Stored] public SceneObject ResultPanel;
    [Stored] public SceneObject OutsideRankingPanel;
    [Stored] public AlphaGroup RushTitleCanvasGroup;
    [Stored] public RushTitle Title;
    [Stored] public AlphaGroup EmblemCanvasGroup;
    [Stored] public EmblemIcon Emblem;
    [Stored] public RectTransform EffectRoot;
    [Stored] public AlphaGroup ResultCanvasGroup;
    [Stored] public RectTransform RankRoot;
    [Stored] public NumberImages RankNumImages;
    [Stored] public RectTransform ScoreRoot;
    [Stored] public Label ScoreText;
    [Stored] public AlphaGroup RewardItemCanvasGroup;

    /// <summary>A copy of it is made for each reward.</summary>
    [Stored] public RewardItem RewardItem;

    [Stored] public SceneObject ButtonRoot;
    [Stored] public AlphaGroup OutsideRankingCanvasGroup;
    [Stored] public AlphaGroup OutsideRankingImage;
    [Stored] public SceneObject OutsideRankingScoreText;
    [Stored] public SceneObject OutsideRankingButtonRoot;

    readonly List<RewardItem> itemList = [];
    /// <summary>
    /// Keeps the light's asset for as long as the panel lives, since the instance under EffectRoot
    /// is made from it; released in OnDestroyed.
    /// </summary>
    readonly AssetHolder<SceneObject> effectAsset = new();
    RushInfo season = null!;
    /// <summary>
    /// Used for two holds in turn: OnStartOpen takes the first, which the end of the show disposes,
    /// and OnStartClose takes the second, which OnCompleteCloseTween disposes.
    /// </summary>
    LockingContext? input;

    /// <summary>
    /// Needs both. 1200 points with rank 0 count as outside the ranking, and so does a rank with 0
    /// points.
    /// </summary>
    bool IsRanked => season is { Point: > 0, Rank: > 0 };

    /// <summary>Ends when all pictures are there.</summary>
    public IEnumerator Setup(RushInfo info)
    {
        season = info;
        (ResultPanel.Active, OutsideRankingPanel.Active) = (IsRanked, !IsRanked);
        // Comes before the first load, so that nothing stands in its final state when the panel
        // fades in.
        HideAll();
        yield return Title.Setup(info);
        if (!IsRanked)
            yield break;
        var reward = info.FixedRankReward;
        yield return Emblem.Setup(reward?.Emblem);
        // Chosen by the last digit of the icon's number: 23 loads the light ending in 03, while 20
        // gives 0 and loads none. Without an emblem there is no light either.
        if (reward?.Emblem is { IconId: var icon } && icon % Lights != 0)
            yield return LoadEffect($"ef_bossrash_result_light_0{icon % Lights}");
        foreach (var item in reward?.Rewards ?? [])
        {
            // The copy goes next to its template, which HideAll has turned off. It is active while
            // its picture loads, then waits in itemList for PlayResultAnimation to show it.
            var row = Instantiate(RewardItem, RewardItem.Transform.Parent);
            row.Object.Active = true;
            yield return row.Setup(item);
            row.Object.Active = false;
            itemList.Add(row);
        }
    }

    public void OnClickBack() => Close();

    public override bool CheckBackKeyReact() => true;

    public override void OnPressBackKey()
    {
        // The lock also covers the running show, so the back key can't cut it short.
        if (IsOpened && !InputLocker.IsLocked)
            Close();
    }

    protected override void OnStartOpen()
    {
        input = InputLocker.Hold(this);
        PlayMusic("BGM_talk_journey");
    }

    protected override Tween CreateOpenTween() => MyCanvasGroup.FadeTo(1, 1);

    protected override void OnCompleteOpenTween() => (IsRanked ? PlayResultAnimation() : PlayOutsideRankAnimation())
        .On(this).OnComplete(() => input?.Dispose());

    protected override void OnStartClose(bool isAllClose) => input = InputLocker.Hold(this);

    protected override Tween CreateCloseTween()
    {
        EffectRoot.Object.Active = false;
        return MyCanvasGroup.FadeTo(0, 0.3);
    }

    protected override void OnCompleteCloseTween()
    {
        input?.Dispose();
        // Either one is enough here, while IsRanked needs both. With 1200 points and rank 0 the
        // short show is followed by this dialog, and the music waits until it is closed.
        if (season is { Point: > 0 } or { Rank: > 0 })
            UIManager.I.OpenDialog(MessageManager.I.Get(MessageKey.BOSSRUSH_RESULT_REWARD), DialogType.Yes, onCompleteClose: static _ => EndMusic());
        else
            EndMusic();
    }

    protected override void OnDestroyed()
    {
        effectAsset.Release();
        base.OnDestroyed();
    }

    /// <summary>Whoever has left the place meanwhile hears other music.</summary>
    static void EndMusic()
    {
        // The request at this priority is gone once another place has taken over; asking again
        // would bring the boss rush music back there.
        if (SoundManager.IsValid && SoundManager.I.IsRequestingBGM(SchoolSceneManagerStateBossRush.BGM_PRIORITY))
            PlayMusic(SchoolSceneManagerStateBossRush.Music);
    }

    static void PlayMusic(string name) =>
        SoundManager.I.RequestBGM(name, MusicFadeTime, MusicFadeTime, SchoolSceneManagerStateBossRush.BGM_PRIORITY);

    void HideAll()
    {
        MyCanvasGroup.Alpha = RushTitleCanvasGroup.Alpha = EmblemCanvasGroup.Alpha = ResultCanvasGroup.Alpha = RewardItemCanvasGroup.Alpha = 0;
        OutsideRankingCanvasGroup.Alpha = OutsideRankingImage.Alpha = 0;
        // Double size is where DropEmblem starts from.
        Emblem.Transform.LocalScale = new Vector3(2);
        SceneObject[] parts =
        [
            EffectRoot.Object, RankRoot.Object, ScoreText.Object, RewardItem.Object, ButtonRoot, OutsideRankingScoreText, OutsideRankingButtonRoot,
        ];
        foreach (var part in parts)
            part.Active = false;
    }

    IEnumerator LoadEffect(string name)
    {
        yield return effectAsset.Load(AssetPath.Effect.Of(name));
        // Without the asset the result is shown all the same, just with no light.
        if (!effectAsset.HasAsset)
            yield break;
        // EffectRoot is still inactive, so the light stays unseen until the show turns it on after
        // the emblem.
        var light = Instantiate(effectAsset.Asset!, EffectRoot).Get<EffectController>()!;
        light.Object.SetLayer(LayerID.UI, children: true);
        light.SetSortingLayerID(SortingLayerID.UI);
        light.SetSortingOrder(LightOrder);
        (light.Transform.LocalPosition, light.Transform.LocalScale, light.IsAutoCache) = (default, new Vector3(EffectScale), false);
    }
}
