/*
 * Builds the screen on which the player answers a question and so chooses a character. Choice lays
 * down the ground and two signboards, then three steps as separate roots: the opening lines, the
 * question with its two answers, and the confirmation with the character. A curtain covers them
 * all. The panel receives the roots and the parts to fill, and the buttons call its handlers. The
 * drawing order matters here, as a model of the character stands between the layers.
 */
using System.Linq;
using System.Numerics;
using Engine;

namespace Yarv.SampleWorld;

/// <summary>A signboard of the festival has fallen over. What the player would do about it tells who goes with him.</summary>
public static class IntroductionScreen
{
    /// <summary>In front of the character's model.</summary>
    const int FrontOrder = 12;

    /// <summary>Seconds of the opening, and between its lines.</summary>
    const float OpeningTime = 5.4f;

    const float LineTime = 0.9f;

    /// <summary>Seconds in which the answers take no tap: it was meant for the opening.</summary>
    const float RestTime = 0.6f;

    static readonly Lettering Caption = new(34, 0.067f, Palette.White) { Outline = Palette.Ink, OutlineWidth = 5 };

    /// <summary>In the order of <see cref="GenderType"/>.</summary>
    static readonly (string Text, ButtonKind Kind)[] Answers = [("かかえて、まず走る！", ButtonKind.Normal), ("まっすぐに、立てなおす！", ButtonKind.Main)];

    public static void AddTo(WorldBuilder world) => world.AddScreen(Choice(world.Kit));

    public static PanelIntroduction Choice(Kit kit)
    {
        var panel = kit.Screen<PanelIntroduction>("PanelIntroduction");
        panel.Depth = PanelDepths.InEvents;
        kit.Ground(panel, "hub/stage");
        // Both boards stand in the same place, this one tilted by 14 and the next one upright, so
        // that swapping them sets the sign right.
        panel.MotherCore = Signboard(kit, panel, 14);
        panel.MotherCoreBreak = Signboard(kit, panel, 0);
        AddOpening(kit, panel);
        AddQuestion(kit, panel);
        AddConfirmation(kit, panel);
        // Opaque paper over the whole screen, which shows or hides what lies below through the
        // alpha of its group.
        var curtain = kit.Make<Image>(panel, "curtain", Place.Fill());
        curtain.Colour = Palette.Paper.Base.ToColor();
        // One above the card of the confirmation, which is at FrontOrder. At the same order or
        // below, the card could show through the curtain.
        curtain.Above(FrontOrder + 1);
        panel.RememberCanvasGroup = curtain.Add<AlphaGroup>();
        return panel;
    }

    static SceneObject Signboard(Kit kit, Component panel, float turn)
    {
        var board = kit.Box(panel, "signboard", Place.Around(288, 470).Sized(400, 220));
        var card = kit.Card(board, Place.Fill());
        kit.Text(card, "文化祭", Lettering.Heading with { Size = 92 }, Place.Fill(20, 26, 20, 20));
        // One pin near either end: 24 and 400 - 24 = 376.
        foreach (var x in (float[])[24, 376])
            kit.Icon(card, "gold_pin", Place.Around(x, 20), 44);
        // Turns the box that holds the card, so the text and the pins tilt with it.
        board.LocalAngles = new Vector3(0, 0, turn);
        return board.Object;
    }

    static void AddOpening(Kit kit, PanelIntroduction panel)
    {
        var root = panel.FirstMessageRoot = kit.Box(panel, "opening", Place.Fill());
        // Fills the screen, so a tap anywhere counts. It calls the same handler as the button that
        // confirms the character, so a change to OnClickOK touches both steps.
        EventScreens.Tappable(kit, root, "skip", Place.Fill(), panel.OnClickOK);
        panel.MessageAnimator = kit.Make<Animator>(root, "message", Place.Fill());
        var lines = kit.Make<Dravik.TextAnimationHelper>(panel.MessageAnimator, "lines", Place.Fill());
        (lines.Speed, lines.Duration) = (LineTime, 1.6f);
        // The lines stand 62 apart, at 690, 752 and 814. The helper gets their objects in reading
        // order.
        lines.TextMesheObjects =
        [
            .. new[] { "きりえ学園の 放課後。", "文化祭の かんばんが、たおれた！", "さあ、きみなら どうする？" }.Select((text, i) =>
                kit.Text(lines, text, Caption, Place.Around(288, 690 + 62 * i).Sized(540, 50)).Object),
        ];

        // In the first state the lines are hidden until 0.3 seconds and then shown; the second
        // state hides them again.
        var graph = new StateGraph("opening");
        graph.State("Opening", clip: new Clip("Opening", OpeningTime).Show("lines", Clip.Steps((0, 0), (0.3f, 1)))).To("End").After(1);
        graph.State("End", clip: new Clip("End", 1).Show("lines", Clip.Steps((0, 0))));
        panel.MessageAnimator.Table = new ClipTable(graph);
    }

