/*
 * Decides who may have a food and carries one unit of it from the panel to the eater. Eat and
 * OnDropIcon lead to UseFood, which asks IsUsableTarget, takes the unit off the stock and then
 * sends it: directly for the player himself, or through DeliverItem and Give for somebody else.
 * The answer comes in at OnReceiveByOwn, which raises the player's hunger value or settles the
 * oldest matching entry of handOvers, and a failed one goes back through TakeBack. The target
 * balloon is loaded separately and only shows the verdict during a drag.
 */
using System;
using System.Collections.Generic;
using System.Numerics;
using Engine;
using Yarv.MMO;
using Yarv.MMO.Room.API;
using Yarv.Network;
using Yarv.WebAPI.Model;

namespace Yarv;

// Who may have what, and how it gets to him.
public sealed partial class PanelFood
{
    /// <summary>
    /// IsUsableTarget needs just the number of hits, so one slot is enough.
    /// </summary>
    static readonly Hit2D[] TempRaycastHits = new Hit2D[1];

    readonly WaitedTemplate useTargetBallonAsset = new("ActionBalloon");
    readonly HashSet<int> showingMessageBalloonUserIds = [];
    /// <summary>
    /// Sent but not yet answered, in the order of sending. Food still in flight is held by
    /// DeliverItem's callback and joins only in Give.
    /// </summary>
    readonly List<HandOver> handOvers = [];
    ActionBalloon? useTargetBalloon;

    public static void PopUnusableMessageBalloon(Character chara, Action<MessageBalloon>? onPop = null) =>
        UIManager.I.MessageBalloons.PopMessageSystem(chara, "お腹いっぱい", onPop: onPop);

    /// <param name="target">The player himself, or another one.</param>
    public static UseFoodStatus IsUsableTarget(UserFood userFood, UserBase target, MyUser myUser)
    {
        // During this event the food isn't even looked up, so hunger, health and walls don't
        // count.
        if (EventManager.I.IsPlayingVistrelEvent)
            return UseFoodStatus.Usable;
        if (MasterDataManager.I.GetMasterFood(userFood.FoodId) is not { } food)
            return UseFoodStatus.Undefined;
        return target == myUser ? IsUsableTarget(food, myUser) : IsUsableTarget(food, target, myUser.MainChara);
    }

    /// <summary>For one character, whoever plays it.</summary>
    public static UseFoodStatus IsUsableTarget(MasterFood food, Character target)
    {
        var helpsUp = !target.IsDead() || food.IsRecoveryDead;
        if (food.RecoverHpVal > 0 && target.Hp < target.MaxHp && helpsUp)
            return UseFoodStatus.Usable;
        // Full health settles it just for food without SP. With RecoverSpVal 10, the SP check
        // below decides.
        if (food.RecoverHpVal > 0 && target.Hp >= target.MaxHp && food.RecoverSpVal == 0)
            return UseFoodStatus.NoEffect;
        // Food that restores neither HP nor SP ends here too, so it can be eaten for its hunger
        // points alone.
        if (food.RecoverSpVal < 1)
            return UseFoodStatus.Usable;
        return target is Human human && human.Sp < human.MaxSp ? UseFoodStatus.Usable : UseFoodStatus.NoEffect;
    }

    /// <summary>Shows who would get the food that is dragged, or that he doesn't want it.</summary>
    /// <returns>False while nothing can be shown.</returns>
    public bool OpenTargetBalloon(UserFood userFood, UserBase user)
    {
        // Stays null until the template asked for in LoadBalloon has arrived.
        if (useTargetBalloon == null)
            return false;
        var status = IsUsableTarget(userFood, user, UserManager.I.MyUser);
        if (status == UseFoodStatus.Usable)
        {
            useTargetBalloon.AttachUser(user);
            useTargetBalloon.Close(true);
            useTargetBalloon.Open(ActionBalloonType.Food, user == UserManager.I.MyUser ? new Color(0, 1, 1) : Color.White);
        }
        else if (user.HasMainChara && status is not (UseFoodStatus.Dying or UseFoodStatus.Undefined))
        {
            // The balloon may still hang over the user dragged across before, so it goes before
            // this one refuses.
            CloseTargetBalloon();
            Refuse(user);
        }

        return true;
    }

    public void CloseTargetBalloon()
    {
        if (useTargetBalloon != null && useTargetBalloon.IsOpen())
            useTargetBalloon.Close();
    }

