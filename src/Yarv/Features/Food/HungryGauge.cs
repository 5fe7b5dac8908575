using System;
using Engine;
using Yarv.Network;

namespace Yarv;

/// <summary>How full the played character still is, and how full the chosen food would make it. Too much turns it red.</summary>
public sealed class HungryGauge : Component
{
    const double PopTime = 0.2;

    static readonly Color FullHungryColor = new(1, 0, 0);

    [Stored] public Image Bar;

    /// <summary>Behind the bar.</summary>
    [Stored] public Image Prospect;

    [Stored] public Label HungryText;

    /// <summary>The gauge's name.</summary>
    [Stored] public Label HungryLabelText;

    /// <summary>Warns of a food that is too much.</summary>
    [Stored] public Image FullHungryIcon;

    Color gaugeColor;
    Color textColor;
    DateTime emptyTime;
    double duration;
    float foodRatio;
    bool isOverfull;
    int percent = -1;

    /// <summary>Shows this character's hunger from now on.</summary>
    public void Follow(Character chara)
    {
        var secondsPerPercent = MasterDataManager.I.MasterGeneralParamLists.HungerTimePer1Percent;
        emptyTime = TimeManager.I.UtcNow().AddSeconds(MathF.Ceiling(UserManager.I.MyUser.GetCurrentHungerValue(chara) * secondsPerPercent));
        duration = PanelFood.GetMaxHunger(chara) * secondsPerPercent;
        Update();
    }

    /// <param name="ratio">Of the character's largest hunger; 0 for no food.</param>
    public void SetFood(float ratio)
    {
        foodRatio = ratio;
        Update();
    }

    protected override void OnCreated() => (gaugeColor, textColor, FullHungryIcon.Enabled) = (Bar.Colour, HungryText.Colour, false);

    protected override void OnFrame() => Update();

    void Update() =>
        UpdateHungryGauge(duration <= 0 ? 0 : (float)System.Math.Clamp((emptyTime - TimeManager.I.UtcNow()).TotalSeconds / duration, 0, 1));

    void UpdateHungryGauge(float ratio)
    {
        const float rounding = 0.0001f;
        ShowOverfull(foodRatio > 0 && foodRatio + ratio > 1 + rounding);
        Bar.FillAmount = isOverfull ? 1 : ratio;
        Prospect.FillAmount = isOverfull ? 0 : ratio + foodRatio;
        var newPercent = (int)MathF.Ceiling(ratio * 100 - rounding);
        if (newPercent == percent)
            return;
        percent = newPercent;
        HungryText.Text = $"{percent}%";
    }

    void ShowOverfull(bool isFull)
    {
        if (isFull == isOverfull)
            return;
        isOverfull = isFull;
        Bar.Colour = isFull ? FullHungryColor : gaugeColor;
        HungryText.Colour = HungryLabelText.Colour = isFull ? FullHungryColor : textColor;
        FullHungryIcon.Enabled = isFull;
        if (isFull)
            FullHungryIcon.Transform.ScaleTo(1, PopTime).From(new System.Numerics.Vector3(2));
    }
}
