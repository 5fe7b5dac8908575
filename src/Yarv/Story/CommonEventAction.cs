namespace Yarv;

/// <summary>What events and talks have in common.</summary>
public static partial class CommonEventAction
{
    public static bool IsPlayingStory => TalkManager.I.IsPlayingStory;

    public static bool IsPlayingEventOrTalk() => EventManager.I.IsPlayingVistrelEvent || IsPlayingStory;
}
