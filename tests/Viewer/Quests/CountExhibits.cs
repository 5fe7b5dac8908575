/*
 * Shows two counters on one panel: a setting for how many things to give, in two qualities, and a
 * reward that counts up. AddSetting and AddReward build the cards and connect their parts; only
 * then is the panel shown, and the components are looked up in what Show returns and given their
 * numbers.
 */
using System;
using Yarv;
using Yarv.SampleWorld;

namespace Viewer;

/// <summary>Numbers of things: those that the player gives, and those that he gets.</summary>
static class CountExhibits
{
    public static void Counts(Stage stage)
    {
        var kit = stage.Kit;
        var panel = kit.Screen<AlphaGroup>("Counts");
        kit.Ground(panel);
        kit.Header(panel, "かぞえる");
        AddSetting(kit, panel);
        AddReward(kit, panel);
        var shown = stage.Show(panel);
        shown.Get<ConsumeSetting>(Scope.Children)!.Setup(8, 5, 10);
        var counted = shown.Get<CountReward>(Scope.Children)!;
        counted.Setup(12_345);
        Play();

        // Starts itself again from the callback of each count, by way of a tween, so the effect
        // keeps repeating.
        void Play() => counted.PlayEffectCountUp(() => Tween.Call(1, Play));
    }

    static void AddSetting(Kit kit, Component panel)
    {
        // Added before Grade is called, because the buttons are tied to methods of this very
        // object.
        var setting = kit.Card(panel, Place.At(20, 120, 536, 214)).Add<ConsumeSetting>();
        (setting.NormalConsumeCountText, setting.NormalCountGauge) = Grade("ふつう", "leaf", 46, setting.OnClickNormalQuality);
        (setting.HqConsumeCountText, setting.HqCountGauge) = Grade("高品質", "yuzu", 136, setting.OnClickHqQuality);

        (Label Count, Image Gauge) Grade(string name, string fill, float y, Action onClick)
        {
            // All parts of a row hang on y: for 46 the gauge lies at 60 and the button's centre at
            // 66, for 136 at 150 and 156.
            kit.Text(setting, name, Lettering.Heading, Place.At(28, y, 120, 40), TextAlignment.MiddleLeft);
            var gauge = kit.ThinGauge(setting, fill, Place.At(160, y + 14, 220, 12));
            gauge.Lost.FillAmount = 0;
            kit.RoundButton(setting, "plus", Place.Around(484, y + 20), onClick);
            return (kit.Text(setting, "", Lettering.Heading, Place.At(390, y, 50, 40)), gauge.Fill);
        }
    }

    static void AddReward(Kit kit, Component panel)
    {
        var reward = kit.Card(panel, Place.At(20, 362, 536, 170)).Add<CountReward>();
        // Two equal coins on the same spot; of the second only the RectTransform is kept.
        reward.BaseEffectIcon = kit.Icon(reward, "coin", Place.Around(120, 80), 64);
        reward.EffectIcon = kit.Icon(reward, "coin", Place.Around(120, 80), 64).RectTransform;
        reward.CountText = kit.Text(reward, "", Lettering.ScreenTitle, Place.At(190, 56, 280, 48));
    }
}
