/*
 * Shows the deck screens and what belongs to them on a TrialStage, with prepared answers in place
 * of a server's. Answer must run before a panel that asks for decks or characters, as it fills
 * both the player's own data and the replies. Enter and Choose are coroutines on the UIManager:
 * the first keeps the deck open, and the second waits for it to open. Camera and Values need no
 * answers and build their cards directly.
 */
using System.Collections;
using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using Yarv;
using Yarv.Network;
using Yarv.SampleWorld;
using Yarv.WebAPI.Model;

namespace Viewer;

/// <summary>The player's parties, and all about one of his characters.</summary>
static class DeckExhibits
{
    public static void Decks(Stage stage) => TrialStage.Open(stage, () =>
    {
        Answer();
        UIManager.I.Run(Enter());
    });

    /// <summary>The player chooses where to go with somebody of his deck.</summary>
    public static void ShortCut(Stage stage) => TrialStage.Open(stage, () =>
    {
        Answer();
        UIManager.I.Run(Enter());
        // Runs beside Enter and doesn't open the deck itself. Without Enter it would wait for
        // ever.
        UIManager.I.Run(Choose());
    });

    public static void Status(Stage stage) => TrialStage.Open(stage, () =>
    {
        Answer();
        Tell();
    });

    /// <summary>A card shows who stands in the world.</summary>
    public static void Camera(Stage stage) => TrialStage.Open(stage, () =>
    {
        var card = stage.Kit.Card(UIManager.I.MainCanvasTransform, Place.Top(60).Sized(240, 300));
        var view = stage.Kit.Make<DeckCameraView>(card, "view", Place.Fill(10, 10, 10, 18));
        view.TargetRawImage = view.Add<RawImage>();
        view.DeckCamera = new SceneObject("deck camera").Add<Camera>();
        (view.DeckCamera.Orthographic, view.DeckCamera.Size, view.DeckCamera.Background) = (true, 1.5f, Palette.Yuzu.Light.ToColor());
        // Leaves the UI layer out and draws all other layers, so the card doesn't show the
        // interface it is part of.
        view.DeckCamera.Mask = ~(1 << LayerID.UI);
        view.CameraGlobalPos = UserManager.I.MyUser.MainChara.GetCenterPosition() + new Vector3(0, 0.4f, -20);
    });

    /// <summary>The pupils' values, one below the other. A tap marks a pupil.</summary>
    public static void Values(Stage stage) => TrialStage.Open(stage, () =>
    {
        var card = stage.Kit.Card(UIManager.I.MainCanvasTransform, Place.Top(60).Sized(530, 290));
        var list = stage.Kit.Stack(stage.Kit.Box(card, "inside", Place.Fill(16, 16, 16, 16)), "list", 6);
        list.Add<SizeFitter>().Height = FitKind.Preferred;
        var original = ValueRow(stage.Kit, list);
        foreach (var pupil in new MasterTables().PlayerCharacter)
        {
            // The pattern row is inactive and so is its copy, which has to be switched on. Each
            // pass has its own row, so a tap marks the pupil it belongs to.
            var row = CharacterStatusParamTexts.Clone(original.Object);
            row.Object.Active = true;
            // Weapon types count from 1 and the elements from 0, so type 1 takes the first icon.
            row.SetParamIcon(0, stage.Kit.Sprites["ui/type_" + WeaponCutouts.Types.ElementAt(pupil.WeaponType - 1)]);
            var values = pupil.BaseParams;
            // Five texts for the five labels of ValueRow, in the same order. A text more here
            // needs a label more there.
            string[] texts = [MasterDataManager.I.MasterDataBaseCharas.Get(pupil.BaseCharaId)!.Name, $"{values!.Hp}", $"{values.Sp}", $"{values.Atk}", $"{values.Def}"];
            for (var i = 0; i < texts.Length; i++)
                row.SetParamText(i, texts[i]);
            row.SetClickAction(() => row.SetParamIcon(0, stage.Kit.Sprites["glyph/check"]));
        }
    });

    static CharacterStatusParamTexts ValueRow(Kit kit, Component list)
    {
        var row = kit.Make<CharacterStatusParamTexts>(list, "values", Place.Strip(0, 54));
        row.Add<LayoutElement>().PreferredHeight = 54;
        row.Object.Active = false;
        kit.Button(row, "tap", Place.Fill(), "ui/card_white", row.OnClickButton);
        row.StatusIcons = [kit.Make<Image>(row, "weapon", Place.Left(30).Centred())];
        // The labels are 84 wide and 84 apart, from 100 to 436, so they adjoin without
        // overlapping.
        row.StatusTexts = [.. Enumerable.Range(0, 5).Select(i => kit.Text(row, "", Lettering.Body, Place.Left(100 + i * 84).Centred().Sized(84, 40)))];
        return row;
    }

