/*
 * Lets the player choose an amount for a trade and confirm it before it is carried out. The static
 * Show opens the dialog, hands the trade to Setup and points OnConfirmed at a coroutine that runs
 * the trade while the owner's input is locked. Setup fills the texts and the slider, and each
 * slider change renews the total and the plus and minus buttons. OnBuyButton checks the money and
 * asks again; after a yes the dialog closes and OnConfirmed gets the amount. Plus, minus and buy
 * do nothing unless the dialog is fully open.
 */
using System.Collections;
using System.Numerics;
using Engine;

namespace Yarv;

/// <summary>Asks how many of a thing the player wants to buy, sell or swap, and then whether he is sure.</summary>
[Template("Shop/ShopBuyDialog")]
public sealed class ShopBuyDialog : PanelBase
{
    const double MoveTime = 0.25;
    const float ClosedSize = 0.75f;
    const float MaskAlpha = 0.65f;

    static readonly Color Short = new(0.74f, 0.23f, 0.28f);

    [Stored] public Image MaskImage;

    /// <summary>Tells about the thing.</summary>
    [Stored] public RecipeContent Description;

    [Stored] public RectTransform AmountDialogRoot;

    /// <summary>What the player does.</summary>
    [Stored] public Label TypeLabel;

    [Stored] public LoadAsyncImage PriceIcon;
    [Stored] public Label PriceLabel;

    /// <summary>Of all together.</summary>
    [Stored] public Label PriceValue;

    [Stored] public LoadAsyncImage MoneyIcon;
    [Stored] public Label MoneyValue;

    /// <summary>Stands in place of the amount when the player can't pay for even one.</summary>
    [Stored] public Label WarningMessage;

    [Stored] public RectTransform AmountSliderRoot;
    [Stored] public Label AmountLabel;
    [Stored] public Label AmountValue;
    [Stored] public Label SliderLabel;
    [Stored] public Label SliderMinimum;
    [Stored] public Label SliderMaximum;
    [Stored] public Slider AmountSlider;
    [Stored] public YarvButton PlusButton;
    [Stored] public YarvButton MinusButton;
    [Stored] public YarvButton BuyButton;

    ShopTrade? trade;

    /// <summary>
    /// The slider's value without its fraction, but at least 1: 2.7 gives 2, and 0 gives 1.
    /// </summary>
    int TradeAmount => System.Math.Max((int)AmountSlider.Value, 1);

    /// <summary>Opens the dialog over a panel, which takes no input until the trade has ended.</summary>
    public static void Show(PanelBase owner, ShopTrade trade) => owner.ShowPanel<ShopBuyDialog>(dialog =>
    {
        dialog.Setup(trade);
        // Runs on the UIManager and not on the dialog, which has been told to close just before.
        dialog.OnConfirmed = amount => UIManager.I.Run(CarryOut(owner, trade, amount));
    });

    /// <summary>Gets the amount when the player has agreed.</summary>
    public System.Action<int>? OnConfirmed { get; set; }

    public void Setup(ShopTrade newTrade)
    {
        trade = newTrade;
        var thing = trade.Thing;
        // For a piece the stock is asked of RecipeContent; for other things it is the thing's own
        // amount.
        var stock = trade.Piece is { } piece ? RecipeContent.GetStockNum(thing.Id, piece.IsFashion) : thing.Amount;
        Description.SetupDetail(thing.Id, thing.Category, stock, trade.ItemName, (WebAPI.Model.CoreRare)thing.Rarity, trade.Piece);
        (TypeLabel.Text, BuyButton.ButtonText!.Text, PriceLabel.Text) = (trade.TypeLabel, trade.TypeLabel, trade.PriceLabel);
        AmountLabel.Text = trade.TypeLabel + MessageManager.I.Get(MessageKey.SHOP_DIALOG_AMOUNT_TEXT);
        SliderLabel.Text = trade.TypeLabel + MessageManager.I.Get(MessageKey.SHOP_DIALOG_SLIDER_TEXT);
        SetupSlider(trade.MostAtOnce);

        // Tests the price of a single one. If even that is too much, the warning and the button's
        // filter appear and the slider goes away.
        var isShort = trade.IsShortOfMoney(1);
        WarningMessage.Text = trade.ShortOfResourceMessage;
        WarningMessage.Transform.Parent!.Object.Active = BuyButton.Filter!.Object.Active = isShort;
        AmountSliderRoot.Object.Active = !isShort;
        MoneyValue.Text = $"{trade.PossessionCount:#,0}";
        if (isShort)
            MoneyValue.Colour = Short;
        foreach (var icon in new[] { PriceIcon, MoneyIcon })
            icon.LoadAsync(AssetPath.ItemIcon.Thumbnail.Of(trade.PriceIconId));
        // Called by hand, so amount, total and buttons fit the starting value even if the slider
        // reports no change.
        OnSliderValueChanged(AmountSlider.Value);
    }

