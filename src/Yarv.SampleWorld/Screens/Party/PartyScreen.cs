/*
 * Builds the panel that lies over the party's stage. Party lays down touch areas and role labels
 * for three members, the edit, classroom and back buttons, and the status window. StatusWindow
 * fills a card through AddHead and one call of Line for each piece. The parts go into fields of
 * PanelParty and PartyTopStatusWindow, and the clicks are bound to methods of those two.
 */
using System.Linq;
using Engine;

namespace Yarv.SampleWorld;

/// <summary>What lies over the party's stage.</summary>
static class PartyScreen
{
    const int Depth = 60;
    /// <summary>
    /// On a width of 576 this leaves 20 at each side, the same as the window's distance from the
    /// bottom.
    /// </summary>
    const float WindowWidth = 536;
    const float WindowHeight = 456;

    /// <summary>What the player touches of each member.</summary>
    static readonly Place[] Members = [Place.At(60, 360, 200, 430), Place.At(330, 400, 190, 330), Place.At(170, 30, 240, 260)];

    /// <summary>
    /// Follows the order of Members, as the feet in PartyStage do, so a change of order must reach
    /// all three. Each label is centred a little below its member's touch area: the first area ends
    /// at 360 + 430 = 790, its label is at 826.
    /// </summary>
    static readonly (string Name, string Tape, Place Place)[] Roles =
    [
        ("主役", "coral_short", Place.Around(158, 826)), ("相棒", "teal_short", Place.Around(436, 754)), ("助っ人", "violet_short", Place.Around(284, 322)),
    ];

    public static PanelParty Party(Kit kit)
    {
        var panel = kit.Screen<PanelParty>("PanelParty");
        panel.Depth = Depth;
        var taps = kit.Box(panel, "members", Place.Fill());
        panel.CharaTaps = [.. Members.Select((place, i) => Tap(kit, panel, taps, place, i))];
        panel.RoleLabels = [.. Roles.Select(role =>
        {
            var label = kit.Box(panel, "role", role.Place, 182, 38);
            kit.Tape(label, role.Name, Place.Middle(), role.Tape);
            return label.Add<AlphaGroup>();
        })];
        var edit = kit.Button(panel, "", Place.BottomRight(18, 146).Sized(170, 72), panel.OnClickDeckEdit, ButtonKind.Main);
        kit.Icon(edit.TargetTransform!, "party", Place.Left(44).Centred().Moved(0, -3), 54);
        edit.ButtonText!.Text = "編成";
        // Pushes the label's left edge to the right by the icon's size, so that the two don't
        // meet.
        edit.ButtonText.RectTransform.OffsetMin += new System.Numerics.Vector2(54, 0);
        panel.EditButton = edit.Add<AlphaGroup>();
        panel.ClassroomButton = kit.IconButton(panel, "help_book", Place.TopRight(21, 25), panel.OnClickClassroom).Object;
        panel.PartyTopStatusWindow = StatusWindow(kit, panel);
        // The box has the button's full size and the button fills it, so the panel can handle the
        // back button through this root.
        panel.ReturnBackRoot = kit.Box(panel, "back", Place.At(21, 25), 58, 58);
        kit.RoundButton(panel.ReturnBackRoot, "back", Place.Fill(), panel.OnClickReturnBack);
        return panel;
    }

    static SceneObject Tap(Kit kit, PanelParty panel, Component parent, Place place, int member)
    {
        var area = kit.Make<YarvButton>(parent, $"member{member}", place);
        area.ResouceSoundName = Buttons.Click;
        // The index is bound to the event, so OnClickChara learns who was touched; it is also the
        // member's position in CharaTaps.
        area.OnClick.Bind(panel.OnClickChara, member);
        return area.Object;
    }

