using System;

namespace Yarv;

/// <summary>The place where a party waits until all are ready. It has no screen yet: parties set out as soon as the room lets them.</summary>
public static class PanelMatchingMain
{
    const string ReadyText = "<color=#ff0000>準備完了!</color>";

    public static bool IsOpen { get; private set; }

    public static void OpenDialog(Action? onOpen)
    {
        IsOpen = true;
        onOpen?.Invoke();
    }

    public static void ClosePanel() => IsOpen = false;

    /// <summary>The player or his friends are ready, or no longer.</summary>
    public static void UpdateReady()
    {
    }

    /// <summary>Tells about one of the party.</summary>
    public static void OnTapPlayer(UserBase user)
    {
    }

    /// <param name="onPop">Gets a balloon that stays, unless the party has set out meanwhile.</param>
    public static void ShowReadyBalloon(Character chara, Action<MessageBalloon> onPop) =>
        UIManager.I.MessageBalloons.PopMessageSystem(chara, ReadyText, autoClose: false, balloon =>
        {
            if (IsOpen && chara != null)
                onPop(balloon);
            else
                balloon.CloseMessage();
        });
}