    static void Tell()
    {
        // Showing the status again when it ends keeps it on view. The check stops this once the
        // UIManager is gone, when the end of the panel may be the end of the exhibit.
        if (UIManager.I != null)
            PanelCharacterStatus.Show(UserManager.I.MyUser.MainChara.DataSet.UserCharacter!, 0, static () => { }).OnEnded(Tell);
    }

    static IEnumerator Choose()
    {
        // The pattern also fails on null, so this waits both for the panel to exist and for it to
        // be opened. After it, FindPanel has a result.
        while (UIManager.I.FindPanel<PanelDeck>() is not { IsOpened: true })
            yield return null;
        PanelCharacterShortCut.Show(UIManager.I.FindPanel<PanelDeck>()!, UserManager.I.MyUser.MainChara.DataSet.UserCharacter!);
    }

    static IEnumerator Enter()
    {
        UserManager.I.MyUser.MainChara.Object.Active = false;
        UIManager.I.PanelDabpad!.Object.Active = false;
        // The members are built one by one before the deck is first shown, because the panel takes
        // their finished figures. The loop then opens the deck anew each time it is closed, with
        // the same figures.
        var members = Enumerable.Range(0, PartyMember.Count).Select(static place => new PartyMember(place)).ToList();
        foreach (var member in members)
            yield return member.Build(UserManager.I.MyUser.MainChara.DataSet.UserCharacter!, isSpare: false);
        while (true)
            yield return PanelDeck.Show([.. members.Select(static member => member.Human)]).Attend();
    }

    /// <summary>One of the pupils hasn't joined yet.</summary>
    static void Answer()
    {
        TimeManager.CreateObject();
        GlobalDataManager.CreateObject();
        var tables = new MasterTables();
        // This is the player's own character and not a copy, so the hat set below is seen wherever
        // that character is used.
        var own = UserManager.I.MyUser.MainChara.DataSet.UserCharacter!;
        own.AvatarHead = new UserEquipment { Id = 900, EquipmentId = tables.Equipment.Last(static row => row.Type == ItemSubCategory.Head).Id };
        // The player's character comes first and is left out of the rest, so it isn't listed
        // twice. Others get ids from 10 and weapons from 20. Only the first two of them are
        // active. Each needs a swap weapon of its type in the tables, or First throws.
        List<UserCharacter> characters =
        [
            own, .. tables.PlayerCharacter.Where(row => row.BaseCharaId != own.BaseCharaId).Select((row, i) => new UserCharacter
            {
                Id = 10 + i, PlayerCharaId = row.Id, BaseCharaId = row.BaseCharaId, BaseParams = row.BaseParams, IsActivate = i < 2 ? 1 : 0, Abilities = [], Jobs = [],
                Weapon = new UserEquipment { Id = 20 + i, EquipmentId = tables.Equipment.First(piece => piece.WeaponType == row.WeaponType && piece.IsSwap).Id },
            }),
        ];
        // Deck 1 holds one character and decks 2 to 5 hold the first two, since Take(no) is cut to
        // two. Places count from 0.
        List<UserDeck> decks = [.. Enumerable.Range(1, 5).Select(no => new UserDeck
        {
            DeckNo = no, DeckCharas = [.. characters.Take(no).Take(2).Select(static (one, place) => new DeckChara { FrameNo = place, UserCharaId = one.Id })],
        })];
        var user = UserManager.I.MyUser.UserModel!;
        // Deck 2 is the first with two members, so the chosen deck shows more than the player's
        // own character.
        user.DeckNo = 2;
        SampleWeb.Open(
            ("/deck/top", new DeckTopApiResponse { UserDecks = decks, UserCharacters = characters, UserCharacterStatuses = [] }),
            ("/deck/update", new DeckUpdateApiResponse { User = user, UserDecks = decks, UserCharacterAbilities = [] }),
            ("/deck/change", new DeckChangeApiResponse { User = user, UserCharacterAbilities = [] }),
            ("/chara/get", new CharaGetApiResponse { UserCharacter = own, UserEquipments = [own.AvatarHead] }),
            ("/ability/list", new AbilityListApiResponse
            {
                UserCharacterAbilityArray = [new() { NeedExpToNextGrade = 60, Abilities = [] }], AbilityGainExpTypeCondDescs = [], UserCharacters = [],
            }));
    }
}
