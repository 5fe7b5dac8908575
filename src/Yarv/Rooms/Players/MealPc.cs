/*
 * Handles food that a player eats himself, gives away or is given. SendUseOwn applies the food
 * first and then reports the result, while SendUseOther only sends the gift, and the panel hears
 * how it went when OnReceive gets the answer. OnReceive also shows gifts between other players,
 * and leaves one for this player to TakeFood, which applies it at once or hands that step to
 * Deliver. Messages go reliably to whichever of the two rooms can send.
 */
using System;
using System.Collections.Generic;
using Sunderbow.MsgPack;
using Yarv.Proto.Game2room;
using Yarv.WebAPI.Model;

namespace Yarv.MMO.Room.API;

/// <summary>A player eats, or feeds another one.</summary>
public static class MealPc
{
    /// <summary>The food works at once. The room learns which characters it has changed.</summary>
    public static void SendUseOwn(UserFood userFood)
    {
        if (!MmoManager.IsSendable(MmoManager.I.MainRoom))
            return;

        var user = UserManager.I.MyUser;
        // Taken before the food works, because the comparison below needs the old values. It keeps
        // the order of user.Charas, so index i must mean the same character in both.
        List<ResumeCharacter> before = [.. user.Charas.ConvertAll(Describe)];
        TellPanel(userFood.FoodId, true, true);
        // Also false when the main character isn't a Human; the room then hears nothing.
        if (!ApplyFoodOwn(userFood.FoodId, true, null))
            return;

        List<ResumeCharacter> changed = [];
        for (var i = 0; i < before.Count; i++)
        {
            // Has to come before the second Describe, which would otherwise read values without
            // this update.
            user.Charas[i].UpdateParameterEffect();
            var now = Describe(user.Charas[i]);
            // Hunger that appears or vanishes counts as a change, as null differs from 5. A new
            // UpdateTime alone doesn't.
            if (now.Hp != before[i].Hp || now.Sp != before[i].Sp || now.Hunger?.Value != before[i].Hunger?.Value)
                changed.Add(now);
        }

        Send(new MealPcApi
        {
            Param =
            {
                UserId = user.UserModel!.Id,
                ToUserId = user.UserModel.Id,
                FoodId = userFood.FoodId,
                Hunger = user.GetHunger(user.MainChara),
                Characters = changed,
                RemainFoodNum = userFood.Amount,
            },
        });
    }

    /// <param name="amount">What is left of the food.</param>
    public static void SendUseOther(UserFood userFood, UserBase user, int amount)
    {
        if (MmoManager.IsSendable(MmoManager.I.MainRoom))
            Send(new MealPcApi
            {
                Param =
                {
                    UserId = UserManager.I.MyUser.UserModel!.Id,
                    ToUserId = user.UserModel!.Id,
                    FoodId = userFood.FoodId,
                    RemainFoodNum = amount,
                },
            });
    }

    public static void OnReceive(Client sender, TqMsgPackReader reader)
    {
        var meal = reader.ReadModel<MealPcApiResponse>();
        var own = UserManager.I.MyUserModel?.Id;
        if (!meal.Success)
        {
            // A failure concerns only the one who used the food.
            if (meal.UserId == own)
                TellPanel(meal.FoodId, meal.ToUserId == own, false);
            return;
        }

        // The panel has already heard of a meal of one's own in SendUseOwn.
        if (meal.UserId == own && meal.ToUserId != own)
            TellPanel(meal.FoodId, false, true);
        // From here on the giver is another player, and the receiver is this one or a third.
        if (meal.UserId == own || meal.UserId == meal.ToUserId)
            return;
        // An unknown giver is null: this player still gets the effect of the food, but a gift
        // between others isn't shown.
        UserManager.I.FindNetWorkUser(meal.UserId, out var giver);
        if (meal.ToUserId == own)
            TakeFood(meal.FoodId, giver);
        else if (giver != null && UserManager.I.FindNetWorkUser(meal.ToUserId, out var receiver))
            Deliver(meal.FoodId, giver!, receiver!, null);
    }

    /// <summary>It flies over first, unless the player is in an event or nobody is seen to give it.</summary>
    static void TakeFood(int foodId, NetworkUser? giver)
    {
        if (giver == null || UserManager.I.MyUser.IsEvent)
            ApplyFoodOwn(foodId, false, giver);
        else
            Deliver(foodId, giver, UserManager.I.MyUser, () => ApplyFoodOwn(foodId, false, giver));
    }

    static bool ApplyFoodOwn(int foodId, bool byUserIsOwn, UserBase? fromUser) =>
        UserManager.I.MyUser.MainChara is Human human && human.ApplyFood(foodId, byUserIsOwn, fromUser);

    static void TellPanel(int foodId, bool toUserIsOwn, bool success)
    {
        if (UIManager.I.PanelFood != null)
            UIManager.I.PanelFood!.OnReceiveByOwn(foodId, toUserIsOwn, success);
    }

    /// <summary>
    /// Without a panel onComplete runs at once, so that a gift still takes effect.
    /// </summary>
    static void Deliver(int foodId, UserBase from, UserBase to, Action? onComplete)
    {
        if (UIManager.I.PanelFood != null)
            UIManager.I.PanelFood!.DeliverItem(foodId, from, to, onComplete);
        else
            onComplete?.Invoke();
    }

    /// <summary>
    /// Hunger is copied into a new object, so a later change to the live one can't alter the values
    /// taken before the meal. Sp is 0 for a character that isn't Human.
    /// </summary>
    static ResumeCharacter Describe(Character chara) => new()
    {
        Id = chara.DataSet.UserCharacterId,
        Hp = chara.Hp,
        Sp = chara is Human human ? human.Sp : 0,
        Hunger = UserManager.I.MyUser.GetHunger(chara) is { } hunger
            ? new Hunger { Value = hunger.Value, UpdateTime = hunger.UpdateTime }
            : null,
    };

    static void Send(MealPcApi api)
    {
        foreach (var room in new[] { MmoManager.I.MainRoom, MmoManager.I.SubRoom })
            if (MmoManager.IsSendable(room))
                room.SendReliable(api);
    }
}