    static PartyTopStatusWindow StatusWindow(Kit kit, PanelParty panel)
    {
        var window = kit.Make<PartyTopStatusWindow>(panel, "status", Place.Fill());
        var card = window.MyWindow = kit.Card(window, Place.Bottom(20).Sized(WindowWidth, WindowHeight));
        var pull = card.Add<CharacterChangeButtonDrag>();
        // Pulling the card down does the same as going back.
        pull.DownDragEvent.Bind(window.OnClickBackButton);
        AddHead(kit, window, card);
        // This box and the next cover the same area, one for real equipment and one for looks.
        // Their height is 456 - 92 - 144 = 220, enough for four lines of 52, which take 208.
        var real = kit.Box(card, "real", Place.Fill(22, 92, 22, 144));
        var looks = kit.Box(card, "looks", Place.Fill(22, 92, 22, 144));
        (window.EquipRoot, window.AvatarEquipRoot) = (real.Object, looks.Object);
        (string Icon, string Name)[] places = [("sword", "武器"), ("yellow_hat", "頭"), ("uniform", "体")];
        window.EquipNames = [.. places.Select((place, i) => Line(kit, real, place.Icon, place.Name, i))];
        // A badge is 30 high, so an offset of 11 centres it in its line of 52.
        window.UpgradeLevels = [.. places.Select((_, i) => kit.Upgrade(real, Place.TopRight(0, 52 * i + 11)))];
        // With places.Length as its number the technique comes fourth, at 3 × 52 = 156, below the
        // three pieces.
        window.SkillName = Line(kit, real, "star", "奥義", places.Length);
        window.AvatarEquipNames = [.. places.Select((place, i) => Line(kit, looks, place.Icon, place.Name, i))];
        // The looks have no technique line, so this note uses the space of the fourth line.
        kit.Text(looks, "見た目だけの きがえです", Lettering.Note, Place.Strip(52 * 3 + 14, 24), TextAlignment.MiddleLeft);

        kit.Button(card, "ステータス", Place.BottomLeft(20, 26).Sized(230, 74), window.OnClickStatusButton);
        kit.Button(card, "装備", Place.BottomRight(20, 26).Sized(252, 74), window.OnClickEquipButton, ButtonKind.Main);
        return window;
    }

    static void AddHead(Kit kit, PartyTopStatusWindow window, Component card)
    {
        var strip = kit.Picture(card, "ui/cell", Place.Strip(0, 86));
        strip.Colour = Palette.Card.Light.ToColor();
        window.CharacterBase = strip.Add<CharacterBaseColor>();
        window.CharacterBase.ColorSetting = CharacterColours.Setting;
        window.CharacterIcon = kit.Make<CharacterIcon>(card, "face", Place.Around(62, 42), 92, 92);
        kit.AddFace(window.CharacterIcon, Place.Middle());
        window.PartyNum = kit.PlaceInParty(card, Place.Around(104, 12));
        window.CharacterName = kit.Text(
            card, "", Lettering.Heading with { Size = 34, Outline = Palette.White, OutlineWidth = 3 }, Place.At(124, 22, 136, 42), TextAlignment.MiddleLeft);
        window.RankIcon = kit.Blank(card, "rank", Place.Around(274, 43), 48);
        window.WeaponIcons = [.. Enumerable.Range(0, 2).Select(i => kit.Picture(card, "ui/type_sword", Place.Around(318 + i * 40, 43), 1.3f))];
        window.CharacterWeaponTypeIconCollection = new CharacterWeaponTypeIconCollection
        {
            Name = "WeaponType", Sprites = kit.All("ui/type_", WeaponCutouts.Types),
        };
        window.ChangeButtonLooks = kit.EquipmentSwitch(card, Place.TopRight(16, 18).Sized(132, 50), window.OnClickEquipmentChangeButton);
    }

    /// <summary>
    /// Makes the rule, icon and caption of one line, and returns the empty label beside them, the
    /// one part left to fill.
    /// </summary>
    static Label Line(Kit kit, Component parent, string icon, string name, int number)
    {
        var line = kit.Box(parent, name, Place.Strip(52 * number, 52));
        kit.Picture(line, "ui/rule", Place.Foot(2));
        kit.Icon(line, icon, Place.Left(18).Centred().Moved(2, 0), 38);
        kit.Text(line, name, Lettering.Note, Place.At(46, 14, 64, 24), TextAlignment.MiddleLeft);
        // The right inset of 64 keeps the text clear of the upgrade badge, which is 54 wide.
        return kit.Text(line, "", Lettering.Body, Place.Fill(114, 0, 64), TextAlignment.MiddleLeft);
    }
}
