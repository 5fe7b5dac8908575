using System.Numerics;
using Engine;

namespace Yarv.SampleWorld;

/// <summary>What ハリボテ大王's body has besides its picture: places that can be struck, and two on which his flames sit.</summary>
static class MaskKingBody
{
    /// <summary>With his flames, and without the cords.</summary>
    static readonly Bounds Size = new(new Vector3(-1.6f, 0, 0), new Vector3(1.6f, 4.5f, 0));

    /// <summary>They hang on the bones, so that he is struck where he is seen.</summary>
    public static void AddSolid(SceneObject body)
    {
        BossBody.AddBox(body, "Root", 2.7f, 2.5f);
        BossBody.AddBox(body, MaskKingMotions.UpperPlace, 2.2f, 1);
        BossBody.AddBox(body, MaskKingMotions.LowerPlace, 1.8f, 0.9f);
    }

    public static void Complete(BigFace king, Figure figure)
    {
        var body = new BossBody(king, figure, Size);
        king.UpperFlames = body.PartsOf(PapierMacheKing.UpperFlame);
        king.LowerFlames = body.PartsOf(PapierMacheKing.LowerFlame);
        king.PartsBreakList =
        [
            body.Place((int)BigFace.PartsName.UpperFlame, MaskKingMotions.UpperPlace), body.Place((int)BigFace.PartsName.LowerFlame, MaskKingMotions.LowerPlace),
        ];
        king.DeathStandbyEffectId = EffectBook.Shower;
    }
}
