using System;
using System.Collections;
using System.Numerics;
using Dravik;
using Engine;

namespace Yarv;

/// <summary>A spell is cast in a story: it grows dark, the spell glows and grows, its words come, and all fades again.</summary>
[Template("PanelCastSpell")]
public sealed class PanelCastSpell : PanelBase
{
    const float Darkness = 0.9f;
    const float Glow = 0.75f;

    /// <summary>Seconds for the words.</summary>
    const double MessageTime = 4.8;

    /// <summary>Seconds that the words stay once the player has them shown at once.</summary>
    const float SkipTime = 1.5f;

    [Stored] public SceneObject MessegeRoot;
    [Stored] public TextAnimationHelper Helper;
    [Stored] public Image BgImage;

    /// <summary>The spell itself. Its stored size is that of the beginning.</summary>
    [Stored] public Image Tera;

    public override bool CheckBackKeyReact() => false;

    /// <param name="onComplete">Runs when it is light again.</param>
    public Routine CastSpell(Action? onComplete) => Run(StartCastSpell(onComplete));

    public void Skip() => Helper.Skip(SkipTime);

    protected override void OnCreated()
    {
        base.OnCreated();
        (BgImage.Colour, Tera.Colour) = (BgImage.Colour.Faded(0), Tera.Colour.Faded(0));
        MessegeRoot.Active = false;
    }

    IEnumerator StartCastSpell(Action? onComplete)
    {
        if (SoundManager.IsValid)
            SoundManager.I.StopBGM(1, 0.5f);
        Tera.Transform.LocalScale = Vector3.One;
        var growth = Tera.Transform.ScaleTo(2, 7).Ease(Ease.Linear);
        BgImage.FadeTo(Darkness, 1.7).Ease(Ease.InCirc);
        yield return Tera.FadeTo(Glow, 1.4).Ease(Ease.InCirc);
        MessegeRoot.Active = true;
        yield return Wait.Seconds(MessageTime);
        growth.Kill();
        Tera.Transform.ScaleTo(4, 0.5);
        yield return Tera.FadeTo(0, 0.5);
        MessegeRoot.Active = false;
        yield return BgImage.FadeTo(0, 0.3);
        onComplete?.Invoke();
    }
}
