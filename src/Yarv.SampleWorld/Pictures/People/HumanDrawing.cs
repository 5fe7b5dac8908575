/*
 * Assembles a whole person from a look and a pose, as a cutout of tagged pieces. Build decides the
 * order, which is the depth: what is added later lies in front, and front and side view differ in
 * where the head and the far arm go. Trunk and head are turned by the pose's lean, while limbs are
 * drawn at the pose's points as given. Head can also be called alone. Clothes, faces and hats come
 * from their own classes, in the same coordinates.
 */
using SkiaSharp;
using static Yarv.SampleWorld.Palette;
using static Yarv.SampleWorld.Shapes;

namespace Yarv.SampleWorld;

/// <summary>
/// A person, 300 high and three heads tall, with the feet at the origin.
/// The person's own pieces are tagged with the part they belong to: what they are, and for limbs also which one.
/// </summary>
public static class HumanDrawing
{
    static readonly SKPoint Hip = new(0, -100);
    /// <summary>
    /// The head is scaled about this point, so it grows from the neck and stays attached. At 1.1,
    /// the top of the face in front view moves from −290 to −299.6.
    /// </summary>
    static readonly SKPoint Neck = new(0, -194);

    /// <param name="weapon">A type of <see cref="WeaponCutouts"/> for the near hand, or none.</param>
    /// <param name="headScale">In the field, heads are a little larger, so that faces can be read.</param>
    public static Cutout Build(Look look, Pose pose, Mood? mood = Mood.Normal, string? weapon = null, float headScale = 1.1f)
    {
        bool isSide = pose.IsSide;
        var lean = SKMatrix.CreateRotationDegrees(pose.Lean, Hip.X, Hip.Y);
        // Scaling comes before turning, since the neck's position is the one of the upright
        // figure. The head follows nine tenths of the lean: 9 degrees for a lean of 10.
        var headLean = SKMatrix.CreateScale(headScale, headScale, Neck.X, Neck.Y)
            .PostConcat(SKMatrix.CreateRotationDegrees(pose.Lean * 0.9f, Hip.X, Hip.Y));

        // Hair that hangs down the back has to be first, behind the body, yet moves with the head.
        var figure = new Cutout().Add(HairBehind(look, isSide), headLean);
        // From the side the far arm is behind legs and trunk and takes the far tone; from the
        // front it is added later, in the normal tone.
        if (isSide)
            AddArm(figure, look, pose.ArmFar, "arm_far", true);
        AddLeg(figure, look, pose.LegFar, pose.FootFar, "leg_far", isSide, isSide);
        AddLeg(figure, look, pose.LegNear, pose.FootNear, "leg_near", isSide, false);

        // Collected apart, so that the lean is applied to the trunk once and leaves the limbs
        // alone.
        var clothes = new Cutout();
        ClothesDrawing.Add(clothes, look.Outfit, isSide);
        figure.Add(clothes, lean);

        // A null mood stays null and gives a face without eyes, brows and mouth.
        var head = Head(look, isSide, mood is { } shown ? FaceDrawing.NameOf(shown) : null).Through(headLean);
        if (isSide)
            figure.Add(head);
        // The weapon's origin is put at the near hand and turned there. It is added before the
        // near arm, so that the hand covers the grip.
        if (weapon is not null)
            figure.Add(WeaponCutouts.Get(weapon), pose.ArmNear.End.X, pose.ArmNear.End.Y, 1, pose.WeaponTurn);
        if (!isSide)
            AddArm(figure, look, pose.ArmFar, "arm_far", false);
        AddArm(figure, look, pose.ArmNear, "arm_near", false);
        // From the front the head lies over arms and weapon; from the side it is under them, so
        // that a raised arm passes before the face.
        if (!isSide)
            figure.Add(head);
        return figure;
    }

    /// <summary>Head with face, front hair and hat, without what hangs behind it.</summary>
    public static Cutout Head(Look look, bool isSide, string? mood)
    {
        var head = new Cutout();
        var fringe = look.HairCut.ShapeOf(look.HairCut.Front, isSide);
        head.Add(FaceShape(isSide), look.Skin, canvas =>
        {
            // The fringe's own shape, moved down by 9 in the skin's shade, is its shadow on the
            // forehead. It is painted before the features, which stay clear of it.
            canvas.Fill(fringe.At(0, 9), look.Skin.Shade);
            FaceDrawing.Draw(canvas, look, isSide, mood);
        }, 6, tag: "face");
        // The ear, which shows only from the side.
        if (isSide)
            head.Add(Blob("-22,-236 -14,-230 -16,-216 -25,-214 -30,-226"), look.Skin, line: 0.8f, tag: "face");
        AddBeard(head, look, isSide);

        // The fringe covers the upper edge of face and beard; marks follow because they sit on the
        // hair, and the hat comes after everything.
        head.Add(fringe, look.Hair, canvas => canvas.Line(look.HairCut.Light.Get(isSide), look.Hair.Base.Mix(White, 0.38f), 6), 9,
            tag: "hair");
        AddMark(head, look, isSide, mood);
        if (look.Hat is { } hat)
            head.Add(HatDrawing.Get(hat), isSide ? -2 : 0);
        return head;
    }

