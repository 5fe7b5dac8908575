/*
 * Takes what clients tell of their own characters (status, values, attacks, point changes, chat)
 * and spreads it to other players. Add registers the handlers; those that pass a message on put
 * the sender's id into it and call Room.Relay, which goes on only for a main connection and picks
 * the receivers. KeepStatus has the last status stored, from which Show and Info later tell others
 * without asking that client again. Show and IsFor share Member.ShownBy, the record of who holds a
 * copy of a player in view.
 */
using System.Collections.Generic;
using System.Linq;
using Yarv.Proto.Game2room;
using Yarv.WebAPI.Model;

namespace Yarv.Servers;

/// <summary>What players see and hear of each other.</summary>
static class PlayerOperations
{
    /// <summary>
    /// Counted after control characters are gone: 120 chars with 5 line breaks among them shrink to
    /// 115, then to 100.
    /// </summary>
    const int LongestChat = 100;
    /// <summary>
    /// Goes out as the id of a slot in which nothing is worn.
    /// </summary>
    const int None = -1;

    static readonly int StatusOperation = new StatusPcApi().GetOperationCode();
    static readonly int AttackOperation = new AttackPcApi().GetOperationCode();
    static readonly int PointsOperation = new UpdatePcHpApi().GetOperationCode();
    static readonly int ChatOperation = new ChatNotifyApi().GetOperationCode();

    public static void Add(OperationTable table)
    {
        table.Add<StatusPcApi, StatusPcApiParam>(KeepStatus);
        table.Answer<InfoPcApi, InfoPcApiParam>(Info);
        table.Add<AttackPcApi, AttackPcApiParam>((member, message, reliable) =>
        {
            message.UserId = member.Id;
            member.Room.Relay(member, AttackOperation, message, reliable);
        });
        table.Add<UpdatePcHpApi, UpdatePcHpApiParam>((member, message, reliable) =>
        {
            message.UserId = member.Id;
            member.Room.Relay(member, PointsOperation, message, reliable);
            // A loss matters here only to a rush in a dungeon. Anything else, 0 included, goes to
            // KeepHeal, and only from the main connection, because clients tell both of their
            // rooms the same.
            if (message.Value < 0)
                member.Room.Dungeon?.Rush?.OnHurt();
            else if (member.Connection.IsMain)
                member.KeepHeal(message.CharaId, message.Value);
        });
        table.Add<ChatNotifyApi, ChatNotifyApiParam>(Chat);
    }

    /// <summary>Tells one player of another, if that one has been heard of and is in view.</summary>
    public static void Show(Member shown, Member to)
    {
        if (shown.Status is not { } last || !to.Sees(last.Pos))
            return;
        // Without this entry IsFor would find nobody to remove later, and the copy would stay with
        // that client once the player walks out of its view.
        shown.ShownBy.Add(to);
        shown.Room.Rooms.Outbox.Add(to.Connection, StatusOperation, last, reliable: true);
    }

    /// <summary>Who still chooses his character isn't there yet for the others.</summary>
    static void KeepStatus(Member member, StatusPcApiParam message, bool reliable)
    {
        if (!member.Player.Characters.Owns(message.CharaId) || member.Player.State.TutorialStatus < LessonCalls.CharacterChosen)
            return;
        message.UserId = member.Id;
        member.Hear(message);
        // The copy from the second room ends here, so that death is checked and the status relayed
        // once. Keep has to come before the relay, as IsFor reads member.Status without a null
        // check.
        if (!member.Connection.IsMain)
            return;
        member.Keep(message, member.Room.Game.Clock.Now);
        RevivalOperations.CheckDeath(member, message.Hp);
        member.Room.Relay(member, StatusOperation, message, reliable, other => IsFor(member, other), throughEach: true);
    }

    /// <summary>Who has left the view is told of once more, so that the others take the copy away.</summary>
    static bool IsFor(Member member, Member other)
    {
        // Outside the open field distance doesn't count, and ShownBy is left untouched.
        if (!member.Room.IsField)
            return true;
        if (other.Sees(member.Status!.Pos))
        {
            member.ShownBy.Add(other);
            return true;
        }

        // Remove gives true only while the other is still in the set: the first status out of view
        // goes out, the second doesn't. Asking twice for one message would therefore swallow the
        // farewell.
        return member.ShownBy.Remove(other);
    }

