using System.Collections.Generic;
using System.Globalization;
using System.Linq;
using Yarv.Proto.Game2room;
using Yarv.WebAPI.Model;

namespace Yarv.Servers;

/// <summary>How a player begins.</summary>
sealed class Registration(Game game, LocalServersOptions options)
{
    const int LongestName = 10;

    /// <summary>A tutorial status at which no lesson ends.</summary>
    const int FormerStart = 170;

    const string ReservedName = "システム";

    /// <summary>Everybody owns these first, in this order: whoever wears them shows no hat and no clothes.</summary>
    static readonly InvisibleFashion[] InvisiblePieces =
        [InvisibleFashion.InvisibleFashionHead, InvisibleFashion.InvisibleFashionBody];

    public Player Register(string? name, string token)
    {
        var player = game.Players.Create(CheckName(name), token);
        try
        {
            Equip(player);
            return player;
        }
        catch
        {
            game.Players.Remove(player);
            throw;
        }
    }

    /// <summary>Players once began behind most of the lessons. They get the places that have come since.</summary>
    public static void CatchUp(Player player)
    {
        if (player.State.TutorialStatus == FormerStart)
            player.State.TutorialStatus = LocalServersOptions.AfterLessons;
    }

    /// <summary>The name as it is kept.</summary>
    public static string CheckName(string? name) => name?.Trim() switch
    {
        null or "" => throw new Refusal(StatusCode.ErrUserNameNotSet, "名前を入力してください。"),
        { Length: > LongestName } => throw new Refusal(StatusCode.ErrUserNameTooLong, $"名前は{LongestName}文字以内で入力してください。"),
        ReservedName => throw new Refusal(StatusCode.ErrUserName, "その名前は使えません。"),
        var kept when HasUnreadable(kept) || kept.All(IsMark) =>
            throw new Refusal(StatusCode.ErrUserName, "名前に使えない文字が含まれています。"),
        var kept => kept,
    };

    /// <summary>Others would see nothing of it, or read all around it in the wrong order.</summary>
    public static bool HasUnreadable(string text) => text.Any(static letter => letter is '<' or '\u115F' or '\u1160' or '\u2800' or '\u3164' or '\uFFA0'
        || char.GetUnicodeCategory(letter) is UnicodeCategory.Control or UnicodeCategory.Format or UnicodeCategory.LineSeparator
            or UnicodeCategory.ParagraphSeparator or UnicodeCategory.PrivateUse or UnicodeCategory.OtherNotAssigned);

    /// <summary>It needs a letter on which to stand.</summary>
    static bool IsMark(char letter) => char.GetUnicodeCategory(letter) is UnicodeCategory.NonSpacingMark or UnicodeCategory.EnclosingMark;

    void Equip(Player player)
    {
        var start = game.World.NewPlayer;
        (player.State.TutorialStatus, player.State.AgreedTerms) = (options.StartStatus, game.World.Terms.Version);
        player.State.FastTravelIds.AddRange(StopsAtHome());
        if (options.StartPlace is var (zoneId, x, y))
            (player.Place.ZoneId, player.Place.Pos) = (zoneId, [x, y]);

        foreach (var piece in InvisiblePieces)
            player.Belongings.AddPiece(piece.ToInt());
        foreach (var newcomer in start.Characters)
            Dress(player, player.Characters.Add(newcomer.PlayerCharaId), newcomer);

        if (options.StartHp is { } hp)
            player.Place.Characters.AddRange(player.State.Characters.Select(character => new ResumeCharacter { Id = character.Id, Hp = hp, Sp = -1 }));

        player.Decks.FillAll(player.State.Characters);
        foreach (var gift in start.Gifts.Concat(options.StartItems))
            player.Gifts.Give(gift);
        foreach (var look in start.Looks ?? [])
            player.Belongings.AddPiece(look)!.IsFashion = true;
        foreach (var present in start.Presents ?? [])
            player.State.Presents.Add(new() { Id = player.NextId(), UserId = player.State.Id, Info = present.Info, Item = present.Item });
        foreach (var entry in start.Galleries ?? [])
            player.Collection.Add(entry);
        if (game.World.Quests.TryGetValue(options.StartAfter, out var last))
            PlayUpTo(player, last);
        player.State.UnreadInventory.Clear();
    }

    /// <summary>
    /// As if the player had done the quest and all that leads to it. He gets nothing for that, but knows the lessons on the way, and the stops of
    /// the provinces through which it led to dungeons.
    /// </summary>
    void PlayUpTo(Player player, MasterOpenQuest last)
    {
        foreach (var before in player.Quests.WaitsFor(player.Quests.StoryOf(last)))
            PlayUpTo(player, game.World.Quests.Values.First(quest => quest.ScenarioId == before.Id && quest.NextQuestId == 0));
        for (var quest = game.World.Quests[player.Quests.StoryOf(last).StartQuestId]; ; quest = game.World.Quests[quest.NextQuestId])
        {
            player.Quests.Clear(quest);
            player.State.ClearedDungeonIds.AddRange((quest.DungeonIds ?? []).Where(static id => id != 0));
            player.State.SeenStoryIds.AddRange((game.World.NewPlayer.Lessons ?? []).Where(lesson => lesson.QuestId == quest.Id).Select(static lesson => lesson.EventId));
            foreach (var group in quest.DungeonGroupIds ?? [])
                if (game.World.Zones.TryGetValue(group, out var zone))
                    player.Journeys.Cross(zone.ProvinceId);
            if (quest == last)
                return;
        }
    }

    /// <summary>A taxi brings home also who has never been to the stop there.</summary>
    IEnumerable<int> StopsAtHome() =>
        game.World.FastTravels.Values.Where(stop => stop.ZoneId == game.World.FirstRoom.StartZoneId).Select(static stop => stop.Id);

    public static void Dress(Player player, OwnedCharacter character, WorldNewCharacter look)
    {
        character.Equip.WeaponId = Wear(look.WeaponId);
        character.Equip.HeadId = Wear(look.HeadId);
        character.Equip.BodyId = Wear(look.BodyId);

        long Wear(int equipmentId)
        {
            if (equipmentId == 0 || player.Belongings.AddPiece(equipmentId) is not { } piece)
                return 0;
            piece.EquipedCharaId = character.Id;
            return piece.Id;
        }
    }
}
