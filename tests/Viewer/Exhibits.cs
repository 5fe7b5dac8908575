/*
 * Lists what the viewer can open, pairing a name and a short description with an action that takes
 * a Stage. An action is given as a method, as a lambda, or as what a factory such as
 * FieldExhibits.Fly returns for its arguments. Making the list therefore opens nothing: the work
 * begins when ExhibitScene, having emptied the caches, calls Open with a new Stage. Screens of the
 * kit are handed to stage.Show, while entries that need ひなた or the field pass a callback to
 * TrialStage.Open and add their monsters, partner or talk there.
 */
using System.Collections.Generic;
using System.Linq;
using Yarv;
using Yarv.SampleWorld;
using Yarv.WebAPI.Model;

namespace Viewer;

/// <summary>Everything that can be looked at alone. A new screen is a line here.</summary>
static class Exhibits
{
    /// <summary>
    /// Filled once, when the class is first used. ExhibitScene opens the same Exhibit again after
    /// an edit, so changed method bodies are seen, but a line added here needs a new start of the
    /// program. Factories run while the list is made and keep their arguments: Poster(913) and
    /// Poster(902) are two actions of one method. The spread in the middle adds up to nine entries,
    /// one for each of the first monsters of MonsterCast.All, with the monster's number as the
    /// name; other names should keep clear of those numbers, since the name also labels the scene
    /// and the log.
    /// </summary>
    public static readonly List<Exhibit> All =
    [
        new("engine", "a picture, a turning box and a text out of a bundle", EngineExhibits.Bundle),
        new("gallery", "all parts of the kit", stage => stage.Show(Gallery.Parts(stage.Kit))),
        new("more", "the smaller parts of the kit", stage => stage.Show(Gallery.MoreParts(stage.Kit))),
        new("dialog", "a dialog over a screen", stage => stage.Show(Gallery.Dialog(stage.Kit))),
        new("shop", "cards, balloon and menu of a shop", stage => stage.Show(Gallery.Shop(stage.Kit))),
        new("taxi", "what carries people from stop to stop", VehicleExhibits.Show),
        new("plain", "a flight over the fields of the plain", FieldExhibits.Fly(101, 102, 103, 104)),
        new("soon", "the pond before it is built", FieldExhibits.Await(102, 103)),
        new("highland", "a flight over those of the highland", FieldExhibits.Fly(201, 202)),
        new("store", "a flight through the store of lost things", FieldExhibits.Fly(901)),
        new("backstage", "the place behind the stage", FieldExhibits.Fly(902)),
        new("people", "everybody of the school", MotionExhibits.Everybody),
        new("wardrobe", "all hats and clothes", MotionExhibits.Wardrobe),
        new("moves", "how people move", stage => MotionExhibits.People(stage, HumanMotions.All)),
        new("blows", "how people fight, and what else they do", stage => MotionExhibits.People(stage, HumanStrikes.All)),
        new("chores", "how people collect things", stage => MotionExhibits.People(stage, HumanChores.All)),
        new("poses", "how people wait and try things on while a screen shows only them",
            stage => MotionExhibits.People(stage, [.. ScreenMotions.Waiting, ScreenMotions.LetDown, ScreenMotions.DrawUp, .. ScreenMotions.TryingOn])),
        new("monsters", "how small monsters move, and what they do before a blow", stage => MonsterExhibits.Parade(stage, 0, 4)),
        new("beasts", "more of them", stage => MonsterExhibits.Parade(stage, 4, 5)),
        new("eraser", "ケシゴロン", MonsterExhibits.Eraser),
        new("king", "ハリボテ大王 on his cords", stage => MonsterExhibits.Parade(stage, 9, 1, 4, 12)),
        new("parcels", "the golem of parcels, its arms and the dragon", stage => MonsterExhibits.Parade(stage, 12, 4, 4)),
        new("parcels-small", "the other beasts of parcels", stage => MonsterExhibits.Parade(stage, 17, 6)),
        new("walk", "ひなた as the game builds her, on a bare floor, under the finger", stage => TrialStage.Open(stage)),
        new("fight", "ひなた and two monsters that strike back", stage => TrialStage.Open(stage, () =>
        {
            // Monsters are added in the callback because TrialStage.Open decides when it runs; a
            // line written after the call to Open would have no such promise. The second argument
            // is the monster's place. This one stands at 9 and gives no level, so it gets whatever
            // AddMonster takes by default.
            TrialStage.AddMonster(2010, 9);
            // The same kind again, but at 22, which is 13 beyond the first, and with level 3. The
            // level is passed by name, as it is in the partner's exhibit, while the entries made
            // from MonsterCast.All leave it out and put their monster at 6.
            TrialStage.AddMonster(2010, 22, level: 3);
        })),
        new("sword", "ひなた's whole repertoire, again and again", stage => Repertoire.Open(stage, WeaponType.Sword)),
        new("spear", "そうた's", stage => Repertoire.Open(stage, WeaponType.Spear)),
        new("rod", "つむぎ's", stage => Repertoire.Open(stage, WeaponType.Rod)),
        new("gloves", "りく's", stage => Repertoire.Open(stage, WeaponType.Glove)),
        new("bow", "what a bow can do", stage => Repertoire.Open(stage, WeaponType.Bow)),
        new("crush", "ひなた breaks a guard", stage => Repertoire.Open(stage, WeaponType.Sword, monster: 2007)),
        .. MonsterCast.All.Take(9).Select(motions => new Exhibit(
            $"{motions.Monster}", "the monster of this number and ひなた, who stands still",
            stage => TrialStage.Open(stage, () => TrialStage.AddMonster(motions.Monster, 6)))),
        new("minds", "small monsters with their thoughts over their heads, who strike one after another", stage => TrialStage.Open(stage, () =>
        {
            // The cast gives the collection a type, without which Index() could not be called on
            // it. Index() yields the position first and the item second, hence the order of place
            // and kind. With 7 + 3 * place, 2001 stands at 7, 2010 at 10, 2002 at 13 and 2009 at
            // 16. The order of the array thus decides who stands where, and a fifth monster would
            // come to 19 without any other change.
            foreach (var (place, kind) in ((int[])[2001, 2010, 2002, 2009]).Index())
                TrialStage.AddMonster(kind, 7 + 3 * place);
        })),
        new("partner", "ポンチ follows ひなた and strikes with her", stage => TrialStage.Open(stage, () =>
        {
            // The monster is put in before the partner's setup is started, so there is already
            // something to strike at when he comes. It is of the same kind as those of the "fight"
            // exhibit, but at 14 and with level 5, where the stronger one there has 3.
            TrialStage.AddMonster(2010, 14, level: 5);
            // CharacterManager runs what PartnerSetupAsync returns, and this lambda does not wait
            // for it. A step added below could not count on the partner being there; it would have
            // to wait for him itself. The call also needs CharacterManager.I to exist, which is
            // one more reason for it to stand inside the callback.
            CharacterManager.I.Run(PartnerController.PartnerSetupAsync());
        })),
        new("talk-faces", "three people as talks show them, in every mood", stage => TrialStage.Open(stage, () => TalkFaces.Begin(stage))),
        new("thanks", "けい gives thanks in a talk over the field", stage => TalkExhibits.Tell(stage, 10011)),
        new("scene", "a talk with people on its stage", stage => TalkExhibits.Tell(stage, 10030)),
        new("drops", "capsules for ひなた to open", stage => TrialStage.Open(stage, Drops.Begin)),
        new("list", "a list of 5,000 rows", stage => stage.Show(Gallery.LongList(stage.Kit))),
        new("widgets", "buttons that count and wait, and pages to turn", WidgetExhibits.Widgets),
        new("lists", "lists that make their items from templates", ListExhibits.Lists),
        new("leaves", "pages to leaf through and a map to move", ListExhibits.Leaves),
        new("pictures", "pictures that are loaded one by one or in turn", PictureExhibits.Pictures),
        new("touches", "a thing to flick and one to drag", WidgetExhibits.Touches),
        new("signs", "texts, marks and pictures that move", SignExhibits.Signs),
        new("pad", "the pad under the finger", WidgetExhibits.Pad),
        new("touch", "what becomes of taps, flicks and strokes", ServiceExhibits.Touches),
        new("sound", "sounds, music by priority, and faders", ServiceExhibits.Sounds),
        new("clock", "the clock against a server whose time differs", ServiceExhibits.Clocks),
        new("dialogs", "questions of all kinds, one after another", CommonExhibits.Dialogs),
        new("tale", "a message that is longer than the stage", CommonExhibits.LongDialog),
        new("loading", "the loading screen with a tip", CommonExhibits.Loading),
        new("sign", "the small sign of loading", CommonExhibits.LoadingSign),
        new("menu", "the ways to the school's places", CommonExhibits.Menu),
        new("fades", "the screen is covered and uncovered", CommonExhibits.Fades),
        new("fitting", "changing what a character fights with", FittingExhibits.Open(EditState.Battle)),
        new("looks", "changing what is seen of him", FittingExhibits.Open(EditState.Avatar)),
        new("school", "the school's shops, as the game opens them", BelongingsExhibits.Shops(3)),
        new("kiosk", "a shop with its keeper and its goods", BelongingsExhibits.Shops(1)),
        new("host", "who welcomes the player in a screen of the school", stage => TrialStage.Open(stage, () => HostScreen.Begin(stage))),
        new("places", "ways from the schoolyard to the school's places", SchoolExhibits.Places),
        new("page", "a page of the servers", SchoolExhibits.WebPage),
        new("nopage", "a page that can't be found", SchoolExhibits.MissingPage),
        new("help", "help on a part of the game", SchoolExhibits.Help),
        new("hud", "the field's HUD", HudExhibits.Hud),
        new("phone", "the player's phone", PhoneExhibits.Phone),
        new("talks", "people who write to the player", MessageExhibits.Talks()),
        new("call", "a call that brings a quest", MessageExhibits.Talks(4001)),
        new("history", "what somebody has written so far", MessageExhibits.Talks(0, isRead: true)),
        new("profile", "the player's card", PeopleExhibits.App(ProfileScreens.Profile)),
        new("profile-titles", "titles to choose from", PeopleExhibits.App(ProfileScreens.Profile, static app => app.OnClickOpenAttachTitle())),
        new("characters", "all who can be played", PeopleExhibits.App(ProfileScreens.Characters)),
        new("friends", "how many friends the player has", PeopleExhibits.App(FriendScreens.Friends)),
        new("follows", "whom the player follows", PeopleExhibits.App(FriendScreens.Friends, static app => app.OnClickChangeView((int)FriendViewType.FollowList))),
        new("character", "one who can be played", PeopleExhibits.App(
            ProfileScreens.Characters, static app => app.After(0.6, () => PeopleExhibits.First<CharacterParameterUI>(app).OnClickButton()))),
        new("friend", "another player and what he wears", PeopleExhibits.App(FriendScreens.Friends, static app =>
        {
            // The view has to change first, because the item clicked below is looked for among
            // those of the follow list. OnClickChangeView takes a number, so the enum value is
            // cast. The "follows" exhibit makes the same call and stops there, so a change to this
            // view shows in both.
            app.OnClickChangeView((int)FriendViewType.FollowList);
            // The item is looked up inside the inner lambda, 0.6 later and not now, which gives
            // the list time to make its items; they must be there by then. "character" waits in
            // the same way for a CharacterParameterUI. Keep the delay short: FilmCamera advances
            // the clock by about 1.5 seconds after the first thing shows before it takes its
            // picture, and a click that comes later would be missing from it. The inner lambda
            // uses app and so can't be static, unlike the outer one.
            app.After(0.6, () => PeopleExhibits.First<FriendListItem>(app).OnClickFriend());
        })),
        new("passer-by", "who somebody in the field is", PeopleExhibits.PasserBy),
        new("password", "where parents choose a password", PeopleExhibits.App(
            OptionScreens.Options, static app => app.ShowPanel<PanelParentPassDialog>("PanelParentPassDialog"))),
        new("options", "the player's settings", PeopleExhibits.App(OptionScreens.Options)),
        new("options-view", "what is seen of the field", PeopleExhibits.App(OptionScreens.Options, static app => app.OnClickTab(2))),
        new("options-paper", "the phone's wallpaper", PeopleExhibits.App(OptionScreens.Options, static app => app.OnClickTab(3))),
        new("board", "the quest board", QuestExhibits.Board),
        new("quest", "a quest that can be taken", QuestExhibits.Information),
        new("deliver", "what a quest asks for", QuestExhibits.Deliver),
        new("notebook", "the notebook of quests", QuestExhibits.Notebook),
        new("paid", "what a quest has brought", QuestExhibits.Result),
        new("ring", "the ring around the finger", HudExhibits.Ring),
        new("hits", "numbers over whoever was hit", HudExhibits.Hits),
        new("waves", "a fight in two waves", HudExhibits.WaveBattle),
        new("unlocks", "a new friend and a new recipe", HudExhibits.Unlocks),
        new("overlays", "the name of a place, and panels at the lower edge", HudExhibits.Panels),
        new("food", "what the player has to eat", DrawerExhibits.Food),
        new("chat", "words, stamps and the log of the chat", DrawerExhibits.Chat),
        new("fallen", "the menu of the fallen", DrawerExhibits.Fallen),
        new("dungeons", "the school's dungeons for several", DungeonExhibits.School),
        new("entrance", "a group of dungeons before its entrance in the field", DungeonExhibits.Field),
        new("poster", "all about a dungeon for several", DungeonExhibits.Poster(913)),
        new("poster-alone", "all about a dungeon for one", DungeonExhibits.Poster(902)),
        new("ticket", "what a dungeon costs", DungeonExhibits.Price),
        new("cellar", "the floors of an underground dungeon", DungeonExhibits.Cellar),
        new("cellar-floor", "one of them", DungeonExhibits.CellarFloor),
        new("tower", "the floors of a tower", DungeonExhibits.Tower),
        new("lobby", "a party before its door", DungeonExhibits.Lobby),
        new("invite", "friends to invite", DungeonExhibits.Friends),
        new("winnings", "what was won in a dungeon", DrawerExhibits.Drops),
        new("spell", "a spell of a story", DrawerExhibits.Spell),
        new("rush", "points and time of a boss rush", DrawerExhibits.Rush),
        new("choice", "answers to choose from", StoryExhibits.Choice),
        new("tale-lines", "lines of a story over the field", StoryExhibits.Lines),
        new("guide", "somebody who comes before the field to talk", StoryExhibits.Guide),
        new("cut-in", "the page that introduces ひなた", StoryExhibits.CutIn),
        new("slide", "a picture of a story before the field", StoryExhibits.Slide),
        new("festival", "a film of a fair", StoryExhibits.Film("festival")),
        new("king-film", "a film of a king", StoryExhibits.Film("king")),
        new("skip", "a talk that a tap may end", HudExhibits.Skip),
        new("title", "the title and its stage", TitleExhibits.Title),
        new("name", "where a new player writes a name", TitleExhibits.NameEntry),
        new("download", "how much there is to download", TitleExhibits.FirstDownload),
        new("downloading", "pictures for the wait of a new player", TitleExhibits.FirstDownloading),
        new("icons", "icons of all kinds of things", ItemExhibits.Icons),
        new("item", "the window that tells about an item", ItemExhibits.InfoWindow),
        new("items", "the player's items in pages", ItemExhibits.List),
        new("logos", "all logos", ItemExhibits.AllLogos),
        new("inventory", "all that the player owns", BelongingsExhibits.Inventory),
        new("picking", "which pieces are to be used up", BelongingsExhibits.Picking),
        new("detail", "all about a thing: a material, a food, a weapon, a recipe", DetailExhibits.Open(0)),
        new("detail-weapon", "the same, beginning with the weapon", DetailExhibits.Open(2)),
        new("sorting", "how lists are sorted and filtered", SortExhibits.Items),
        new("texts", "texts with readings and emoji", TextExhibits.Texts),
        new("values", "counters, gauges, timers and a clock", TextExhibits.Values),
        new("write", "windows to write a text in", TextExhibits.TextDialog),
        new("number", "keys to enter a number", TextExhibits.NumberDialog),
    ];
}