    static InfoPcApiResponse? Info(Member member, InfoPcApiParam message)
    {
        // With user id 0 the client tells of its own character instead of asking. The values are
        // kept per character, for Describe and for the hit points in RevivalOperations.GetUp.
        if (message.UserId == 0)
        {
            if (member.Player.Characters.Owns(message.CharaId))
                member.Values[message.CharaId] = message;
            return null;
        }

        // Searches every room the asking player is in, so somebody across a border is found too. A
        // player without a status falls through to the residents just as an unknown id does, and
        // the result is null if no resident has that id either.
        return member.Room.Rooms.MembersOf(member.Player)
            .SelectMany(membership => membership.Room.Members)
            .FirstOrDefault(other => other.Id == message.UserId) is { Status: { } last } asked
            ? Describe(asked.Player, last, asked.Values.GetValueOrDefault(last.CharaId))
            : member.Room.Residents.Describe(message.UserId);
    }

    /// <param name="values">What the player's client has reckoned for the character; null if it hasn't told.</param>
    public static InfoPcApiResponse Describe(Player player, StatusPcApiParam last, InfoPcApiParam? values)
    {
        var state = player.State;
        // If the character of the last status is not among the player's own, the leader of the
        // deck stands in.
        var owned = state.Characters.Find(character => character.Id == last.CharaId) ?? player.Decks.Leader;
        var character = player.Characters.ToRecord(owned);
        // Without told values, Hp and Sp fall back on the maximum in the last status, not on its
        // current points, and Atk and Def on the base values.
        return new()
        {
            UserId = state.Id,
            UserName = state.Name,
            BaseCharaId = character.BaseCharaId,
            PlayerCharaId = character.PlayerCharaId,
            Skills = character.SkillIds,
            WeaponId = IdOf(character.Weapon),
            HeadId = IdOf(character.Head),
            BodyId = IdOf(character.Body),
            AvatarWeaponId = IdOf(character.AvatarWeapon),
            AvatarHeadId = IdOf(character.AvatarHead),
            AvatarBodyId = IdOf(character.AvatarBody),
            WeaponLevel = Crafting.LevelOf(character.Weapon),
            HeadLevel = Crafting.LevelOf(character.Head),
            BodyLevel = Crafting.LevelOf(character.Body),
            TitleId = state.HonoraryTitleId,
            Comment = state.AppealComment,
            Pos = last.Pos,
            Hp = values?.Hp ?? last.MaxHp,
            Sp = values?.Sp ?? last.MaxSp,
            Atk = values?.Atk ?? character.BaseParams!.Atk,
            Def = values?.Def ?? character.BaseParams!.Def,
            Rank = values?.Rank ?? 0,
            JobId = owned.Jobs.Find(job => job.IsEnabled > 0)?.PlayerCharacterJobId ?? 0,
            SuperSkillId = owned.EquippedSuperSkills.Find(skill => (int)skill.WeaponType == player.Wardrobe.WeaponTypeOf(owned.Equip.WeaponId))?.SuperSkillId ?? 0,
        };
    }

    static int IdOf(UserEquipment? piece) => piece?.EquipmentId ?? None;

    /// <summary>
    /// Nobody gets a stamp that his game doesn't have, and who may not write can still greet. The copy for a neighbouring room isn't said again.
    /// </summary>
    static void Chat(Member member, ChatNotifyApiParam message, bool reliable)
    {
        message.From = member.Id;
        // Done before the command is looked at, so numbers of stamps and emotions are parsed from
        // the cleaned text. A null text becomes empty, which no command lets through.
        message.Text = new string([.. (message.Text ?? "").Where(letter => !char.IsControl(letter)).Take(LongestChat)]);
        var isAllowed = message.Command switch
        {
            CommandType.Message => member.Player.State.Setting.CanMessage && message.Text != "",
            CommandType.Stamp => int.TryParse(message.Text, out var stamp) && member.Room.Game.World.StampPictures.Contains(stamp),
            CommandType.Emotion => int.TryParse(message.Text, out _),
            _ => false,
        };
        var pace = message.Command == CommandType.Emotion ? member.Player.Greetings : member.Player.Words;
        // The pace is asked last: a refused text or a copy from the second room never gets as far
        // as Allows.
        if (isAllowed && member.Connection.IsMain && pace.Allows())
            member.Room.Relay(member, ChatOperation, message, reliable);
    }
}
