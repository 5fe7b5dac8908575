using System;
using System.Linq;
using System.Numerics;
using Engine;

namespace Yarv.SampleWorld;

/// <summary>The wall with the capsule machines: shelves of card, a road of paper through all of them, and what the player has for it.</summary>
static class MachineScreen
{
    public const int Depth = 60;

    const float RowHeight = 225;

    /// <summary>Between the header and the foot.</summary>
    const float ListTop = 180;

    const float FootHeight = 140;

    static readonly string[] Counts = ["s", "a", "b", "c", "event"];

    public static PanelDeveloping Machines(Kit kit)
    {
        var panel = kit.Screen<PanelDeveloping>("PanelDeveloping");
        panel.Depth = Depth;
        panel.FarBGCanvas = kit.Make<AlphaGroup>(panel, "far", Place.Fill());
        kit.Shade(panel.FarBGCanvas, 0.6f);
        panel.Background = kit.Make<RawImage>(panel, "stage", Place.Fill());
        var wall = kit.Ground(panel, "machine/wall");
        wall.Colour = Color.White.Faded(0.9f);

        AddList(kit, panel);
        AddHead(kit, panel);
        AddFoot(kit, panel);
        panel.BuyWindow = MachineWindows.Question(kit, panel, "マシン", "うごかす！");
        panel.ConfirmMultiOpenWindow = MachineWindows.Question(kit, panel, "まとめて", "あける！");
        panel.TicketPointInfo = MachineWindows.PointReport(kit, panel);
        panel.InputLockImage = kit.Shade(panel, 0.55f).Add<AlphaGroup>();
        (panel.InputLockImage.Alpha, panel.InputLockImage.BlocksPointer) = (0, false);
        return panel;
    }

    static void AddList(Kit kit, PanelDeveloping panel)
    {
        panel.FactoryCanvasGroup = kit.Make<AlphaGroup>(panel, "machines", Place.Fill(0, ListTop, 0, FootHeight));
        var view = panel.FactoryScrollRect = kit.ScrollView(panel.FactoryCanvasGroup, Place.Fill());
        (view.Viewport!.OffsetMax, view.VerticalBar!.Transform.SiblingIndex) = (default, 1);
        view.OnScrolled.Bind(panel.OnValueChangedFactoryList);
        panel.MachineRowList = view.Content!.Add<RecyclingList>();
        panel.MachineRowList.Padding = 136;         // the first row's balloon has room there
        Row(kit, panel.MachineRowList);
        AddCore(kit, view.Content!);
        panel.InfoBalloon = Balloon(kit, view.Content!);
    }

    /// <summary>The light at the head of the road.</summary>
    static void AddCore(Kit kit, Component content)
    {
        var core = kit.Make<DevelopingTopCore>(content, "core", Place.At(52, 24, 72, 72));
        core.CoreLineImage = Lamp("job/star_on", 1.4f);
        core.CoreImage = Lamp("job/star_on", 0.8f);

        // Its light goes round; the paper in front keeps it from getting dark.
        Image Lamp(string picture, float size)
        {
            var light = kit.Picture(core, picture, Place.Middle(), size);
            kit.Picture(core, picture, Place.Middle(), size).Colour = Color.White.Faded(0.65f);
            return light;
        }
    }

    static void Row(Kit kit, Component list)
    {
        var row = kit.Make<DevelopingNodeLine>(list, "row", Place.Strip(0, RowHeight));
        kit.Picture(row, "machine/shelf", Place.Bottom(65).On(new(0.5f, 0.5f)));
        row.RoadSprites = [kit.Sprites["machine/road"], kit.Sprites["machine/road_bend"], kit.Sprites["machine/road_end"]];
        row.RoadLightSprites = [kit.Sprites["machine/lamps"], kit.Sprites["machine/lamps_bend"]];
        row.RoadLightColour = Palette.Leaf.ToColor();
        row.Node = Node(kit, kit.Box(row, "places", Place.Fill()));
    }

