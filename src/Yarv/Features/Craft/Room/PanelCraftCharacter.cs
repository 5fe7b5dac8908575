/*
 * Shows the helper's speech balloon and lets him react to a touch. OnTouchCharacter starts React,
 * which picks a random motion with its text, holds them for three seconds and then brings back the
 * idle motion and the question. Without a BgCharacter only the balloon changes.
 */
using System.Collections;
using System.Numerics;
using Engine;

namespace Yarv;

/// <summary>What the helper of the craft room says. He minds being touched, and comes back to his question after a while.</summary>
public sealed class PanelCraftCharacter : PanelBase
{
    const double AnimationTime = 3;
    const double SwapTime = 0.25;
    const string DefaultText = "なにをつくりますか？";

    static readonly int Talk = Crc32.Of("Idle");

    static readonly (int Motion, string Text)[] Reactions =
    [
        (Crc32.Of("Happy"), "くすぐったいじゃねぇか～"), (Crc32.Of("Surprise"), "さわらないでおくれよぅ…"), (Crc32.Of("Angry"), "びっくりさせんじゃねぇやい"),
    ];

    [Stored] public RectTransform Hukidashi;
    [Stored] public Label HukidashiText;

    Routine? reaction;

    public Character? BgCharacter { get; set; }

    public void OnTouchCharacter()
    {
        // The pattern matches both when no reaction has run yet and when the last one has ended,
        // so touches during a reaction are ignored.
        if (reaction is not { Ended: false })
            reaction = Run(React());
    }

    protected override void OnStartOpen()
    {
        base.OnStartOpen();
        HukidashiText.Text = DefaultText;
        Hukidashi.LocalScale = Vector3.Zero;
    }

    protected override Tween CreateOpenTween() => Hukidashi.ScaleTo(1, SwapTime).Ease(Ease.OutBack);

    protected override Tween CreateCloseTween() => Hukidashi.ScaleTo(0, SwapTime).Ease(Ease.InBack);

    IEnumerator React()
    {
        var (motion, text) = Reactions[Engine.Random.Int(0, Reactions.Length)];
        Move(motion);
        yield return ChangeBalloonText(text);
        yield return Wait.Seconds(AnimationTime);
        Move(Talk);
        yield return ChangeBalloonText(DefaultText);
    }

    IEnumerator ChangeBalloonText(string text)
    {
        // The text is swapped while the balloon is tiny, so the change isn't seen. Both tweens
        // together take half a second.
        yield return Hukidashi.ScaleTo(0.01f, SwapTime).Ease(Ease.InBack);
        HukidashiText.Text = text;
        yield return Hukidashi.ScaleTo(1, SwapTime).Ease(Ease.OutBack);
    }

    void Move(int motion)
    {
        if (BgCharacter != null)
            BgCharacter.PlayAnime(motion, true);
    }
}
