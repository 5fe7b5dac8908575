namespace Yarv;

/// <summary>Where all find the layer of what is said over the field. It stays for as long as the game runs.</summary>
public static class BalloonLayer
{
    const int Depth = 90;

    /// <summary>Above the HUD and what opens at the edges of the field, below all that hides it.</summary>
    const int VoicesDepth = 51;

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
                if (field != null)
                    return field;
                field = UI.Manage(MessageBalloons.Create(UI.MainCanvasTransform, Depth));
                field.Voices = UI.Manage(MessageBalloons.MakeLayer<FieldVoices>(UI.MainCanvasTransform, VoicesDepth));
                return field;
            }
        }
    }
}
