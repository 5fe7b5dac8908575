using System;
using System.Numerics;
using Dravik;
using Engine;

namespace Yarv;

/// <summary>The layer of all that is said over the field: chat, stamps, notices, and the lines of stories.</summary>
public sealed class MessageBalloons : PanelBase
{
    readonly CachedObjectPool<MessageBalloon> messageBalloonPool = new(1, 20);
    readonly CachedObjectPool<EventMessageBalloon> eventMessageBalloonPool = new(1, 20);
    readonly WaitedTemplate messageBalloon = new("MessageBalloon");
    readonly WaitedTemplate eventMessageBalloon = new("EventMessageBalloon");
    readonly WaitedTemplate eventMessageCustomBalloon = new("EventMessageCustomBalloon");

    /// <summary>Where balloons stand that belong to no event.</summary>
    internal FieldVoices Voices { get; set; } = null!;

    static bool IsStoryTold => EventManager.IsValid && EventManager.I.IsPlayingVistrelEvent;

    public static MessageBalloons Create(Transform parent, int depth) => MakeLayer<MessageBalloons>(parent, depth);

    /// <summary>As large as its parent.</summary>
    internal static T MakeLayer<T>(Transform parent, int depth) where T : PanelBase, new()
    {
        var layer = new SceneObject(typeof(T).Name);
        var rect = layer.MakeRect();
        rect.SetParent(parent, keepWorld: false);
        (rect.AnchorMin, rect.AnchorMax, rect.SizeDelta) = (Vector2.Zero, Vector2.One, Vector2.Zero);
        var panel = layer.Add<T>();
        panel.Depth = depth;
        return panel;
    }

    /// <summary>The chat's log keeps what was said. With a stamp there is no text.</summary>
    public static void AddChatData(BaseObject owner, string text, int stampId)
    {
        if (UIManager.I.PanelChat != null)
            UIManager.I.PanelChat!.AddChatData(owner, text, stampId);
    }

    /// <summary>The key is for the field below.</summary>
    public override bool CheckBackKeyReact() => false;

    /// <summary>Hidden balloons go on.</summary>
    public void SetVisible(bool isVisible) => MyCanvasGroup.Alpha = Voices.MyCanvasGroup.Alpha = isVisible ? 1 : 0;

    /// <param name="autoClose">It goes by itself, and doesn't come over somebody who isn't to be seen.</param>
    /// <param name="onPop">Gets the balloon, to close it.</param>
    public void PopMessage(BaseObject owner, string text, bool autoClose, bool isRichText, Action<MessageBalloon>? onPop = null)
    {
        if (autoClose && !owner.IsVisible)
            return;
        messageBalloon.Get(template =>
        {
            if (owner == null)
                return;
            var balloon = Take(messageBalloonPool, template);
            if (autoClose)
                balloon.Setup(owner, text, isRichText);
            else
                balloon.SetupNoClose(owner, text, isRichText);
            onPop?.Invoke(balloon);
        });
    }

    public void PopMessageSystem(BaseObject owner, string text, bool autoClose = true, Action<MessageBalloon>? onPop = null) =>
        PopMessage(owner, text, autoClose, isRichText: true, onPop);

    public void PopMessageChat(BaseObject owner, string text)
    {
        AddChatData(owner, text, 0);
        PopMessage(owner, text, autoClose: true, isRichText: false);
    }

    public void PopStamp(Character chara, int stampId)
    {
        AddChatData(chara, "", stampId);
        if (!chara.IsVisible)
            return;
        AssetManager.LoadAsync<Sprite>(AssetPath.Stamp.Of(stampId), stamp =>
            messageBalloon.Get(template =>
            {
                if (chara != null)
                    Take(messageBalloonPool, template).Setup(chara, stamp.Asset, stamp.Release);
                else
                    stamp.Release();
            }));
    }

    /// <param name="onPop">Gets null if the character has gone meanwhile, or there is no balloon.</param>
    public void PopMessageEvent(
        Character chara, string text, bool isNotNext, bool isPlayTypingSound, Action<EventMessageBalloon?>? onPop = null) =>
        eventMessageBalloon.Get(template =>
        {
            if (chara == null)
            {
                onPop?.Invoke(null);
                return;
            }

            if (chara.MessageBalloon != null)
                chara.MessageBalloon.Cache();       // a greeting would hang below the line
            var balloon = Take(eventMessageBalloonPool, template);
            var gender = chara.DataSet.MasterBaseCharacter?.Gender ?? 1;
            balloon.SetupNoClose(chara, gender, text, isNotNext, isPlayTypingSound);
            onPop?.Invoke(balloon);
        }, () => onPop?.Invoke(null));

    /// <summary>Shows a text at a fixed place of the screen. Its balloon goes for good when it is closed.</summary>
    /// <param name="onPop">Gets null if there is no balloon.</param>
    /// <param name="onDisplayed">Runs when the whole text can be read, or if there is none.</param>
    public void PopMonolog(
        string text, CustomBalloonData customBalloonData, bool centering, Action<EventMessageCustomBalloon?>? onPop,
        Action? onDisplayed) =>
        eventMessageCustomBalloon.Get(template =>
        {
            var balloon = Instantiate(template, Transform).Get<EventMessageCustomBalloon>()!;
            Transform.SiblingIndex = int.MaxValue;
            balloon.SetupNoClose(text, customBalloonData, onDisplayed);
            if (centering)
                balloon.BgTransform.Pivot = new Vector2(0.5f);
            balloon.BgTransform.AnchoredPosition = Vector2.Zero;
            onPop?.Invoke(balloon);
        }, () =>
        {
            onPop?.Invoke(null);
            onDisplayed?.Invoke();
        });

    public void Cleanup()
    {
        messageBalloonPool.CleanupInvalidObjects();
        eventMessageBalloonPool.CleanupInvalidObjects();
        messageBalloon.Release();
        eventMessageBalloon.Release();
        eventMessageCustomBalloon.Release();
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        messageBalloonPool.CreateHangingRootObject(Transform);
        eventMessageBalloonPool.CreateHangingRootObject(Transform);
    }

    protected override void OnDestroyed()
    {
        base.OnDestroyed();
        messageBalloon.Release();
        eventMessageBalloon.Release();
        eventMessageCustomBalloon.Release();
    }

    T Take<T>(CachedObjectPool<T> pool, SceneObject template) where T : CacheableObject, new() =>
        CacheableObject.InstantiateOrDequeue<T>(pool, template, IsStoryTold ? Transform : Voices.Transform)!;
}