    static DevelopingNode Node(Kit kit, Component row)
    {
        var node = kit.Make<DevelopingNode>(row, "place", Place.Bottom(0).Sized(100, 126));
        node.MyRectTransform.Pivot = new Vector2(0.5f);
        var chosen = node.Add<Canvas>();        // Stands before the shade while the player is asked
        (node.Object.Layer, chosen.SortingLayerId, chosen.Order) = (LayerID.UI, SortingLayerID.UI, 1);
        node.RoadImage = Piece("machine/road", 65);
        node.RoadLightImage = Piece("machine/lamps", 65);
        node.Bg = kit.Picture(node, "machine/place", Place.Bottom(63).On(FootOf("machine/place")));

        node.MachineAnchor = kit.Box(node, "anchor", Place.Bottom(63).Sized(100, 0));
        node.Button = kit.Make<YarvButton>(node.MachineAnchor, "touch", Place.Bottom(0).Sized(94, 190));
        (node.Button.RectTransform.Pivot, node.Button.ResouceSoundName) = (new Vector2(0.5f, 0), Buttons.Click);
        node.Button.OnClick.Bind(node.OnClick);
        var face = node.Button.RectTransform;
        AddMachine(kit, node, face);
        AddCapsule(kit, node, face);
        AddGauge(kit, node, face);

        var number = kit.Picture(node, "machine/number", Place.Bottom(63).On(new(0.5f, 1)).Moved(0, 4));
        node.IdLabel = kit.Text(number, "", Lettering.Gauge with { Size = 18 }, Place.Fill());
        node.LimitRoot = kit.Box(node, "limit", Place.Bottom(176).Sized(92, 46)).Object;
        node.LimitTitle = kit.Text(node.LimitRoot.Transform, "", Lettering.Gauge with { Size = 18 }, Place.Strip(-14, 20));
        node.LimitText = kit.Text(node.LimitRoot.Transform, "", Lettering.Gauge with { Size = 18 }, Place.Foot(26));
        node.LimitText.Fits = false;
        (node.LargeLetters, node.SmallLetters) = (22, 17);
        node.StarPointEmitter = Emitter(kit, node);
        return node;

        Image Piece(string picture, float height)
        {
            var piece = kit.Make<Image>(node, picture[8..], Place.Bottom(height).On(new(0.5f, 0.5f)));
            (piece.Sprite, piece.HitTest) = (kit.Sprites[picture], false);
            return piece;
        }
    }

    /// <summary>The anchor of a picture, which is a machine's foot.</summary>
    static Vector2 FootOf(string picture)
    {
        var pivot = PictureBook.Get(picture).Pivot;
        return new Vector2(pivot.X, pivot.Y);
    }

    static void AddMachine(Kit kit, DevelopingNode node, Component face)
    {
        node.MachineRoot = kit.Box(face, "machine", Place.Bottom(0).Sized(100, 0)).Object;
        var machine = node.MachineRoot.Transform;
        node.CapsuleHolder = Standing("machine/asleep");
        node.CapsuleLights = [Standing("machine/awake")];
        node.Lamp = node.CapsuleLights[0].Object;
        node.CapsuleCover = node.CapsuleHolder;
        node.EventCapsuleCoverSprite = node.EventCapsuleHolderSprite = kit.Sprites["machine/asleep_festival"];
        node.EventCapsuleLightSprite = kit.Sprites["machine/awake_festival"];

        var spark = kit.Picture(machine, "effect/burst", Place.Bottom(90).Centred(), 1.6f);
        spark.Colour = Color.White.Faded(0);
        node.CoreMachineEffectAnimator = node.MachineRoot.Add<Animator>();
        var graph = new StateGraph("machine").Trigger("SparkOneShot").Switch("Charge");
        var (size, shake) = (StageBuilder.Keys((0, 0.4f), (0.12f, 1.12f), (0.24f, 0.96f), (0.34f, 1)), Sway.Curve(2.4f, 1, 0.012f));
        graph.State("rest", clip: new Clip("rest", 2.4f, loops: true).Scale("asleep", Sway.Curve(2.4f, 1, -0.008f), shake));
        graph.State("spark", clip: new Clip("spark", 0.4f).Scale("asleep", size, size)
            .Scale("burst", StageBuilder.Keys((0, 0.5f), (0.3f, 1.8f)), StageBuilder.Keys((0, 0.5f), (0.3f, 1.8f)))
            .Animate<Image>("burst", nameof(Image.Colour), null, null, null, StageBuilder.Keys((0, 1), (0.35f, 0)))).To("rest").After(1);
        graph.FromAny("spark").When("SparkOneShot");
        node.CoreMachineEffectAnimator.Table = new ClipTable(graph);

        Image Standing(string picture) => kit.Picture(machine, picture, Place.Bottom(0).On(FootOf(picture)));
    }

