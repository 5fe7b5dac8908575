namespace Yarv;

// Speech balloons of stories and talks, which make room for each other.
public sealed partial class UIManager
{
    readonly BalloonStack eventMessageBalloons = new();

    public void AddActiveEventMessageBalloonList(IEventMessageBalloon balloon) => eventMessageBalloons.Add(balloon);

    /// <summary>The balloon has a new message and counts as the latest.</summary>
    public void UpdateActiveEventMessageBalloonList(IEventMessageBalloon balloon) => eventMessageBalloons.Touch(balloon);

    public void RemoveActiveEventMessageBalloonList(IEventMessageBalloon balloon) => eventMessageBalloons.Remove(balloon);

    public void UpdateEventMessageBalloonPosition()
    {
        if (IBattleScene.Running?.ClearCharacters is { } clearCharacters)
            eventMessageBalloons.Update(clearCharacters);
    }
}