    internal static SKPath FaceShape(bool isSide) => Blob(isSide
        ? "-34,-250 -32,-222 -14,-201 10,-193 30,-200 43,-220 45,-246 32,-278 0,-288 -26,-278"
        : "-44,-250 -43,-222 -27,-200 0,-192 27,-200 43,-222 44,-250 30,-280 0,-290 -30,-280");

    static Cutout HairBehind(Look look, bool isSide)
    {
        var hair = new Cutout();
        // The tail is optional and goes under the back hair, which hides its root.
        if (look.HairCut.Tail is { } tail)
            hair.Add(Blob(tail.Get(isSide)), look.Hair, shade: 8, tag: "hair_tail");
        return hair.Add(look.HairCut.ShapeOf(look.HairCut.Back, isSide), look.HairCut.BackOf(look.Hair), shade: 6, tag: "hair_back");
    }

    static void AddLeg(Cutout figure, Look look, Bend leg, float footTurn, string tag, bool isSide, bool isFar)
    {
        var (hips, knee, ankle) = leg;
        var outfit = look.Outfit;
        figure.Add(Limb(hips.X, hips.Y, 12, knee.X, knee.Y, 10.5f, ankle.X, ankle.Y, 8.5f), Lit(look.Skin, isFar), shade: 4,
            tag: $"skin_{tag}");

        // The share of the shin at which the sock begins: a quarter of the way down with a skirt,
        // a little lower otherwise. Its radius is larger than the leg's, so the skin does not show
        // at its edges.
        float top = outfit.Bottom == BottomKind.Skirt ? 0.25f : 0.35f;
        figure.Add(Limb(Between(knee.X, ankle.X, top), Between(knee.Y, ankle.Y, top), 10.6f, ankle.X, ankle.Y, 9), Lit(outfit.Socks, isFar),
            shade: 4, line: 0.7f, tag: $"shoes_{tag}");
        var foot = Blob(isSide ? "-11,-8 -12,8 -11,17! 21,17! 21,9 12,1 9,-8" : "-12,-8 -14,8 -13,17! 13,17! 14,8 12,-8");
        // The detail is drawn in the figure's coordinates, so it repeats the foot's placing and
        // turn; change both together, or the sole slips off the shoe.
        figure.Add(foot.At(ankle.X, ankle.Y, 1, footTurn), Lit(outfit.Shoes, isFar),
            canvas => canvas.Place(ankle.X, ankle.Y, 1, footTurn, c =>
        {
            c.Fill(-20, 11, 50, 9, Lit(outfit.Socks, isFar));
            c.Line(-20, 11, 40, 11, Ink, 2);
        }), 5, tag: $"shoes_{tag}");

        // The skirt hangs from the trunk as one piece, made by ClothesDrawing, so the legs get no
        // cloth.
        if (outfit.Bottom == BottomKind.Skirt)
            return;
        // How far the cloth reaches from knee to ankle. Trousers bend at the knee and end at 0.72,
        // over the sock's top; shorts run straight from the hip to just past the knee.
        float length = outfit.Bottom == BottomKind.Trousers ? 0.72f : 0.06f;
        float endX = Between(knee.X, ankle.X, length), endY = Between(knee.Y, ankle.Y, length);
        var trouser = outfit.Bottom == BottomKind.Trousers
            ? Limb(hips.X, hips.Y, 17, knee.X, knee.Y, 14, endX, endY, 13.5f)
            : Limb(hips.X, hips.Y, 17, endX, endY, 15.5f);
        figure.Add(trouser, Lit(outfit.Lower, isFar), shade: 5, tag: $"bottom_{tag}");
    }