    /// <summary>The player's own food is eaten at once; what he has handed over can still come back.</summary>
    public void OnReceiveByOwn(int foodId, bool toUserIsOwn, bool success)
    {
        if (toUserIsOwn)
        {
            // Hunger rises only on a confirmed success; UseFood has merely sent the request.
            if (success && MasterDataManager.I.GetMasterFood(foodId) is { } food)
                FeedMainChara(food);
            return;
        }

        // Answers carry just the food's id. With two units of one food under way, the first answer
        // settles the one sent first.
        var index = handOvers.FindIndex(h => h.Food.FoodId == foodId);
        if (index < 0)
            return;
        var handOver = handOvers[index];
        handOvers.RemoveAt(index);
        if (!success)
            TakeBack(handOver);
    }

    /// <summary>Hands food to somebody else, who has it when the callback runs: at once where nothing can fly.</summary>
    public void DeliverItem(int foodId, UserBase from, UserBase to, Action? onComplete = null)
    {
        if (from.HasMainChara && to.HasMainChara && LocalPlayer.Hud() is { } hud)
            hud.DeliverItem(new ConsumeItem { ItemId = foodId, Value = 1 }, from.MainChara, to.MainChara, onComplete);
        else
            onComplete?.Invoke();
    }

    internal void OnDropIcon(PanelFoodItemIcon icon, UserBase? user)
    {
        // A drop over nobody ends here: the selection is cleared and nothing is used up.
        SelectFood(null);
        if (user != null)
            UseFood(icon, user);
    }

    static UseFoodStatus IsUsableTarget(MasterFood food, MyUser user)
    {
        var main = user.MainChara;
        // Filling up exactly is allowed: with a maximum of 100, 70 + 30 passes and 71 + 30 is
        // refused. Only the main character's hunger counts, even for food that heals all.
        if (user.GetCurrentHungerValue(main) + food.HungryPoint > GetMaxHunger(main))
            return UseFoodStatus.OverHungerPoint;
        if (food.FoodEffects.Exists(static effect => effect.EnchantId > 0))
            return UseFoodStatus.Usable;
        var status = IsUsableTarget(food, main);
        if (status == UseFoodStatus.Usable || !food.IsRecoveryAll)
            return status;
        // One character who gains from it is enough. If none does, the status of the last one
        // checked is returned.
        foreach (var chara in user.Charas)
            if (chara != main && (status = IsUsableTarget(food, chara)) == UseFoodStatus.Usable)
                break;
        return status;
    }

    /// <summary>
    /// The order matters: HasMainChara guards each later use of MainChara, and the line cast runs
    /// only when all else allows the food.
    /// </summary>
    static UseFoodStatus IsUsableTarget(MasterFood food, UserBase target, Character giver)
    {
        if (!target.HasMainChara)
            return UseFoodStatus.Undefined;
        if (target.MainChara.IsDead())
            return UseFoodStatus.Dying;
        if (food.RecoverHpVal == 0)
            return UseFoodStatus.NoHealHp;
        if (food.IsRecoveryAll || food.IsRecoveryDead)
            return UseFoodStatus.UnusableToOther;
        if (target.MainChara.Hp >= target.MainChara.MaxHp)
            return UseFoodStatus.NoEffect;
        var (from, to) = (giver.GetCenterPosition().AsVector2(), target.MainChara.GetCenterPosition().AsVector2());
        return Physics2D.LineCast(from, to, 1 << LayerID.Stage, TempRaycastHits) > 0 ? UseFoodStatus.PreventWall : UseFoodStatus.Usable;
    }

    /// <summary>
    /// Checks before UseFood, which would turn the food down without a word, so that the player
    /// sees a refusal.
    /// </summary>
    void Eat(PanelFoodItemIcon icon)
    {
        var user = UserManager.I.MyUser;
        if (IsUsableTarget(icon.UserFood, user, user) == UseFoodStatus.Usable)
            UseFood(icon, user);
        else
            PopUnusableMessageBalloon(user.MainChara);
    }

    void UseFood(PanelFoodItemIcon icon, UserBase target)
    {
        var (user, food) = (UserManager.I.MyUser, icon.UserFood);
        if (user.MainChara.IsDead() || !MmoManager.IsSendable(MmoManager.I.MainRoom)
            || IsUsableTarget(food, target, user) != UseFoodStatus.Usable)
            return;
        // Made before SubFoodData, so that TakeBack can restore the time from before this use.
        // FoodComparer sorts by that time.
        var handOver = new HandOver(food, food.UpdatedAt);
        // Taken off before any answer, so that the same unit can't be spent again while it is
        // under way. TakeBack is the counterpart.
        GlobalDataManager.I.ItemManager.SubFoodData(food);
        if (target == user)
        {
            MealPc.SendUseOwn(food);
            TellLesson();
        }
        else
            DeliverItem(food.FoodId, user, target, () => Give(handOver, target));
        if (user.MainChara.CurrentStateType == CharacterStateType.Idle)
            user.MainChara.SetState(CharacterStateType.UseItem);
        // Comes last because DeliverItem may run Give at once, and Give may already have returned
        // the unit.
        ShowAmount(icon);
    }

