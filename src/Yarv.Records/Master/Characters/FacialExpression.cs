/*
 * Numbers the facial expressions; Normal is 0, so an unset field means the normal face.
 */
namespace Yarv.WebAPI.Model;

[ModelEnum]
public enum FacialExpression
{
    Normal = 0,
    Joy = 1,
    Angry = 2,
    Sad = 3,
    Surprise = 4,
}