    static void AddCapsule(Kit kit, DevelopingNode node, Component face)
    {
        (node.MachineHeight, node.WaitingHeight) = (103, 46);
        node.RareCapsuleBase = kit.Box(face, "rare", Place.Bottom(46).Centred().Sized(10, 10));
        node.RareCapsuleEffect = kit.Picture(node.RareCapsuleBase, "machine/rays", Place.Middle().Centred()).Object;
        node.RareCapsuleEffect.Add<ClipPlayer>().Clips =
            [new Clip("round", 9, loops: true).Animate<Transform>("", nameof(Transform.LocalRotation), null, null, new Curve(new(0, 0, 40, 40), new(9, 360, 40, 40)))];
        node.RareCapsuleParticle = kit.Glints(node.RareCapsuleBase, 0.3f, 4);
        node.Rare = kit.Make<Image>(face, "capsule", Place.Bottom(46).Centred(), 58, 58);
        node.Rare.HitTest = false;
        node.CapsuleSImage = kit.Picture(face, "machine/s", Place.Bottom(76).Centred().Moved(24, 0));
    }

    static void AddGauge(Kit kit, DevelopingNode node, Component face)
    {
        var gauge = kit.Picture(face, "machine/gauge", Place.Bottom(15).Centred());
        node.GaugeRoot = gauge.Object;
        node.Gauge = kit.Picture(gauge, "machine/fill", Place.Middle().Centred());
        node.Snore = kit.Picture(gauge, "machine/snore", Place.Middle(44, -143).Centred()).Object;
        node.GaugeMaxImage = kit.Picture(face, "machine/max", Place.Bottom(15).Centred());
    }

    /// <summary>Stars fly to the gauge at the screen's head.</summary>
    static DevelopingStarPointEmitter Emitter(Kit kit, Component node)
    {
        var emitter = kit.Make<DevelopingStarPointEmitter>(node, "stars", Place.Middle());
        emitter.ToPosition = kit.Box(emitter, "to", Place.Middle(-60, -520));
        emitter.PointRenderer = kit.Icon(emitter, "star", Place.Middle(), 40);
        emitter.Particles = kit.Glints(emitter, 0.05f, 0);
        return emitter;
    }

    /// <summary>Sparks between the parts of a screen.</summary>
    public static ParticleSystem Glints(this Kit kit, Component parent, float radius, float rate)
    {
        var box = kit.Box(parent, "glints", Place.Middle());
        (box.Object.Layer, box.LocalScale) = (LayerID.UI, new Vector3(100));        // sprites are measured in units of the world
        var glints = box.Add<ParticleSystem>();
        (glints.Sprite, glints.SortingLayerId, glints.Order) = (kit.Sprites["effect/spark"], SortingLayerID.UI, 1);
        (glints.Loops, glints.RateOverTime, glints.Lifetime, glints.Size) = (true, rate, new(0.5f, 0.9f), new(0.3f, 0.6f));
        (glints.Shape, glints.Radius, glints.LaunchSpeed) = (ParticleShape.Disc, radius, new(0, 0.2f));
        glints.SizeOverLife = new Curve(new(0, 0), new(0.4f, 1), new(1, 0));
        return glints;
    }

