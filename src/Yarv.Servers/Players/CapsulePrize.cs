/*
 * Hands over the prize of one opened capsule and fills the given CoreResult with what clients are
 * to be told. Give chooses the way by the prize's type: experience goes to the character being
 * played, a job item brings a friend, and the rest is described and passed on to Gifts. Experience
 * that can't be used ends in Exchange, which pays it out as money.
 */
using System;
using Yarv.WebAPI.Model;

namespace Yarv.Servers;

/// <summary>Gives what a capsule holds, and tells it in the result, which knows one thing at a time.</summary>
sealed class CapsulePrize(Player player, CoreResult result)
{
    const int FriendsExp = 1000;

    WorldData World => player.Game.World;

    public void Give(GeneralItem prize)
    {
        switch (prize.Type)
        {
            case ItemSubCategory.Exp:
                Grow(player.Characters.Played, prize.Amount);
                break;
            case ItemSubCategory.AbilityExp:
                Practise(player.Characters.Played, prize.Amount);
                break;
            case ItemSubCategory.JobReleaseItem:
                Meet(Gifts.JobOf(prize.Id));
                break;
            default:
                Describe(prize);
                player.Gifts.Give(prize);
                break;
        }
    }

    void Describe(GeneralItem prize)
    {
        if (prize.Type == ItemSubCategory.Money)
            result.Money = prize.Amount;
        else if (prize.Category == ItemCategory.Recipe)
            (result.RecipeId, result.CoreResultRare) = (prize.Id, CoreResultRare.A);
        else
        {
            result.Item = new() { ItemId = prize.Id, Type = prize.Type, Amount = prize.Amount };
            // Rarity 1 becomes the lowest value, 0, and whatever lies above the top stays at S.
            result.CoreResultRare = (CoreResultRare)Math.Clamp(World.Items[prize.Id].Rarity - 1, 0, (int)CoreResultRare.S);
        }
    }

    void Grow(OwnedCharacter character, int exp)
    {
        // Asked before GainExp, so that a character who reaches the highest grade through this
        // prize isn't paid as well; only one who stood there already is.
        var isGrown = character.Grade >= World[GeneralParamsGroupId.MaxPlayerCharaGrade];
        var steps = player.Characters.GainExp(character, exp);
        var record = player.Characters.ToRecord(character);
        result.EvolutionInfo = new()
        {
            Character = record, GradeExp = character.GradeExp, Grades = steps,
            Hp = record.BaseParams?.Hp ?? 0, Sp = record.BaseParams?.Sp ?? 0,
        };
        result.CoreResultRare = CoreResultRare.A;
        if (isGrown)
            Exchange(exp);
    }

    void Practise(OwnedCharacter character, int exp)
    {
        var ability = player.Characters.AbilityToPractise(character);
        // Practise changes the ability in place, so the old level and experience have to be noted
        // first.
        var (level, before) = (ability.AbilityLevel, ability.AbilityExp);
        var hasLearned = player.Characters.Practise(ability, exp);
        result.AbilityNotifyData = new()
        {
            Character = player.Characters.ToRecord(character),
            Levelup = new()
            {
                Id = ability.AbilityId, BeforeLv = level, Lv = ability.AbilityLevel, BeforeExp = before, Exp = ability.AbilityExp,
            },
            Derivation = [],
        };
        result.CoreResultRare = CoreResultRare.B;
        if (!hasLearned)
            Exchange(exp);
    }

    /// <summary>Who is a friend already has learned something in there.</summary>
    void Meet(int jobId)
    {
        var characters = player.State.Characters;
        // The job itself isn't added for a friend; he gets the experience instead, and at the
        // highest grade that turns into money.
        if (characters.Find(one => one.PlayerCharaId == World.Jobs[jobId].PlayerCharaId) is { } friend)
            Grow(friend, FriendsExp);
        else
        {
            player.Characters.AddJob(jobId);
            // AddJob has appended the new character to this same list, so it is the last one.
            player.Decks.Welcome(characters[^1]);
            result.Character = player.Characters.ToRecord(characters[^1]);
        }

        // Comes last because Grow sets A on its way.
        result.CoreResultRare = CoreResultRare.S;
    }

    /// <summary>Experience that is of no use any more becomes money.</summary>
    void Exchange(int exp)
    {
        result.ExchangedMoney = exp;
        player.Gifts.Give(ItemIds.Value(ItemSubCategory.Money, exp));
    }
}
