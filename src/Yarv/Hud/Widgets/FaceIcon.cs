using Engine;

namespace Yarv;

/// <summary>Somebody's face, in the colours that his body has now.</summary>
public sealed class FaceIcon : Component
{
    [Stored] public RawImage Image;

    Character? owner;

    public RectTransform MyRectTransform => (RectTransform)Transform;

    /// <param name="isCaptured">The face as it looks with what he wears.</param>
    public void Attach(Character chara, bool isCaptured)
    {
        owner = chara;
        Image.Texture = chara.GetFaceIcon(isCaptured);
    }

    protected override void OnFrame()
    {
        var colour = owner == null ? Color.White
            : owner.IsDead() ? new Color(0.5f, 0.5f, 0.5f)
            : Color.From(owner.MulColor.Vector + owner.AddColor.Vector);
        if (Image.Colour != colour)
            Image.Colour = colour;
    }
}
