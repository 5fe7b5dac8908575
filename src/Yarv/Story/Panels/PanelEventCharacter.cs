using System;
using System.Collections;
using System.Numerics;
using Engine;

namespace Yarv;

/// <summary>Somebody comes up from the lower edge, larger than in the field, and talks to the player.</summary>
[Template("PanelEventCharacter")]
public sealed class PanelEventCharacter : PanelBase
{
    const int SortingOrder = 410;
    const double RiseTime = 0.5;
    const double FadeTime = 0.25;

    /// <summary>In canvas units, from where he waits.</summary>
    const float Rise = 500;

    const float SecondsEach = 0.03f;

    [Stored] public RectTransform CharacterRoot;
    [Stored] public AlphaGroup Balloon;
    [Stored] public Label Message;

    /// <summary>Tells that a tap leads on.</summary>
    [Stored] public Image NextImage;

    readonly ScreenPerson person = new();
    readonly TalkTypingSound typingSound = new();
    readonly TextWriter writer = new(SecondsEach);
    float rest;

    /// <summary>Not all can be read yet.</summary>
    public bool IsMessagePlaying => !writer.IsEnded;

    TalkHumanFacialController? Face => person.Human != null ? person.Human.FacialController as TalkHumanFacialController : null;

    /// <param name="offset">In canvas units, from the template's place.</param>
    /// <param name="onLoadComplete">Runs when he has come up.</param>
    public IEnumerator Setup(int id, Vector2 offset, float scale, Action onLoadComplete)
    {
        rest = CharacterRoot.LocalPosition.Y;
        CharacterRoot.LocalPosition += new Vector3(offset.X, offset.Y - Rise, 0);
        yield return person.Enter(id, CharacterRoot, scale, SortingOrder);
        CharacterRoot.LocalMoveTo(Axis.Y, rest + offset.Y, RiseTime).OnComplete(onLoadComplete);
    }

    /// <summary>Says a line. An empty one takes the balloon away.</summary>
    /// <param name="gender">Chooses the sound of writing.</param>
    public void ShowMessage(string text, int gender, bool isLipsync, string eyeName, string mouthName)
    {
        Balloon.FadeTo(text.Length > 0 ? 1 : 0, FadeTime);
        (Message.Text, Message.VisibleCharacters) = (text, 0);
        NextImage.Object.Active = false;
        writer.Start(text.Length);
        typingSound.Setup(gender, true);
        if (Face is not { } face)
            return;
        face.ChangeEyeBrowExpression(eyeName);
        face.ChangeEyeExpression(eyeName);
        face.ChangeMouth(mouthName);
        face.MouthMode = isLipsync ? CharacterMouthMode.LipSync : CharacterMouthMode.Close;
    }

    public void SkipMessage()
    {
        writer.End();
        ShowWritten();
    }

    public override bool CheckBackKeyReact() => false;

    protected override void OnStartOpen() => this.RiseAboveScreens();

    protected override void OnCreated()
    {
        base.OnCreated();
        Balloon.Alpha = 0;
    }

    protected override void OnFrame()
    {
        if (writer.IsEnded)
            return;
        writer.Write(Clock.Delta);
        ShowWritten();
    }

    protected override Tween CreateCloseTween() => new TweenSequence()
        .Append(Balloon.FadeTo(0, FadeTime)).Append(CharacterRoot.LocalMoveTo(Axis.Y, rest - Rise, FadeTime));

    protected override void OnCompleteCloseTween() => person.Dispose();

    protected override void OnDestroyed()
    {
        typingSound.Stop();
        base.OnDestroyed();
    }

    void ShowWritten()
    {
        Message.VisibleCharacters = writer.Length;
        typingSound.SetWriting(!writer.IsEnded);
        NextImage.Object.Active = writer.IsEnded;
        if (writer.IsEnded && Face is { } face)
            face.MouthMode = CharacterMouthMode.Close;
    }
}
