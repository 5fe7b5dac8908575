/*
 * Builds the HUD's party icons, the markers that point to team members in the field, and the
 * photos and name strip for finds. AddTo, which HudScreen.Battle calls last, fills the matching
 * fields of the panel through AddDeck, AddTeam, Name and Photo. Deck icons, team markers, photos
 * and the strip are made in advance and begin inactive, so game code has only to fill them and
 * switch them on. AddFace is public because it serves any CharacterIcon, not only those of the
 * deck.
 */
using System.Numerics;
using Engine;

namespace Yarv.SampleWorld;

/// <summary>The HUD's views of the player's party, and photos of what was found.</summary>
static class HudParty
{
    /// <summary>
    /// Sets the number of deck icons, of team markers and the width of the deck, from which its
    /// hidden position follows.
    /// </summary>
    const int Members = 3;
    const int Photos = 3;

    public static void AddTo(Kit kit, PanelBattle panel)
    {
        AddDeck(kit, panel);
        AddTeam(kit, panel);
        panel.ItemPhotoRoot = kit.Box(panel, "photos", Place.Around(470, 470));       // beside and below what quests tell, above the fights
        panel.ItemPhotoRoot.LocalScale = new Vector3(0.85f, 0.85f, 1);
        panel.CatchItemPhotos = new ItemPhoto[Photos];
        panel.CapsuleName = Name(kit, panel);
        // Gives offsets of -14, 0 and 14, so that the sheets, 132 wide, overlap like a pile with
        // later ones on top. The offsets are centred for three photos only.
        for (var i = 0; i < Photos; i++)
            panel.CatchItemPhotos[i] = Photo(kit, panel.ItemPhotoRoot, (i - 1) * 14);
    }

    static CatchItemName Name(Kit kit, Component parent)
    {
        // It hangs on the panel and not on the photos' root, so the scale of 0.85 doesn't shrink
        // its text.
        var strip = kit.Picture(parent, "ui/pill_dark", Place.At(0, 510).Sized(120, 44));
        var name = strip.Add<CatchItemName>();
        name.NameText = kit.Text(strip, "", HudParts.Name, Place.Fill());
        strip.Object.Active = false;
        return name;
    }

    static void AddDeck(Kit kit, PanelBattle panel)
    {
        const float step = 84;
        // The deck is 3 × 84 = 252 wide. Its hidden position is -252 - 12 = -264, which leaves its
        // right edge 12 beyond the left side of the screen.
        var deck = panel.DeckMembers = kit.Make<PanelBattleDeckMembers>(panel, "deck", Place.At(0, 0), Members * step, 110);
        (deck.ShowPos, deck.HidePos) = (new Vector2(96, -234), new Vector2(-Members * step - 12, -234));
        deck.Transform.SiblingIndex = 0;        // beside the quests' buttons, and below their card
        deck.CharacterIcons = new CharacterIconDeckMember[Members];
        for (var i = 0; i < Members; i++)
        {
            var icon = deck.CharacterIcons[i] = kit.Make<CharacterIconDeckMember>(deck, "member", Place.At(i * step, 0), 76, 104);
            kit.AddFace(icon, Place.Top(38).Centred());
            (icon.HpGauge, icon.SpGauge) = (kit.Bar(icon, "leaf", Place.Top(78).Sized(70, 10)), kit.Bar(icon, "sky", Place.Top(90).Sized(70, 10)));
            // Icons of 22 stand 24 apart, from 2 to 72 within the width of 76. Their bottom at -22
            // puts them directly under the member's icon.
            icon.EnchantIcons = kit.Icons(icon, 3, 22, 2, -22);
            icon.LabelDamageRoot = kit.Box(icon, "number", Place.Top(30));
            icon.LabelDamageRoot.LocalScale = new Vector3(0.55f, 0.55f, 1);       // as wide as the icon, so that neighbours stay apart
            icon.Object.Active = false;
        }
    }

