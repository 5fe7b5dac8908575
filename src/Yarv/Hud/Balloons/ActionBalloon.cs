using System;
using System.Numerics;
using Engine;

namespace Yarv;

/// <summary>
/// Shows over a player what is being done, and how far it is. Several may hold it open; it goes back to what the others want when one of them
/// closes.
/// </summary>
public sealed class ActionBalloon : BalloonBase
{
    const double PopTime = 0.25;

    /// <summary>Share of the way to the value that a step makes up.</summary>
    const float GaugeApproach = 0.2f;

    [Stored] public Image Gauge;
    [Stored] public Image GaugeBG;
    [Stored] public Image SymbolFood;
    [Stored] public Image SymbolMining;
    [Stored] public Image SymbolHarvesting;
    [Stored] public Image SymbolFishing;
    [Stored] public YarvButton CancelButton;
    [Stored] public AlphaGroup MyCanvasGroup;

    /// <summary>How many want each type.</summary>
    readonly int[] requests = new int[Enum.GetValues<ActionBalloonType>().Length];

    Image[] symbols = [];
    UserBase? ownerUser;
    ActionBalloonType latestType;
    float endGaugeValue;
    Action? onClickCancel;
    Tween? bounceTweener;

    public override BaseObject? Owner => ownerUser == null ? null : ownerUser.MainChara;

    public void AttachUser(UserBase owner) => ownerUser = owner;

    /// <summary>It has opened for that type and shows it.</summary>
    public bool IsOpen(ActionBalloonType type) => IsFullyOpen && latestType == type;

    public void Open(ActionBalloonType balloonType) => Open(balloonType, Color.White);

    public void Open(ActionBalloonType balloonType, Color color)
    {
        requests[(int)balloonType]++;
        symbols[(int)balloonType].Colour = color;
        Show(balloonType);
        Open();
    }

    public override void Open()
    {
        CloseCancelButton();
        base.Open();
    }

    /// <summary>Takes one <see cref="Open(ActionBalloonType)"/> back.</summary>
    public void Close(ActionBalloonType balloonType, bool isImmidiate = false)
    {
        ref var count = ref requests[(int)balloonType];
        count = System.Math.Max(count - 1, 0);
        var next = Array.FindIndex(requests, static wanted => wanted > 0);
        if (next < 0)
        {
            Close(isImmidiate);
            return;
        }

        Show((ActionBalloonType)next);
        Open();
    }

    /// <summary>Whoever holds it open.</summary>
    public override void Close(bool isImmidiate = false)
    {
        Array.Clear(requests);
        base.Close(isImmidiate);
    }

    /// <param name="param">From 0 to 1. The gauge follows softly.</param>
    public void SetGaugeParam(float param)
    {
        endGaugeValue = param;
        EaseGauge();
    }

    public void ApplyGaugeParam() => Gauge.FillAmount = endGaugeValue;

    /// <summary>Something has begun.</summary>
    public void Bounce()
    {
        bounceTweener?.Complete();
        var symbol = symbols[(int)latestType];
        bounceTweener = symbol.Object.Active
            ? symbol.Transform.ScaleTo(1, PopTime).From(new Vector3(0.8f)).Ease(Ease.OutBack)
            : null;
    }

    public void OpenCancelButton(Action argOnClickCancel)
    {
        onClickCancel = argOnClickCancel;
        CancelButton.Object.Active = true;
    }

    public void CloseCancelButton()
    {
        onClickCancel = null;
        if (CancelButton != null)
            CancelButton.Object.Active = false;
    }

    public void OnClickCancel() => onClickCancel?.Invoke();

    protected override void OnCreated()
    {
        base.OnCreated();
        symbols = [SymbolFood, SymbolMining, SymbolHarvesting, SymbolFishing];
    }

    protected override void OnCompleteOpen()
    {
        base.OnCompleteOpen();
        var symbol = symbols[(int)latestType];
        symbol.Object.Active = true;
        symbol.Transform.ScaleTo(1, PopTime).From(Vector3.Zero).Ease(Ease.OutBack);
    }

    protected override void OnCompleteClose()
    {
        base.OnCompleteClose();
        Gauge.FillAmount = endGaugeValue = 0;
    }

    /// <summary>What its character says hides it.</summary>
    protected override void OnLateFrame()
    {
        base.OnLateFrame();
        if (Owner != null)
            MyCanvasGroup.Alpha = Owner.MessageBalloon != null ? 0 : 1;
        EaseGauge();
    }

    void Show(ActionBalloonType type)
    {
        foreach (var symbol in symbols)
            symbol.Object.Active = false;
        Gauge.Object.Active = GaugeBG.Object.Active = type != ActionBalloonType.Food;
        latestType = type;
    }

    void EaseGauge()
    {
        if (Gauge.FillAmount != endGaugeValue)
            Gauge.FillAmount = float.Lerp(Gauge.FillAmount, endGaugeValue, GaugeApproach);
    }
}
