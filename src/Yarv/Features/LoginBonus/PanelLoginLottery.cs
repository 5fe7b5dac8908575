/*
 * Fills and animates a dialog that tells the prize of a lottery draw, the term of the next chance,
 * or both, from what LoginLotteryManager holds. Setup has to run to its end before the panel
 * opens, as it hides the parts, captures the background, loads the two pictures and writes the
 * texts. OnStartOpen then shrinks the dialog and the drum to nothing, and CreateOpenTween grows
 * them back, with the drum first if a reward was received. The textures stay loaded until the
 * panel is destroyed.
 */
using System;
using System.Collections;
using System.Linq;
using System.Numerics;
using Dravik;
using Engine;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>Draws the player's lot, if he had one, and tells what it has won and when the next can be had.</summary>
[Template("PanelLoginLottery")]
public sealed class PanelLoginLottery : PanelDisableInput
{
    const double GrowTime = 0.25;

    /// <summary>Seconds from the beginning of the draw to its result.</summary>
    const double DrawTime = 4;

    /// <summary>By rank, from the first on, as the next.</summary>
    [Stored] public Sprite[] LotteryBalls = [];

    [Stored] public Sprite[] ResultImages = [];
    [Stored] public BlurredStage RenderBackGround;
    [Stored] public LotteryDrum LotteryRoot;
    [Stored] public RawImage LotteryHeaderImage;
    [Stored] public RawImage LotteryFooterImage;
    [Stored] public Label LotteryTermText;

    [Stored] public RectTransform DialogRoot;
    [Stored] public Label DialogTitle;
    [Stored] public SceneObject ResultRewardRoot;
    [Stored] public Image ResultRankImage;
    [Stored] public Label ResultRewardText;

    /// <summary>Between the two blocks.</summary>
    [Stored] public SceneObject SeparateLine;

    [Stored] public SceneObject GetChanceRoot;
    [Stored] public Label DrawChanceMessage;
    [Stored] public Label DrawChanceTerm;

    readonly AssetHolder<Texture> header = new();
    readonly AssetHolder<Texture> footer = new();

    static LoginLotteryManager Lottery => LoginLotteryManager.I;

    static MessageManager Texts => MessageManager.I;

    /// <summary>Ends when the panel can open.</summary>
    public IEnumerator Setup()
    {
        // Hidden before the first wait, so that nothing half filled is seen while the capture and
        // the loads run over several frames.
        MyCanvasGroup.Alpha = 0;
        LotteryRoot.Object.Active = DialogRoot.Object.Active = false;
        yield return RenderBackGround.Capture();
        var reward = Lottery.ReceivedLotteryReward;
        // Without a reward the id falls to 0, which makes Load skip the asset and hide the
        // picture.
        yield return Load(header, LotteryHeaderImage, AssetPath.LotteryBonus.HeaderImage, reward?.HeaderImgId ?? 0);
        yield return Load(footer, LotteryFooterImage, AssetPath.LotteryBonus.FooterImage, reward?.FooterImgId ?? 0);
        SetupDrawWindow(reward);
        if (reward is not null)
            SetupLotteryWindow(reward);
    }

    public void OnClickClose()
    {
        if (IsOpened)
            Close();
    }

    protected override void OnStartOpen()
    {
        base.OnStartOpen();
        RenderBackGround.Picture.Colour = Color.White;
        DialogRoot.Object.Active = true;
        // UnitZ is (0, 0, 1): width and height start at nothing, while depth is already at the 1
        // that ScaleTo leads to.
        DialogRoot.LocalScale = LotteryRoot.Transform.LocalScale = Vector3.UnitZ;
    }

    protected override Tween CreateOpenTween()
    {
        var opening = new TweenSequence().On(this).Append(MyCanvasGroup.FadeTo(1, GrowTime));
        var dialog = DialogRoot.ScaleTo(1, GrowTime);
        // Without a reward there is no draw to wait for, so the dialog grows along with the fade.
        // Otherwise the drum grows and turns from second 0, and the dialog, active but of no size
        // until then, grows from 4 s to 4.25 s.
        if (!Lottery.HasReceivedReward)
            return opening.Join(dialog);
        LotteryRoot.Object.Active = true;
        return opening.Join(LotteryRoot.Transform.ScaleTo(1, GrowTime)).Join(LotteryRoot.Turn()).Insert(DrawTime, dialog);
    }

    protected override Tween CreateCloseTween() => new TweenSequence().On(this)
        .Append(LotteryRoot.Transform.ScaleTo(0, GrowTime))
        .Join(DialogRoot.ScaleTo(0, GrowTime))
        .Join(MyCanvasGroup.FadeTo(0, GrowTime));

    protected override void OnDestroyed()
    {
        header.Release();
        footer.Release();
        base.OnDestroyed();
    }

    /// <summary>
    /// Begin and end are turned into the device's time zone; ToLocalTime takes a DateTime of
    /// unspecified kind as UTC.
    /// </summary>
    static string Describe(MessageKey key, DateTime begin, DateTime end) => Texts.Get(key, begin.ToLocalTime(), end.ToLocalTime());

    /// <summary>There are ranks without a picture of their own.</summary>
    static Sprite OfRank(Sprite[] sprites, int rank) => sprites[System.Math.Min(rank, sprites.Length) - 1];

    static IEnumerator Load(AssetHolder<Texture> holder, RawImage image, AssetKind kind, int id)
    {
        if (id > 0)
            yield return holder.Load(kind.Of(id));
        // Decided by the holder and not by the id, so the picture is also hidden when a load
        // leaves no asset behind.
        image.Object.Active = holder.HasAsset;
        image.Texture = holder.Asset;
    }

    void SetupLotteryWindow(LotteryReward reward)
    {
        // Ranks count from 1. With three sprites, rank 2 takes index 1, and rank 5 is cut to 3 and
        // takes index 2. Rank 0 or an empty array would give index -1 and throw.
        LotteryRoot.LotteryBall.Sprite = OfRank(LotteryBalls, reward.Rank);
        LotteryTermText.Text = Describe(MessageKey.LOTTERY_TERM, Lottery.LotteryBeginAt, Lottery.LotteryEndAt);
    }

    void SetupDrawWindow(LotteryReward? reward)
    {
        GetChanceRoot.Active = Lottery.HasLotteryChance;
        // The text carries a backslash and an n as two characters, which become one real line
        // break here.
        DrawChanceMessage.Text = Texts.Get(MessageKey.LOTTERY_CHANCE_MESSAGE).Replace(@"\n", "\n");
        DrawChanceTerm.Text = Describe(MessageKey.LOTTERY_CHANCE_TERM, Lottery.VoteLotteryBeginAt, Lottery.VoteLotteryEndAt);

        ResultRewardRoot.Active = reward is not null;
        // The line needs a block on either side, hence both conditions.
        SeparateLine.Active = reward is not null && Lottery.HasLotteryChance;
        DialogTitle.Object.Active = reward is not null;
        if (reward is null)
            return;
        DialogTitle.Text = Texts.Get(MessageKey.LOTTERY_RESULT_TITLE);
        ResultRankImage.Sprite = OfRank(ResultImages, reward.Rank);
        // Prepend puts the rank above the rewards: two rewards make three lines, and an empty list
        // leaves the rank alone.
        ResultRewardText.Text = string.Join('\n', reward.Rewards
            .Select(static item => Texts.Get(MessageKey.LOTTERY_RESULT_REWARD, Texts.GetPlainName(item), item.Amount))
            .Prepend(Texts.Get(MessageKey.LOTTERY_RESULT_RANK, reward.Rank)));
    }
}
