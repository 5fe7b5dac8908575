namespace Yarv;

/// <summary>A device that shows messages while the game is closed.</summary>
public interface INotifier
{
    void Register(LocalNotificationType type, string title, string text, int afterSeconds);

    void Cancel(LocalNotificationType type);
}
