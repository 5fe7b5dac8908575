/*
 * Picks a few tips by weight and shows them one at a time, each with its picture, tabs and perhaps
 * a voice. Open draws the pages into selectTips and shows the first, and Turn moves through them
 * in a circle. Show notes the page in nowTips and starts loading its picture; Fill puts it on the
 * layout once the picture has arrived. Close fades out first, so IsOpen stays true and isClosing
 * marks the time until the end.
 */
using System.Collections.Generic;
using System.Linq;
using Dravik;
using Engine;
using Yarv.Network;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>Tells the player something useful while the game loads. There may be a few pages to leaf through.</summary>
public sealed class LoadingTipsUI : BehaviourBase
{
    const double FadeTime = 0.2;

    /// <summary>One time in so many the pages are about characters.</summary>
    const int CharacterRarity = 10;

    [Stored] public TipsLayout CharaTipsLayout;
    [Stored] public TipsLayout OtherTipsLayout;
    [Stored] public AlphaGroup MyCanvasGroup;

    /// <summary>Most pages at a time.</summary>
    [Stored] public int TipsCount = 1;

    /// <summary>Tab of the page that is shown.</summary>
    [Stored] public Sprite OnSprite;

    [Stored] public Sprite OffSprite;

    readonly AssetHolder<Texture> tipsImageAsset = new();
    readonly List<MasterTips> selectTips = new(3);
    MasterTips? nowTips;
    ISoundSource? soundSource;
    Tween? fade;
    bool isClosing;

    /// <summary>Which layout tips are for, by <see cref="MasterTips.Layout"/>.</summary>
    enum LayoutType
    {
        Other = 1,
        Chara = 2,
    }

    public bool IsOpen { get; private set; }

    public IReadOnlyList<MasterTips> SelectedTips => selectTips;

    public void Open(IReadOnlyCollection<MasterTips> masterTips)
    {
        // A call during the fade-out is let through and turns the closing into an opening.
        if (IsOpen && !isClosing || masterTips.Count == 0)
            return;
        (IsOpen, isClosing) = (true, false);
        fade?.Kill();
        fade = MyCanvasGroup.FadeTo(1, FadeTime);
        // Both stay hidden until Fill has a picture, so an old page isn't seen in the meantime.
        CharaTipsLayout.Root.Active = OtherTipsLayout.Root.Active = false;
        SelectTips(masterTips);
        StopSound();
        if (selectTips is not [var first, ..])
            return;

        // The voices are loaded only if one of the drawn tips carries the id of a base character,
        // whatever its layout is.
        if (selectTips.Any(tips => MasterDataManager.I.MasterDataBaseCharas.ContainsKey(tips.FileId)))
            soundSource = SoundManager.I.LoadQueSheet(SoundType.Voice, "Tips");
        Show(first);
    }

    public void Close()
    {
        if (!IsOpen || isClosing)
            return;
        isClosing = true;
        // A picture that came now would still fill a page that is fading away.
        tipsImageAsset.Cancel();
        fade?.Kill();
        fade = MyCanvasGroup.FadeTo(0, FadeTime).OnComplete(() =>
        {
            IsOpen = isClosing = false;
            // Kept until here because the page remains visible during the fade.
            tipsImageAsset.ReleaseAsset();
        });
    }

    public void TipsLeftMove() => Turn(-1);

    public void TipsRightMove() => Turn(1);

    public void StopSound()
    {
        soundSource.SafeStop();
        soundSource.SafeRelease();
        // Makes Fill silent until Open loads the voices again.
        soundSource = null;
    }

    protected override void OnCreated() => MyCanvasGroup.Alpha = 0;

    protected override void OnDestroyed()
    {
        StopSound();
        tipsImageAsset.Release();
    }

    static bool IsAboutCharacter(MasterTips tips) => tips.Layout == (int)LayoutType.Chara;

    /// <summary>Draws by weight.</summary>
    static MasterTips Draw(List<MasterTips> pool)
    {
        // With weights 3 and 1 the draw is 0 to 3: the first three values fall below zero at the
        // first tip, and 3 becomes 0 there and -1 at the second. This needs a pool with positive
        // weights, which SelectTips sees to.
        var left = Random.Int(0, pool.Sum(tips => tips.Priority));
        return pool.First(tips => (left -= tips.Priority) < 0);
    }

    /// <summary>All pages are of one kind.</summary>
    void SelectTips(IEnumerable<MasterTips> masterTips)
    {
        selectTips.Clear();
        // Without a user only tips for status 0 or lower remain.
        var status = UserManager.I.MyUserModel?.TutorialStatus ?? 0;
        var kinds = masterTips
            .Where(tips => tips.TutorialStatus <= status && tips.Priority > 0 && (LayoutType)tips.Layout is LayoutType.Other or LayoutType.Chara)
            .ToLookup(IsAboutCharacter);
        // Characters come up one time in ten if both kinds are there, and always if there is no
        // other kind.
        var isCharacter = kinds[true].Any() && (!kinds[false].Any() || Random.Int(0, CharacterRarity) == 0);
        var pool = kinds[isCharacter].ToList();
        while (selectTips.Count < TipsCount && pool.Count > 0)
        {
            var drawn = Draw(pool);
            // Taken out so that it isn't drawn again; a small pool gives fewer pages than
            // TipsCount.
            pool.Remove(drawn);
            selectTips.Add(drawn);
        }
    }

    void Turn(int step)
    {
        // Ignored while a picture is loading, so quick taps don't run ahead of the page on view.
        if (tipsImageAsset.IsLoading || selectTips.Count == 0)
            return;
        var index = selectTips.IndexOf(nowTips!) + step;
        // The added count keeps the index from going negative: of three pages, a step left from 0
        // gives (-1 + 3) % 3 = 2.
        Show(selectTips[(index + selectTips.Count) % selectTips.Count]);
    }

    /// <summary>The page changes when its picture is there. Without one it stays.</summary>
    void Show(MasterTips tips)
    {
        // Moves on even if no picture can be found, so the next turn counts from here and doesn't
        // get stuck.
        nowTips = tips;
        if (!IsAboutCharacter(tips))
            Load(AssetPath.Tips.Of(tips.FileId));
        else if (MasterDataManager.I.MasterDataBaseCharas.TryGetValue(tips.FileId, out var character))
            Load(AssetPath.Character.Square.TextureOf(character.TemplateId, character.TextureId));

        void Load(AssetAddress asset) => tipsImageAsset.LoadUI(asset, picture => Fill(tips, picture));
    }

    void Fill(MasterTips tips, Texture picture)
    {
        var layout = IsAboutCharacter(tips) ? CharaTipsLayout : OtherTipsLayout;
        layout.TipsImage.Texture = picture;
        (layout.Title.Text, layout.TipsMessage.Text) = (tips.Title, tips.Desc.Replace(@"\n", "\n"));
        var index = selectTips.IndexOf(tips);
        var isMany = selectTips.Count > 1;
        for (var i = 0; i < layout.TabImages.Length; i++)
        {
            layout.TabImages[i].Sprite = i == index ? OnSprite : OffSprite;
            // Tabs beyond the number of pages are hidden, and a single page shows none.
            layout.TabImages[i].Object.Active = isMany && i < selectTips.Count;
        }

        layout.NextTextImage.Object.Active = isMany;
        layout.Root.Active = true;
        // Ends the voice of the page before.
        soundSource.SafeStop();
        soundSource?.Play(VoiceName.GetTipsVoice(tips.FileId));
    }
}