    public void OnSliderValueChanged(float value)
    {
        AmountValue.Text = TradeAmount.ToString();
        // Multiplied as long, because an int would overflow: 50,000 at 50,000 each make
        // 2,500,000,000, more than the 2,147,483,647 an int can hold.
        PriceValue.Text = $"{(long)trade!.Price * TradeAmount:#,0}";
        // Minus goes dead at the lower end and plus at the upper; a slider with nothing to choose
        // disables both.
        MinusButton.SetEnable(AmountSlider.Interactable && value > AmountSlider.Minimum);
        PlusButton.SetEnable(AmountSlider.Interactable && value < AmountSlider.Maximum);
    }

    public void OnIncrementButton() => Change(1);

    public void OnDecrementButton() => Change(-1);

    public void OnCloseButton() => Close();

    public void OnBuyButton()
    {
        if (!IsOpened || trade is null)
            return;
        // Setup tested the price of one, so the chosen amount has to be tested here.
        if (trade.IsShortOfMoney(TradeAmount))
        {
            UIManager.I.OpenDialog(trade.ShortOfResourceMessage, DialogType.Close);
            return;
        }

        // The amount is fixed before the question, so the player agrees to the same number that is
        // traded. The lock is released once the question has closed, whatever the answer.
        var (amount, input) = (TradeAmount, InputLocker.Hold(this));
        UIManager.I.OpenDialog(trade.GetConfirmMessage(amount), DialogType.YesNo, () =>
        {
            Close();
            OnConfirmed?.Invoke(amount);
        }, onCompleteClose: _ => input.Dispose());
    }

    protected override void OnStartOpen()
    {
        base.OnStartOpen();
        // The starting state for CreateOpenTween, which fades the mask and contents in and lets
        // them grow from 0.75 to 1. CreateCloseTween returns to the same values.
        MaskImage.Colour = MaskImage.Colour.Faded(0);
        (MyCanvasGroup.Alpha, MyCanvasGroup.Interactable) = (0, false);     // or a second tap on the goods would choose an amount
        Description.Transform.LocalScale = AmountDialogRoot.LocalScale = new Vector3(ClosedSize);
    }

    protected override Tween CreateOpenTween() => Move(MaskAlpha, 1, 1);

    protected override void OnCompleteOpenTween()
    {
        base.OnCompleteOpenTween();
        MyCanvasGroup.Interactable = true;
    }

    protected override Tween CreateCloseTween() => Move(0, 0, ClosedSize);

    static IEnumerator CarryOut(PanelBase owner, ShopTrade trade, int amount)
    {
        using var input = owner.InputLocker.Hold(trade);
        yield return trade.CarryOut(amount);
    }

    void Change(int amount)
    {
        if (IsOpened)
            AmountSlider.Value += amount;
    }

    /// <summary>
    /// The four tweens run together, so opening and closing each take 0.25 s.
    /// </summary>
    Tween Move(float maskAlpha, float alpha, float size) => new TweenSequence()
        .Append(MaskImage.FadeTo(maskAlpha, MoveTime))
        .Join(MyCanvasGroup.FadeTo(alpha, MoveTime))
        .Join(Description.Transform.ScaleTo(size, MoveTime))
        .Join(AmountDialogRoot.ScaleTo(size, MoveTime));

    /// <summary>With a single one there is nothing to choose: the slider is full and stays so.</summary>
    void SetupSlider(int most)
    {
        (AmountSlider.Minimum, AmountSlider.Maximum, AmountSlider.Value) = (most > 1 ? 1 : 0, most, 1);
        // A most of 5 gives a range of 1 to 5 that starts at 1. A most of 1 gives 0 to 1 with the
        // value at 1, so the bar looks full and can't be moved.
        AmountSlider.Interactable = most > 1;
        (SliderMinimum.Text, SliderMaximum.Text) = ($"{AmountSlider.Minimum}", $"{most}");
    }
}