    static void TellLesson() => EventManager.I.SetVariable("EatFood", true);

    /// <summary>The food has arrived. Who has left meanwhile doesn't get it.</summary>
    void Give(HandOver handOver, UserBase target)
    {
        // Checked again, since the room may have become unsendable during the flight.
        if (target == null || !MmoManager.IsSendable(MmoManager.I.MainRoom))
        {
            TakeBack(handOver);
            return;
        }

        // Listed before sending, so that OnReceiveByOwn finds the entry whenever the answer comes.
        handOvers.Add(handOver);
        MealPc.SendUseOther(handOver.Food, target, handOver.Food.Amount);
    }

    /// <summary>
    /// A stack that had run out is there again when the panel opens the next time. If the player has got more of the food meanwhile, it
    /// joins that.
    /// </summary>
    void TakeBack(HandOver handOver)
    {
        var items = GlobalDataManager.I.ItemManager;
        // If the stack is no longer held, the old object is used again, and its amount goes from 0
        // to 1.
        var food = items.UserFoods.Find(held => held.FoodId == handOver.Food.FoodId) ?? handOver.Food;
        food.Amount++;
        food.UpdatedAt = handOver.UpdatedAt;
        items.UpdateFoodData(food, false);
        if (itemButtons.Find(icon => icon.UserFood == food) is { } shown)
            shown.SetNum(food.Amount);
    }

    void ShowAmount(PanelFoodItemIcon icon)
    {
        if (icon.UserFood.Amount > 0)
        {
            icon.SetNum(icon.UserFood.Amount);
            return;
        }

        // Deselects while the icon still exists. It then leaves itemButtons before it is
        // destroyed, so that TakeBack can't find a dead icon.
        if (selected == icon)
            SelectFood(null);
        itemButtons.Remove(icon);
        Destroy(icon.Object);
        ShowNone();
        ShowSelected();
    }

    void FeedMainChara(MasterFood food)
    {
        var user = UserManager.I.MyUser;
        // The right side below is worked out before either field is written, so the current value
        // still rests on the old pair. With 40 left, a food of 30 stores 70 as of now. Follow must
        // come after, as it reads the new value.
        if (user.GetHunger(user.MainChara) is not { } hunger)
            return;
        (hunger.Value, hunger.UpdateTime) = (user.GetCurrentHungerValue(user.MainChara) + food.HungryPoint, TimeManager.I.UtcNow());
        if (Object.Active)
            HungryGauge.Follow(user.MainChara);
    }

    /// <summary>Once at a time over each player.</summary>
    void Refuse(UserBase user)
    {
        var id = user.UserModel?.Id ?? 0;
        if (showingMessageBalloonUserIds.Contains(id))
            return;
        // The id is added only once a balloon has popped, and that same balloon removes it, so no
        // user stays blocked without one.
        PopUnusableMessageBalloon(user.MainChara, balloon =>
        {
            showingMessageBalloonUserIds.Add(id);
            balloon.OnCachedOnce += () => showingMessageBalloonUserIds.Remove(id);
        });
    }

    void LoadBalloon()
    {
        if (useTargetBalloon == null && UIManager.I.PanelCharacterInformation != null)
            useTargetBallonAsset.Get(template =>
            {
                // Loading takes time: the panel or the layer may be gone by now, or an earlier
                // request may have made the balloon already.
                if (this == null || useTargetBalloon != null || UIManager.I.PanelCharacterInformation.Alive() is not { } layer)
                    return;
                useTargetBalloon = Instantiate(template, layer.Transform).Get<ActionBalloon>()!;
                useTargetBalloon.Transform.LocalScale = Vector3.One;
                useTargetBalloon.Close(true);
            });
    }

    void ReleaseBalloon()
    {
        if (useTargetBalloon != null)
            Destroy(useTargetBalloon.Object);
        // Released even if no balloon was made, and after the copy made from it is destroyed.
        useTargetBallonAsset.Release();
    }

    /// <summary>One unit on its way to another player.</summary>
    readonly record struct HandOver(UserFood Food, DateTime UpdatedAt);
}