    /// <summary>Face, frame and weapon of somebody who could be played.</summary>
    public static void AddFace(this Kit kit, CharacterIcon icon, Place place)
    {
        var face = kit.Box(icon, "face", place);
        // Brings the window of 92 down to about 70, which fits the deck's icons of 76.
        face.LocalScale = new Vector3(0.76f, 0.76f, 1);
        icon.CharacterFaceIcon = kit.Face(face, out var ground);
        icon.Background = ground;
        icon.WeaponTypeGround = kit.Picture(face, "ui/medal_ground", Place.Middle(34, 32)).Object;
        // Ground and type lie side by side in the tree, not one in the other, so hiding the weapon
        // means switching off both.
        icon.WeaponTypeIcon = kit.Blank(face, "type", Place.Middle(34, 32), 34);
    }

    static void AddTeam(Kit kit, PanelBattle panel)
    {
        var team = panel.TeamMember = kit.Make<PanelTeamCharacters>(panel, "team", Place.Fill());
        // Markers get a smaller area than the view below: 50 less at each side, 70 at the top and
        // 60 at the bottom, so that they stay whole at its edges.
        team.NaviRoot = kit.Box(team, "places", Place.Fill(50, 210, 50, 190));
        team.ViewRect = kit.Box(team, "view", Place.Fill(0, 140, 0, 130));
        team.TeamMemberIcons = new TeamMemberIcon[Members];
        for (var i = 0; i < Members; i++)
        {
            var member = team.TeamMemberIcons[i] = kit.Make<TeamMemberIcon>(team.NaviRoot, "member", Place.Middle(), 80, 80);
            // Everything seen or tapped hangs on this group, so one alpha value fades the marker
            // as a whole.
            member.Marks = kit.Box(member, "marks", Place.Fill()).Add<AlphaGroup>();
            member.Cursor = kit.Box(member.Marks, "arrow", Place.Middle());
            // The arrow stands 46 left of the cursor's centre, so turning the cursor carries it
            // around the face, whose radius is 46 × 0.62, about 29.
            kit.Picture(member.Cursor, "map/arrow", Place.Middle(-46), 0.6f).Transform.LocalAngles = new Vector3(0, 0, 90);
            var face = kit.Box(member.Marks, "face", Place.Middle());
            face.LocalScale = new Vector3(0.62f, 0.62f, 1);
            member.Icon = kit.Face(face, out _);
            member.DeadMask = kit.Picture(face, "ui/medal_ground", Place.Middle(), 2.6f);
            member.DeadMask.Colour = Palette.Ink.ToColor().Faded(0.6f);
            member.HpGauge = kit.Bar(member.Marks, "leaf", Place.Bottom(2).Sized(60, 10));
            member.LengthText = kit.Text(member.Marks, "", HudParts.Free with { Size = 18 }, Place.Bottom(-14));
            kit.Make<YarvButton>(member.Marks, "tap", Place.Fill()).OnClick.Bind(member.OnClick);
            member.Object.Active = false;
        }

        // Members are inactive as well, so a marker shows only when both the team and that member
        // are switched on.
        team.Object.Active = false;
    }

    static ItemPhoto Photo(Kit kit, Component parent, float x)
    {
        var sheet = kit.Frame(parent, "ui/card_white", Place.Middle(x).Sized(132, 150));
        var photo = sheet.Add<ItemPhoto>();
        photo.MyCanvasGroup = sheet.Add<AlphaGroup>();
        // On a sheet of 132 by 150 this leaves 112 by 92 for the picture and ends at 102, just
        // above the name, which begins at 104.
        var ground = kit.Picture(sheet, "ui/well", Place.Fill(10, 10, 10, 48));
        // Both recipe grounds are made before the item's picture, so that it lies over whichever
        // is shown.
        photo.NormalRecipeBg = kit.Picture(ground, "ui/recipe_brown", Place.Middle(), 1).Object;
        photo.BlueRecipeBg = kit.Picture(ground, "ui/recipe_blue", Place.Middle(), 1).Object;
        photo.ItemImage = kit.Blank(ground, "find", Place.Middle(), 72);
        photo.ItemNum = kit.Text(ground, "", Lettering.Count, Place.BottomRight(6, 4), TextAlignment.LowerRight);
        photo.NameLabel = kit.Text(sheet, "", Lettering.Body with { Size = 20 }, Place.Fill(8, 104, 8, 12));
        photo.GetImage = kit.Picture(sheet, "ui/mark_got", Place.TopRight(8, 8).Centred(), 0.8f);
        photo.Object.Active = false;
        return photo;
    }
}
