using Engine;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>Tells whether somebody wears a piece, and whether it is a favourite. One place serves both marks: they take turns.</summary>
sealed class PieceMarks
{
    const double TurnTime = 1;
    const double RestTime = 0.5;

    Tween? turns;

    public void Show(UserEquipment? piece, AlphaGroup worn, Image favorite)
    {
        Stop();
        var (isWorn, isFavorite) = (piece is { EquipedCharaId: not 0 }, piece is { IsLock: > 0 });
        (worn.Object.Active, favorite.Object.Active) = (isWorn, isFavorite);
        worn.Alpha = 1;
        favorite.Colour = Color.White.Faded(isWorn ? 0 : 1);
        if (isWorn && isFavorite)
            turns = new TweenSequence()
                .Interval(RestTime)
                .Append(favorite.FadeTo(1, TurnTime).Ease(Ease.InOutQuad))
                .Join(worn.FadeTo(0, TurnTime).Ease(Ease.InOutQuad))
                .Interval(RestTime)
                .Loops(-1, Loop.BackAndForth);
    }

    public void Stop() => turns?.Kill();
}