    static DevelopingInformationBalloon Balloon(Kit kit, Component content)
    {
        var balloon = kit.Make<DevelopingInformationBalloon>(content, "how far", Place.Top(0).Sized(168, 84));
        balloon.Get<RectTransform>()!.Pivot = new Vector2(0.5f, 0);
        balloon.Rise = 196;
        balloon.Above(2);
        var paper = kit.Balloon(balloon, "", Place.Fill(), 80).Transform.Parent!;
        var row = kit.Make<RowLayout>(paper, "numbers", Place.Strip(8, 34));
        (row.SetsWidth, row.Alignment, row.Spacing) = (true, TextAlignment.MiddleCentre, 4);
        var icon = kit.Box(row, "icon", Place.Middle().Sized(26, 26));
        icon.Add<LayoutElement>().PreferredWidth = 26;
        kit.Icon(icon, "star", Place.Middle(), 26);
        balloon.GaugeCurrent = kit.Text(row, "", Lettering.Price, Place.Middle());
        kit.Text(row, "/", Lettering.Second, Place.Middle());
        balloon.GaugeMax = kit.Text(row, "", Lettering.Second, Place.Middle());
        var gauge = kit.ThinGauge(paper, "leaf", Place.Strip(52, 14, 16, 16));
        (balloon.GaugeRoot, balloon.Gauge) = (gauge.Fill.Transform.Parent!.Object, gauge.Fill);
        return balloon;
    }

    static void AddHead(Kit kit, PanelDeveloping panel)
    {
        kit.Header(panel, "").Transform.Parent!.Add<HitArea>();
        kit.Text(panel, "カプセルマシン", Lettering.ScreenTitle with { Outline = Palette.Teal.Shade, Size = 36 }, Place.At(84, 14, 300, 44), TextAlignment.MiddleLeft);
        panel.BackButton = kit.RoundButton(panel, "back", Place.At(18, 8), panel.OnClickBack).Object;
        kit.RoundButton(panel, "help", Place.TopRight(16, 8), panel.PlayMovieTutorial, ButtonKind.Extra);
        AddStars(kit, panel);
        panel.HaveJewelNum = Purse("gem", 90, panel.OnClickBuySuperJewel).Add<StoredValueDisplay>();
        panel.HaveJewelNum.Text = panel.HaveJewelNum.Get<Label>(Scope.Children);
        panel.HaveTicketNum = Purse("capsule_ticket", 127, panel.OnClickTicket).Get<Label>(Scope.Children)!;
        panel.EventItemBase = kit.Box(panel, "medals", Place.TopRight(16, 164).Sized(196, 44)).Object;       // its name has two lines
        kit.Picture(panel.EventItemBase.Transform, "ui/money", Place.Fill());
        panel.EventItemIcon = kit.Make<Image>(panel.EventItemBase.Transform, "icon", Place.Left(20).Centred(), 42, 42);
        panel.EventItemName = kit.Text(panel.EventItemBase.Transform, "", Lettering.Gauge with { Size = 13 }, Place.Fill(42, 0, 32), TextAlignment.MiddleLeft);
        panel.EventItemNum = kit.Text(panel.EventItemBase.Transform, "", Lettering.Count with { Size = 20 }, Place.Strip(3, 20, 80, 16), TextAlignment.MiddleRight);

        Component Purse(string icon, float y, Action onClick)
        {
            var button = kit.Button(panel, icon, Place.TopRight(16, y).Sized(196, 34), "ui/money", onClick);
            kit.Icon(button.TargetTransform!, icon, Place.Left(20).Centred(), 44);
            kit.Text(button.TargetTransform!, "0", Lettering.Body with { Colour = Palette.White }, Place.Fill(46, 0, 40), TextAlignment.MiddleRight);
            kit.Sign(button.TargetTransform!, "plus", Place.Right(20).Centred(), 22, Palette.Yuzu);
            return button;
        }
    }