    static void AddArm(Cutout figure, Look look, Bend arm, string tag, bool isFar)
    {
        var (shoulder, elbow, hand) = arm;
        var outfit = look.Outfit;
        // Direction of the forearm with length 1, from which hand, sleeve and cuff are placed.
        // Elbow and hand must not coincide, or there is no direction.
        var way = SKPoint.Normalize(hand - elbow);
        figure.Add(Disc(hand.X + way.X * 5, hand.Y + way.Y * 5, 10.5f), Lit(look.Skin, isFar), tag: $"skin_{tag}");
        figure.Add(Limb(shoulder.X, shoulder.Y, 11, elbow.X, elbow.Y, 12, hand.X - way.X * 16, hand.Y - way.Y * 16, 13),
            Lit(outfit.Cloth, isFar), shade: 4, tag: $"top_{tag}");

        float x = hand.X - way.X * 6, y = hand.Y - way.Y * 6;
        // The cuff is a short stroke across the forearm: (−way.Y, way.X) is the direction turned
        // by a right angle. For an arm hanging straight down, (0, 1), it runs from x − 10 to x +
        // 10 at one height.
        var cuff = Svg($"M{x - way.Y * 10},{y + way.X * 10} L{x + way.Y * 10},{y - way.X * 10}").Inked(10);
        figure.Add(cuff, Lit(outfit.Trim, isFar), shade: 2, line: 0.8f, tag: $"top_{tag}");
    }

    static void AddBeard(Cutout head, Look look, bool isSide)
    {
        float x = isSide ? 20 : 0;
        // The beard covers the mouth painted on the face, so it carries its own, the same for
        // every mood.
        if (look.Mark == FaceMark.Beard)
            head.Add(Blob("-42,-222! -20,-214 0,-218 20,-214 42,-222! 38,-190 16,-168 0,-158! -16,-168 -38,-190").At(isSide ? 6 : 0, 0),
                look.Hair, canvas =>
                canvas.Line($"M{x - 7},-203 Q{x},-198 {x + 7},-203", Ink, 3), 6, tag: "face");
        // A full beard gets the moustache too, on top.
        if (look.Mark is FaceMark.Beard or FaceMark.Moustache)
            head.Add(Blob("0,-216! 10,-220 24,-212 32,-204! 18,-201 0,-208! -18,-201 -32,-204! -24,-212 -10,-220").At(x, 0, 1), look.Hair,
                shade: 3, line: 0.8f, tag: "face");
    }

    static void AddMark(Cutout head, Look look, bool isSide, string? mood)
    {
        // The brush is the weapon "rod" at 0.42 of its size, retagged so that it counts as hair.
        if (look.Mark == FaceMark.Brush && look.Hat is null)
            head.Add(WeaponCutouts.Get("rod").As("hair"), isSide ? -30 : 38, isSide ? -278 : -276, 0.42f, isSide ? -38 : 38);
        else if (look.Mark == FaceMark.Glasses && isSide && mood is null)       // before eyes that are drawn apart
            head.Add(FaceDrawing.Glasses(isSide: true), Coral.Far, shade: 0, line: 0, tag: "hair");
        else if (look.Mark == FaceMark.Clip)
        {
            var clip = Svg("M-11,4 L-11,-5 Q-11,-11 -5,-11 Q1,-11 1,-5 L1,9 Q1,13 -3,13 Q-7,13 -7,9 L-7,-4");
            // Placed first and inked afterwards, so the wire keeps its width of 4 whatever the
            // scale.
            head.Add(clip.At(isSide ? -22 : -38, isSide ? -252 : -256, 1.05f, isSide ? 24 : 34).Inked(4), Yuzu, shade: 0, line: 0.8f,
                tag: "hair");
            head.Add(Rounded(-8, -13, 16, 26, 7).At(isSide ? -42 : 42, isSide ? -254 : -260, 1, isSide ? 30 : -30), Teal, shade: 4,
                line: 0.9f, tag: "hair");
        }
        else if (look.Mark == FaceMark.PaperCrane)
        {
            // The crane's three triangles share this anchor; move them together.
            float x = isSide ? -26 : 38;
            head.Add(Polygon(0, 0, -22, -16, -6, 6).At(x, -268), Coral, shade: 0, line: 0.8f, tag: "hair");
            head.Add(Polygon(0, 2, 22, -18, 8, 9).At(x, -268), Coral,
                canvas => canvas.Fill(Polygon(0, 2, 22, -18, 2, 9).At(x, -268), Coral.Light), 0, 0.8f, "hair");
            head.Add(Polygon(-10, 2, 12, 2, 0, 14).At(x, -268), Coral.Far, shade: 0, line: 0.8f, tag: "hair");
        }
    }

    static Tone Lit(Tone tone, bool isFar) => isFar ? tone.Far : tone;

    /// <summary>
    /// Linear: share 0 gives from and 1 gives to; from −50 to −10 with a share of 0.25 gives −40.
    /// </summary>
    static float Between(float from, float to, float share) => from + (to - from) * share;
}
