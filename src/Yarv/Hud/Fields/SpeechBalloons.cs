namespace Yarv;

/// <summary>Speech balloons of stories and talks, which make room for each other.</summary>
public static class SpeechBalloons
{
    extension(UIManager ui)
    {
        public void AddActiveEventMessageBalloonList(EventMessageBalloon balloon) => ui.Part<Part>().Balloons.Add(balloon);

        /// <summary>The balloon has a new message and counts as the latest.</summary>
        public void UpdateActiveEventMessageBalloonList(EventMessageBalloon balloon) => ui.Part<Part>().Balloons.Touch(balloon);

        public void RemoveActiveEventMessageBalloonList(EventMessageBalloon balloon) => ui.Part<Part>().Balloons.Remove(balloon);
    }

    sealed class Part : UIPart
    {
        public BalloonStack Balloons { get; } = new();

        protected internal override void OnLateFrame()
        {
            if (IBattleScene.Running?.ClearCharacters is { } clearCharacters)
                Balloons.Update(clearCharacters);
        }
    }
}