    /// <summary>On the way to a star capsule.</summary>
    static void AddStars(Kit kit, PanelDeveloping panel)
    {
        var box = kit.Sheet(panel, "ui/card_board", Place.At(14, 98, 330, 78));
        kit.Text(box, "ほしカプセルまで", Lettering.Gauge with { Size = 18 }, Place.At(84, 8, 180, 24), TextAlignment.MiddleLeft);
        var trough = kit.Picture(box, "ui/gauge", Place.At(84, 36, 228, 28));
        panel.StarCapsuleGauge = kit.Fill(trough, "ui/gauge_yuzu");
        panel.StarCapsuleGaugeMax = kit.Fill(trough, "ui/gauge_yuzu");
        panel.StarCapsuleGaugeCurrent = kit.Picture(trough, "effect/glow", Place.Left(0).Centred(), 0.9f);
        panel.StarCapsuleGaugeMax.Colour = panel.StarCapsuleGaugeCurrent.Colour = Color.White.Faded(0);
        panel.StarCapsuleMachineFrames = [.. new[] { 1, -1 }.Select(side =>
        {
            var half = kit.Picture(kit.Box(box, "frame", Place.Left(42).Sized(0, 0)), "machine/hatch", Place.Middle().Centred());
            half.Transform.LocalScale = new Vector3(side, 1, 1);
            return half;
        })];

        var button = panel.StarCapsuleButton = kit.Make<YarvButton>(box, "star capsule", Place.Left(42).Centred(), 70, 70);
        button.ResouceSoundName = Buttons.Click;
        button.TargetTransform = kit.Box(button, "face", Place.Fill());
        button.OnClick.Bind(panel.OnClickStarCapsuleButton);
        button.ButtonBg = kit.Make<Image>(button.TargetTransform, "halo", Place.Middle(), 54, 54);
        button.ButtonBg.Colour = Color.White.Faded(0);
        button.ButtonIcon = kit.Make<Image>(button.TargetTransform, "capsule", Place.Middle(), 54, 54);
        button.ButtonBg.HitTest = button.ButtonIcon.HitTest = false;
        panel.Particles = [kit.Glints(button, 0.4f, 2)];
        button.ButtonText = kit.Text(box, "", Lettering.Price with { Colour = Palette.Yuzu }, Place.TopRight(18, 6).Sized(60, 28), TextAlignment.MiddleRight);
    }

    static void AddFoot(Kit kit, PanelDeveloping panel)
    {
        var foot = kit.Sheet(panel, "machine/foot", Place.Foot(FootHeight));
        panel.FooterCanvasGroup = foot.Add<AlphaGroup>();
        var dots = kit.Make<RowLayout>(foot, "pages", Place.Strip(8, 20));
        (dots.Spacing, dots.Alignment) = (12, TextAlignment.MiddleCentre);
        panel.PageDot = kit.Make<YarvButton>(dots, "page", Place.Middle(), 20, 20);
        panel.PageDot.ResouceSoundName = Buttons.Click;
        kit.Picture(panel.PageDot, "ui/medal_ground", Place.Middle().Centred(), 0.3f);
        panel.PageDot.ButtonBg = kit.Picture(panel.PageDot, "ui/medal_ground", Place.Middle().Centred(), 0.45f);
        panel.PageDot.ButtonBg.Colour = Palette.Yuzu.ToColor();

        var counts = Counts.Select((rank, i) =>
        {
            var card = kit.Picture(foot, $"machine/count_{rank}", Place.At(18 + i * 60, 44), 0.94f);
            if (rank == "event")
                kit.Icon(card, "medal", Place.Top(0), 30);
            else
                kit.Text(card, rank.ToUpperInvariant(), Lettering.Price with { Size = 22 }, Place.Strip(2, 28));
            return kit.Text(card, "0", Lettering.Price, Place.Foot(38).Moved(0, -5));
        }).ToArray();
        (panel.CapsuleCountS, panel.CapsuleCountA, panel.CapsuleCountB, panel.CapsuleCountC, panel.CapsuleCountEvent) = (counts[0], counts[1], counts[2], counts[3], counts[4]);
        panel.MultipleOpenButton = kit.Button(foot, "まとめてあける", Place.TopRight(14, 40).Sized(236, 74), panel.OnClickMultiOpen, ButtonKind.Main);
    }
}
