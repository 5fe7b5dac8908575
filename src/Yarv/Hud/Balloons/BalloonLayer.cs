namespace Yarv;

/// <summary>Where all find the layer of what is said over the field. It stays for as long as the game runs.</summary>
public static class BalloonLayer
{
    const int Depth = 90;

    extension(UIManager ui)
    {
        public MessageBalloons MessageBalloons => ui.Part<Part>().Layer;
    }

    sealed class Part : UIPart
    {
        public MessageBalloons Layer
        {
            get
            {
                if (field == null)
                    field = UI.Manage(MessageBalloons.Create(UI.MainCanvasTransform, Depth));
                return field;
            }
        }
    }
}