    static void AddQuestion(Kit kit, PanelIntroduction panel)
    {
        var root = panel.FirstQuestionRoot = kit.Box(panel, "question", Place.Fill());
        kit.Tape(root, "きみなら、どうする？", Place.Around(288, 276), "yuzu_long");
        // The index of an answer is what OnClickChoice receives, so the order of Answers decides
        // which character is chosen. The buttons stand at 700 and 808.
        panel.FirstQuestionButtons =
        [
            .. Answers.Select((answer, i) =>
            {
                // No handler is given here, since the click is bound below together with the
                // index.
                var button = kit.Button<PanelIntroductionGenderButton>(
                    root, answer.Text, Place.Top(700 + 108 * i).Centred().Sized(460, 84), null, answer.Kind, "button", Lettering.Button, null);
                button.Button = button.ButtonBg!;
                button.OnClick.Bind(panel.OnClickChoice, i);
                return button;
            }),
        ];
        // Added after the buttons, so it lies over them. The cover is fully transparent yet still
        // takes the taps, until the clip switches it off at RestTime.
        var rest = kit.Box(root, "rest", Place.Fill());
        kit.Make<Image>(rest, "cover", Place.Fill()).Colour = Color.White.Faded(0);
        rest.Add<ClipPlayer>().Clips = [new Clip("rest", RestTime).Show("cover", Clip.Steps((0, 1), (RestTime, 0)))];
    }

    static void AddConfirmation(Kit kit, PanelIntroduction panel)
    {
        var root = panel.FinalConfirmRoot = kit.Box(panel, "character", Place.Fill());
        // The panel keeps the colour component and not the image, so the ground can take the
        // colour of the chosen character. The disc behind the figure is treated the same way.
        panel.CharaBaseColor = Coloured(kit.Make<Image>(root, "ground", Place.Fill()));
        kit.Picture(root, "introduction/dots", Place.Fill());
        kit.Picture(root, "introduction/strip_teal", Place.Around(288, 560)).Transform.LocalAngles = new Vector3(0, 0, 7);

        // A small box as a foothold: the picture stands on its lower edge and grows upwards from
        // there, whatever the size of the sprite. The scale of 1.5 applies from this point too.
        var picture = kit.Box(root, "picture", Place.Around(206, 690).Sized(10, 10));
        picture.LocalScale = new Vector3(1.5f, 1.5f, 1);
        panel.CharaImage = kit.Make<Image>(picture, "standing", Place.Bottom(0));
        // The figure is large and would otherwise take taps meant for what lies beneath it.
        panel.CharaImage.HitTest = false;
        panel.CharaStandLightBaseColor = Coloured(kit.Figure(root, "party/disc", Place.Around(432, 654)));

        kit.RoundButton(root, "back", Place.At(21, 25), panel.OnClickBack);
        panel.CharaRubyName = kit.RichText(root, "", Lettering.ScreenTitle with { Size = 56 }, Place.Around(310, 118).Sized(420, 110));
        var card = kit.Card(root, Place.Around(288, 800).Sized(520, 176));
        panel.WeaponIcon = kit.Picture(card, "ui/type_sword", Place.TopRight(44, 4).Centred(), 1.8f);
        // In the order of WeaponCutouts.Types, with the sword above as a mere start until a
        // character is chosen.
        panel.WeaponIconSprites = new CharacterWeaponTypeIconCollection { Name = "WeaponTypes", Sprites = kit.All("ui/type_", WeaponCutouts.Types) };
        panel.DescLabel = kit.Paragraph(card, "", Lettering.Body, Place.Fill(28, 30, 28, 20), TextAlignment.MiddleLeft);
        // Lifts the card over the character's model, which would otherwise cover the description.
        // It has to stay below the curtain.
        card.Above(FrontOrder);
        kit.Button(root, "えらびなおす", Place.BottomLeft(28, 30).Sized(224, 76), panel.OnClickRollBack, ButtonKind.Cancel);
        panel.FinalDecideButton = kit.Button(root, "この子で はじめる！", Place.BottomRight(28, 30).Sized(276, 76), panel.OnClickOK, ButtonKind.Main);
    }

    /// <summary>
    /// Adds the component that colours the image and gives it the one setting that all such images
    /// share. It returns the component, since that is what the panel stores.
    /// </summary>
    static CharacterBaseColor Coloured(Image picture)
    {
        var colour = picture.Add<CharacterBaseColor>();
        colour.ColorSetting = CharacterColours.Setting;
        return colour;
    }
}
