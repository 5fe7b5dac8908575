/*
 * Builds two panels from the kit's parts, one for rich text with readings, emoji marks, wrapping
 * and alignment, the other for counters, gauges, clocks and timers. Both methods lay out the
 * parts, put those that move later into the panel's fields and return the panel without showing
 * it. After that TextPanel and ValuePanel do the work, by their frames and through the buttons
 * that are wired here.
 */
using Yarv;
using Yarv.SampleWorld;
using static Yarv.SampleWorld.Palette;

namespace Viewer;

/// <summary>Rich texts and all that shows a value.</summary>
static class TextGallery
{
    /// <summary>
    /// Has readings inside colour and size tags, a bold word and emoji marks, so that the writing
    /// character by character passes through each kind.
    /// </summary>
    const string Story =
        "<ruby=ほうかご>放課後</ruby>の<ruby=きょうしつ>教室</ruby>に、\n<color=#F2655A><ruby=きけん>危険</ruby></color>な<b>ケシゴロン</b>が出た[3]\n" +
        "みんなの<size=34><ruby=ぶき>武器</ruby></size>を持って[8]、<ruby=ゆうき>勇気</ruby>を出そう！";

    public static TextPanel Texts(Kit kit)
    {
        var panel = kit.Screen<TextPanel>("Texts");
        kit.Ground(panel);
        kit.Header(panel, "読みがなと絵文字", "chat");
        var card = kit.Card(panel, Place.At(20, 110, 536, 190));
        panel.Story = kit.RichText(card, Story, Lettering.Body, Place.Fill(24, 30, 20, 24));

        (string Text, TextAlignment Alignment)[] samples =
        [
            ("左[5]\n<ruby=ひだり>左</ruby>下", TextAlignment.LowerLeft),
            ("<ruby=まんなか>真中</ruby>[6]\n中央[1]です", TextAlignment.MiddleCentre),
            ("<ruby=みぎ>右</ruby>[7]\n右上", TextAlignment.UpperRight),
        ];
        // The cards are 172 wide and start at 20, 202 and 384, with gaps of 10. The last ends at
        // 556, flush with the wide cards, which are 536 from 20.
        for (var i = 0; i < samples.Length; i++)
            kit.RichText(kit.Card(panel, Place.At(20 + i * 182, 320, 172, 110)), samples[i].Text, Lettering.Body, Place.Fill(12, 16, 12, 16), samples[i].Alignment);

        var wide = kit.Card(panel, Place.At(20, 450, 536, 120));
        kit.RichText(wide, "とても長い一行は、<ruby=がめん>画面</ruby>からはみ出さずに次の<ruby=ぎょう>行</ruby>へ<ruby=つづ>続</ruby>きます[0]\n次の段落です。", Lettering.Second, Place.Fill(16, 20, 16, 16));

        var odd = kit.Card(panel, Place.At(20, 590, 536, 130));
        // Irregular input: a lone <, an unknown name in brackets, a reading and a bold tag that
        // are never closed, and a closing tag that was never opened. Then come a reading far
        // shorter than its base and one far longer.
        kit.RichText(odd, "3 < 5、[なぞ]、<ruby=よみ>とじない、</color><b>\n<ruby=いち>一二三四五六七八</ruby>　<ruby=ながいながいよみがな>字</ruby>", Lettering.Body, Place.Fill(16, 20, 16, 16));

        var outlined = kit.RichText(panel, "<ruby=ほうかご>放課後</ruby>クエスト！", Lettering.ScreenTitle, Place.At(20, 770, 536, 50), TextAlignment.MiddleCentre);
        outlined.ShadowLength = new(0, -4);
        outlined.ShadowColor = Ink.ToColor();
        var gradient = kit.Text(panel, "グラデーション", Lettering.ScreenTitle with { Outline = Paper }, Place.At(20, 840, 536, 50)).Add<GradationColor>();
        (gradient.TopColor, gradient.BottomColor) = (Yuzu.ToColor(), Coral.ToColor());
        // The story stands complete at first; this button has TextPanel write it anew from the
        // first character.
        kit.Button(panel, "もう一度", Place.Bottom(30).Sized(240, 70), panel.Write, ButtonKind.Main);
        return panel;
    }

    public static ValuePanel Values(Kit kit)
    {
        var panel = kit.Screen<ValuePanel>("Values");
        kit.Ground(panel);
        kit.Header(panel, "数と時間", "coin");
        panel.Coins = kit.Counter(panel, "coin", Place.At(24, 120));
        panel.Gems = kit.Counter(panel, "gem", Place.At(200, 120));
        panel.Health = kit.NumberGauge(panel, "HP", "leaf", Place.At(24, 200, 256, 28));
        panel.Skill = kit.NumberGauge(panel, "SP", "sky", Place.At(304, 200, 248, 28));

        panel.DayClock = kit.ClockWindow(panel, Place.At(24, 260));
        // ValuePanel has end times for exactly four timers. A fifth would reach past the end of
        // its list and throw in the first frame.
        panel.Timers = new LimitTimer[4];
        // Two columns and two rows: index 3 stands at x 200 + 180 = 380 and y 260 + 56 = 316.
        for (var i = 0; i < panel.Timers.Length; i++)
            panel.Timers[i] = kit.Timer(panel, Place.At(200 + i % 2 * 180, 260 + i / 2 * 56).Sized(168, 44));

        panel.Bar = kit.GradientGauge(panel, Place.At(24, 400).Sized(528, 28), Leaf, Yuzu, Coral);

        var card = kit.Card(panel, Place.At(24, 460, 528, 170));
        panel.Profile = kit.LabelAndText(card, Place.Fill(16, 16, 16, 20));
        kit.WrittenText(panel, "放課後の冒険へ、ようこそ！", 3, Place.At(24, 660, 528, 40));

        // The icon carries the TweenAction, which ValuePanel switches on and off with the health.
        panel.Blinking = kit.Icon(panel, "bulb", Place.At(500, 110), 52).Add<TweenAction>();
        panel.Warning = kit.WarningLine(panel);
        kit.Button(panel, "増やす", Place.BottomLeft(24, 40).Sized(250, 70), panel.Gain, ButtonKind.Main);
        kit.Button(panel, "減らす", Place.BottomRight(24, 40).Sized(250, 70), panel.Lose, ButtonKind.Delete);
        return panel;
    }
}
